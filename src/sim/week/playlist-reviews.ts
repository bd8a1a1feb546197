/*
 * Sends the songs that are on playlists through `reviewPlacements` and logs one line for each song
 * that lost a place.
 */
import { listed } from '../../core/format';
import { state } from '../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../data/soundify-playlists.data';
import { sentence } from '../../i18n/sentence';
import { reviewPlacements } from '../model/playlist-placements';
import { log, type Week } from './week';

/** Editors check their playlists, and the review names the songs that they dropped. */
export function reviewPlaylists(week: Pick<Week, 'weeklyEventsLog'>): void {
  for (const song of state.songs) {
    if (song.playlists.length === 0) continue;
    const left = reviewPlacements(song).map(nameOf);
    if (left.length > 0) log(week, 'fade', sentence`🎧 "${song.title}" has left ${listed(left)}`);
  }
}

/**
 * An id that isn't in the playlist data is shown as it is, so the log line has no gap.
 */
const nameOf = (id: string): string => SOUNDIFY_PLAYLISTS.find((playlist) => playlist.id === id)?.name ?? id;
