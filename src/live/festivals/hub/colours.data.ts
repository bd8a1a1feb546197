interface Colours {
  /** The colour behind the words, in which the picture ends. */
  paper: string;
  ink: string;
}

/** The colours of each festival's cards and banner, by its id. */
export const FESTIVAL_COLOURS: Readonly<Record<string, Colours>> = {
  sxse: { paper: '#f3ead7', ink: '#10243a' },
  moachella: { paper: '#3b1252', ink: '#ffe7a8' },
  thunder: { paper: '#160a05', ink: '#fff3d0' },
  prima: { paper: '#d9ccff', ink: '#2d1b69' },
  glasto: { paper: '#11301f', ink: '#fff3d0' },
  essent: { paper: '#2c1038', ink: '#ffe9c4' },
  afronat: { paper: '#0b3d2c', ink: '#fff1d0' },
  freq: { paper: '#1b3be0', ink: '#ffffff' },
  tmrw: { paper: '#05202d', ink: '#d9f7ff' },
  pallaz: { paper: '#c92323', ink: '#fff3df' },
  fuji: { paper: '#eef0e0', ink: '#1d3f34' },
  nation: { paper: '#facc15', ink: '#14110a' },
  pfn: { paper: '#f6dcf2', ink: '#1a0f1c' },
  nye: { paper: '#0a0d24', ink: '#fff3cf' },
};
