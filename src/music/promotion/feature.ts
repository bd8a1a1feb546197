/*
 * Connects the promotion of a single song to the app, through one view for interviews and four
 * screens that are opened with a song's id. Each screen looks the song up first and does nothing
 * if there is none to work with. Teasing and leaking also need a song that can still come out. The
 * interview's view is imported only on demand.
 */
import { checkPrice } from '../../common/price';
import { type NoProps, open } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal } from '../../shell/overlays/modal';
import { currentView } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { livingSong } from '../catalog/find';
import { startSongPromoInterview } from './interview/interview';
import { TakenDown, WentViral } from './teaser/leak-result';
import { leakSnippet } from './teaser/leak-snippet';
import './record';
import { TEASER_PRICE, teaserText } from './teaser/teaser';
import { TeaserCard } from './teaser/teaser-card';

/**
 * Adds these names to the shared interfaces by declaration merging, so that the compiler knows
 * each screen's arguments. It has no effect at run time.
 */
declare module '../../core/page' {
  interface Views {
    'song-interview': NoProps;
  }
  interface Screens {
    openSocialRolloutModal: { id: number };
    leakSnippet: { id: number };
    /** Opens the video creator for an official music video of the song. */
    openVidTubeForSong: { id: number };
    startSongPromoInterview: { id: number };
  }
}

/** Promotion of a single song, except for campaigns that run for weeks. */
export const songPromotion: Feature = {
  views: {
    'song-interview': {
      draw: onDemand(async () => (await import('./interview/interview-view')).SongInterviewView),
      full: true,
      passes: true,
    },
  },
  screens: {
    openSocialRolloutModal({ id }) {
      const song = songAhead(id);
      if (!song) return;
      // The number in the message is plain text and doesn't follow `TEASER_PRICE.energy`, so the
      // two have to be changed together.
      checkPrice({ energy: TEASER_PRICE.energy, tooTired: ['Tired', 'Need 15 Energy'] });
      showModal('Social Media Rollout', TeaserCard, { id: song.id, text: teaserText(song) });
    },
    leakSnippet({ id }) {
      const song = songAhead(id);
      // Stays undefined when there is no song. Any outcome other than the two below opens no
      // modal.
      const outcome = song && leakSnippet(song);
      if (outcome === 'viral') showModal('Leak went Viral! 📈', WentViral);
      if (outcome === 'takedown') showModal('Takedown Notice 📉', TakenDown);
    },
    startSongPromoInterview({ id }) {
      const song = livingSong(id);
      // A double tap doesn't give two interviews.
      if (!song || currentView.value === 'song-interview') return;
      // This has to come before the switch: it sets the session that the view draws, and without
      // one the view says that there is no interview.
      startSongPromoInterview(song);
      switchView('song-interview');
    },
    openVidTubeForSong({ id }) {
      if (livingSong(id)) open('openFullVideoCreator', { songId: id, type: 'music_video', cover: null });
    },
  },
};

/** The song if it can still be promoted before its release. */
function songAhead(id: number): Song | undefined {
  // An unknown id and a song that can't come out any more both give undefined, so callers need
  // only one check.
  const song = livingSong(id);
  return song && canComeOut(song) ? song : undefined;
}
