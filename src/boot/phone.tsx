import type { ComponentType } from 'preact';
import { live } from '../core/live';
import { shownLanguage } from '../shell/language/shown-language';
import { Covers } from '../shell/overlays/cover-stack';
import { OperationNotice } from '../shell/overlays/operation-card';
import { ToastCard } from '../shell/overlays/toast-card';
import { useLive } from '../ui/use-live';
import { Launcher } from './launcher/launcher-view';
import { RestAfterNotice, SaveNotice } from './page-life/save-notice';
import '../shell/page.css';

/** The screens of the game below the launcher. Null until they are loaded. */
export const gameScreens = live<ComponentType | null>(null);

/**
 * The whole page from back to front. In a wide window the game looks like a phone, so nothing in it may depend on the
 * size of the window.
 */
export function Phone() {
  const Game = useLive(gameScreens);
  const language = useLive(shownLanguage);
  return (
    <div id="page">
      <SaveNotice />
      <div id="phone" key={language}>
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
