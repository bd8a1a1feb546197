import type { ComponentType } from 'preact';
import { live } from '../../core/live';

/** What the layer of the phone's apps shows. */
export type AppPage =
  | { shows: 'loading' }
  | { shows: 'screen'; screen: ComponentType }
  | { shows: 'locked encyclopedia' }
  | { shows: 'under construction'; title: string }
  | { shows: 'failure'; key: string };

/** Nothing while the player is in the game itself. */
export const appOverlay = live<AppPage | null>(null);

/** Takes the layer away without going anywhere. Whatever was about to open in it stays closed. */
export function hideAppOverlay(): void {
  appOverlay.set(null);
}
