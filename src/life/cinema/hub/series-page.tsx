/*
 * Lists the films of a series with their entry numbers, years and box office. The id is used
 * twice: `filmsOf` finds the series by it, and `filmWith` the film that heads the page and from
 * which the next one is developed.
 */
import { formatMoney } from '../../../core/format';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { cinemaDevelopSequel, filmWith } from '../after-release';
import { filmsOf } from '../series';
import { FilmRow, isLead, Marquee, Row } from './pieces';
import { type Pages, way } from './way';

/** All films of a series. */
export function SeriesPage({ id }: Pages['series']) {
  const films = filmsOf(id);
  // Can be undefined. The marquee then takes the first film of the list, and the button for the
  // next film is left out.
  const first = filmWith(id);
  const goOn = () => {
    cinemaDevelopSequel(id);
    way.visit('studio');
  };
  // A film without a `sequelNumber` is numbered by its place, so index 0 becomes "Entry 1". A year
  // of 0 is dropped together with its separator.
  return (
    <>
      <ScreenHeader title="Franchise Record" line="CONNECTED FILMS" />
      {films[0] && <Marquee film={first ?? films[0]} isStar={isLead(first ?? films[0])} />}
      <div class="px-edge">
        <Row>
          {films.map((film, place) => (
            <FilmRow
              key={film.id}
              film={film}
              kicker={[`Entry ${film.sequelNumber ?? place + 1}`, film.year || '']
                .filter(Boolean)
                .join(' · ')}
              line={formatMoney(film.boxOffice)}
            />
          ))}
        </Row>
        {first && (
          <div class="mt-6">
            <MainButton onClick={goOn}>DEVELOP NEXT FILM</MainButton>
          </div>
        )}
      </div>
    </>
  );
}
