import { notBuiltScreen } from '../../core/not-built';
import type { Feature } from '../../shell/features';

declare module '../../core/page' {
  interface Screens {
    showSongDetails: { id: number };
  }
}

export const songPages: Feature = {
  screens: { showSongDetails: notBuiltScreen('Song') },
};
