import { albumCredit } from '../../common/credits';
import type { Project } from '../../core/record/project';
import { playingOrder } from '../../music/catalog/tracks';
import { TUNIX_PART } from '../../world/charts/tunix-charts';
import { type Track, trackOf } from './catalogue';

/** The tracks of an album that can be heard, in playing order. */
export const albumTracks = (project: Project): Track[] =>
  playingOrder(project).map(({ song, title, artist, coverArt, streams, weeklyStreams, trackNumber }) =>
    song
      ? trackOf(song)
      : {
          id: `${project.id} ${trackNumber}`,
          title,
          artist: artist || albumCredit(project),
          cover: coverArt,
          isMine: false,
          streams: Math.floor(streams * TUNIX_PART),
          weekly: Math.floor(weeklyStreams * TUNIX_PART),
          onlyOn: `album:${project.id}`,
        },
  );
