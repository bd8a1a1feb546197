import { timeAgo } from '../../../common/time-ago';
import type { CareerBreak } from '../../../core/record/career-evolution';
import { sentence } from '../../../i18n/sentence';
import { weeksLong } from '../words';

/** The title of a week in which nothing happened. Careers store it. */
export const QUIET_WEEK = 'Recovery week completed';

interface Chapter {
  title: string;
  line: string;
}

/** The events of a break, the newest first, with quiet weeks in a row as one. */
export function inChapters(events: CareerBreak['events']): Chapter[] {
  const chapters: Chapter[] = [];
  let quiet = 0;
  const rest = () => {
    if (quiet > 0)
      chapters.push({ title: sentence`${weeksLong(quiet)} of rest`, line: 'Your buzz stayed the same.' });
    quiet = 0;
  };
  for (const { week, title, detail } of events) {
    if (title === QUIET_WEEK) {
      quiet++;
      continue;
    }
    rest();
    chapters.push({ title, line: `${timeAgo(week)} · ${detail}` });
  }
  rest();
  return chapters;
}
