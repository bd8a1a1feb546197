import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import type { ChartSong } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { chartRowKey } from '../../world/charts/standing';
import { isLedByPlayer } from '../catalog/ownership';
import { isOnSale } from './on-sale';

/** One download is sold for this many streams. */
export const STREAMS_A_COPY = 125;
/** The number of places on the store's chart. */
export const TOP = 50;

export interface StoreRow {
  /** The id of the player's song, or of a song of the industry. */
  id: string | number;
  title: string;
  artist: string;
  cover: string | null;
  weeklyStreams: number;
  /** Copies sold this week. */
  copies: number;
  /** The song in the player's career. Songs of the industry have none. */
  song?: Song;
  isMine: boolean;
}

/** All songs that iMusic sells, the best-selling one of this week first. */
export function storeRanking(): StoreRow[] {
  const own = state.songs.filter(isOnSale).map(rowOfCareer);
  const others = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer).map(rowOfIndustry);
  return [...own, ...others].sort((one, other) => other.weeklyStreams - one.weeklyStreams);
}

const copiesFor = (weeklyStreams: number): number => Math.floor(weeklyStreams / STREAMS_A_COPY);

function rowOfCareer(song: Song): StoreRow {
  const { id, title, coverArt: cover } = song;
  const weeklyStreams = count(song.weeklyStreams);
  const isMine = isLedByPlayer(song);
  const artist = isMine ? state.name : creditOfOthers(song);
  return { id, title, artist, cover, weeklyStreams, copies: copiesFor(weeklyStreams), song, isMine };
}

const creditOfOthers = ({ mainArtist, artist }: Song): string => mainArtist || artist;

/** The artist under whose name the store sells the song. */
export const storeCredit = (song: Song): string => (isLedByPlayer(song) ? state.name : creditOfOthers(song));

function rowOfIndustry(song: ChartSong): StoreRow {
  const weeklyStreams = count(song.weeklyStreams);
  return {
    id: song.id ?? chartRowKey(song),
    title: song.title,
    artist: song.artist,
    cover: song.coverArt || song.cover,
    weeklyStreams,
    copies: copiesFor(weeklyStreams),
    isMine: false,
  };
}
