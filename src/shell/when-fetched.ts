import { fetched } from '../core/this-career';
import { path } from './router/path';

/** What the openers need, by what loads it. */
const parts = new Map<() => Promise<unknown>, unknown>();

/** How often the player has opened something so far. Only the last tap counts. */
let taps = 0;

/** The view or app that the player is in. */
const whereTheyAre = (): string | undefined => path.value.at(-1)?.key;

/**
 * An opener whose code comes with the rest of the game, a moment after the dashboard:
 *
 *     openSecurityMenu: whenFetched(
 *       () => import('./vault-security'),
 *       ({ VaultSecurity }) => showModal('Vault Security', VaultSecurity),
 *     ),
 *
 * Nothing opens if the player has gone somewhere else meanwhile. What arrives by itself, such as a verdict, uses `fetched`
 * instead. `fetched` is also enough for a card that comes with the same part of the game as its button: by the time of the
 * tap, it is there.
 */
export function whenFetched<Part, Props extends object>(
  load: () => Promise<Part>,
  act: (part: Part, props: Props) => unknown,
): (props: Props) => unknown {
  const arrive = async (props: Props, tap: number) => {
    const from = whereTheyAre();
    parts.set(load, await fetched(load()));
    if (tap === taps && from === whereTheyAre()) return act(parts.get(load) as Part, props);
  };
  return (props) => {
    const tap = ++taps;
    return parts.has(load) ? act(parts.get(load) as Part, props) : arrive(props, tap);
  };
}

/**
 * Asks what `whenFetched` has loaded; false if it hasn't yet. For the back button of a screen that only opens that way,
 * with the same `load`:
 *
 *     back: ifFetched(finder, ({ backToMatches }) => backToMatches()),
 */
export const ifFetched =
  <Part>(load: () => Promise<Part>, ask: (part: Part) => boolean): (() => boolean) =>
  () =>
    parts.has(load) && ask(parts.get(load) as Part);
