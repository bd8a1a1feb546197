import { open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { type PitchKind, pitchItemToLabel } from './review';

declare module '../../core/page' {
  interface Screens {
    pitchItemToLabel: { kind: PitchKind; id: number };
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
  },
};
