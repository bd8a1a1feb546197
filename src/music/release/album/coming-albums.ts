import { sameId } from '../../../core/ids';
import { canComeOut } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { projectAllTracks } from '../../catalog/tracks';
import type { Rival } from './attention';
import { weeksAhead } from './pre-saves';
import { releaseTracks } from './release-tracks';

export interface Coming {
  album: Project;
  weeks: number;
}

/** All albums with a date in the order in which they come out, as if this one came out in so many weeks. */
export function comingAlbums(album: Project, weeks: number): Coming[] {
  const others = state.projects
    .filter((each) => !sameId(each.id, album.id) && canComeOut(each) && weeksAhead(each) > 0)
    .map((each) => ({ album: each, weeks: weeksAhead(each) }));
  const place = (each: Project) => state.projects.findIndex(({ id }) => sameId(id, each.id));
  return [{ album, weeks }, ...others].sort(
    (one, other) => one.weeks - other.weeks || place(one.album) - place(other.album),
  );
}

export const asRival = ({ album, weeks }: Coming): Rival => ({
  week: state.week + weeks,
  tracks: releaseTracks(projectAllTracks(album)),
});

/** The albums that come out between now and a release in so many weeks. */
export function rivalsBefore(album: Project, weeks: number): Rival[] {
  const coming = comingAlbums(album, weeks);
  return coming
    .slice(
      0,
      coming.findIndex((each) => each.album === album),
    )
    .map(asRival);
}
