import type { Project } from '../core/record/project';
import type { Song } from '../core/record/song';
import { state } from '../core/state';

/** What the studio calls the choice to do something oneself instead of hiring somebody. */
const MYSELF = /^(self([-\s]?produced)?|write it myself|written by me|do it yourself|myself|diy)\b/i;

/**
 * A credit for display. Songs store "written by me" and the like, so that the credit follows when the artist changes
 * their name.
 */
export function creditName(name: string | null | undefined): string {
  const stored = name?.trim() ?? '';
  return MYSELF.test(stored) ? state.name || stored : stored;
}

/** The names of all credits without repeats. */
export function creditNames(names: readonly string[] | string | null | undefined): string[] {
  const list = typeof names === 'string' ? [names] : (names ?? []);
  return [...new Set(list.map(creditName).filter(Boolean))];
}

type Guests = Pick<Song, 'guestFeature' | 'collabArtist' | 'isFeature' | 'jointAlbum' | 'collabs'>;

/** Somebody else's song, on which the player is a guest. Label mates lead their own tracks on a joint album. */
export const isGuestVerse = ({ guestFeature, jointAlbum, isFeature }: Partial<Guests>): boolean =>
  Boolean(guestFeature || (jointAlbum && isFeature));

/** The other artists on the song. If one of them leads it, they come first. */
export const othersOn = ({ collabArtist, collabs }: Pick<Guests, 'collabArtist' | 'collabs'>): string[] => [
  ...new Set([collabArtist, ...collabs].flatMap((other) => other?.name || [])),
];

/** Everybody on the song except for its main artist. */
export const featuredOn = (song: Guests): string[] =>
  isGuestVerse(song) ? [state.name, ...song.collabs.map(({ name }) => name)] : othersOn(song);

/** Whom music apps name beside the title: the partner or, on a joint album, everybody except for the track's main artist. */
export function titleGuests(song: Guests): string[] {
  const partner = song.collabArtist?.name;
  if (!partner) return [];
  return song.jointAlbum ? featuredOn(song) : [partner];
}

type SongArtists = Partial<Guests> & { artist: string };

/** Everybody on the song, as music apps print it below the title: "Nova Reyes ft. Ida Marlow". */
export function songArtists(song: SongArtists): string {
  const { guestFeature, artist, isFeature, jointAlbum, collabs = [] } = song;
  const { name } = state;
  const guest = titleGuests({ ...song, collabs }).join(', ');
  if (guestFeature) return artist || guest || name;
  const isAlone = !guest && collabs.length === 0;
  if (isAlone || / ft\. | & | x /.test(artist)) return artist || name;
  if (guest && isFeature) return `${name} ft. ${guest}`;
  if (guest && jointAlbum) return `${name} & ${guest}`;
  if (collabs.length > 0) return `${name} ft. ${collabs.map((collab) => collab.name).join(', ')}`;
  return artist || name;
}

/** Where some titles name guests themselves: "Salt (feat. Ada)", "Salt w/ Ada", "Salt — Ada Edition". */
const GUEST_FOLLOWS = /\b(?:feat\.|ft\.|w\/)|—(?=.* Edition$)/i;

/** The title of a song with its guests, as the store prints it: "Salt (feat. Ida Marlow)". */
export function titleWithGuests(song: Guests & { title: string }): string {
  const { title, guestFeature, collabs } = song;
  const partners = titleGuests(song);
  const guests = partners.length > 0 ? partners : collabs.map(({ name }) => name);
  const [, ...named] = title.split(GUEST_FOLLOWS);
  const isNamed = guests.some((name) => named.some((part) => part.includes(name.split(' ')[0]!)));
  // The player's verse on somebody else's song is in its title.
  if (guestFeature || guests.length === 0 || isNamed) return title;
  return `${title} (feat. ${guests.join(', ')})`;
}

type AlbumArtists = Pick<Project, 'participatingArtists' | 'collabArtist'>;

/** The other artists on the album. */
export function albumPartners({ participatingArtists, collabArtist }: AlbumArtists): string[] {
  const others = participatingArtists.filter((name) => name !== state.name);
  return others.length === 0 && collabArtist ? [collabArtist.name] : others;
}

/** The artist line of an album, the same on every screen. */
export function albumCredit(
  album: AlbumArtists & Pick<Project, 'isLabelAlbum' | 'billedTo' | 'labelName' | 'artistCredit'>,
): string {
  const { isLabelAlbum, billedTo, labelName, artistCredit } = album;
  if (isLabelAlbum) return billedTo || labelName || state.name;
  return artistCredit || [state.name, ...albumPartners(album)].join(' & ');
}
