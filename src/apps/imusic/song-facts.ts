import { dateText } from '../../core/calendar';
import { seeded } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { type ReleaseFields, releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songPrice } from '../../music/downloads/price';
import { dayInWeeks } from '../../music/release/release-date';

export const priceLabel = (dollars: number): string => `$${dollars.toFixed(2)}`;

export const iMusicSongPrice = (song: Parameters<typeof songPrice>[0]): string => priceLabel(songPrice(song));

/** The quality of other artists' songs isn't known. Most cost the full price, and always the same. */
export const priceOfOthers = ({ id }: { id: string | number }): string =>
  priceLabel(seeded(String(id))() < 0.6 ? 1.29 : 0.99);

/** The store calls songs so that were in the top ten. Other hits have many streams, but no such rank. */
export const isChartHit = ({ peakRank }: Pick<Song, 'peakRank'>): boolean =>
  count(peakRank) > 0 && count(peakRank) <= 10;

/** Few listeners rate a song, and of its buyers three in a hundred. */
export function iMusicRatingCount({ streams, itunesBuys }: Pick<Song, 'streams' | 'itunesBuys'>): number {
  return Math.max(5, Math.floor(streams / 45_000) + Math.floor(3 * itunesBuys));
}

/** Songs of other artists have no genre, so they get the player's. */
export function iMusicGenreLabel({ genre }: Partial<Pick<Song, 'genre'>>): string {
  return genre || state.genre || 'Pop';
}

/** The release date as it was stored. Very old releases only know their week. */
export function releaseDateLabel(work: Pick<ReleaseFields, 'releaseDate' | 'releasedWeek'>): string {
  if (work.releaseDate) return String(work.releaseDate);
  const week = releaseWeekOf(work);
  const day = dayInWeeks(week - state.week);
  return week > 0 && !Number.isNaN(day.getTime()) ? dateText(day) : 'Unknown';
}

/** "1 Track", "12 Tracks". */
export const counted = (amount: number, what: string): string =>
  `${amount < 10_000 ? amount : formatCompact(amount)} ${what}${amount === 1 ? '' : 's'}`;
