/*
 * Registers Soundify with the phone: its home row, how its code is loaded, and two screens that
 * other parts of the game can open by name. The listener figure feeds both the row and the reach,
 * and falls back to an estimate while the state holds none.
 */
import { sumOf } from '../../core/numbers';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { openApp } from '../../shell/phone/open-app';
import { figureOf, percentOfFans, wholePercentOf } from '../../shell/social/figures';
import { prepareMyPage } from './artist/my-page';
import type { EditorsVerdict } from './editorial/pitch';
import { visit, way } from './way';

/**
 * The names added here are the keys of screens below, and their types are the props those
 * functions receive.
 */
declare module '../../core/page' {
  interface Screens {
    /** Opens an artist's page from other parts of the game. */
    openSoundifyArtistProfile: { name: string };
    /** What the editors of a playlist say about a song. */
    editorsVerdict: EditorsVerdict;
  }
}

/** The listeners of the last month. Before they have been counted, an estimate. */
const listeners = (): number => (state.listeners > 0 ? state.listeners : expected());

function expected(): number {
  const released = releasedSongs();
  const weekly = sumOf(released, (song) => wholePercentOf(song.weeklyStreams, 40));
  // Two released songs with 13,000 weekly streams each give 5,200 apiece, so 10,400 in sum and
  // 6,933 after four sixths. That beats the floor of 300 a song, here 600, and the fans' share
  // comes on top.
  return percentOfFans(15) + Math.max(300 * released.length, Math.floor((weekly * 4) / 6));
}

export const soundify: Feature = {
  apps: [
    {
      keys: ['Soundify'],
      mark: 'soundify',
      colour: 'var(--color-app-soundify)',
      reach: listeners,
      row: {
        place: 50,
        name: 'Soundify',
        line: 'Music Streaming',
        figure: () => figureOf(listeners(), 'Monthly Listeners', 'soundify-listeners-social'),
      },
      way,
      begins: prepareMyPage,
      load: async () => (await import('./soundify-app')).SoundifyApp,
    },
  ],
  screens: {
    openSoundifyArtistProfile({ name }) {
      // The opening is not awaited, so the visit to the artist's page is asked for while the app
      // may still be loading.
      void openApp('Soundify', { line: 'Loading Soundify...', stays: 1_000 });
      visit('artist', { name });
    },
    editorsVerdict: async (verdict) => (await fetched(import('./editorial/verdict'))).showVerdict(verdict),
  },
};
