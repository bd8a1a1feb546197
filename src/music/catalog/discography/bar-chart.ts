/*
 * Turns the released songs or albums into bars for the chart, sorted by streams and with a height
 * relative to the first. Both kinds are brought into one shape before that, so sorting and scaling
 * are the same for them.
 */
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { ownSongsByAlbum } from '../../../sim/model/album-songs';
import { streamsOf } from '../song-totals';

export type BarChartTab = 'song' | 'album';

export interface Bar {
  id: number;
  title: string;
  cover: string | null;
  streams: number;
  /** In pixels. */
  height: number;
}

/**
 * Even a work without streams gets this height, which leaves room for its cover.
 */
const LOWEST = 100;
const HIGHEST = 340;

/** All released music, the most streamed first. */
export function barsOf(tab: BarChartTab): Bar[] {
  // Both functions return new arrays, so sorting in place doesn't reorder the career.
  const items = (tab === 'song' ? songItems() : albumItems()).sort(
    (one, other) => other.streams - one.streams,
  );
  const most = items[0]?.streams ?? 0;
  // If the top has 1,000 streams, a work with 250 gets 100 + 240 × 250 / 1,000 = 160 pixels and
  // the top gets 340. The check for 0 avoids a division by zero when nothing has streams.
  return items.map((item) => ({
    ...item,
    height: Math.floor(LOWEST + (most > 0 ? ((HIGHEST - LOWEST) * item.streams) / most : 0)),
  }));
}

type Item = Omit<Bar, 'height'>;

const itemOf = (work: Song | Project, streams: number): Item => ({
  id: work.id,
  title: work.title,
  cover: work.coverArt || (work as { cover?: string }).cover || null,
  streams,
});

const songItems = (): Item[] => releasedSongs().map((song) => itemOf(song, song.streams));

function albumItems(): Item[] {
  // The map's keys are ids as text, so a number would find nothing. An album without an entry
  // counts 0 streams.
  const tracks = ownSongsByAlbum();
  return state.projects
    .filter(isReleased)
    .map((album) => itemOf(album, streamsOf(tracks.get(String(album.id)) ?? [])));
}
