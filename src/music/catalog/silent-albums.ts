import { isGone, isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { songsByAlbum } from '../../sim/model/album-songs';
import { getDeluxeSongs, projectAllTracks } from './tracks';

/**
 * An album leaves all services together with the last of its songs, so that nobody sells or plays an empty one. It keeps
 * its past, as the songs do. Returns the albums that this has happened to.
 */
export function takeDownSilentAlbums(): Project[] {
  const songs = songsByAlbum();
  const silent = state.projects.filter(
    (album) =>
      isReleased(album) &&
      // Nearly every album ends the question here, without listing its tracks.
      (songs.get(String(album.id)) ?? []).every(isGone) &&
      isSilent(album),
  );
  for (const album of silent) album.status = 'delisted';
  return silent;
}

/**
 * A deluxe edition also plays the original album, and a label album plays the songs of other artists. An album whose
 * songs the player has removed stays as it is.
 */
function isSilent(album: Project): boolean {
  const tracks = [...getDeluxeSongs(album), ...projectAllTracks(album)];
  return tracks.length > 0 && tracks.every(({ song, ...row }) => isGone(song ?? row));
}
