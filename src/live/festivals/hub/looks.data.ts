/** The style of a festival's posters. The scene and the logo are pictures. */
export interface PosterLook {
  /** The colour at the bottom of the scene and behind the names. */
  paper: string;
  ink: string;
  /** The colour that highlights the player's name. */
  marker: string;
  /** Shown between two names of the same size. */
  joint: string;
  isCentred?: boolean;
  /** Names are in capitals by default. */
  letters?: 'lowercase' | 'none';
  hasSerifs?: boolean;
  /** Font width in percent, and font weight. */
  width: number;
  weight: number;
  /** The average width of a letter in ems. */
  letter: number;
}

export const POSTER_LOOKS: Readonly<Record<string, PosterLook>> = {
  sxse: {
    paper: '#f3ead7',
    ink: '#10243a',
    marker: '#c2381c',
    joint: '/',
    width: 88,
    weight: 700,
    letter: 0.58,
  },
  moachella: {
    paper: '#3b1252',
    ink: '#ffe7a8',
    marker: '#ff8fc2',
    joint: '·',
    isCentred: true,
    width: 100,
    weight: 640,
    letter: 0.64,
  },
  thunder: {
    paper: '#160a05',
    ink: '#fff3d0',
    marker: '#ff8f33',
    joint: '//',
    width: 125,
    weight: 900,
    letter: 0.84,
  },
  prima: {
    paper: '#d9ccff',
    ink: '#2d1b69',
    marker: '#b3261e',
    joint: '·',
    letters: 'lowercase',
    width: 125,
    weight: 420,
    letter: 0.6,
  },
  glasto: {
    paper: '#11301f',
    ink: '#fff3d0',
    marker: '#ffd24a',
    joint: '★',
    isCentred: true,
    width: 75,
    weight: 820,
    letter: 0.53,
  },
  essent: {
    paper: '#2c1038',
    ink: '#ffe9c4',
    marker: '#ff9a5c',
    joint: '·',
    isCentred: true,
    letters: 'none',
    hasSerifs: true,
    width: 100,
    weight: 700,
    letter: 0.62,
  },
  afronat: {
    paper: '#0b3d2c',
    ink: '#fff1d0',
    marker: '#ffcf2e',
    joint: '◆',
    width: 112,
    weight: 900,
    letter: 0.77,
  },
  freq: {
    paper: '#1b3be0',
    ink: '#ffffff',
    marker: '#ffe45c',
    joint: '+',
    width: 62,
    weight: 820,
    letter: 0.45,
  },
  tmrw: {
    paper: '#05202d',
    ink: '#d9f7ff',
    marker: '#ffe9a8',
    joint: '✦',
    isCentred: true,
    letters: 'none',
    width: 100,
    weight: 500,
    letter: 0.51,
  },
  pallaz: {
    paper: '#c92323',
    ink: '#fff3df',
    marker: '#ffd23f',
    joint: '•',
    isCentred: true,
    width: 106,
    weight: 860,
    letter: 0.72,
  },
  fuji: {
    paper: '#eef0e0',
    ink: '#1d3f34',
    marker: '#c4261b',
    joint: '|',
    width: 125,
    weight: 460,
    letter: 0.81,
  },
  nation: {
    paper: '#facc15',
    ink: '#14110a',
    marker: '#a8240a',
    joint: '★',
    width: 62,
    weight: 900,
    letter: 0.46,
  },
  pfn: {
    paper: '#f6dcf2',
    ink: '#1a0f1c',
    marker: '#a3108b',
    joint: '—',
    letters: 'none',
    hasSerifs: true,
    width: 100,
    weight: 400,
    letter: 0.57,
  },
  nye: {
    paper: '#0a0d24',
    ink: '#fff3cf',
    marker: '#ffc85c',
    joint: '·',
    isCentred: true,
    width: 112,
    weight: 560,
    letter: 0.72,
  },
};
