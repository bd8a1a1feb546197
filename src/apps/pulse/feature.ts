/*
 * Registers Pulse with the shell: its app, its row with a streams figure, and two screens that
 * other code opens by name. The app and the screens are imported when they are first asked for.
 */
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { figureOf, playsOn } from '../../shell/social/figures';
import type { PulseVerdict } from './pitch/pitch';
import { way } from './way';

/**
 * Adds the two names to the shared Screens type, so that open can check their props.
 */
declare module '../../core/page' {
  interface Screens {
    /** Lets the player offer a song to a Pulse playlist. */
    openPulsePitchModal: { playlistId: string };
    pulseVerdict: PulseVerdict;
  }
}

export const pulse: Feature = {
  apps: [
    {
      keys: ['Pulse'],
      mark: 'pulse',
      row: {
        place: 160,
        name: 'Pulse',
        line: 'Playlists to get on',
        // The same 15% share that the catalogue gives to songs.
        figure: () => figureOf(playsOn('pulse', 15), 'streams'),
      },
      way,
      load: async () => (await import('./pulse-app')).PulseApp,
    },
  ],
  screens: {
    openPulsePitchModal: async ({ playlistId }) =>
      (await fetched(import('./pitch/pitch-sheet'))).openPitch(playlistId),
    pulseVerdict: async (verdict) => (await fetched(import('./pitch/verdict'))).showVerdict(verdict),
  },
};
