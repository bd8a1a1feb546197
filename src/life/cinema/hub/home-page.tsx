import { inWeeks } from '../../../common/distance';
import { weeksOnSet } from '../../../common/filming';
import { capitalised } from '../../../core/format';
import { open } from '../../../core/page';
import type { Film } from '../../../core/record/film';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ActionTiles } from '../../../ui/action-tiles';
import { Below, Growing } from '../../../ui/growing';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { generateOffers, offerChance } from '../offers';
import css from './cinema.module.css';
import { Busy, FilmRow, inCompact, OfferRow, Row } from './pieces';
import { FilmPoster } from './poster';
import { way } from './way';

const ON_SHOW = 4;
const RESULTS = { offer: 'Landed', rejected: 'Not selected' };

export function HomePage() {
  const { movies, activeProduction } = state;
  const offers = generateOffers();
  return (
    <>
      <ScreenHeader title="Cinema" />
      {activeProduction && <FilmingNow />}
      <div class="px-edge">
        <p class="label mt-1">HOLLYWOOD</p>
        <h2 class="figure mt-1.5 mb-3 text-[26px]">Trending now</h2>
        <Busy />
      </div>
      <ul class={css.entrance}>
        <Growing onePhone={2}>
          {offers.slice(0, ON_SHOW).map((offer) => (
            <li key={offer.id}>
              <button type="button" onClick={() => way.visit('role', { id: offer.id })}>
                <FilmPoster film={offer} width="100%" />
                <span class="label mt-2.5 block text-violet-light">
                  {offer.result ? RESULTS[offer.result] : `${offerChance(offer)}% ROLE MATCH`}
                </span>
                <b dir="auto" class="mt-1 line-clamp-2 break-words font-[680] leading-[1.2]">
                  {offer.title}
                </b>
                <span class="small mt-0.5 block">
                  {offer.genre} · {offer.roleName}
                </span>
              </button>
            </li>
          ))}
        </Growing>
      </ul>
      <div class="px-edge">
        {movies.length > 0 ? (
          <TopRated />
        ) : (
          <>
            <SectionTitle title="Casting This Week" />
            <Row>
              {offers.slice(ON_SHOW, ON_SHOW + 3).map((offer) => (
                <OfferRow key={offer.id} offer={offer} />
              ))}
            </Row>
          </>
        )}
        {/* With fewer films, the best ones leave room on the phone. */}
        <Below isNear={movies.length > 0 && movies.length < 4}>
          <SectionTitle title="Cinema Career" />
          <ActionTiles
            actions={[
              {
                icon: 'video',
                name: 'Casting Calls',
                line: `${offers.length} detailed roles`,
                run: () => way.goToTab('audition'),
              },
              {
                icon: 'clapperboard',
                name: 'Produce Your Film',
                line: 'Script, cast and distribution',
                run: () => open('openOwnMovieStudio'),
              },
              {
                icon: 'trophy',
                name: 'Film Awards',
                line: 'Nominations and wins',
                run: () => open('openVideoAwards'),
              },
              {
                icon: 'film',
                name: 'Filmography',
                line: movies.length === 1 ? '1 screen credit' : `${movies.length} screen credits`,
                run: () => way.goToTab('profile'),
              },
            ]}
          />
          {movies[0] && <Latest film={movies[0]} />}
        </Below>
      </div>
    </>
  );
}

function TopRated() {
  const best = [...state.movies].sort((one, other) => other.criticScore - one.criticScore).slice(0, 5);
  return (
    <>
      <SectionTitle title="Top Rated" />
      <Row>
        {best.map((film) => (
          <FilmRow
            key={film.id}
            film={film}
            kicker={film.genre || 'Film'}
            line={`${Math.round(film.criticScore)}/100 critics · ${inCompact(film.boxOffice)} box office`}
          />
        ))}
      </Row>
    </>
  );
}

const Latest = ({ film }: { film: Film }) => (
  <>
    <SectionTitle title="Latest Release" />
    <Row>
      <FilmRow
        film={film}
        kicker={capitalised(film.distribution)}
        line="View full performance, contract and box office details"
      />
    </Row>
  </>
);

function FilmingNow() {
  const shoot = state.activeProduction!;
  const { title, roleName, role, distribution, weeks, weeksDone } = shoot;
  const share = weeksDone / Math.max(1, weeks);
  return (
    <div class="card relative mx-edge mt-2 mb-6 flex items-center gap-4">
      <FilmPoster film={shoot} width="84px" />
      <RowText onClick={() => way.visit('production')}>
        <span class="label block text-violet-light">FILMING NOW</span>
        <b dir="auto" class="title mt-1 line-clamp-2 break-words large-text:line-clamp-none">
          {title}
        </b>
        <span class="small mt-1 block">
          {roleName ?? role} · {capitalised(distribution)}
        </span>
        <ProgressBar value={share} class="mt-3" />
        <span class="small mt-2 block">
          {sentence`Week ${weeksDone} of ${weeks} · wraps ${inWeeks(weeksOnSet())}`}
        </span>
      </RowText>
    </div>
  );
}
