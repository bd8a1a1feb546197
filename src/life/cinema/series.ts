import type { Film } from '../../core/record/film';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

/** The id of the series to which the film belongs. A film without sequels is a series of its own. */
export const seriesOf = ({ franchiseId, id }: Pick<Film, 'franchiseId' | 'id'>): string => franchiseId || id;

/** All films of a series, newest first. */
export const filmsOf = (series: string): Film[] => state.movies.filter((film) => seriesOf(film) === series);

export const maySequel = ({ isOwnProduction, sequelOption, isHit }: Film): boolean =>
  isOwnProduction || sequelOption || isHit;

const NUMERALS = ['', '', 'II', 'III', 'IV'];
const suffix = (place: number): string => NUMERALS[place] ?? String(place);
const SEASON = / · Season (\d+)$/;

/** The title without its number, however it was written. */
export function baseTitle({ title, sequelNumber = 1 }: Pick<Film, 'title' | 'sequelNumber'>): string {
  const bare = title.replace(SEASON, '').replace(/\s+I(?:I|II|V)$/, '');
  const ownNumber = ` ${sequelNumber}`;
  return sequelNumber > 1 && bare.endsWith(ownNumber) ? bare.slice(0, -ownNumber.length) : bare;
}

const seasonOf = ({ title }: Pick<Film, 'title'>): number => Number(SEASON.exec(title)?.[1] ?? 0);

/**
 * What the next film of the same series is called: "Undertow III". Of a series on television, it's a new season. In older
 * careers a film could be made twice, so all with its name count.
 */
export function nextOf(film: Film): { title: string; place: number } {
  const base = baseTitle(film);
  const family = state.movies.filter(
    (other) => seriesOf(other) === seriesOf(film) || baseTitle(other) === base,
  );
  const place = 1 + Math.max(1, ...family.map(({ sequelNumber }) => sequelNumber ?? 1));
  if (film.format !== 'Series') return { title: `${base} ${suffix(place)}`, place };
  const season = 1 + Math.max(seasonOf(film), ...family.map(seasonOf));
  return { title: sentence`${base} · Season ${Math.max(season, place)}`, place };
}
