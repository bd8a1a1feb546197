import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** In weeks. */
const FRESH = 3;

/** What the artist has dropped in these four weeks: too much of it, and people stop listening. */
export const recentSingles = (): Song[] =>
  state.songs.filter(
    (song) => isReleased(song) && isOwnSingle(song) && state.week - releaseWeekOf(song) <= FRESH,
  );

/** No album track, no verse on somebody else's record, and no other version of an older song. */
export const isOwnSingle = ({ project, guestFeature, isRemix, originalId }: Song): boolean =>
  !project && !guestFeature && !isRemix && !originalId;
