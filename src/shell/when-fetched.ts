import { CareerLeft, careerMemory, fetched } from '../core/this-career';
import { whileAnswering } from './overlays/modal';
import { path } from './router/path';

/** What the openers need, by what loads it. Null until it is there. */
const parts = new Map<() => Promise<unknown>, unknown>();

/** How many taps wait for their code. */
export const waitingTaps = careerMemory(() => 0);

/** The view or app that the player is in. Nothing at the start. */
const whereTheyAre = (): string | undefined => path.value.at(-1)?.key;

/**
 * An opener whose code is loaded when it is first needed, to keep the start of the game fast:
 *
 *     openSecurityMenu: whenFetched(
 *       () => import('./vault-security'),
 *       ({ VaultSecurity }) => showModal('Vault Security', VaultSecurity),
 *     ),
 *
 * If the player taps again while it is loading, only the last tap counts, and none if they have gone somewhere else
 * meanwhile. So what arrives by itself, such as a verdict, uses `fetched` instead, which opens every one.
 */
export function whenFetched<Part, Props extends object>(
  load: () => Promise<Part>,
  act: (part: Part, props: Props) => unknown,
): (props: Props) => unknown {
  if (!parts.has(load)) parts.set(load, null);
  const tapped = careerMemory<{ props: Props; goOn: () => void; from?: string } | null>(() => null);
  const arrive = async () => {
    waitingTaps.set(waitingTaps.value + 1);
    try {
      parts.set(load, await fetched(load()));
    } catch (thrown) {
      // In another career, the player may be waiting for the same part by now.
      if (!(thrown instanceof CareerLeft)) stopWaiting();
      throw thrown;
    }
    const { props, goOn, from } = tapped.value!;
    stopWaiting();
    if (from && from !== whereTheyAre()) return;
    goOn();
    return act(parts.get(load) as Part, props);
  };
  const stopWaiting = () => {
    tapped.set(null);
    waitingTaps.set(waitingTaps.value - 1);
  };
  return (props) => {
    const part = parts.get(load);
    if (part) return act(part as Part, props);
    const isLoading = tapped.value !== null;
    tapped.set({ props, goOn: whileAnswering(), from: whereTheyAre() });
    return isLoading ? undefined : arrive();
  };
}

/**
 * Asks what `whenFetched` has loaded; false if it hasn't yet. For the back button of a screen that only opens that way,
 * with the same `load`:
 *
 *     back: ifFetched(finder, ({ backToMatches }) => backToMatches()),
 */
export function ifFetched<Part>(load: () => Promise<Part>, ask: (part: Part) => boolean): () => boolean {
  return () => {
    const part = parts.get(load);
    return part ? ask(part as Part) : false;
  };
}

/** Loads all of this, one part after another, so that no first tap has to wait. Stops at the first failure. */
export async function fetchAhead(): Promise<void> {
  for (const [load, part] of parts) if (!part) parts.set(load, await load());
}
