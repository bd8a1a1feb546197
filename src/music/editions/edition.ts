import { type Price, pay } from '../../common/price';
import { updateUI } from '../../core/page';
import { makeProject, type Project } from '../../core/record/project';
import { state } from '../../core/state';
import { mogulRepairProjectTracks } from '../catalog/track-order';
import { projectAllTracks } from '../catalog/tracks';

export type EditionKind = 'deluxe' | 'reissue';

export const EDITION_PRICE = {
  deluxe: {
    cash: 5_000,
    bookedAs: 'nowhere',
    tooPoor: ['Broke', 'Need $5,000 for Deluxe setup.'],
  },
  reissue: {
    cash: 2_000,
    bookedAs: 'nowhere',
    tooPoor: ['Broke', 'Need $2,000 for a Reissue.'],
  },
} satisfies Record<EditionKind, Price>;

/** Pays for a new edition of an album and adds it to the career. The caller must have checked that it is allowed. */
export function createEdition(
  kind: EditionKind,
  album: Project,
  price: Price = EDITION_PRICE[kind],
): Project {
  pay(price);
  // If the album is deleted later, the edition still needs the order of its tracks.
  mogulRepairProjectTracks(album);
  const edition = editionOf(kind, album);
  state.projects.unshift(edition);
  updateUI();
  return edition;
}

/** A new edition without results of its own. Streams, sales and awards stay with the original. */
function editionOf(kind: EditionKind, album: Project): Project {
  const { id, title, type, coverArt, albumMeta, jointArtists, participatingArtists } = album;
  const common = {
    // Its page takes the genre of the career.
    genre: '',
    coverArt,
    parentId: id,
    // The edition contains the songs of the original, so their artists are on it, too.
    jointArtists,
    participatingArtists: [...participatingArtists],
    originalSongIds: projectAllTracks(album).flatMap(({ song }) => song?.id ?? []),
  };
  if (kind === 'deluxe') {
    return makeProject({
      ...common,
      title: `${title} (Deluxe)`,
      type: 'Deluxe Album',
      isDeluxe: true,
    });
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
