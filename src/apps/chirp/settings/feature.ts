/*
 * Connects the names of four settings screens with the cards they show. A call such as
 * open('confirmChirpDeactivation') leads to the method of that name, which waits for the card
 * module and passes one component to showCard.
 */
import type { NoProps } from '../../../core/page';
import { fetched } from '../../../core/this-career';
import type { Feature } from '../../../shell/features';
import { showCard } from '../show-card';

/**
 * Adds the names to the shared Screens type, so that open accepts them; the methods below need the
 * same names.
 */
declare module '../../../core/page' {
  interface Screens {
    openChirpVerificationModal: NoProps;
    openChirpGoldTickModal: NoProps;
    openChirpSilverVerifyModal: NoProps;
    confirmChirpDeactivation: NoProps;
  }
}

/**
 * The dynamic import keeps the cards out of the first load; once loaded, the module is reused.
 */
const cards = () => fetched(import('./cards'));

/** The questions that the settings ask before they do something. */
export const chirpSettings: Feature = {
  screens: {
    async openChirpVerificationModal() {
      showCard('Get Verified', (await cards()).BlueTickCard);
    },
    async openChirpGoldTickModal() {
      showCard('Gold Tick ✦', (await cards()).GoldTickCard);
    },
    async openChirpSilverVerifyModal() {
      showCard('Silver Verification', (await cards()).SilverTickCard);
    },
    async confirmChirpDeactivation() {
      showCard('Deactivate Chirp?', (await cards()).DeactivationCard);
    },
  },
};
