/*
 * Draws the first page of the cinema hub from the shared game state and one list of casting
 * offers. A running production comes first, then posters of the offers. Below them a player with
 * films sees the best rated ones, and a player without any sees casting rows instead. The tiles at
 * the bottom lead on, through `way` to the tabs of the hub and through `open` to the pages outside
 * it. The helper components take a film or production as a prop, except the top rated list, which
 * reads the state itself.
 */
import { counted } from '../../../common/counted';
import { inOneLine } from '../../../common/price';
import { capitalised, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Film, FilmProduction } from '../../../core/record/film';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ActionTiles } from '../../../ui/action-tiles';
import { Below, Growing } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { generateOffers, offerChance } from '../offers';
import { weeksOnSet } from '../shoot';
import css from './cinema.module.css';
import { FilmRow, OfferRow, Row, resultOf, shareFilmed } from './pieces';
import { FilmPoster } from './poster';
import { way } from './way';

/**
 * How many offers get a poster at the top. With seven offers, four stand here, while the Casting
 * Calls tile still counts all seven.
 */
const ON_SHOW = 4;

export function HomePage() {
  // These two decide the layout. No films means casting rows; one to three films mean Top Rated
  // with `isNear` set on the part below; from four films on `isNear` is false. FilmingNow depends
  // on the production alone, so it can stand above any of these.
  const { movies, activeProduction } = state;
  // Taken once for each drawing, so the posters, the casting rows and the count on the tile all
  // speak of the same list. The casting rows repeat the first three offers that already have a
  // poster.
  const offers = generateOffers();
  return (
    <>
      <ScreenHeader title="Cinema" />
      <div class="px-edge pb-3">
        <h2 class="figure mt-2 text-[26px]">HOLLYWOOD</h2>
        <p class="small mt-1">Trending now</p>
        {activeProduction && <FilmingNow shoot={activeProduction} />}
      </div>
      <ul class={css.entrance}>
        <Growing onePhone={2}>
          {offers.slice(0, ON_SHOW).map((offer) => (
            <li key={offer.id}>
              <button type="button" onClick={() => way.visit('role', { id: offer.id })}>
                <FilmPoster film={offer} width="100%" />
                <span class="label mt-2.5 block text-violet-light">
                  {inOneLine(`${offerChance(offer)}% ROLE MATCH`, resultOf(offer))}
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
              {offers.slice(0, 3).map((offer) => (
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
                line: counted(offers.length, 'detailed role'),
                // The name has to match a tab key in the hub view.
                run: () => way.goToTab('audition'),
              },
              {
                icon: 'clapperboard',
                name: 'Produce Your Film',
                line: 'Script, cast and distribution',
                // Goes through `open`, because this name is not among the pages that `way` knows
                // in the hub.
                run: () => open('openOwnMovieStudio'),
              },
              {
                icon: 'trophy',
                name: 'Film Awards',
                line: 'Nominations and wins',
                // The awards row on the profile opens the same name, so the two have to change
                // together.
                run: () => open('openVideoAwards'),
              },
              {
                icon: 'film',
                name: 'Filmography',
                line: counted(movies.length, 'screen credit'),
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
  // The copy matters: `sort` works in place and would reorder the player's own list, whose first
  // film is shown as the latest release. Scores of 62, 88 and 75 come out as 88, 75, 62. Equal
  // scores keep their order from the state, and a sixth film is cut off.
  const best = [...state.movies].sort((one, other) => other.criticScore - one.criticScore).slice(0, 5);
  // Sorting used the exact score, while the row shows a rounded one. Films with 78.6 and 79.4 both
  // read 79/100, yet the second stands first.
  return (
    <>
      <SectionTitle title="Top Rated" />
      <Row>
        {best.map((film) => (
          <FilmRow
            key={film.id}
            film={film}
            kicker={film.genre || 'Film'}
            line={`${Math.round(film.criticScore)}/100 critics · ${formatMoney(film.boxOffice)} box office`}
          />
        ))}
      </Row>
    </>
  );
}

/**
 * Trusts its caller for the choice of film: the page passes the first of `movies`, so the heading
 * holds as long as new films are put at the front.
 */
const Latest = ({ film }: { film: Film }) => (
  <>
    <SectionTitle title="Latest Release" />
    <Row>
      <FilmRow
        film={film}
        kicker={film.distribution}
        line="View full performance, contract and box office details"
      />
    </Row>
  </>
);

function FilmingNow({ shoot }: { shoot: FilmProduction }) {
  // `role` stands in when `roleName` is null or undefined, but not when it is an empty string. The
  // wrap week is the current week plus what `weeksOnSet` returns: in week 40 with 5 weeks left it
  // reads Week 45.
  const { title, roleName, role, distribution, weeks, weeksDone } = shoot;
  // A whole percentage from 0 to 100, while the bar is given a fraction. After 3 of 8 weeks 37.5
  // is rounded to 38, so the text says 38% and the bar gets 0.38.
  const share = shareFilmed(shoot);
  return (
    <>
      <SectionTitle title="Filming now" />
      <div class="card">
        <div class="flex items-center gap-4">
          <FilmPoster film={shoot} width="84px" />
          <div class="min-w-0 flex-1">
            <span class="label block text-violet-light">FILMING NOW</span>
            <b dir="auto" class="title mt-1 line-clamp-2 break-words large-text:line-clamp-none">
              {title}
            </b>
            <span class="small mt-1 block">
              {roleName ?? role} · {capitalised(distribution)}
            </span>
            <span class="small mt-2 block">
              {sentence`Week ${weeksDone} of ${weeks} · wraps Week ${state.week + weeksOnSet()}`}
            </span>
          </div>
        </div>
        <ProgressBar value={share / 100} class="mt-4" />
        <p class="small mt-2 mb-4 flex justify-between">
          <span>Production schedule</span> <b>{share}%</b>
        </p>
        <MainButton onClick={() => way.visit('production')}>VIEW PRODUCTION</MainButton>
      </div>
    </>
  );
}
