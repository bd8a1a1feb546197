/*
 * Tells whether a song or album in the catalog already has a title, ignoring outer spaces and
 * case; blank titles never match.
 */
import { state } from '../../core/state';

export function catalogHasTitle(title: string | undefined, kind: 'song' | 'album'): boolean {
  const wanted = plain(title);
  const catalog = kind === 'album' ? state.projects : state.songs;
  return wanted !== '' && catalog.some((work) => plain(work.title) === wanted);
}

const plain = (title: string | undefined): string => (title ?? '').trim().toLocaleLowerCase();
