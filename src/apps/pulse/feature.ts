import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showChoices } from '../../shell/overlays/modal';
import { figureOf, playsOn } from '../../shell/social/figures';
import type { PulseVerdict } from './pitch/pitch';
import type { PitchWish } from './pitch/pitch-sheet';
import { worthPitching, wouldHear } from './pitch/worth-pitching';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Lets the player offer a song to a Pulse playlist. What is passed is selected already. */
    openPulsePitchModal: PitchWish;
    pulseVerdict: PulseVerdict;
  }
}

const PitchSheet = onDemand<PitchWish>(async () => (await import('./pitch/pitch-sheet')).PitchSheet);

export const pulse: Feature = {
  apps: [
    {
      keys: ['Pulse'],
      mark: 'pulse',
      row: {
        place: 100,
        name: 'Pulse',
        line: 'Playlists to get on',
        figure: () => figureOf(playsOn('pulse', 15), 'streams'),
      },
      way,
      load: async () => (await import('./pulse-app')).PulseApp,
      invites: worthPitching,
      says: wouldHear,
    },
  ],
  screens: {
    openPulsePitchModal: (wish) => showChoices('Pitch to Pulse', PitchSheet, wish),
    pulseVerdict: async (verdict) => (await fetched(import('./pitch/verdict'))).showVerdict(verdict),
  },
};
