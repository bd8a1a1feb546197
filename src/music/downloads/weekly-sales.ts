import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import { priceOfOwnSongs, songPrice } from './price';

/** One download is sold for this many streams, and an album once for this many streams of its songs. */
const STREAMS_A_COPY = 125;
const STREAMS_AN_ALBUM = 500;

/**
 * Counts the copies that iMusic has sold so far. They count for plaques and cost fans money, but pay nothing: the
 * player's income from downloads is in each week's streaming income already.
 *
 * The week's certifications have been checked before, so the copies of this week count for the next ones.
 */
export function syncItunesSalesFromStreams(): void {
  state.iMusicSince ??= state.week;
  for (const song of releasedSongs()) raiseTo(song, song.streams / STREAMS_A_COPY);
  const tracks = releasedTracks();
  for (const album of state.projects.filter(isReleased)) {
    const streams = (tracks.get(String(album.id)) ?? []).reduce((sum, song) => sum + song.streams, 0);
    raiseTo(album, streams / STREAMS_AN_ALBUM);
  }
  const { songs, albums, revenue } = storeTotals(tracks);
  raiseTotals(songs + albums, revenue);
}

/** Counts again for the player's page in the store, which leaves out the albums. */
export function countSongsSold(): void {
  const { songs, revenue } = storeTotals(releasedTracks());
  raiseTotals(songs, revenue);
}

/** The store's figures only rise. */
function raiseTotals(sales: number, revenue: number): void {
  state.itunesSales = Math.max(state.itunesSales, sales);
  state.itunesRevenue = Math.max(state.itunesRevenue, revenue);
}

/** All copies of songs and of albums that were sold, and what they cost at today's prices. */
function storeTotals(tracks: ReadonlyMap<string, Song[]>): {
  songs: number;
  albums: number;
  revenue: number;
} {
  const totals = { songs: 0, albums: 0, revenue: 0 };
  for (const song of releasedSongs()) {
    const copies = song.itunesBuys || 0;
    totals.songs += copies;
    totals.revenue += copies * songPrice(song);
  }
  for (const album of state.projects.filter(isReleased)) {
    const copies = album.itunesBuys || 0;
    totals.albums += copies;
    totals.revenue += copies * priceOfOwnSongs(tracks.get(String(album.id)) ?? []);
  }
  return totals;
}

const releasedTracks = (): Map<string, Song[]> => ownSongsByAlbum(releasedSongs());

/** Copies that were sold before the release are part of the estimate, so they aren't added to it. */
function raiseTo(work: Song | Project, copies: number): void {
  work.itunesBuys = Math.max(work.itunesBuys || 0, Math.floor(copies) || 0);
}
