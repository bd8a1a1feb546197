import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { getDeluxeSongs, projectAllTracks } from '../../music/catalog/tracks';
import { tunixStreams, tunixWeekly } from '../../world/charts/tunix-charts';
import { type Track, trackOf } from './catalogue';

/** The tracks of an album in playing order. On a deluxe edition, those of the original album come first. */
export function albumTracks(project: Project): Track[] {
  const rows = projectAllTracks(project);
  const songs = project.isDeluxe ? getDeluxeSongs(project) : rows;
  const known = new Set<unknown>();
  return [...songs.filter(({ song }) => song), ...rows.filter(({ song }) => !song)].flatMap((row) => {
    const { song, title, artist, coverArt, trackNumber } = row;
    if (song) {
      if (known.has(song)) return [];
      known.add(song);
      return trackOf(song);
    }
    return {
      id: `${project.id} ${trackNumber}`,
      title,
      artist: artist || state.name,
      cover: coverArt,
      isMine: false,
      streams: tunixStreams({ streams: row.streams }),
      weekly: tunixWeekly({ streams: row.streams, weeklyStreams: row.weeklyStreams }),
      onlyOn: `album:${project.id}`,
    };
  });
}
