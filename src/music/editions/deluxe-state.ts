import { sameId } from '../../core/ids';
import { isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';

/** Whether an album can get a deluxe edition. If not, it has one already or is one itself. */
export type DeluxeState = { kind: 'possible' } | { kind: 'exists'; deluxe: Project } | { kind: 'edition' };

export function deluxeStateOf(album: Project): DeluxeState {
  if (album.isDeluxe || album.parentId) return { kind: 'edition' };
  const deluxe = editionsOf(album).find(isDeluxe);
  return deluxe ? { kind: 'exists', deluxe } : { kind: 'possible' };
}

export const reissueOf = (album: Project): Project | undefined =>
  editionsOf(album).find(({ isReissue }) => isReissue);

/** An edition that was given up after a leak leaves its place to another one. */
const editionsOf = ({ id }: Project): Project[] =>
  state.projects.filter((edition) => sameId(edition.parentId, id) && !isGone(edition));

/** In old careers, only the title tells. */
const isDeluxe = ({ isDeluxe, isReissue, type, title }: Project): boolean =>
  Boolean(isDeluxe) || (!isReissue && /\bdeluxe\b/i.test(`${type} ${title}`));
