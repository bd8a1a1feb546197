import { keepInCareer } from '../../core/keep-in-career';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { LONG_SILENCE, weeksOfSilence } from '../../music/release/waiting';
import { missesAward, missingGigs } from '../levels/level-up';
import { type NextStep, nextSteps, notePlace } from './next-step';

type Kind = NextStep['what'];

interface AdviceFields {
  /** How many weeks each kind of suggestion has been ignored. */
  passedOver: Partial<Record<Kind, number>>;
  /** Kinds of suggestions that the player opened without following them, and the week of that. */
  tipsLeft: Partial<Record<Kind, number>>;
  /** The last week in which the player opened a suggestion. */
  tipOpenedWeek: number;
}

declare module '../../core/record/career' {
  interface Career extends AdviceFields {}
}

keepInCareer<AdviceFields>({}, () => ({ passedOver: {}, tipsLeft: {}, tipOpenedWeek: 0 }));

/** After this many times, the suggestion isn't shown for `REST` weeks. */
const PATIENCE = 3;
const REST = 12;
/**
 * Players who have ignored this many kinds of suggestions seem to have plans of their own, so the rest are hidden for
 * `QUIET` weeks, too.
 */
const ENOUGH = 2;
const QUIET = 4;
/** Players who have opened a suggestion in the last weeks want to hear the next one. */
const LISTENS = 8;

/** Events of this week. They come before all other suggestions. */
const TONIGHT: readonly Kind[] = ['festival', 'award night'];
/**
 * What the player has promised. Waiting costs them money or trust, so those with plans of their own hear of it, too. A
 * comeback only helps the music that comes out after it.
 */
const PROMISED: readonly Kind[] = ['comeback', 'tour', 'film contract', 'label', 'lead record', 'interview'];

/** A suggestion that was opened and left comes back after this many weeks. If there is no other, it comes earlier. */
const LEFT_FOR = 4;
const AT_LEAST = 2;

/**
 * After `LONG_SILENCE`, new music comes first, even if the player has ignored that. A label that has been promised records
 * doesn't wait that long.
 */
const LABEL_WAITS = 4;
const NEW_MUSIC: readonly Kind[] = [
  'release album',
  'make album',
  'release',
  'single',
  'pitch album',
  'pitch',
  'answer label',
  'record',
];
/** What helps a new song if it's done before the release. */
const BEFORE_RELEASE: readonly Kind[] = ['star', 'promote', 'dance', 'press run'];

/** Before the first release, suggestions are always shown. */
const hasBegun = (): boolean => state.songs.some(wasReleased);

const isListening = (): boolean => state.tipOpenedWeek > 0 && state.week - state.tipOpenedWeek < LISTENS;

function hasOwnPlans(): boolean {
  const passed = Object.values(state.passedOver).filter((weeks) => weeks >= PATIENCE);
  return hasBegun() && !isListening() && passed.length >= ENOUGH && Math.min(...passed) < PATIENCE + QUIET;
}

const isIgnored = ({ what }: NextStep): boolean => hasBegun() && (state.passedOver[what] ?? 0) >= PATIENCE;

/** The weeks since the player left this suggestion. */
const weeksLeft = ({ what }: NextStep): number =>
  hasBegun() ? state.week - (state.tipsLeft[what] ?? Number.NEGATIVE_INFINITY) : Number.POSITIVE_INFINITY;

const isWanted = (step: NextStep): boolean =>
  !isIgnored(step) && weeksLeft(step) >= (PROMISED.includes(step.what) ? AT_LEAST : LEFT_FOR);

/**
 * The one thing that the next level still waits for. It stays named until it's done, even if the player ignores it:
 * without a word about it, some would stand there for years.
 */
function lastMissing(): Kind | undefined {
  if (missingGigs() > 0) return 'gig';
  return missesAward() ? 'award' : undefined;
}

const isMusicAwaited = (): boolean => weeksOfSilence() >= (state.label.signed ? LABEL_WAITS : LONG_SILENCE);

/** The suggestion on the dashboard. Null if there is nothing useful, or if the player has been ignoring them. */
export function advice(): NextStep | null {
  const isHeard = !hasOwnPlans();
  const needsMusic = isMusicAwaited();
  const last = lastMissing();
  let first: NextStep | undefined;
  let music: NextStep | undefined;
  const left: NextStep[] = [];
  for (const step of nextSteps()) {
    const { what } = step;
    if (TONIGHT.includes(what)) return step;
    if (PROMISED.includes(what) && isWanted(step)) return step;
    if (what === last) return step;
    if (needsMusic && (NEW_MUSIC.includes(what) || BEFORE_RELEASE.includes(what))) {
      if (isWanted(step)) return step;
      // Players who don't want to do this about their music may want to do something else.
      if (NEW_MUSIC.includes(what)) music ??= step;
    }
    if (isHeard && isWanted(step)) first ??= step;
    if (first && !needsMusic && !last) return first;
    if (!isIgnored(step) && weeksLeft(step) >= AT_LEAST) left.push(step);
  }
  if (music) return music;
  if (first || !isHeard) return first ?? null;
  return left.sort((one, other) => weeksLeft(other) - weeksLeft(one))[0] ?? null;
}

/** The last suggestion that the player opened, and the week of that. */
const openedTip = careerMemory(() => ({ week: 0, step: '' }));

/** Identifies a suggestion by its kind and the ids in it, because the same kind may follow for the next song. */
const exactly = (step: NextStep): string =>
  JSON.stringify(step, (_key, value) =>
    value && typeof value === 'object' && 'id' in value ? value.id : value,
  );

/** Call this when the player follows a suggestion. */
export function takeUp(step: NextStep): void {
  delete state.passedOver[step.what];
  delete state.tipsLeft[step.what];
  state.tipOpenedWeek = state.week;
  notePlace(step);
  openedTip.set({ week: state.week, step: exactly(step) });
}

/** The player opened this suggestion this week but didn't do it. */
function wasLeft(step: NextStep): boolean {
  const { week, step: opened } = openedTip.value;
  return week === state.week && opened === exactly(step);
}

/** Call this at Next Week. Suggestions that are still shown were ignored, or opened and left. */
export function notePassedOver(): void {
  if (!hasBegun()) return;
  const shown = advice();
  const step = shown && notePlace(shown) ? null : shown;
  const isLeft = step !== null && wasLeft(step);
  if (isLeft) state.tipsLeft[step.what] = state.week;
  const ignored = isLeft ? undefined : step?.what;
  const all = Object.entries({ ...(ignored && { [ignored]: 0 }), ...state.passedOver });
  state.passedOver = Object.fromEntries(
    all
      .map(([what, weeks]) => [what, what === ignored || weeks >= PATIENCE ? weeks + 1 : weeks] as const)
      .filter(([, weeks]) => weeks < PATIENCE + REST),
  );
}
