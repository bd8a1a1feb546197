/*
 * Works out what the player can do with an album for each kind of new edition, and sorts albums by
 * age. An edition that exists wins over every other answer. Deluxe editions follow the shared
 * deluxe state, a reissue is open until there is one, and the other two kinds depend on the
 * album's age and its tracks.
 */
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { deluxeStateOf, reissueOf } from '../../../music/editions/deluxe-state';
import type { EditionKind } from '../../../music/editions/edition';
import { ceProjectAge } from '../project-age';
import { AGAIN, type AgainKind, tracksToMaster } from './again';

export type OfferKind = EditionKind | AgainKind;

export const OFFERS = ['deluxe', 'reissue', 'remaster', 'anniversary'] as const satisfies OfferKind[];

/** Whether an album can have an edition, has it, or has to wait. */
export type Offer =
  { is: 'open' } | { is: 'made'; edition: Project } | { is: 'early'; weeks: number } | { is: 'none' };

export function offerOf(kind: OfferKind, album: Project): Offer {
  if (kind === 'deluxe') {
    const known = deluxeStateOf(album);
    if (known.kind === 'exists') return { is: 'made', edition: known.deluxe };
    return { is: known.kind === 'possible' ? 'open' : 'none' };
  }
  const edition =
    kind === 'reissue' ? reissueOf(album) : state.projects.find((each) => AGAIN[kind].isOf(each, album));
  if (edition) return { is: 'made', edition };
  if (kind === 'reissue') return { is: 'open' };
  // If a kind asks for an age of 100 weeks and the album is 90 weeks old, 10 weeks are left. At
  // exactly 100 the wait is over.
  const weeks = AGAIN[kind].age - ceProjectAge(album);
  if (weeks > 0) return { is: 'early', weeks };
  return { is: tracksToMaster(album).length > 0 ? 'open' : 'none' };
}

/**
 * Sorts a new array, so the caller's list keeps its order.
 */
export const oldestFirst = (albums: readonly Project[]): Project[] =>
  albums
    .map((album) => ({ album, age: ceProjectAge(album) }))
    .sort((one, other) => other.age - one.age)
    .map(({ album }) => album);

/** The album is itself an edition of another one. */
export const isEdition = ({ isDeluxe, isReissue, isAnniversary }: Project): boolean =>
  Boolean(isDeluxe || isReissue || isAnniversary);
