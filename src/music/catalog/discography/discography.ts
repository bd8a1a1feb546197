import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

/** An album that the player made with a label mate or with the whole label. */
export interface JointAlbum {
  title: string;
  cover: string | null;
  /** Who it was made with. */
  partner: string;
  tracks: Song[];
  streams: number;
}

/** What the player's music looks like at a glance. */
export interface Discography {
  /** Up to three, the most streamed first. */
  popular: Song[];
  latestProject: Project | null;
  recentSingle: Song | null;
  jointAlbums: JointAlbum[];
  features: Song[];
}

export function discography(): Discography {
  const released = state.songs.filter(isReleased);
  return {
    popular: [...released].sort((one, other) => other.streams - one.streams).slice(0, 3),
    latestProject: latestOf(state.projects.filter(isReleased)),
    recentSingle: released.find(({ project, jointAlbum }) => !project && !jointAlbum) ?? null,
    jointAlbums: jointAlbumsOf(released),
    features: released.filter(
      ({ isFeature, collabArtist, jointAlbum }) => isFeature && collabArtist && !jointAlbum,
    ),
  };
}

/** The one that was begun last: ids are times. */
const latestOf = (projects: readonly Project[]): Project | null =>
  projects.reduce<Project | null>((latest, each) => (latest && latest.id >= each.id ? latest : each), null);

/** The songs know the name of their album alone, so two of the same name are one here. */
export function jointAlbumsOf(released: readonly Song[]): JointAlbum[] {
  const albums = new Map<string, JointAlbum>();
  for (const song of released) {
    const { jointAlbum, jointAlbumName: title, jointAlbumCover, coverArt, collabArtist, streams } = song;
    if (!jointAlbum || !title) continue;
    const album = albums.get(title);
    if (album) {
      album.tracks.push(song);
      album.streams += streams;
    } else {
      albums.set(title, {
        title,
        cover: jointAlbumCover || coverArt,
        partner: collabArtist?.name || 'Unknown',
        tracks: [song],
        streams,
      });
    }
  }
  return [...albums.values()];
}

export const jointAlbumNamed = (title: string): JointAlbum | undefined =>
  jointAlbumsOf(state.songs.filter(isReleased)).find((album) => album.title === title);
