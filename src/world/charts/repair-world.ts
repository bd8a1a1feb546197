/*
 * Raises industry figures that are too low for the artist's tier, and fills in chart covers. Each
 * kind of entry has its own lift function, which applies a floor with `Math.max` and then sets a
 * flag on the entry, so a later run skips it. Covers are handled apart from that, with a picture
 * number computed from the entry and its place.
 */
import { CHART_DATA } from '../../core/chart-world';
import type { ChartAlbum, ChartArtist, ChartEntry, ChartSong, ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { chartCover, TOTAL_CHART_IMAGES } from '../../data/pictures';
import { npcAlbumWeeklyRange, npcReachTier, npcWeeklyRange } from '../artists/reach-tier';
import { SHIPPED } from './covers';

const LEAST_UNITS: Record<ReachTier, number> = { superstar: 140_000, major: 35_000, mid: 7_000, indie: 600 };
const LEAST_FANS: Record<ReachTier, number> = {
  superstar: 30_000_000,
  major: 3_000_000,
  mid: 200_000,
  indie: 10_000,
};
const LEAST_BUZZ: Record<ReachTier, number> = { superstar: 6_500, major: 1_800, mid: 300, indie: 30 };

/**
 * Raises the figures of invented artists to what suits their popularity. This happens once for each entry, for new
 * releases when the career is next loaded, and never lowers a figure. Other entries are left alone.
 */
export function rebalanceNPCChartData(): void {
  for (const song of CHART_DATA.songs) {
    if (isGenerated(song, 'npc_song_', 'npc_debut_') && !song._npcReachV2) liftSong(song);
  }
  for (const album of CHART_DATA.albums) {
    if (!isGenerated(album, 'npc_album_')) continue;
    if (!album._npcReachV2) liftAlbum(album);
    // Has a flag of its own, so albums that had the first lift long ago still get this one. It can
    // use the tier that `liftAlbum` has just stored.
    if (!album._npcAlbumV3) liftAlbumAgain(album);
  }
  for (const artist of CHART_DATA.artists) {
    if (isGenerated(artist, 'npc_artist_') && !artist._npcReachV2) liftArtist(artist);
  }
}

const isGenerated = (entry: ChartEntry, ...prefixes: string[]): boolean =>
  !entry.isPlayer && prefixes.some((prefix) => String(entry.id).startsWith(prefix));

function liftSong(song: ChartSong): void {
  const tier = npcReachTier(song.artist);
  // Songs with more than 30 weeks get a lower floor. If the tier's range starts at 1,000,000, it
  // is 250,000 instead of 700,000.
  const floor = npcWeeklyRange(tier)[0] * (song.weeksOnChart > 30 ? 0.25 : 0.7);
  song.weeklyStreams = Math.max(song.weeklyStreams || 0, Math.floor(floor));
  // The total is at least 0.8 times the weekly streams for each week on the chart, and at least
  // one full week: ten weeks give eight times the weekly streams.
  song.streams = Math.max(
    song.streams ?? song.totalStreams ?? 0,
    Math.floor(song.weeklyStreams * Math.max(1, (song.weeksOnChart || 0) * 0.8)),
  );
  song.totalStreams = song.streams;
  song.tier = tier;
  song.chartScore = song.weeklyStreams;
  song._npcReachV2 = true;
}

function liftAlbum(album: ChartAlbum): void {
  album.tier = npcReachTier(album.artist);
  liftUnits(album, LEAST_UNITS[album.tier]);
  album._npcReachV2 = true;
}

function liftAlbumAgain(album: ChartAlbum): void {
  liftUnits(album, Math.floor(npcAlbumWeeklyRange(album.tier ?? npcReachTier(album.artist))[0] * 0.3));
  album._npcAlbumV3 = true;
}

function liftUnits(album: ChartAlbum, floor: number): void {
  // `|| 0` also catches a missing figure or NaN, which `Math.max` would otherwise pass on.
  album.weeklyUnits = Math.max(album.weeklyUnits || 0, floor);
  album.chartScore = album.weeklyUnits;
}

function liftArtist(artist: ChartArtist): void {
  artist.tier = npcReachTier(artist.name);
  artist.totalFans = Math.max(artist.totalFans || 0, LEAST_FANS[artist.tier]);
  artist.buzz = Math.max(artist.buzz || 0, LEAST_BUZZ[artist.tier]);
  artist._npcReachV2 = true;
}

/** Gives a stock cover to everything on the charts that isn't the player's. Works that have one keep it. */
export function repairNpcChartArtwork(): void {
  const { hot100, top200 } = state.chartHistory;
  for (const list of [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200]) {
    for (const [place, entry] of list.entries()) {
      if (!entry || entry.isPlayer || SHIPPED.has(entry.cover)) continue;
      entry.cover = chartCover(stableArtworkIndex(entry, place));
    }
  }
}

function stableArtworkIndex({ id, artist, title }: ChartSong | ChartAlbum, place: number): number {
  const text = [id ?? '', artist ?? '', title ?? '', place].join('|');
  let hash = 0;
  // `| 0` keeps the hash a 32-bit integer, which can be negative. That is why `Math.abs` follows
  // before the remainder, and the result runs from 1 to `TOTAL_CHART_IMAGES`.
  for (let index = 0; index < text.length; index++) hash = (hash * 31 + text.charCodeAt(index)) | 0;
  return (Math.abs(hash) % TOTAL_CHART_IMAGES) + 1;
}
