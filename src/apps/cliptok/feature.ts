/*
 * Registers ClipTok with the phone: its entry among the apps, its step back, and the openers for
 * the screens that other code asks for by name. The app and the campaign sheet come through
 * dynamic imports, so their modules are loaded when something here first asks for them. The
 * composer and the feed need no such wait, since their openers just pass on a song id or a clip.
 */
import { clipTokFollowers } from '../../common/clip-followers';
import type { ClipTokVideo } from '../../core/record/social';
import type { Song } from '../../core/record/song';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { showApp } from '../../shell/phone/open-app';
import { figureOf } from '../../shell/social/figures';
import { type CampaignResult, refuseSecond } from './campaign/campaign';
import { openComposer, stepBack } from './making/visit';
import './account';
import { open } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { livingSong } from '../../music/catalog/find';
import { showModal } from '../../shell/overlays/modal';
import { way } from './way';

/**
 * Adds these names to the Screens that `open` knows. Each has its opener under `screens` below,
 * and the two lists must be kept in step.
 */
declare module '../../core/page' {
  interface Screens {
    /** Opens the clip composer, with this song as the sound if one is given. */
    openTikTokCreation: { songId?: number };
    /** Shows one of the player's clips in the feed. */
    openClip: { id: ClipTokVideo['id'] };
    /** Offers paid ClipTok campaigns for a song. */
    openSongPitchModal: { id: Song['id'] };
    campaignResult: CampaignResult;
  }
}

export const clipTok: Feature = {
  apps: [
    {
      keys: ['ClipTok', 'clipTok', 'TikTok'],
      mark: 'cliptok',
      colour: 'var(--color-app-cliptok)',
      reach: clipTokFollowers,
      row: {
        place: 30,
        name: 'ClipTok',
        line: 'Short Videos',
        // A function, so that the followers are counted when the figure is asked for and not once
        // at import.
        figure: () => figureOf(clipTokFollowers(), 'Followers', 'tiktok-followers-social'),
      },
      way,
      back: stepBack,
      load: async () => (await import('./cliptok-app')).ClipTokApp,
    },
  ],
  screens: {
    openTikTokCreation: ({ songId }) => openComposer(songId),
    openClip: (clip) => showApp(way, 'clip', clip),
    openSongPitchModal: offerCampaigns,
    campaignResult: async (result) =>
      (await fetched(import('./campaign/campaign-sheet'))).showCampaignResult(result),
  },
};

/** For a song that isn't released, the snippet studio opens instead. */
async function offerCampaigns({ id }: Pick<Song, 'id'>): Promise<void> {
  const song = livingSong(id);
  // Without a living song of this id, nothing opens and no message is shown.
  if (!song) return;
  if (!isReleased(song)) {
    open('openSnippetStudio', { id: song.id });
    return;
  }
  // Stands before the import, so that if this throws, neither the sheet is loaded nor the modal
  // shown.
  refuseSecond(song, 'This song has already had a ClipTok campaign.');
  const { CampaignSheet } = await fetched(import('./campaign/campaign-sheet'));
  showModal(`Promote: ${song.title}`, CampaignSheet, { id: song.id });
}
