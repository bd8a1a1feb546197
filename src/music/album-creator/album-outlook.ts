import { bestTrackOutlook, firstWeekOutlook } from '../release/album/outlook';
import { projectAhead } from './compile';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { ROLLOUTS } from './plans.data';

/** A forecast of the album's streams in its first week, made with the real rules of a release. */
export const albumOutlook = (album: ProjectDraft): number =>
  firstWeekOutlook(projectAhead(album), planOf(album));

/** The same for its strongest song. */
export const bestSongOutlook = (album: ProjectDraft): number =>
  bestTrackOutlook(projectAhead(album), planOf(album));

const planOf = (album: ProjectDraft) => ({
  weeks: ROLLOUTS[album.releaseStrategy].weeks,
  own: songsMovingIn(album),
});

type Joint = ProjectDraft['collabs'][number];

/** How many streams each artist would add to the first week by sharing the album. Negative if it does better without. */
export function jointGains(album: ProjectDraft): (artist: Joint) => number {
  const { collabs } = album;
  const now = albumOutlook(album);
  return ({ name, price }) => {
    const others = collabs.filter((joined) => joined.name !== name);
    if (others.length < collabs.length) return now - albumOutlook({ ...album, collabs: others });
    return albumOutlook({ ...album, collabs: [...collabs, { name, price }] }) - now;
  };
}
