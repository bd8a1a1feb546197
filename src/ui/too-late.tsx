import { livesToSee } from '../common/lifetime';
import { Note } from './note';

const MISSED = {
  premiere: "Your doctor doesn't expect you to live to see the premiere.",
  release: "Your doctor doesn't expect you to live to see the release.",
  comeback: "Your doctor doesn't expect you to live to see your comeback.",
  festival: "Your doctor doesn't expect you to live to see this festival.",
} as const;

/** Warns artists who won't live to see what comes at the end of these weeks. */
export const TooLate = ({ weeks, misses }: { weeks: number; misses: keyof typeof MISSED }) =>
  livesToSee(weeks) ? null : <Note icon="heart-crack">{MISSED[misses]}</Note>;
