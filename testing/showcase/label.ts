import { businessDefaults } from '../../src/core/record/business';
import type { Career } from '../../src/core/record/career';

/** Contract terms that a manager should warn of. */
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

/** The artist is signed to a label with other artists. */
export const SIGNED: Partial<Career> = {
  label: {
    ...businessDefaults().label,
    signed: true,
    id: 'soul_keeper',
    name: 'Harbour Lights',
    execName: 'Odessa Brightwater',
    tier: 2,
    royaltyRate: 33,
    cashAdvance: 450_000,
    recouped: 171_000,
    relationship: 72.5,
    trust: 58.4,
    priority: 50,
    albumsLeft: 1,
    albumsTotal: 2,
    singlesObligation: 2,
    videosObligation: 3,
    epsObligation: 2,
    signedWeek: 60,
    weeksSigned: 36,
    dealType: '360 Deal',
    ownsMasters: false,
    creativeControl: true,
    budgetPool: 8_000,
    revenueGenerated: 518_000,
    keptByLabel: 347_000,
    mates: ['Juno Vale', 'Kofi Brandt', 'Mira Solen of the Northern Coast'].map((name, place) => ({
      name,
      buzz: 900 * place,
      rel: [22, 58, 100][place]!,
      img: `assets/artists/artist(${place + 3}).jpg`,
    })),
  },
};

/** With a budget for records, and colleagues who would do anything for the artist. */
export const RICHLY_SIGNED: Partial<Career> = {
  cash: 5_000_000,
  label: { ...SIGNED.label!, mates: SIGNED.label!.mates.map((mate) => ({ ...mate, rel: 100 })) },
};

/** Everything in the contract has been delivered, and the label is happy. */
export const DELIVERED: Partial<Career> = {
  label: {
    ...SIGNED.label!,
    relationship: 96,
    trust: 88,
    albumsLeft: 0,
    singlesObligation: 0,
    videosObligation: 0,
    epsObligation: 0,
  },
};

/** An album for which two of three invited artists have answered. */
export const waitingForMates = ({ projects }: Career, id?: number): Partial<Career> => ({
  ...SIGNED,
  projects: projects.map((album) =>
    album.id === id
      ? {
          ...album,
          mateApprovalStatus: 'pending' as const,
          mateApprovals: {
            'Juno Vale': { status: 'rejected' as const },
            'Kofi Brandt': { status: 'approved' as const },
            'Mira Solen of the Northern Coast': { status: 'pending' as const, approvalWeek: 900 },
          },
        }
      : album,
  ),
});
