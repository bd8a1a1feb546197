/*
 * Registers the campaign views and the screen names that lead to them. The view components are
 * imported on demand, so their code loads apart from this table. An opener for a studio looks up
 * the living song, stores a fresh draft and then switches the view; the studios take no props, so
 * the draft is how the song reaches them. The result view is different and gets its campaign id as
 * a prop.
 */
import { count } from '../../../core/numbers';
import { type NoProps, open, updateUI } from '../../../core/page';
import type { Feature } from '../../../shell/features';
import { onDemand } from '../../../shell/on-demand';
import { switchView } from '../../../shell/router/switch-view';
import { livingSong } from '../../catalog/find';
import { danceDraft, newDance } from './dance';
import { newSnippet, snippetDraft } from './snippet';
import { openAlbumTeaserVideo, openVidTubeTeaserForSong } from './teaser';

interface OfSong {
  id: number;
}

/**
 * Declaration merging adds these names to the shared page types, so a name or its argument has to
 * match here and in the table below.
 */
declare module '../../../core/page' {
  interface Views {
    'snippet-studio': NoProps;
    'dance-studio': NoProps;
    'campaign-result': { id: string };
    'campaign-hub': NoProps;
  }
  interface Screens {
    openSnippetStudio: OfSong;
    openDanceChallengeStudio: OfSong;
    /** The id of a campaign that has just started. */
    showCampaignResult: { id: string };
    openSocialCampaignHub: NoProps;
    openVidTubeTeaserForSong: OfSong;
    openAlbumTeaserVideo: OfSong;
    openTikTokCreationForSong: OfSong;
  }
}

/** Snippets, dance challenges and teasers on the social apps. */
export const campaigns: Feature = {
  views: {
    'snippet-studio': {
      draw: onDemand(async () => (await import('./snippet-studio')).SnippetStudio),
      full: true,
    },
    'dance-studio': { draw: onDemand(async () => (await import('./dance-studio')).DanceStudio), full: true },
    'campaign-result': {
      draw: onDemand(async () => (await import('./result-view')).ResultView),
      full: true,
      passes: true,
    },
    'campaign-hub': { draw: onDemand(async () => (await import('./hub-view')).HubView), full: true },
  },
  screens: {
    // Does nothing if the song is no longer found. The draft has to be set before the view
    // changes, because the snippet studio draws nothing without one. Opening the studio again
    // replaces an unfinished draft.
    openSnippetStudio({ id }) {
      const song = livingSong(id);
      if (!song) return;
      snippetDraft.set(newSnippet(song));
      switchView('snippet-studio');
    },
    openDanceChallengeStudio({ id }) {
      const song = livingSong(id);
      if (!song) return;
      danceDraft.set(newDance(song));
      switchView('dance-studio');
    },
    showCampaignResult: (campaign) => switchView('campaign-result', campaign),
    openSocialCampaignHub: () => switchView('campaign-hub'),
    openVidTubeTeaserForSong: ({ id }) => openVidTubeTeaserForSong(id),
    openAlbumTeaserVideo: ({ id }) => openAlbumTeaserVideo(id),
    openTikTokCreationForSong({ id }) {
      const song = livingSong(id);
      if (!song) return;
      // The song is changed in place before the other screen opens, so the new number is already
      // there when that screen is drawn.
      song.tiktokChallengeCount = count(song.tiktokChallengeCount) + 1;
      open('openTikTokCreation', { songId: id });
      updateUI();
    },
  },
};
