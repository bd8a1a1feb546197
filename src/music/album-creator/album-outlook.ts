import { firstWeekOutlook } from '../release/album/outlook';
import { projectAhead } from './compile';
import type { ProjectDraft } from './draft';
import { songsMovingIn } from './picks';
import { ROLLOUTS } from './plans.data';

/** A forecast of the album's streams in its first week, made with the real rules of a release. */
export function albumOutlook(album: ProjectDraft): number {
  const { weeks } = ROLLOUTS[album.releaseStrategy];
  return firstWeekOutlook(projectAhead(album), { weeks, own: songsMovingIn(album) });
}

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
