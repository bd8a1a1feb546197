/*
 * Registers the analytics views and the actions that lead to them. The code of each view sits
 * behind a dynamic import, so it isn't loaded together with this list. Apart from
 * openAnalysisDetail, the openers look up the release first and throw a Refusal if it can't be
 * shown; then they pass its id to switchView. The two sharing actions change no view: they load a
 * module and call it.
 */
import type { NoProps } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import { Refusal } from '../../core/refusal';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { projectWith, songWith } from '../catalog/find';
import type { DeepDiveTab } from './deep-dive/preferences';
import type { ReportKind } from './hub/report';
import { isKnownToBeOut } from './snapshot/snapshot';

/**
 * Declaration merging adds these names to the interfaces of core/page. A view or screen that is
 * renamed here has to be renamed in musicReports as well.
 */
declare module '../../core/page' {
  interface Views {
    /** Without a `tab`, it starts on the one that the player prefers. */
    'album-analytics': { of: 'album' | 'song'; id: number; tab?: DeepDiveTab };
    'song-snapshot': { id: number };
    'album-tracker': { id: number };
    'analysis-hub': NoProps;
    'analysis-detail': { id: number; kind: ReportKind };
  }
  interface Screens {
    openAlbumPerformance: { id: number };
    /** Opens the streams of an album, track by track, as a picture. */
    openAlbumSnapshot: { id: number };
    /** Saves them as a table, without further questions. */
    captureAlbumSnapshot: { id: number };
    openSongDeepDive: { id: number };
    /**
     * Leads to the same view as openSongDeepDive, but starts on the platforms.
     */
    openSongPlatformBreakdown: { id: number };
    openSingleSnapshot: { id: number };
    /** `platform` is a key from the snapshot. Without it, all services are included. */
    shareSong: { id: number | string; platform?: string };
    openAnalysisDetail: { id: number; kind: ReportKind };
  }
}

/** Figures and reports about the player's music. */
export const musicReports: Feature = {
  views: {
    'album-analytics': {
      draw: onDemand(async () => (await import('./deep-dive/deep-dive')).DeepDive),
      full: true,
    },
    'song-snapshot': {
      draw: onDemand(async () => (await import('./snapshot/snapshot-view')).SnapshotView),
      full: true,
    },
    'album-tracker': {
      draw: onDemand(async () => (await import('./tracker/tracker-view')).TrackerView),
      full: true,
    },
    'analysis-hub': { draw: onDemand(async () => (await import('./hub/hub-view')).HubView), full: true },
    'analysis-detail': {
      draw: onDemand(async () => (await import('./hub/report-view')).ReportView),
      full: true,
    },
  },
  screens: {
    // Checks that the album exists, not that it is out. It names no `tab`, unlike deepDiveInto.
    openAlbumPerformance({ id }) {
      if (!projectWith(id)) throw new Refusal('Error', 'Album not found.');
      switchView('album-analytics', { of: 'album', id });
    },
    openAlbumSnapshot({ id }) {
      if (!projectWith(id)) throw new Refusal('Error', 'Album not found.');
      switchView('album-tracker', { id });
    },
    // The promise settles once the module has arrived and the table has been shared, so a failure
    // in either reaches the caller.
    captureAlbumSnapshot: async (album) =>
      (await fetched(import('./tracker/export-tracker'))).shareTrackTable(album),
    openSongDeepDive: ({ id }) => deepDiveInto(id, 'overview'),
    openSongPlatformBreakdown: ({ id }) => deepDiveInto(id, 'platforms'),
    // Asks isKnownToBeOut, whereas deepDiveInto asks isReleased; a change to one check doesn't
    // carry over to the other.
    openSingleSnapshot({ id }) {
      const song = songWith(id);
      if (!song || !isKnownToBeOut(song)) throw new Refusal('Not Released', 'Release this song first.');
      switchView('song-snapshot', { id: song.id });
    },
    shareSong: async (song) => (await fetched(import('./snapshot/song-snapshot'))).shareSong(song),
    // Needs no check, because ReportView shows an empty state when reportOn finds nothing under
    // the id.
    openAnalysisDetail: ({ id, kind }) => switchView('analysis-detail', { id, kind }),
  },
};

/**
 * Shared by both song openers, which differ in the tab alone. A missing song and an unreleased one
 * get the same refusal.
 */
function deepDiveInto(id: number, tab: DeepDiveTab): void {
  const song = songWith(id);
  if (!song || !isReleased(song)) throw new Refusal('Not Released', 'Release the song first.');
  switchView('album-analytics', { of: 'song', id: song.id, tab });
}
