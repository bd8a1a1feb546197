import type { NoProps } from '../../../core/page';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { showModal } from '../../../shell/overlays/modal';

declare module '../../../core/page' {
  interface Screens {
    openChirpVerificationModal: NoProps;
    openChirpGoldTickModal: NoProps;
    openChirpSilverVerifyModal: NoProps;
    confirmChirpDeactivation: NoProps;
  }
}

const cards = () => fetched(import('./cards'));

/** The questions that the settings ask before they do something. */
export const chirpSettings: Feature = {
  screens: {
    async openChirpVerificationModal() {
      showModal('Get Verified', (await cards()).BlueTickCard);
    },
    async openChirpGoldTickModal() {
      showModal('Gold Tick ✦', (await cards()).GoldTickCard);
    },
    async openChirpSilverVerifyModal() {
      showModal('Silver Verification', (await cards()).SilverTickCard);
    },
    async confirmChirpDeactivation() {
      showModal('Deactivate Chirp?', (await cards()).DeactivationCard);
    },
  },
};
