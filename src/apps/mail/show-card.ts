import { cardsOf } from '../../shell/overlays/modal';

/** Shows a card in the light look of the app. */
export const showCard = cardsOf(() => true);
