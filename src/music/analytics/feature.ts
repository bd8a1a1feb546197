import { notBuiltScreen } from '../../core/not-built';
import { orRefuse } from '../../core/refusal';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    showSongDetails: { id: number };
    /** `platform` as the snapshot has it; all of them when it is left out. */
    shareSong: { id: number | string; platform?: string };
  }
}

export const songPages: Feature = {
  screens: {
    showSongDetails: notBuiltScreen('Song'),
    shareSong: async (song) => (await orRefuse(import('./share-song'))).shareSong(song),
  },
};
