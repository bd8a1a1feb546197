import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isCompilation } from '../../../sim/model/album-songs';
import { demandForKnown } from './launch-model';

/** Not everybody who knows a song comes back for it. */
const COME_BACK = 0.75;
/** Whoever has a song on one collection wants no other with it for two years. */
const ENOUGH = 96;

/** Streams that a collection brings a song which stays on its own release, in the week after it comes out. */
export function heardOnBestOf(song: Song, collection: Pick<Project, 'id'>): number {
  const hasIt = state.projects.some(
    (album) =>
      isCompilation(album) &&
      isReleased(album) &&
      !sameId(album.id, collection.id) &&
      state.week - releaseWeekOf(album) < ENOUGH &&
      !sameId(song.project ?? '', album.id) &&
      album.songs.some((id) => sameId(id, song.id)),
  );
  return hasIt ? 0 : Math.floor(COME_BACK * demandForKnown(song));
}
