import { firstSorted } from '../../../core/first-sorted';
import { orZero } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** An album by the player and a label mate, or the whole label. */
export interface JointAlbum {
  title: string;
  cover: string | null;
  /** The other artist on the newest of its songs. */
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
  const released = state.songs.filter(isReleased);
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
        partner: song.collabArtist?.name || 'Unknown',
        tracks: [song],
        streams,
      });
    }
  }
  for (const album of albums.values()) {
    album.tracks.sort((one, other) => orZero(one.trackNumber) - orZero(other.trackNumber));
  }
  return [...albums.values()];
}

export const jointAlbumNamed = (title: string): JointAlbum | undefined =>
  jointAlbumsOf(state.songs.filter(isReleased)).find((album) => album.title === title);
