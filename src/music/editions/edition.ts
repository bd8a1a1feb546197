import { type Price, pay } from '../../common/price';
import { updateUI } from '../../core/page';
import { makeProject, type Project } from '../../core/record/project';
import { state } from '../../core/state';
import { mogulRepairProjectTracks } from '../catalog/track-order';
import { projectAllTracks } from '../catalog/tracks';

export type EditionKind = 'deluxe' | 'reissue';

export const EDITION_PRICE = {
  deluxe: {
    activity: 'studio',
    cash: 5_000,
    bookedAs: 'Album Edition',
    tooPoor: ['Broke', 'Need $5,000 for Deluxe setup.'],
  },
  reissue: {
    activity: 'studio',
    cash: 2_000,
    bookedAs: 'Album Edition',
    tooPoor: ['Broke', 'Need $2,000 for a Reissue.'],
  },
} satisfies Record<EditionKind, Price>;

/** Pays for a new edition of an album and brings it into the career. Whoever calls it has judged whether it may be. */
export function createEdition(kind: EditionKind, album: Project): Project {
  pay({ ...EDITION_PRICE[kind], of: album.title });
  // Without the album, what it was made of is all that is left of its order.
  mogulRepairProjectTracks(album);
  const edition = editionOf(kind, album);
  state.projects.unshift(edition);
  updateUI();
  return edition;
}

/** It has nothing of its own yet: the album keeps its songs, its sales and its honours. */
function editionOf(kind: EditionKind, album: Project): Project {
  const { id, title, type, genre, coverArt, albumMeta, jointArtists, participatingArtists } = album;
  const common = {
    genre,
    coverArt,
    parentId: id,
    // Its songs are on it, and with them whoever shares them.
    jointArtists,
    participatingArtists: [...participatingArtists],
    originalSongIds: projectAllTracks(album).flatMap(({ song }) => song?.id ?? []),
  };
  if (kind === 'deluxe') {
    return makeProject({ ...common, title: `${title} (Deluxe)`, type: 'Deluxe Album', isDeluxe: true });
  }
  return makeProject({
    ...common,
    title: `${title} (Reissue)`,
    type: type || 'Album',
    isDeluxe: false,
    isReissue: true,
    albumMeta: { ...albumMeta, albumType: 'Reissue' },
  });
}
