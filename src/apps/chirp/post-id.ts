import { now } from '../../core/clock';

let last = 0;

/** The moment of creation. Many posts arrive within one millisecond, so some are dated a little later. */
export function newPostId(): number {
  last = Math.max(now(), last + 1);
  return last;
}
