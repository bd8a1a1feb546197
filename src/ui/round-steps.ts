/** Sliders with more steps than this would take too long to move one by one. */
const MANY = 300;

export const hasManySteps = (least: number, most: number, step: number): boolean =>
  (most - least) / step > MANY;

/** The next round figure up (1) or down (-1), about a hundredth of the whole range away. */
export function nextRound(value: number, way: 1 | -1, least: number, most: number): number {
  const hundredth = (most - least) / 100;
  const power = 10 ** Math.floor(Math.log10(hundredth));
  const stride = power * [1, 2, 5, 10].find((each) => each * power >= hundredth)!;
  const passed = value / stride;
  const next = way > 0 ? Math.floor(passed) + 1 : Math.ceil(passed) - 1;
  return Math.min(most, Math.max(least, next * stride));
}
