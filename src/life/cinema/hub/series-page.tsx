import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { toContinue } from '../after-release';
import { filmsOf } from '../series';
import { FilmRow, inCompact, Row } from './pieces';
import { developSequel } from './sequel';
import type { Pages } from './way';

/** All films of a series. */
export function SeriesPage({ id }: Pages['series']) {
  const films = filmsOf(id);
  const next = toContinue(id);
  return (
    <>
      <ScreenHeader title="Franchise Record" line="Connected films" />
      <div class="px-edge">
        <Row>
          {films.map((film) => (
            <FilmRow
              key={film.id}
              film={film}
              kicker={[`Entry ${film.sequelNumber ?? 1}`, film.year || ''].filter(Boolean).join(' · ')}
              line={`${inCompact(film.boxOffice)} worldwide`}
            />
          ))}
        </Row>
        {next && (
          <div class="mt-6">
            <MainButton onClick={() => developSequel(next)}>Develop next film</MainButton>
          </div>
        )}
      </div>
    </>
  );
}
