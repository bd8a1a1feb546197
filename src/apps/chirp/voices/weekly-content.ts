import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { pruneFanReviews } from '../../../sim/week/prune-lists';
import { listLastCharts } from './chart-lists';
import { reviewAlbums, reviewSongs } from './critic';
import { writeFanReviews } from './fan-reviews';
import { talkAboutMusic } from './talk';

/**
 * The weekly posts of others and the reviews of fans, unless the player has switched them off. The post that should be
 * first in the feed is written last.
 */
export function generateWeeklyXContent(): void {
  if (state.settings.disableNPCChirps) return;
  const newSongs = state.songs.filter(isUnheard);
  talkAboutMusic();
  reviewSongs(newSongs);
  reviewAlbums();
  listLastCharts();
  writeFanReviews(newSongs);
  for (const song of newSongs) song.firstReviewsWeek = state.week;
  pruneFanReviews();
}

/**
 * Whether the critic still has to review a song. That happens in the week after its release, because songs planned for
 * this week come out after the reviews are written. A version of a reviewed song counts as new.
 */
function isUnheard(song: Song): boolean {
  const released = releaseWeekOf(song);
  return isReleased(song) && state.week - released <= 1 && !((song.firstReviewsWeek ?? -1) >= released);
}
