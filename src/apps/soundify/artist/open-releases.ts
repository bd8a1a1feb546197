import { visit } from '../way';
import { soundifyFilter } from './release-list';

/** The whole list, whatever it was narrowed to before. */
export function openReleases(): void {
  soundifyFilter.set('all');
  visit('releases');
}
