import { open } from '../../core/page';
import { minutes } from '../catalog/minutes';
import { normalizeAlbum, normalizeAlbumDetails, normalizeSong } from './catalogue-item';
import { artistSearchPath, detailPath, searchPath } from './requests';

/** Adds the tools of the import to the object that native shells know. */
export function publishTools(): void {
  const shared = globalThis as { CVTAutoMusic?: object };
  shared.CVTAutoMusic = {
    ...shared.CVTAutoMusic,
    open: (kind: unknown) => open('openAutoMusic', { kind: kind === 'album' ? 'album' : 'song' }),
    searchPath,
    artistSearchPath,
    detailPath,
    normalizeSong,
    normalizeAlbum,
    normalizeAlbumDetails,
    minutes,
  };
}
