import { keepInCareer } from '../../core/keep-in-career';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { weeksOfSilence } from '../../music/release/waiting';
import { type NextStep, nextSteps } from './next-step';

interface AdviceFields {
  /** For how many weeks the player has gone by what was advised, by what it was. */
  passedOver: Partial<Record<NextStep['what'], number>>;
}

declare module '../../core/record/career' {
  interface Career extends AdviceFields {}
}

keepInCareer<AdviceFields>({}, () => ({ passedOver: {} }));

/** So often something is said; then others have their turn for some months. */
const PATIENCE = 3;
const REST = 12;
/** Whoever went by that many of them has plans of their own. */
const ENOUGH = 2;

/** Before the first song is out there is nothing else to say. */
const hasBegun = (): boolean => state.songs.some(wasReleased);

const isWanted = ({ what }: NextStep): boolean => !hasBegun() || (state.passedOver[what] ?? 0) < PATIENCE;

const hasOwnPlans = (): boolean =>
  hasBegun() && Object.values(state.passedOver).filter((weeks) => weeks >= PATIENCE).length >= ENOUGH;

/** A stage or a seat that is empty next week. They come before all other steps. */
const TONIGHT: readonly NextStep['what'][] = ['festival', 'award night'];

/** After so many weeks without new music, that is said again, also to whoever didn't want to hear of it. */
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

/** What the dashboard advises. Nothing, once there is nothing left to say, or nobody who listens. */
export function advice(): NextStep | null {
  const isHeard = !hasOwnPlans();
  const isSilent = weeksOfSilence() >= LONG_SILENCE;
  for (const step of nextSteps()) {
    if (TONIGHT.includes(step.what)) return step;
    if (isSilent && NEW_MUSIC.includes(step.what)) return step;
    if (isHeard && isWanted(step)) return step;
    if (!isHeard && !isSilent) return null;
  }
  return null;
}

/** What the player looked at in which week. */
const openedTip = careerMemory(() => ({ week: 0, step: '' }));

/** Which step exactly, by what it is about: after one song the next one may be waiting. */
const exactly = (step: NextStep): string =>
  JSON.stringify(step, (_key, value) =>
    value && typeof value === 'object' && 'id' in value ? value.id : value,
  );

/** The player takes it up. */
export function takeUp(step: NextStep): void {
  delete state.passedOver[step.what];
  openedTip.set({ week: state.week, step: exactly(step) });
}

/** The player opened it this week, and left it as it was. */
function wasLeft(step: NextStep): boolean {
  const { week, step: opened } = openedTip.value;
  return week === state.week && opened === exactly(step);
}

/** Next Week was tapped: whatever still stands there was not wanted. */
export function notePassedOver(): void {
  if (!hasBegun()) return;
  const step = advice();
  const said = step?.what;
  // Whoever has looked at it knows it: something else has its turn at once.
  if (step && wasLeft(step)) state.passedOver[step.what] = PATIENCE;
  const all = Object.entries({ ...(said && { [said]: 0 }), ...state.passedOver });
  state.passedOver = Object.fromEntries(
    all
      .map(([what, weeks]) => [what, what === said || weeks >= PATIENCE ? weeks + 1 : weeks] as const)
      .filter(([, weeks]) => weeks < PATIENCE + REST),
  );
}
