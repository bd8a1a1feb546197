import { isGuestVerse, othersOn } from '../../../common/credits';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** All songs made with somebody else, released or not. */
export const collaborations = (): Song[] =>
  state.songs.filter(({ collabArtist, collabs }) => collabArtist || collabs.length > 0);

/** The main artist if the player is a guest, or else all guests. */
export function partnersOf(song: Song): string {
  const others = othersOn(song);
  return (isGuestVerse(song) ? others.slice(0, 1) : others).join(', ');
}
