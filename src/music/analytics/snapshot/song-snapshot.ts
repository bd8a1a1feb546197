import { dateText } from '../../../core/calendar';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { drawSongCard, type SongCard } from '../../../imaging/cards/song-card';
import { exportPicture } from '../../../imaging/export-picture';
import { songWith } from '../../catalog/find';
import { dayInWeeks } from '../../release/release-date';
import { platformTotals, SNAPSHOT_PLATFORMS } from './snapshot';

/**
 * The contents of a song's card, for one service or all. Includes the field names of older careers. `fromNothing` is the
 * change in percent if there were streams this week and none in the week before.
 */
export function songSnapshot(song: Song, platform = 'total', fromNothing = 100): SongCard {
  const written = song as Song & Record<string, unknown>;
  const first = (...fields: string[]) => fields.map((field) => written[field]).find((value) => value != null);
  const text = (...fields: string[]) => String(fields.map((field) => written[field]).find(Boolean) ?? '');

  const { key, name } = SNAPSHOT_PLATFORMS.find((each) => each.key === platform) ?? SNAPSHOT_PLATFORMS[0];
  const of = (value: unknown, mode: 'weekly' | 'lifetime') => platformTotals(song, count(value), mode)[key];
  const thisWeek = first('weeklyStreams', 'currentWeekStreams', 'lastWeekStreams');
  const weekly = Math.floor(of(thisWeek, 'weekly'));
  const lastWeek = first('prevWeeklyStreams', 'previousWeekStreams');
  const previous = of(lastWeek ?? thisWeek, 'weekly');

  return {
    title: text('title', 'name'),
    artist: state.name || 'Artist',
    cover: text('coverArt', 'cover', 'artwork', 'image'),
    genre: song.genre,
    isExplicit: Boolean(song.explicit),
    released:
      releaseDay(first('releasedWeek', 'releaseWeek')) ?? (text('releaseDate', 'dateReleased') || '—'),
    platform: name,
    thisWeek: weekly,
    change: previous > 0 ? ((weekly - previous) / previous) * 100 : weekly > 0 ? fromNothing : 0,
    lifetime: Math.floor(of(first('streams', 'totalStreams', 'lifetimeStreams'), 'lifetime')),
  };
}

/** The date on which a week began. */
function releaseDay(week: unknown): string | null {
  const isKnown = week != null && Number.isFinite(Number(week)) && !Number.isNaN(state.date.getTime());
  return isKnown ? dateText(dayInWeeks(Number(week) - state.week)) : null;
}

/** Shares a picture with the figures of a song, from one service or from all. */
export async function shareSong({ id, platform }: { id: number | string; platform?: string }): Promise<void> {
  const song = songWith(id);
  if (!song) throw new Refusal('Export Failed', 'Song data could not be found.');
  // The exported picture counts no change from nothing.
  const card = songSnapshot(song, platform, 0);
  await exportPicture(drawSongCard(card), `${card.title || 'song'}-snapshot.png`);
}
