/*
 * Starts a sequel to a film: `cinemaDevelopSequel` goes first, then the title and genre of the
 * pending sequel fill a new draft, and the studio opens with it.
 */
import type { Film } from '../../../core/record/film';
import { state } from '../../../core/state';
import { cinemaDevelopSequel } from '../after-release';
import { filmDraft, newFilm } from '../produce';
import { way } from './way';

/** Continues a film with one of the player's own. */
export function developSequel(film: Film): void {
  cinemaDevelopSequel(film.id);
  const { pendingSequel } = state.cinemaCareer;
  // Without a pending sequel, the current draft stays as it is.
  if (!pendingSequel) return;
  const { title, genre } = pendingSequel;
  filmDraft.set(newFilm({ title, genre, type: film.format === 'Series' ? 'Series' : 'Film' }));
  way.visit('studio');
}
