/*
 * Turns an album into the tracks that Tunix lists, and sums their streams. Songs of the player
 * come first, through `trackOf`; rows without a song follow as tracks built from the row itself.
 */
import { sumOf } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { getDeluxeSongs, projectAllTracks } from '../../music/catalog/tracks';
import { tunixStreams, tunixWeekly } from '../../world/charts/tunix-charts';
import { type Track, trackOf } from './catalogue';

/** The tracks of an album in playing order. On a deluxe edition, those of the original album come first. */
export function albumTracks(project: Project): Track[] {
  // Rows without a song have no id of their own, so theirs joins album and track number, such as
  // '7 3', and `onlyOn` names the page that lists them.
  const rows = projectAllTracks(project);
  // `song ?? []` drops rows without a song. The `Set` below keeps the first place of a song that
  // comes up twice.
  const songs = (project.isDeluxe ? getDeluxeSongs(project) : rows).flatMap(({ song }) => song ?? []);
  const others = rows.filter(({ song }) => !song);
  return [
    ...[...new Set(songs)].map(trackOf),
    ...others.map((row) => ({
      id: `${project.id} ${row.trackNumber}`,
      title: row.title,
      artist: row.artist || state.name,
      cover: row.coverArt,
      isMine: false,
      streams: tunixStreams(row),
      weekly: tunixWeekly(row),
      onlyOn: `album:${project.id}`,
    })),
  ];
}

/**
 * Includes the tracks of other artists.
 */
export const streamsOfAlbum = (album: Project): number => sumOf(albumTracks(album), ({ streams }) => streams);
