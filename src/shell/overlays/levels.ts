/** The order of everything that can lie on top of a screen. Higher numbers are in front. */
export const LEVEL = {
  sheet: 99_999,
  tour: 100_000,
  /** Above the sheet that asked for a cover, and below its own questions. */
  designer: 100_040,
  question: 100_050,
  launcher: 100_100,
  celebration: 100_180,
  modal: 100_190,
  /** Asked by a card, which stays open behind the question. */
  questionOfModal: 100_191,
  scene: 100_193,
  /** Pictures can be chosen from anything below this. */
  crop: 100_195,
  toast: 100_200,
  operationNotice: 100_220,
  cover: 100_230,
} as const;
