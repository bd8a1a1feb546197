import { refuseUnlessOnChirp } from '../../common/chirp-account';
import { checkPrice, inDollars } from '../../common/price';
import { energyCost, isEnergyUnlimited } from '../../core/energy';
import { type NoProps, open } from '../../core/page';
import { canComeOut } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { showModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { switchView } from '../../shell/router/switch-view';
import { askToWalkOut } from '../../shell/router/walk-out';
import { livingSong } from '../catalog/find';
import { isSongInterviewRunning, leaveSongInterview, startSongPromoInterview } from './interview/interview';
import { TakenDown, WentViral } from './teaser/leak-result';
import { leakSnippet, SNIPPET_LEAK } from './teaser/leak-snippet';
import { TEASER_PRICE, teaserText } from './teaser/teaser';
import { TeaserCard } from './teaser/teaser-card';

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
      asks: () =>
        isSongInterviewRunning() &&
        askToWalkOut(
          isEnergyUnlimited()
            ? "They won't use anything you said."
            : "They won't use anything you said, and you won't get your energy back.",
          leaveSongInterview,
        ),
    },
  },
  screens: {
    openSocialRolloutModal({ id }) {
      const song = songAhead(id);
      if (!song) return;
      refuseUnlessOnChirp();
      checkPrice({ energy: TEASER_PRICE.energy, tooTired: ['Tired', 'Need 15 Energy'] });
      showModal('Social Media Rollout', TeaserCard, { id: song.id, text: teaserText(song) });
    },
    leakSnippet({ id }) {
      if (!songAhead(id)) return;
      confirmSheet(
        `It costs ${inDollars(SNIPPET_LEAK)}${energyCost(SNIPPET_LEAK.energy) > 0 ? ` and ${SNIPPET_LEAK.energy} energy` : ''}. You'll usually get 500 hype, or 2,500 with some luck. Sometimes your team takes it down right away.`,
        () => leak(id),
        { title: 'Leak a snippet?', yesLabel: 'Leak it' },
      );
    },
    startSongPromoInterview({ id }) {
      const song = livingSong(id);
      if (!song) return;
      startSongPromoInterview(song);
      switchView('song-interview');
    },
    openVidTubeForSong({ id }) {
      if (livingSong(id)) open('openFullVideoCreator', { songId: id, type: 'music_video' });
    },
  },
};

function leak(id: number): void {
  const song = songAhead(id);
  const outcome = song && leakSnippet(song);
  if (outcome === 'viral') showModal('Leak went Viral! 📈', WentViral);
  if (outcome === 'takedown') showModal('Takedown Notice 📉', TakenDown);
}

/** The song if it can still be promoted before its release. */
function songAhead(id: number): Song | undefined {
  const song = livingSong(id);
  return song && canComeOut(song) ? song : undefined;
}
