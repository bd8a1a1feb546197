import type { ComponentType } from 'preact';
import { live } from '../core/live';
import { Covers } from '../shell/overlays/cover-stack';
import { OperationNotice } from '../shell/overlays/operation-card';
import { ToastCard } from '../shell/overlays/toast-card';
import { useLive } from '../ui/use-live';
import { Launcher } from './launcher/launcher-view';
import { RestAfterNotice, SaveNotice } from './page-life/save-notice';
import '../shell/page.css';

/** Everything beneath the launcher; it arrives later. */
export const gameScreens = live<ComponentType | null>(null);

/**
 * The whole page, back to front. On a wide window the game stands in the middle as a phone, so nothing in it may
 * ask for the window's own width.
 */
export function Phone() {
  const Game = useLive(gameScreens);
  return (
    <div id="page">
      <SaveNotice />
      <div id="phone">
        {Game && <Game />}
        <Launcher />
        <OperationNotice />
        <ToastCard />
        <Covers />
        <RestAfterNotice />
      </div>
    </div>
  );
}
