import { wholeRun } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { cameOutAgain, cameOutAsHit, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { streamsOfHit } from './song-performance';

/** The rank of a song that never was on the charts. */
export const NEVER_CHARTED = 101;

/** Whether people call this song a hit. Wherever the game counts the player's hits, it counts these. */
export const isHit = (song: Song): boolean =>
  isReleased(song) && (hasProved(song) || song.streams >= streamsOfHit(state.fans));

/** The hits among many songs. The streams that a hit needs are the same for all of them. */
export function hitsAmong(songs: readonly Song[], fans = state.fans): Song[] {
  const enough = streamsOfHit(fans);
  return songs.filter((song) => isReleased(song) && (song.streams >= enough || hasProved(song)));
}

/** A song that was a hit at its release, or high on the charts, always stays one. */
const hasProved = (song: Song): boolean =>
  song.brokeOut === true || cameOutAsHit(song) || ownPeak(song) <= 10;

/** The best rank of this release. New editions copy the rank of the original, so their own chart run counts. */
const ownPeak = (song: Song): number =>
  cameOutAgain(song)
    ? Math.min(NEVER_CHARTED, ...wholeRun(song).map(({ rank }) => rank))
    : song.peakRank || NEVER_CHARTED;
