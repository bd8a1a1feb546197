import { isGuestVerse, othersOn, titleGuests } from '../../../common/credits';
import { firstSorted } from '../../../core/first-sorted';
import { orZero } from '../../../core/numbers';
import type { Career } from '../../../core/record/career';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';

/** An album by the player and one or more label mates. */
export interface JointAlbum {
  title: string;
  cover: string | null;
  /** All other artists on it. */
  partner: string;
  /** In the order of the album. */
  tracks: Song[];
  streams: number;
}

/** An overview of the player's music. */
export interface Discography {
  /** Up to three songs, the most streamed first. */
  popular: Song[];
  latestProject: Project | null;
  recentSingle: Song | null;
  jointAlbums: JointAlbum[];
  features: Song[];
}

export function discography(): Discography {
  const released = releasedSongs();
  return {
    popular: firstSorted(released, 3, (one, other) => other.streams - one.streams),
    latestProject:
      firstSorted(state.projects.filter(isReleased), 1, (one, other) => other.id - one.id)[0] ?? null,
    recentSingle: released.find((song) => !song.project && !song.jointAlbum) ?? null,
    jointAlbums: jointAlbumsOf(released),
    features: released.filter(
      ({ isFeature, collabArtist, jointAlbum }) => isFeature && collabArtist && !jointAlbum,
    ),
  };
}

/** Songs only store the name of a joint album, so two with the same name count as one. */
export function jointAlbumsOf(released: readonly Song[]): JointAlbum[] {
  const albums = new Map<string, JointAlbum>();
  for (const song of released.filter(({ jointAlbum }) => jointAlbum)) {
    const { jointAlbumName: title, jointAlbumCover, coverArt, streams } = song;
    if (!title) continue;
    const album = albums.get(title);
    if (album) {
      album.tracks.push(song);
      album.streams += streams;
    } else {
      albums.set(title, {
        title,
        cover: jointAlbumCover || coverArt,
        partner: 'Unknown',
        tracks: [song],
        streams,
      });
    }
  }
  for (const album of albums.values()) {
    album.tracks.sort((one, other) => orZero(one.trackNumber) - orZero(other.trackNumber));
    const others = new Set(album.tracks.flatMap(othersOn).filter((name) => name !== state.name));
    if (others.size > 0) album.partner = [...others].join(', ');
  }
  return [...albums.values()];
}

export const jointAlbumNamed = (title: string): JointAlbum | undefined =>
  jointAlbumsOf(releasedSongs()).find((album) => album.title === title);

/** All songs made with somebody else, released or not. */
export const collaborations = (): Song[] =>
  state.songs.filter(({ collabArtist, collabs }) => collabArtist || collabs.length > 0);

/** The partner of the song, or everybody on the player's own track of a joint album, or else everybody hired for it. */
export function partnersOf(song: Song): string {
  const { collabArtist, collabs } = song;
  const partners = isGuestVerse(song) ? [] : titleGuests(song);
  return partners.join(', ') || collabArtist?.name || collabs.map(({ name }) => name).join(', ');
}

export interface Era {
  name: string;
  colour: string;
  /** Shown with a glow. */
  glows?: boolean;
}

/** The stage of the career, by fans and buzz. */
export function eraOf({ fans, buzz }: Pick<Career, 'fans' | 'buzz'>): Era {
  if (fans > 10_000_000) return { name: 'Legacy Era', colour: 'var(--color-gold)', glows: true };
  if (fans > 2_000_000) return { name: 'Prime Era', colour: 'var(--color-violet-light)', glows: true };
  if (buzz > 500) return { name: 'Breakout Era', colour: '#60a5fa' };
  return { name: 'Underground Era', colour: 'var(--color-ink-2)' };
}
