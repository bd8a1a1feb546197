import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** All songs made with somebody else, released or not. */
export const collaborations = (): Song[] =>
  state.songs.filter(({ collabArtist, collabs }) => collabArtist || collabs.length > 0);

export const partnersOf = ({ collabArtist, collabs }: Pick<Song, 'collabArtist' | 'collabs'>): string =>
  collabArtist ? collabArtist.name : collabs.map(({ name }) => name).join(', ');
