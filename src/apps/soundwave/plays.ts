import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { state } from '../../core/state';

/** Songs without a count get 12% of their streams. */
export const wavePlays = (song: Pick<Song, 'streams' | 'platStreams'>): number =>
  playsOfSong(song, 'soundcloud', 12);

export const likesOf = (plays: number): number => Math.floor(plays * 0.06);
export const repostsOf = (plays: number): number => Math.floor(plays * 0.012);

/** Four in five fans are here. */
export const followersHere = (): number => Math.floor((state.fans * 4) / 5);

export const mostPlayedFirst = (): Song[] =>
  state.songs.filter(isReleased).sort((one, other) => other.streams - one.streams);

/** "59:30", and "1:03:00" from an hour on. */
export function runningTime(seconds: number): string {
  const two = (part: number) => String(Math.floor(part)).padStart(2, '0');
  const [hours, rest] = [Math.floor(seconds / 3_600), seconds % 3_600];
  return `${hours > 0 ? `${hours}:` : ''}${two(rest / 60)}:${two(rest % 60)}`;
}
