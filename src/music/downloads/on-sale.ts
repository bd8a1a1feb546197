import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';

/** Fans can buy the download. Players may leave a single out of the stores; it then only streams. */
export const isOnSale = (work: Pick<Song | Project, 'status' | 'hasDigital'>): boolean =>
  isReleased(work) && work.hasDigital !== false;
