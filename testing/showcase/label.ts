import { businessDefaults } from '../../src/core/record/business';
import type { Career } from '../../src/core/record/career';

/** Terms that a manager should warn of. */
export const DEAL = {
  offer: {
    labelId: 'harbour',
    name: 'Harbour Lights',
    advance: 450_000,
    royalty: 18,
    singles: 4,
    albums: 3,
    eps: 1,
    videos: 4,
    dealType: '360 Deal' as const,
    ownsMasters: false,
    creativeControl: false,
    moodScore: 1,
  },
  label: { id: 'harbour', predatory: true, baseRoyaltyOffer: 22, preferredGenres: ['Pop'] },
  returnToPaper: false,
};

/** The artist has signed, and is not alone there. */
export const SIGNED: Partial<Career> = {
  label: {
    ...businessDefaults().label,
    signed: true,
    relationship: 100,
    name: 'Harbour Lights',
    mates: ['Juno Vale', 'Kofi Brandt', 'Mira Solen of the Northern Coast'].map((name, place) => ({
      name,
      buzz: 900 * place,
      rel: 50,
      img: `assets/artists/artist(${place + 3}).jpg`,
    })),
  },
};
