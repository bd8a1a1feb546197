import { saveGame, showToast } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import { draftedSession, keepDraft } from '../../../music/studio/draft';
import { freshSession } from '../../../music/studio/new-session';
import { changeSession, session } from '../../../music/studio/session';
import { closeBottomSheet } from '../../../shell/overlays/sheet';

export const PRICE = 500_000;

/**
 * Adds a star to the song that is being recorded, or to the next one, as often as the player likes. All stars have the
 * same price, which is paid when the song is recorded.
 */
export function forceAListFeature(name: string): void {
  const song = session.value ?? draftedSession() ?? freshSession();
  const collabs = [...song.collabs, { name, price: PRICE }];
  closeBottomSheet();
  if (session.value) changeSession({ collabs });
  else {
    // If the studio is closed, the star is added to the unfinished song.
    keepDraft({ ...song, collabs });
    saveGame();
  }
  showToast('VIP Connection', sentence`${name} agreed to record a verse! Go to the Studio.`);
}
