import { saveGame, showToast } from '../../core/page';
import { sentence } from '../../i18n/sentence';
import { keepDraft } from '../../music/studio/draft';
import { draftedSession, freshSession } from '../../music/studio/new-session';
import { changeSession, session } from '../../music/studio/session';
import { closeBottomSheet } from '../../shell/overlays/sheet';

const PRICE = 500_000;

/** A star sings on the song that is being recorded, or on the next one, whoever it is and for the same price. */
export function forceAListFeature(name: string): void {
  closeBottomSheet();
  const song = session.value ?? draftedSession() ?? freshSession();
  const collabs = [...song.collabs, { name, price: PRICE }];
  if (session.value) changeSession({ collabs });
  else {
    // They wait in the studio like a song that was left.
    keepDraft({ ...song, collabs });
    saveGame();
  }
  showToast('VIP Connection', sentence`${name} agreed to record a verse! Go to the Studio.`);
}
