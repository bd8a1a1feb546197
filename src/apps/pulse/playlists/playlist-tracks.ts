import { seeded } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong, ReachTier } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { getNPCProfile } from '../../../world/artists/profile';
import { myTrack, otherTrack, type Track } from '../catalogue';
import type { PulsePlaylist } from '../playlists.data';

/** Every list has this many songs by others, whatever the charts look like. */
const OTHERS = 15;

export const isPlayedOn = ({ id }: PulsePlaylist, song: Song): boolean =>
  isReleased(song) && song.pulsePlaylists.includes(id);

/** The songs on a playlist. Their order changes every week. */
export function playlistTracks(playlist: PulsePlaylist): Track[] {
  const mine = state.songs.filter((song) => isPlayedOn(playlist, song));
  const tracks = [...mine.map(myTrack), ...othersOn(playlist).slice(0, OTHERS).map(otherTrack)];
  const draw = seeded(`${playlist.id} ${state.week}`);
  return tracks
    .map((track) => ({ track, place: draw() }))
    .sort((one, other) => one.place - other.place)
    .map(({ track }) => track);
}

/** Few unknown artists reach the charts. Those who are a little better known come after them. */
const BY_FAME: readonly ReachTier[] = ['indie', 'mid', 'major', 'superstar'];

/** All songs by others, with those that fit the list best at the top. */
function othersOn({ id, wants }: PulsePlaylist): ChartSong[] {
  const songs = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer);
  const first = (rankOf: (song: ChartSong) => number) =>
    songs.sort((one, other) => rankOf(one) - rankOf(other));
  if (wants) {
    const kinds = [wants.genres, wants.near, /./];
    return first(({ artist }) => {
      const { genre } = getNPCProfile(artist);
      return kinds.findIndex((kind) => kind.test(genre));
    });
  }
  if (id === 'p_indie') return first(({ tier = 'indie' }) => BY_FAME.indexOf(tier));
  if (id === 'p_viral') return first(({ weeksOnChart }) => weeksOnChart);
  return songs;
}
