import { blankCareer, type Career } from './record/career';

/**
 * The career that is being played. It is replaced whole when another one is loaded: read it where you need it
 * and keep no reference to it, or to a list inside it, across a tap, a timer or an `await`.
 */
export let state: Career = blankCareer();

export function replaceState(career: Career): void {
  state = career;
}
