import { albumCredit } from '../../common/credits';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { getDeluxeSongs, projectAllTracks } from '../../music/catalog/tracks';
import { TUNIX_PART } from '../../world/charts/tunix-charts';
import { type Track, trackOf } from './catalogue';

/**
 * The tracks of an album that can be heard, in playing order. An extended edition begins with the original album; tracks
 * by other artists of the label come last.
 */
export function albumTracks(project: Project): Track[] {
  const songs = getDeluxeSongs(project).flatMap(({ song }) => song ?? []);
  const mine = [...new Set(songs)].filter(isReleased).map(trackOf);
  const guests = projectAllTracks(project).filter((row) => !row.song && isReleased(row));
  return [
    ...mine,
    ...guests.map(
      ({ title, artist, coverArt, streams, weeklyStreams }, place): Track => ({
        id: `${project.id} ${place}`,
        title,
        artist: artist || albumCredit(project),
        cover: coverArt,
        isMine: false,
        streams: Math.floor(streams * TUNIX_PART),
        weekly: Math.floor(weeklyStreams * TUNIX_PART),
        onlyOn: `album:${project.id}`,
      }),
    ),
  ];
}
