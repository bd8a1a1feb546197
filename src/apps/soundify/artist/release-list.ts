import { live } from '../../../core/live';
import type { Project } from '../../../core/record/project';
import { albums, type Release, singles, weekOf } from './releases';

type Kind = 'Album' | 'EP' | 'Single' | 'Compilation' | 'Live';
type Filter = 'all' | 'studio' | 'ep' | 'single' | 'compilation' | 'live';

export const FILTERS: readonly (readonly [Exclude<Filter, 'all'>, label: string, Kind])[] = [
  ['studio', 'Studio', 'Album'],
  ['ep', 'EP', 'EP'],
  ['single', 'Single', 'Single'],
  ['compilation', 'Compilation', 'Compilation'],
  ['live', 'Live', 'Live'],
];

/** The filter of the list. Kept as long as the list is open. */
export const soundifyFilter = live<Filter>('all');

export const kindOf = (release: Release): Kind => (release.isAlbum ? kindOfAlbum(release.work) : 'Single');

function kindOfAlbum({ type, albumMeta }: Project): Kind {
  const kind = type || albumMeta.albumType || '';
  if (/compilation|label album/i.test(kind)) return 'Compilation';
  // Whole words only: "Concept Album" isn't an EP.
  if (/\bep\b/i.test(kind)) return 'EP';
  return /live/i.test(type) ? 'Live' : 'Album';
}

/** All releases of the player, newest first. */
export function releaseList(filter: Filter): Release[] {
  const wanted = FILTERS.find(([name]) => name === filter)?.[2];
  return [...albums(), ...singles()]
    .filter((release) => !wanted || kindOf(release) === wanted)
    .sort((one, other) => weekOf(other) - weekOf(one));
}
