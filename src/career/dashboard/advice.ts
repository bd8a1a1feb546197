import { keepInCareer } from '../../core/keep-in-career';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { weeksOfSilence } from '../../music/release/waiting';
import { type NextStep, nextSteps } from './next-step';

interface AdviceFields {
  /** How many weeks each kind of suggestion has been ignored. */
  passedOver: Partial<Record<NextStep['what'], number>>;
}

declare module '../../core/record/career' {
  interface Career extends AdviceFields {}
}

keepInCareer<AdviceFields>({}, () => ({ passedOver: {} }));

/** After this many times, the suggestion isn't shown for `REST` weeks. */
const PATIENCE = 3;
const REST = 12;
/**
 * Players who have ignored this many kinds of suggestions seem to have plans of their own, so the rest are hidden for
 * `QUIET` weeks, too.
 */
const ENOUGH = 2;
const QUIET = 4;

/** Before the first release, suggestions are always shown. */
const hasBegun = (): boolean => state.songs.some(wasReleased);

const isWanted = ({ what }: NextStep): boolean => !hasBegun() || (state.passedOver[what] ?? 0) < PATIENCE;

function hasOwnPlans(): boolean {
  const passed = Object.values(state.passedOver).filter((weeks) => weeks >= PATIENCE);
  return hasBegun() && passed.length >= ENOUGH && Math.min(...passed) < PATIENCE + QUIET;
}

/** Events of this week. They come before all other suggestions. */
const TONIGHT: readonly NextStep['what'][] = ['festival', 'award night'];
/**
 * What the player has promised. Waiting costs them money or trust, so those with plans of their own hear of it, too.
 */
const PROMISED: readonly NextStep['what'][] = ['tour', 'film contract', 'label', 'lead record'];

/** After this many weeks without a release, new music is suggested again, even if the player has ignored that. */
export const LONG_SILENCE = 8;
const NEW_MUSIC: readonly NextStep['what'][] = [
  'release album',
  'make album',
  'release',
  'single',
  'pitch album',
  'pitch',
  'record',
];

/** The suggestion on the dashboard. Null if there is nothing useful, or if the player has been ignoring them. */
export function advice(): NextStep | null {
  const isHeard = !hasOwnPlans();
  const isSilent = weeksOfSilence() >= LONG_SILENCE;
  for (const step of nextSteps()) {
    if (TONIGHT.includes(step.what)) return step;
    if (PROMISED.includes(step.what) && isWanted(step)) return step;
    if (isSilent && NEW_MUSIC.includes(step.what)) return step;
    if (isHeard && isWanted(step)) return step;
  }
  return null;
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
  openedTip.set({ week: state.week, step: exactly(step) });
}

/** The player opened this suggestion this week but didn't do it. */
function wasLeft(step: NextStep): boolean {
  const { week, step: opened } = openedTip.value;
  return week === state.week && opened === exactly(step);
}

/** Call this at Next Week. Suggestions that are still shown count as ignored. */
export function notePassedOver(): void {
  if (!hasBegun()) return;
  const step = advice();
  const said = step?.what;
  // The player has seen this suggestion, so another one is shown from next week on.
  if (step && wasLeft(step)) state.passedOver[step.what] = PATIENCE;
  const all = Object.entries({ ...(said && { [said]: 0 }), ...state.passedOver });
  state.passedOver = Object.fromEntries(
    all
      .map(([what, weeks]) => [what, what === said || weeks >= PATIENCE ? weeks + 1 : weeks] as const)
      .filter(([, weeks]) => weeks < PATIENCE + REST),
  );
}
