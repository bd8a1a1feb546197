import { visit } from '../way';
import { soundifyFilter } from './release-list';

/** Opens the full list of releases, without an earlier filter. */
export function openReleases(): void {
  soundifyFilter.set('all');
  visit('releases');
}
