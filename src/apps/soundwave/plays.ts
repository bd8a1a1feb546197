import { sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { isCountedByService, playsOfSong } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { ownSongsOf } from '../../music/catalog/tracks';
import { splitPlatforms } from '../../sim/model/platform-split';

/**
 * The plays of a song on its page. The streams of songs that no service has counted yet are divided, and counted from
 * there.
 */
export function playsOnPage(song: Pick<Song, 'streams' | 'platStreams'>): number {
  const { streams, platStreams } = song;
  if (streams > 0 && !isCountedByService(platStreams)) song.platStreams = splitPlatforms(streams);
  return song.platStreams.soundcloud || 0;
}

/** On albums, songs without plays count with 12% of their streams. */
export const playsOnAlbum = (songs: readonly Song[]): number =>
  sumOf(songs, (song) => playsOfSong(song, 'soundcloud', 12));

export const likesOf = (plays: number): number => Math.floor(plays * 0.06);
export const repostsOf = (plays: number): number => Math.floor(plays * 0.012);

/** Four in five fans are here. */
export const followersHere = (): number => Math.floor((state.fans * 4) / 5);

/** The people whom the player follows: one more for each digit of their fans, from a hundred on. */
export const followedHere = (): number => Math.min(10, Math.floor(Math.log10(Math.max(state.fans, 10))) - 1);

export const mostPlayedFirst = (): Song[] =>
  releasedSongs().sort((one, other) => other.streams - one.streams);

/** Songs without a track number come last. */
const LAST = 99;

export const songsOn = (album: Project): Song[] =>
  ownSongsOf(album)
    .filter(isReleased)
    .sort((one, other) => (one.trackNumber || LAST) - (other.trackNumber || LAST) || one.id - other.id);

/** Every song counts as three and a half minutes: "59:30", and from an hour on whole minutes, "1:03:00". */
export function runningTime(songs: number): string {
  const two = (part: number) => String(part).padStart(2, '0');
  const minutes = 3.5 * songs;
  if (minutes < 60) return `${two(Math.floor(minutes))}:${minutes % 1 ? '30' : '00'}`;
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)}:${two(whole % 60)}:00`;
}
