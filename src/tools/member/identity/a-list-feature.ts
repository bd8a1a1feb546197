import { saveGame, showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { changeSession, session } from '../../../music/studio/session';
import { closeBottomSheet } from '../../../shell/overlays/sheet';

export const PRICE = 500_000;

/**
 * Adds a star to the song that is being recorded, or to the next one, as often as the player likes. All stars have the
 * same price, which is paid when the song is recorded.
 */
export function forceAListFeature(name: string): void {
  const star = { name, price: PRICE };
  closeBottomSheet();
  if (session.value) changeSession({ collabs: [...session.value.collabs, star] });
  else {
    state.waitingGuests.push(star);
    saveGame();
  }
  showToast('VIP Connection', sentence`${name} agreed to record a verse! Go to the Studio.`);
}
