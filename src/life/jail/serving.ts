import { timeCanPass } from '../../core/passing-time';
import { state } from '../../core/state';
import { careerMemory, forThisCareer, owe } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { advanceJailTime } from './sentence';
import { jailAction, type YardAction } from './yard';

const LASTS_MS = 2_000;

/** What the whole screen says while time passes. Nothing can be tapped meanwhile. */
export const passing = careerMemory<string | null>(() => null);
liesInFront(() => (passing.value === null ? null : { level: LEVEL.scene, close() {}, runsToItsEnd: true }));

/** Lets some time pass on the screen, then does the work. If the game is closed before, it is done at once. */
export function showJailTransition(text: string, work: () => unknown): void {
  if (passing.value !== null) return;
  passing.set(text);
  owe(LASTS_MS, () => {
    passing.set(null);
    if (state.jail.active) work();
  });
}

/** Serves a week in which nothing is done. */
export const processJailWeek = (): Promise<void> => serve(() => advanceJailTime());

/** Serves a week with something to do in the yard. */
export const spendWeek = (action: YardAction): Promise<void> => serve(() => jailAction(action));

async function serve(week: () => void): Promise<void> {
  await forThisCareer(timeCanPass());
  showJailTransition('Serving Time...', week);
}
