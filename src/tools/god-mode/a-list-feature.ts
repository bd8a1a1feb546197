import { saveGame, showToast } from '../../core/page';
import { keepDraft } from '../../music/studio/draft';
import { draftedSession, freshSession } from '../../music/studio/new-session';
import { changeSession, session } from '../../music/studio/session';
import { closeBottomSheet } from '../../shell/overlays/sheet';

const PRICE = 500_000;

/** A star sings on the song that is being recorded, or on the next one, whoever it is and for the same price. */
export function forceAListFeature(name: string): void {
  closeBottomSheet();
  const song = session.value ?? draftedSession() ?? freshSession();
  const others = song.collabs.filter((guest) => guest.name !== name);
  const collabs = [...others, { name, price: PRICE }];
  if (session.value) changeSession({ collabs });
  else {
    // They wait in the studio like a song that was left.
    keepDraft({ ...song, collabs });
    saveGame();
  }
  showToast('VIP Connection', `${name} agreed to record a verse! Go to the Studio.`);
}
