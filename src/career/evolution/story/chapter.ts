import { formatCompact } from '../../../core/format';
import { wasReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { ownSongs } from '../../../music/catalog/ownership';
import { weeksOfSilence } from '../../../music/release/waiting';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent, weeksLong } from '../words';

/** The chapter of the career, such as a break or a comeback. */
export type ChapterId =
  'unheard' | 'away' | 'awaited' | 'back' | 'height' | 'rising' | 'fading' | 'after' | 'steady';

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
  if (pause.active) {
    const line = `${weeksLong(pause.remainingWeeks)} until you are back. Nobody forgets you: buzz stays as it is.`;
    return { is: 'away', name: 'Time for yourself', line };
  }
  if (comebackReady) {
    const line = `You were away for ${weeksLong(pause.totalWeeks)}. Everybody waits to see what comes next.`;
    return { is: 'awaited', name: 'The world waits', line };
  }
  if (until >= state.week) return { is: 'back', name: 'You are back', line: '' };
  const chapter = byListeners();
  return { ...chapter, line: [chapter.line, silence()].filter(Boolean).join(' ') };
}

function silence(): string {
  const weeks = weeksOfSilence();
  return weeks >= LONG_SILENCE ? `Nothing new has come out for ${weeksLong(weeks)}.` : '';
}

const weeksSinceDebut = (): number =>
  state.week - Math.min(state.week, ...ownSongs().filter(wasReleased).map(releaseWeekOf));

/** The chapter that follows from the number of listeners. */
function byListeners(): Chapter {
  const { arc } = cvtEnsureCareerEvolution();
  const now = state.listeners;
  const peak = Math.max(0, ...arc.map(({ listeners }) => listeners));
  if (now <= 0 && peak <= 0) {
    return {
      is: 'unheard',
      name: 'The first page',
      line: 'Your story begins with the first people who listen.',
    };
  }
  const before = arc.findLast(({ week }) => week <= state.week - SEASON)?.listeners ?? 0;
  if (before <= 0) {
    if (weeksSinceDebut() <= SEASON)
      return { is: 'rising', name: 'On the rise', line: 'The first people listen.' };
    return { is: 'steady', name: 'A steady crowd', line: 'People have known you for a while.' };
  }
  const change = now / before - 1;
  if (now >= 0.95 * peak) {
    const line =
      now >= peak ? 'More people listen than ever before.' : 'Hardly ever have more people listened.';
    return { is: 'height', name: 'At your height', line };
  }
  if (change >= 0.2) {
    const line = `${inPercent(change)} more people listen than three months ago.`;
    return { is: 'rising', name: 'On the rise', line };
  }
  if (change <= -0.25) {
    const line = `${inPercent(-change)} of those who listened three months ago are gone.`;
    return { is: 'fading', name: 'Fading from view', line };
  }
  if (now < 0.6 * peak) {
    const line = `At your height, ${formatCompact(peak)} people listened every month.`;
    return { is: 'after', name: 'After the height', line };
  }
  return { is: 'steady', name: 'A steady crowd', line: 'As many people listen as three months ago.' };
}
