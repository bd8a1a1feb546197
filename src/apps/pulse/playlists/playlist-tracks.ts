import { seeded } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartSong } from '../../../core/record/chart';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import { state } from '../../../core/state';
import { getNPCProfile } from '../../../world/artists/profile';
import { myTrack, otherTrack, type Track } from '../catalogue';
import { isOnList } from '../pitch/odds';
import type { PulsePlaylist } from '../playlists.data';

/** Songs of the player leave a list this many weeks after their release, or in the end it would be theirs alone. */
const WEEKS_ON_LIST = 12;
const OTHERS = 15;

/** The songs on a playlist. Their order changes every week. */
export function playlistTracks(playlist: PulsePlaylist): Track[] {
  const mine = state.songs.filter(
    (song) =>
      isReleased(song) && isOnList(playlist, song) && state.week - releaseWeekOf(song) < WEEKS_ON_LIST,
  );
  const tracks = [...mine.map(myTrack), ...othersOn(playlist).slice(0, OTHERS).map(otherTrack)];
  const draw = seeded(`${playlist.id} ${state.week}`);
  return tracks
    .map((track) => ({ track, place: draw() }))
    .sort((one, other) => one.place - other.place)
    .map(({ track }) => track);
}

function othersOn({ id, wants }: PulsePlaylist): ChartSong[] {
  const songs = CHART_DATA.songs.filter(({ isPlayer }) => !isPlayer);
  if (wants) return songs.filter(({ artist }) => wants.genres.test(getNPCProfile(artist).genre));
  if (id === 'p_indie') return songs.filter(({ tier }) => tier === 'indie');
  if (id === 'p_viral') return songs.sort((one, other) => one.weeksOnChart - other.weeksOnChart);
  return songs;
}
