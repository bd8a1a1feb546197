import type { ClipTokVideo } from '../../core/record/social';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import type { Feature } from '../../shell/features';
import { showApp } from '../../shell/phone/open-app';
import { figureOf, percentOfFans } from '../../shell/social/figures';
import { openSongPitchModal } from './campaign/open';
import { openComposer, stepBack } from './making/visit';
import { worthPosting } from './making/worth-posting';
import './account';
import { way } from './way';

declare module '../../core/page' {
  interface Screens {
    /** Opens the clip composer, with this song as the sound if one is given. */
    openTikTokCreation: { songId?: number };
    /** Shows one of the player's clips in the feed. */
    openClip: { id: ClipTokVideo['id'] };
    /** Offers paid ClipTok campaigns for a song. */
    openSongPitchModal: { id: Song['id'] };
  }
}

/** The estimate never says more than this, however many fans the artist has. */
const CEILING = 500_000_000;
/** Before followers are counted, the Social Hub estimates them from the fans. The profile has an estimate of its own. */
const followers = (): number => state.cliptokFollowers || Math.min(CEILING, percentOfFans(110));

export const clipTok: Feature = {
  apps: [
    {
      keys: ['ClipTok', 'clipTok', 'TikTok'],
      mark: 'cliptok',
      colour: 'var(--color-app-cliptok)',
      reach: followers,
      row: {
        place: 30,
        name: 'ClipTok',
        line: 'Clips that travel',
        figure: () => figureOf(followers(), 'followers', 'tiktok-followers-social'),
      },
      way,
      back: stepBack,
      invites: worthPosting,
      load: async () => (await import('./cliptok-app')).ClipTokApp,
    },
  ],
  screens: {
    openTikTokCreation: ({ songId }) => openComposer(songId),
    openClip: (clip) => showApp(way, 'clip', clip),
    openSongPitchModal: ({ id }) => openSongPitchModal(id),
  },
};
