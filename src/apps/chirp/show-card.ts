import { state } from '../../core/state';
import { cardsOf } from '../../shell/overlays/modal';

/** Shows a card in the theme that the player chose for the app. */
export const showCard = cardsOf(() => state.chirpWhiteMode, 'var(--font-round)');
