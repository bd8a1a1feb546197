import { CHART_DATA } from '../../../core/chart-world';
import { playedAround } from '../../../music/catalog/played-around';
import { chartRowKey } from '../../../world/charts/standing';
import { findPlaylist, songsOn } from '../playlists/playlists';
import { type AnySong, isMine } from './credits';

/** The ids of the songs that are played together with this one: the player's playlist, or what its artist has out. */
export function songsAround(song: AnySong, playlist?: string): (number | string)[] {
  const chosen = playlist === undefined ? undefined : findPlaylist(playlist);
  if (chosen) return songsOn(chosen).map(({ id }) => id);
  if (isMine(song)) return playedAround(song).map(({ id }) => id);
  return CHART_DATA.songs.filter(({ artist }) => artist === song.artist).map(chartRowKey);
}
