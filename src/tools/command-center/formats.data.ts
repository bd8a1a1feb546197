/** The formats of albums that the command center makes, with their lowest and highest number of tracks. */
export const BATCH_FORMATS = {
  EP: [5, 7],
  Mixtape: [7, 30],
  'Studio Album': [8, 30],
  'Concept Album': [10, 18],
  'Double Album': [16, 45],
  Soundtrack: [8, 20],
  'Live Album': [6, 20],
  Compilation: [10, 25],
  Anthology: [20, 50],
  'Instrumental Album': [5, 20],
} as const satisfies Record<string, readonly [min: number, max: number]>;

export type BatchFormat = keyof typeof BATCH_FORMATS;
