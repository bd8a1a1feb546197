import { sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';

/** Whether an album can get a deluxe edition. If not, it has one already or is one itself. */
type DeluxeState = { kind: 'possible' } | { kind: 'exists'; deluxe: Project } | { kind: 'edition' };

export function deluxeStateOf(album: Project): DeluxeState {
  if (album.isDeluxe || album.parentId) return { kind: 'edition' };
  const deluxe = deluxeOf(album);
  return deluxe ? { kind: 'exists', deluxe } : { kind: 'possible' };
}

export const deluxeOf = (album: Project): Project | undefined => editionsOf(album).find(isDeluxe);

export const reissueOf = (album: Project): Project | undefined =>
  editionsOf(album).find(({ isReissue }) => isReissue);

const editionsOf = ({ id }: Project): Project[] =>
  state.projects.filter((edition) => sameId(edition.parentId, id));

/** In old careers, only the title tells. */
const isDeluxe = ({ isDeluxe, isReissue, type, title }: Project): boolean =>
  Boolean(isDeluxe) || (!isReissue && /\bdeluxe\b/i.test(`${type} ${title}`));
