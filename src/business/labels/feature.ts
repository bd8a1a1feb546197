import { notBuiltScreen } from '../../core/not-built';
import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { type PitchKind, pitchItemToLabel } from './review';

declare module '../../core/page' {
  interface Screens {
    pitchItemToLabel: { kind: PitchKind; id: number };

    /** The talk with a label about its offer, as it stands, and the paper to sign. */
    _showNegotiationScreen: { labelId: string };
    renderContractPaper: NoProps;
  }
}

/** The label that has signed the player. */
export const labels: Feature = {
  screens: {
    pitchItemToLabel({ kind, id }) {
      if (!pitchItemToLabel(kind, id)) return;
      if (kind === 'song') open('showSongDetails', { id });
      else open('showProjectDetails', { id });
    },

    _showNegotiationScreen: notBuiltScreen('Label negotiation'),
    renderContractPaper: notBuiltScreen('Contract Offer'),
  },
};
