/*
 * Draws everything known about one released film and offers what can still be done with it. The
 * film is looked up by id at each drawing, so an action that changes it shows in the scores, the
 * payout and the tiles. The figures come from the film's own record, while the standing of its
 * director and studio comes from the career and is thus today's, not that of the release. The
 * tiles call the functions for released films, which hold the real rules, and the page only
 * reflects whether each one is done or affordable.
 */
import { useState } from 'preact/hooks';
import { whyNotPay } from '../../../common/price';
import { formatCompact, formatMoney } from '../../../core/format';
import type { Film } from '../../../core/record/film';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ActionTiles, type TileAction } from '../../../ui/action-tiles';
import { FactList } from '../../../ui/fact-list';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import {
  AWARDS_CAMPAIGN,
  cinemaAwardsCampaign,
  cinemaDevelopSequel,
  cinemaPremiere,
  cinemaPressTour,
  cinemaRerelease,
  filmWith,
  PREMIERE,
  PRESS_TOUR,
  RERELEASE,
} from '../after-release';
import { reviewFor } from '../results';
import { maySequel, seriesOf } from '../series';
import css from './cinema.module.css';
import { isLead, Marquee, Reception, score } from './pieces';
import { type Pages, way } from './way';

export function FilmPage({ id }: Pages['film']) {
  const film = filmWith(id);
  // A film without a stored line gets one by chance. Choosing it in the initial state keeps the
  // same quote for as long as the page is open, where a choice at each drawing would change it
  // after every tap.
  const [review] = useState(() => film?.review || reviewFor(film?.criticScore ?? 0));
  // Called before the early return, because hooks must run in the same order at each drawing. The
  // film can be missing, and then the page has nothing to show.
  useLeaveIfGone(film);
  if (!film) return null;
  const { title, isHit, awardWins, awardNominations, soundtrackTitle, director, studio } = film;
  // Both are keyed by name and hold the present standing.
  const { directors, studios } = state.cinemaCareer.relationships;
  // An empty genre falls back to a plain word, so the header line is not left blank.
  const genre = film.genre || 'FILM';
  return (
    <>
      <ScreenHeader title={<bdi>{title}</bdi>} line={isHit ? sentence`HIT FILM · ${genre}` : genre} />
      <Marquee film={film} isStar={isLead(film)}>
        <p class="flex flex-wrap justify-center gap-1.5">
          <Pill>{film.role || film.roleName || 'Screen credit'}</Pill>
          <Pill>{film.distribution}</Pill>
          <Pill>
            {awardWins} WINS · {awardNominations} NOMINATIONS
          </Pill>
        </p>
        <blockquote class={`${css.quote} mt-4`}>“{review}”</blockquote>
      </Marquee>
      <div class="px-edge">
        <SectionTitle title="Reception & Box Office" />
        <Reception film={film} />
        <SectionTitle title="Worldwide Breakdown" />
        <FactList
          facts={[
            ['Domestic', formatMoney(film.domesticBoxOffice)],
            ['International', formatMoney(film.internationalBoxOffice)],
            ['Production budget', formatMoney(film.budget)],
            ['Marketing budget', formatMoney(film.marketingBudget ?? 0)],
          ]}
        />
        <SectionTitle title="Creative Scores" />
        <FactList
          facts={[
            ['Your Performance', score(film.actingPerformance)],
            [inSense('Script', 'of a film'), score(film.scriptQuality)],
            ['Production', film.productionQuality ? score(film.productionQuality) : '—'],
            ['Awareness', score(film.awareness)],
          ]}
        />
        <SectionTitle title="Contract & Career Impact" />
        <FactList
          facts={[
            ['Billing', film.billing],
            [inSense('Salary', 'of a film'), formatMoney(film.salary)],
            ['Backend', `${film.backendPercent}% · ${formatMoney(film.backendPay)}`],
            ['Your total payout', payout(film)],
            ['Fans gained', `+${formatCompact(film.fanGain)}`],
            ['Buzz gained', `+${formatCompact(film.buzzGain)}`],
          ]}
        />
        <SectionTitle title="Production Credits" />
        <FactList
          facts={[
            ['Director', `${director} · ${score(directors[director])}`],
            ['Studio', `${studio} · ${score(studios[studio])}`],
            [
              'Soundtrack',
              soundtrackTitle
                ? sentence`${soundtrackTitle} · +${film.soundtrackImpact} impact`
                : 'No connected song',
            ],
            ['Franchise entry', film.sequelNumber ?? 1],
          ]}
        />
        <SectionTitle title="Film Actions" />
        <ActionTiles actions={actionsFor(film)} />
      </div>
    </>
  );
}

