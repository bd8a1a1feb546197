import { isReleased } from './record/is-it-out';
import type { Song } from './record/song';
import { state } from './state';

/** The songs of the career that people can hear, in the order of the career. Guest features are among them. */
export const releasedSongs = (): Song[] => state.songs.filter(isReleased);
