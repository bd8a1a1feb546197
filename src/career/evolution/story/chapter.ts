/*
 * Picks the chapter that describes the career now, with a name and a line of text. chapterNow
 * first looks for a break, a waiting comeback and a recent return in the career record. Only if
 * none applies does byListeners compare the current listeners with the recorded arc. The order of
 * the checks is the priority, since the first match wins.
 */
import { formatCompact } from '../../../core/format';
import { wasReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { weeksOfSilence } from '../../../music/release/waiting';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weeksLong } from '../words';

/** The chapter of the career, such as a break or a comeback. */
export type ChapterId =
  'unheard' | 'away' | 'awaited' | 'back' | 'height' | 'rising' | 'fading' | 'after' | 'steady';

/**
 * What the player reads about the current chapter. The line can be empty, as it is right after a
 * comeback.
 */
export interface Chapter {
  is: ChapterId;
  name: string;
  line: string;
}

/** In weeks. Shorter changes aren't reported. */
const SEASON = 12;

/** After this many weeks without a release, the chapter mentions it. */
export const LONG_SILENCE = 8;

export function chapterNow(): Chapter {
  const { break: pause, comebackReady, comebackBoostUntil: until = 0 } = cvtEnsureCareerEvolution();
  // This goes first because a break explains falling numbers and a lack of releases, so neither is
  // mentioned during it.
  if (pause.active) {
    const line = sentence`You'll be back in ${weeksLong(pause.remainingWeeks)}. Your buzz won't drop until then.`;
    return { is: 'away', name: 'Time off', line };
  }
  if (comebackReady) {
    const line = sentence`You were away for ${weeksLong(pause.totalWeeks)}. Everyone wants to know what's next.`;
    return { is: 'awaited', name: 'The world is waiting', line };
  }
  // The week in until still counts. If none was ever noted, the default of 0 lies in the past.
  if (until >= state.week) return { is: 'back', name: "You're back", line: '' };
  // Only these chapters mention a long silence. The filter drops an empty sentence, so no stray
  // space remains.
  const chapter = byListeners();
  return { ...chapter, line: [chapter.line, silence()].filter(Boolean).join(' ') };
}

function silence(): string {
  // The limit itself counts: 8 weeks are mentioned, 7 aren't.
  const weeks = weeksOfSilence();
  return weeks >= LONG_SILENCE ? sentence`You haven't released anything for ${weeksLong(weeks)}.` : '';
}

/** Whether the first song came out longer ago than a season. The oldest songs are the last. */
const isLongSinceDebut = (): boolean =>
  state.songs.findLast(
    (song) => wasReleased(song) && state.week - releaseWeekOf(song) > SEASON && isLedByPlayer(song),
  ) !== undefined;

/** The chapter that follows from the number of listeners. */
function byListeners(): Chapter {
  // Compares the listeners of now with two figures from the arc: the highest one and the one from
  // a season ago. The arc must be in order of weeks, as the search from its end takes the first
  // entry that is old enough.
  const { arc } = cvtEnsureCareerEvolution();
  const now = state.listeners;
  // The 0 covers an empty arc, for which Math.max would give -Infinity. The current figure isn't
  // added, so it can exceed the peak.
  const peak = Math.max(0, ...arc.map(({ listeners }) => listeners));
  if (now <= 0 && peak <= 0) {
    return {
      is: 'unheard',
      name: 'Just getting started',
      line: 'Your story starts with your first listeners.',
    };
  }
  // In week 40 this is the latest entry from week 28 or earlier, or 0 if the arc doesn't go back
  // that far.
  const before = arc.findLast(({ week }) => week <= state.week - SEASON)?.listeners ?? 0;
  // Returning here also keeps the division below from dividing by 0. Without an older figure, the
  // age of the debut tells a newcomer from an artist with a long-standing audience.
  if (before <= 0) {
    if (!isLongSinceDebut())
      return { is: 'rising', name: 'On the rise', line: 'The first people are listening.' };
    return { is: 'steady', name: 'A steady crowd', line: 'People have known you for a while.' };
  }
  const change = now / before - 1;
  // Comes before the changes, so an artist who has grown fast to a new record is at the peak and
  // not merely rising. With a peak of 1,000, 960 listeners are enough for the second line.
  if (now >= 0.95 * peak) {
    const line =
      now >= peak ? 'More people are listening than ever before.' : "You've rarely had more listeners.";
    return { is: 'height', name: 'At your peak', line };
  }
  // With a peak of 1,000, going from 500 to 700 listeners is a change of 0.4, so it is reported as
  // a rise although the peak is still far off.
  if (change >= 0.2) {
    const line = sentence`You have ${inPercent(change)} more listeners than three months ago.`;
    return { is: 'rising', name: 'On the rise', line };
  }
  // Falling from 1,000 to 700 gives -0.3. The sign is turned because the sentence already says
  // "lost".
  if (change <= -0.25) {
    const line = sentence`You've lost ${inPercent(-change)} of your listeners in three months.`;
    return { is: 'fading', name: 'Fading from view', line };
  }
  // Reached only if the season brought neither a rise of 20% nor a loss of 25%. With a peak of
  // 1,000, going from 520 to 500 listeners ends here, while going from 720 to 700 counts as
  // steady.
  if (now < 0.6 * peak) {
    const line = sentence`At your peak, ${formatCompact(peak)} people listened every month.`;
    return { is: 'after', name: 'After the peak', line };
  }
  return {
    is: 'steady',
    name: 'A steady crowd',
    line: 'You have about as many listeners as three months ago.',
  };
}
