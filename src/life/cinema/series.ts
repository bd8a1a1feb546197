import type { Film } from '../../core/record/film';
import { state } from '../../core/state';

/** The id of the series to which the film belongs. A film without sequels is a series of its own. */
export const seriesOf = ({ franchiseId, id }: Pick<Film, 'franchiseId' | 'id'>): string => franchiseId || id;

/** All films of a series, newest first. */
export const filmsOf = (series: string): Film[] => state.movies.filter((film) => seriesOf(film) === series);

export const maySequel = ({ isOwnProduction, sequelOption, isHit }: Film): boolean =>
  isOwnProduction || sequelOption || isHit;

const NUMERALS = ['', '', 'II', 'III', 'IV'];

/** The title without its numeral. */
export const baseTitle = ({ title }: Pick<Film, 'title'>): string =>
  (title || 'Untitled').replace(/\s+I(?:I|II|V)$/, '');

/** What the next film of the same series is called: "Undertow III". */
export function nextOf(film: Film): { title: string; place: number } {
  const place = Math.max(2, (film.sequelNumber ?? 1) + 1);
  return { title: `${baseTitle(film)} ${NUMERALS[place] ?? place}`, place };
}
