import { showToast } from '../../core/page';
import { changeSession, session } from '../../music/studio/session';
import { closeBottomSheet } from '../../shell/overlays/sheet';

const PRICE = 500_000;

/** A star sings on the song that is being recorded, whoever it is and for the same price. */
export function forceAListFeature(name: string): void {
  closeBottomSheet();
  changeSession({ collabs: [...(session.value?.collabs ?? []), { name, price: PRICE }] });
  showToast('VIP Connection', `${name} agreed to record a verse! Go to the Studio.`);
}
