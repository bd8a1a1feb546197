import { state } from '../../core/state';
import { percentOfFans, releasedSongs, wholePercentOf } from '../../shell/social/figures';

/** The listeners of the last month. Before they have been counted, an estimate. */
export const listeners = (): number => (state.listeners > 0 ? state.listeners : expected());

function expected(): number {
  const released = releasedSongs();
  const weekly = released.reduce((total, song) => total + wholePercentOf(song.weeklyStreams, 40), 0);
  return percentOfFans(15) + Math.max(300 * released.length, Math.floor((weekly * 4) / 6));
}