/** What the player got. An agent takes part of what others pay for a role. */
function payout({ isOwnProduction, playerPay, salary, backendPay }: Film): string {
  // What the contract promised before the agent's part. A salary of 100,000 and a backend of
  // 50,000 make 150,000.
  const earned = salary + backendPay;
  // Own films have no agent, and a film without a recorded payment falls back to the promised sum.
  // A payment at or above that sum shows no cut either.
  if (isOwnProduction || !playerPay || playerPay >= earned) return formatMoney(playerPay || earned);
  // Worked out from the two amounts and not from a fixed rate: 127,500 out of 150,000 gives 15%.
  const cut = Math.round(100 * (1 - playerPay / earned));
  return sentence`${formatMoney(playerPay)} after your agent's ${cut}%`;
}

/**
 * Builds the tiles anew at each drawing, so a tile changes its name and loses its action as soon
 * as the film is marked.
 */
function actionsFor(film: Film): TileAction[] {
  const { id, premiereDone, pressTourDone, awardsCampaign, rereleased } = film;
  // The sequel is recorded first and the studio opened second. If developing it is refused with an
  // error, the player stays on this page.
  const developSequel = () => {
    cinemaDevelopSequel(id);
    way.visit('studio');
  };
  // A tile whose deed is done gets no action. Any truthy mark counts as done, and a missing one as
  // not done.
  const once = (isDone: unknown, run: () => void) => (isDone ? undefined : run);
  // Finished deeds report no obstacle, because a lack of energy or money no longer matters for
  // them. A film that may not have a sequel keeps its tile, but without an action.
  return [
    {
      icon: 'star',
      name: premiereDone ? 'Premiere Complete' : 'Attend Premiere',
      line: '10 energy · audience boost',
      obstacle: premiereDone ? null : whyNotPay(PREMIERE),
      run: once(premiereDone, () => cinemaPremiere(id)),
    },
    {
      icon: 'microphone',
      name: pressTourDone ? 'Press Complete' : 'Press Tour',
      line: '15 energy · demand boost',
      obstacle: pressTourDone ? null : whyNotPay(PRESS_TOUR),
      run: once(pressTourDone, () => cinemaPressTour(id)),
    },
    {
      icon: 'trophy',
      name: awardsCampaign ? 'Campaign Active' : 'Awards Campaign',
      line: '$10K · nomination boost',
      obstacle: awardsCampaign ? null : whyNotPay(AWARDS_CAMPAIGN),
      run: once(awardsCampaign, () => cinemaAwardsCampaign(id)),
    },
    {
      icon: 'rotate-right',
      name: rereleased ? 'Re-release Active' : 'Re-release Film',
      line: '$15K · streaming long tail',
      obstacle: rereleased ? null : whyNotPay(RERELEASE),
      run: once(rereleased, () => cinemaRerelease(id)),
    },
    {
      icon: 'clapperboard',
      name: 'Develop Sequel',
      line: 'Open a connected production',
      run: maySequel(film) ? developSequel : undefined,
    },
    {
      icon: 'layer-group',
      name: 'Franchise Record',
      line: 'View every connected film',
      // Passes the id of the series and not of the film, so all entries of a franchise lead to the
      // same record.
      run: () => way.visit('series', { id: seriesOf(film) }),
    },
  ];
}
