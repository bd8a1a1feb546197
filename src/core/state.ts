import { blankCareer, type Career } from './record/career';

/**
 * The career that is being played. It is replaced whole when another one is loaded, so never keep a reference to it or
 * its lists across a tap, a timer or an `await`. For data in memory and delayed work, use `this-career.ts`.
 */
export let state: Career = blankCareer();

const followers: (() => void)[] = [];

export function replaceState(career: Career): void {
  state = career;
  for (const follow of followers) follow();
}

/** Calls `follow` when another career is loaded, to drop what belonged to the old one. */
export function onCareerReplaced(follow: () => void): void {
  followers.push(follow);
}
