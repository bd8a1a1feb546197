import type { Project } from '../../../core/record/project';
import { ceProjectAge } from '../project-age';

export const oldestFirst = (albums: readonly Project[]): Project[] =>
  albums
    .map((album) => ({ album, age: ceProjectAge(album) }))
    .sort((one, other) => other.age - one.age)
    .map(({ album }) => album);

/** The album is itself an edition of another one. */
export const isEdition = ({ isDeluxe, isReissue, isAnniversary }: Project): boolean =>
  Boolean(isDeluxe || isReissue || isAnniversary);
