import { dateText } from '../../core/calendar';
import { formatCompact } from '../../core/format';
import { type Charted, wasInTop } from '../../core/record/chart-run';
import { type ReleaseFields, releaseWeekOf } from '../../core/record/release';
import { cameOutAsHit, type Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import { songPrice } from '../../music/downloads/price';
import { movedBy } from '../../music/release/release-date';

/** The player's songs, the most streamed first. */
export const bestFirst = (): Song[] => releasedSongs().sort((one, other) => other.streams - one.streams);

export const priceLabel = (dollars: number): string => `$${dollars.toFixed(2)}`;

export const iMusicSongPrice = (song: Parameters<typeof songPrice>[0]): string => priceLabel(songPrice(song));

/** The store calls songs so that were in the top ten. */
export const isChartHit = (song: Charted): boolean => wasInTop(10, song);

/** Hits for the store: those that came out as one, and those from the top ten. */
export const isStoreHit = (song: Pick<Song, 'releaseEvent'> & Charted): boolean =>
  cameOutAsHit(song) || isChartHit(song);

/** The picture of another artist's song: one of the 32 oldest, by the first letter of the name. */
export const pictureOfOthers = (artist: string, place = 0): string =>
  chartCover(((artist.charCodeAt(0) + place) % 32 || 0) + 1);

/** Songs of other artists have no genre, so they get the player's. */
export function iMusicGenreLabel({ genre }: Partial<Pick<Song, 'genre'>>): string {
  return genre || state.genre || 'Pop';
}

/** The release date as it was stored. Very old releases only know their week. */
export function releaseDateLabel(work: Pick<ReleaseFields, 'releaseDate' | 'releasedWeek'>): string {
  if (work.releaseDate) return String(work.releaseDate);
  const week = releaseWeekOf(work);
  const day = movedBy(week - state.week);
  return week > 0 && !Number.isNaN(day.getTime()) ? dateText(day) : 'Unknown';
}

/** "1 Track", "12 Tracks". */
export const counted = (amount: number, what: string): string =>
  `${amount < 10_000 ? amount : formatCompact(amount)} ${what}${amount === 1 ? '' : 's'}`;
