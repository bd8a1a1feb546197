/** Who stands in front of whom. One scale for everything that is laid over the place where the player is. */
export const LEVEL = {
  sheet: 99_999,
  tour: 100_000,
  question: 100_050,
  launcher: 100_100,
  celebration: 100_180,
  modal: 100_190,
  /** Asked by the card, which stays open behind it. */
  questionOfModal: 100_191,
  scene: 100_193,
  /** Pictures are picked from everything below. */
  crop: 100_195,
  toast: 100_200,
  operationNotice: 100_220,
  cover: 100_230,
} as const;
