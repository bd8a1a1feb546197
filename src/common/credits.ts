import type { Project } from '../core/record/project';
import type { Song } from '../core/record/song';
import { state } from '../core/state';

/** The studio's shop labels for what the artist does alone. */
const MYSELF = /^(self([-\s]?produced)?|write it myself|written by me|do it yourself|myself|diy)\b/i;

/** One credit as it is shown: songs keep the shop labels, so that an artist who is renamed is renamed in them, too. */
export function creditName(name: string | null | undefined): string {
  const stored = name?.trim() ?? '';
  return MYSELF.test(stored) ? state.name || stored : stored;
}

/** Everybody once. */
export function creditNames(names: readonly string[] | string | null | undefined): string[] {
  const list = typeof names === 'string' ? [names] : (names ?? []);
  return [...new Set(list.map(creditName).filter(Boolean))];
}

/** Whose record it is. On that of somebody else the player is a guest. */
export const songCredit = ({ guestFeature, mainArtist, artist }: Song): string =>
  guestFeature ? mainArtist || artist : state.name;

type AlbumArtists = Pick<Project, 'participatingArtists' | 'collabArtist'>;

/** Who shares an album with the player. */
export function albumPartners({ participatingArtists, collabArtist }: AlbumArtists): string[] {
  const others = participatingArtists.filter((name) => name !== state.name);
  return others.length === 0 && collabArtist ? [collabArtist.name] : others;
}

/** Whose album it is, as it says wherever it stands. */
export function albumCredit(
  album: AlbumArtists & Pick<Project, 'isLabelAlbum' | 'billedTo' | 'labelName' | 'artistCredit'>,
): string {
  const { isLabelAlbum, billedTo, labelName, artistCredit } = album;
  if (isLabelAlbum) return billedTo || labelName || state.name;
  return artistCredit || [state.name, ...albumPartners(album)].join(' & ');
}
