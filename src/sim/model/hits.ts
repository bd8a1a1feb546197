import { wholeRun } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import { cameOutAgain, cameOutAsHit, type Song } from '../../core/record/song';
import { state } from '../../core/state';
import { streamsOfHit } from './song-performance';

/** The rank of a song that never was on the charts. */
export const NEVER_CHARTED = 101;

/** Whether people call this song a hit. Wherever the game counts the player's hits, it counts these. */
export const isHit = (song: Song): boolean => isReleased(song) && isHitWith(song, state.fans);

/** The same for an artist with this many fans: the more they have, the more streams a hit needs. */
export function isHitWith(song: Song, fans: number): boolean {
  const { streams, brokeOut } = song;
  // A song that was a hit at its release always stays one.
  return brokeOut === true || cameOutAsHit(song) || ownPeak(song) <= 10 || streams >= streamsOfHit(fans);
}

/** The best rank of this release. New editions copy the rank of the original, so their own chart run counts. */
const ownPeak = (song: Song): number =>
  cameOutAgain(song)
    ? Math.min(NEVER_CHARTED, ...wholeRun(song).map(({ rank }) => rank))
    : song.peakRank || NEVER_CHARTED;
