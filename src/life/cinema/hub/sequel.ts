import type { Film } from '../../../core/record/film';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { begin } from '../../../shell/making/begin';
import { cinemaDevelopSequel } from '../after-release';
import { filmDraft, newFilm } from '../produce';
import { way } from './way';

/** Continues a film with one of the player's own. */
export function developSequel(film: Film): void {
  cinemaDevelopSequel(film.id);
  const { pendingSequel } = state.cinemaCareer;
  if (!pendingSequel) return;
  const { title, genre } = pendingSequel;
  begin(filmDraft, {
    fresh: () => newFilm({ title, genre, type: film.format === 'Series' ? 'Series' : 'Film' }),
    show: () => way.visit('studio'),
    found: (waits) =>
      waits.title.trim()
        ? sentence`“${waits.title.trim()}” isn't finished yet. If you start fresh, it's gone.`
        : "Your film isn't finished yet. If you start fresh, it's gone.",
  });
}
