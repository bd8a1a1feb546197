import { blankCareer, type Career } from './record/career';

/**
 * The career that is being played. It is replaced whole when another one is loaded: read it where you need it
 * and keep no reference to it, or to a list inside it, across a tap, a timer or an `await`. What a subsystem holds in
 * memory beside it, and what it does later, goes through `this-career.ts`.
 */
export let state: Career = blankCareer();

const followers: (() => void)[] = [];

export function replaceState(career: Career): void {
  state = career;
  for (const follow of followers) follow();
}

/** For what must end with the career that was played. */
export function onCareerReplaced(follow: () => void): void {
  followers.push(follow);
}
