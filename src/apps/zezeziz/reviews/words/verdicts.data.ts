/** A critic's sentences, by how much they liked the music. */
export const PITCHFORK_VOCAB = {
  high: [
    'A tour de force of sonic architecture.',
    'Redefines the boundaries of the genre with surgical precision.',
    'An introspective masterpiece that feels both ancient and futuristic.',
    "A shimmering, kaleidoscopic journey into the artist's psyche.",
    'This is the sound of an artist operating at the peak of their powers.',
  ],
  mid: [
    'Competent and catchy, but lacks the danger of their earlier work.',
    'A solid effort that occasionally gets bogged down in its own ambition.',
    'Moments of brilliance are scattered amongst filler tracks.',
    'It aims for the stars but lands safely on the roof.',
    "Polished production can't quite mask the lack of new ideas.",
  ],
  low: [
    'A confused, derivative mess that fails to justify its runtime.',
    'Sonic wallpaper for a generation that has stopped listening.',
    'It feels like an algorithm generated this in a basement.',
    'Lacks the raw emotion required to pull off such a grand concept.',
    'An unfortunate misstep in an otherwise promising career.',
  ],
} as const;
