import { shuffled } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { myTrack, otherTrack, type Track } from '../catalogue';
import type { PulsePlaylist } from '../playlists.data';

/** Every list also plays the top of the charts. */
const OTHERS = 15;

export const isPlayedOn = (
  { id }: PulsePlaylist,
  { pulsePlaylists }: Pick<Song, 'pulsePlaylists'>,
): boolean => pulsePlaylists.includes(id);

/** The songs on a playlist, in another order each time. */
export function playlistTracks(playlist: PulsePlaylist): Track[] {
  const mine = state.songs.filter((song) => isPlayedOn(playlist, song));
  const others = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer).slice(0, OTHERS);
  return shuffled([...mine.map(myTrack), ...others.map(otherTrack)]);
}
