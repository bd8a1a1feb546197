import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { isCompilation } from '../../sim/model/album-songs';
import type { WeeklyEventLog } from '../../sim/week/week';
import { isLedByPlayer } from '../catalog/ownership';
import { priceOfAlbum } from './album-on-sale';
import { isOnSale } from './on-sale';
import { iMusicAlbumPrice, songPrice } from './price';
import { STREAMS_A_COPY, storeRanking, TOP } from './store-chart';

/** An album is sold once for this many streams of its songs. */
const STREAMS_AN_ALBUM = 500;
const TOP_TEN = 10;

/**
 * Counts the copies that iMusic has sold so far. They count for plaques and cost fans money, but pay nothing: the
 * player's income from downloads is in each week's streaming income already.
 *
 * The week's certifications have been checked before, so the copies of this week count for the next ones.
 */
export function syncItunesSalesFromStreams(log: WeeklyEventLog): void {
  state.iMusicSince ??= state.week;
  const songs = state.songs.filter(isOnSale);
  const tracks = new Map<string, Song[]>();
  for (const song of songs) {
    raiseTo(song, song.streams / STREAMS_A_COPY);
    if (song.project === null) continue;
    const album = tracks.get(String(song.project));
    if (album) album.push(song);
    else tracks.set(String(song.project), [song]);
  }

  // Records of others, on which the player is a guest, sell copies for their own artists.
  let sales = 0;
  let revenue = 0;
  const add = (copies: number, price: number) => {
    sales += copies;
    revenue += copies * price;
  };
  for (const song of songs.filter(isLedByPlayer)) add(song.itunesBuys, songPrice(song));
  for (const album of state.projects.filter(isOnSale)) {
    const ofAlbum = tracks.get(String(album.id)) ?? [];
    raiseTo(album, ofAlbum.reduce((sum, { streams }) => sum + streams, 0) / STREAMS_AN_ALBUM);
    add(album.itunesBuys, hasOthers(album) ? priceOfAlbum(album) : iMusicAlbumPrice(ofAlbum));
  }
  state.itunesSales = Math.max(state.itunesSales, sales);
  state.itunesRevenue = Math.max(state.itunesRevenue, revenue);
  tellOfChart(log);
}

/** The album also holds tracks that aren't its own songs, so its list has to be put together first. */
const hasOthers = (album: Project): boolean =>
  Boolean(album.isDeluxe) || isCompilation(album) || album.labelTracks.length > 0;

/** Copies that were sold before the release are part of the estimate, so they aren't added to it. */
function raiseTo(work: Song | Project, copies: number): void {
  work.itunesBuys = Math.max(work.itunesBuys || 0, Math.floor(copies) || 0);
}

/** Tells when a song of the player first reaches the store's chart, and its first ten. */
function tellOfChart(log: WeeklyEventLog): void {
  for (const [index, { song, isMine }] of storeRanking().slice(0, TOP).entries()) {
    if (!song || !isMine) continue;
    const place = index + 1;
    const best = song.iMusicPeak ?? TOP + 1;
    song.iMusicPeak = Math.min(best, place);
    const isTopTen = place <= TOP_TEN && best > TOP_TEN;
    if (!isTopTen && best <= TOP) continue;
    const { id, title } = song;
    const name = { bold: `“${title}”` };
    log.push({
      kind: 'hype',
      parts: isTopTen ? inTopTen(name, place) : sentence`${name} enters iMusic's Top 50 at #${place}`,
      leadsTo: () => open('renderITunesSongPage', { id }),
    });
  }
}

const inTopTen = (name: { bold: string }, place: number) =>
  place === 1
    ? sentence`${name} is number 1 on iMusic`
    : sentence`${name} is in iMusic's top ten at #${place}`;
