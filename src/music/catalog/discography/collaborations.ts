import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** All songs made with somebody else, released or not. */
export const collaborations = (): Song[] =>
  state.songs.filter(({ collabArtist, collabs }) => collabArtist || collabs.length > 0);

/** The partner of the song, or else everybody who was hired for it. */
export const partnersOf = ({ collabArtist, collabs }: Song): string =>
  collabArtist?.name || collabs.map(({ name }) => name).join(', ');
