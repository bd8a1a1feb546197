import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { projectWith } from '../../music/catalog/find';
import { pruneFanReviews } from '../../sim/week/prune-lists';
import { listLastCharts } from './voices/chart-lists';
import { reviewAlbums, reviewSongs } from './voices/critic';
import { writeFanReviews } from './voices/fan-reviews';

/** The weekly posts of the critic, the chart accounts and fans, unless the player has switched them off. */
export function generateWeeklyXContent(): void {
  if (state.settings.disableNPCChirps) return;
  const newSongs = state.songs.filter(isUnheard);
  reviewAlbums();
  reviewSongs(newSongs.filter((song) => !cameWithAlbum(song)));
  listLastCharts();
  writeFanReviews(newSongs);
  for (const song of newSongs) song.firstReviewsWeek = state.week;
  pruneFanReviews();
}

/**
 * Whether the critic still has to review a song. That happens in the week after its release, because songs planned for
 * this week come out after the reviews are written. A copied version of a reviewed song counts as new, a remaster
 * doesn't.
 */
function isUnheard(song: Song): boolean {
  const released = releaseWeekOf(song);
  if (song.knownFor !== undefined) return false;
  return isReleased(song) && state.week - released <= 1 && !((song.firstReviewsWeek ?? -1) >= released);
}

/** Songs that came out with their album are reviewed as part of it. */
function cameWithAlbum(song: Song): boolean {
  const album = song.project === null ? undefined : projectWith(song.project);
  return album !== undefined && isReleased(album) && releaseWeekOf(album) === releaseWeekOf(song);
}
