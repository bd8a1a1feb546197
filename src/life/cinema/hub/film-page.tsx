import { effort, whyNotPay } from '../../../common/price';
import { capitalised, formatCompact, formatMoney } from '../../../core/format';
import type { Film } from '../../../core/record/film';
import { inSense } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { ActionTiles, type TileAction } from '../../../ui/action-tiles';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import {
  AWARDS_CAMPAIGN,
  cinemaAwardsCampaign,
  cinemaPremiere,
  cinemaPressTour,
  cinemaRerelease,
  filmWith,
  PREMIERE,
  PRESS_TOUR,
  RERELEASE,
} from '../after-release';
import { filmsOf, maySequel, seriesOf } from '../series';
import css from './cinema.module.css';
import { afterCosts, inCompact, isLead, knownBy, Marquee, Person, signed } from './pieces';
import { developSequel } from './sequel';
import { type Pages, way } from './way';

export function FilmPage({ id }: Pages['film']) {
  const film = filmWith(id);
  useLeaveIfGone(film);
  if (!film) return null;
  const { title, genre, isHit, review, criticScore, audienceScore, profit, boxOffice } = film;
  const score = (points: number) => `${Math.round(points)}/100`;
  const wins = film.awardWins === 1 ? '1 win' : `${film.awardWins} wins`;
  const nominations = film.awardNominations === 1 ? '1 nomination' : `${film.awardNominations} nominations`;
  return (
    <>
      <ScreenHeader title={<bdi>{title}</bdi>} line={isHit ? `Hit film · ${genre}` : genre} />
      <Marquee film={film} isStar={isLead(film)}>
        {review && <blockquote class={css.quote}>“{review}”</blockquote>}
        <p class="mt-4 flex flex-wrap justify-center gap-1.5">
          <Pill>{film.role || film.roleName || 'Screen credit'}</Pill>
          <Pill>{capitalised(film.distribution)}</Pill>
          <Pill>
            {wins} · {nominations}
          </Pill>
        </p>
      </Marquee>
      <div class="px-edge">
        <SectionTitle title="Reception & Box Office" />
        <div class="grid grid-cols-2 gap-2">
          <FigureTile label="Worldwide" figure={inCompact(boxOffice)} />
          <FigureTile
            label="Profit"
            figure={signed(profit)}
            tone={profit >= 0 ? 'text-up' : 'text-down'}
            note={profit >= 0 ? 'above its budget' : 'below its budget'}
          />
          <FigureTile label="Critics" figure={score(criticScore)} />
          <FigureTile label="Audience" figure={score(audienceScore)} />
        </div>
        <SectionTitle title="Film Actions" />
        <ActionTiles actions={actionsFor(film)} />
        <SectionTitle title="Contract & Career Impact" />
        <FactList
          facts={[
            ['Billing', film.billing],
            ...(film.isOwnProduction
              ? ([['Your part of the film', `${Math.round(film.backendPercent || 100)}%`]] as const)
              : ([
                  ['Salary', formatMoney(film.salary)],
                  ['Backend', `${film.backendPercent}% · ${formatMoney(film.backendPay)}`],
                ] as const)),
            ['Your total payout', formatMoney(film.playerPay || film.salary + film.backendPay)],
            ...afterCosts(film),
            ['Fans Gained', `+${formatCompact(film.fanGain)}`],
            ['Buzz Gained', `+${formatCompact(film.buzzGain)}`],
          ]}
        />
        <SectionTitle title="Worldwide Breakdown" />
        <FactList
          facts={[
            ['Domestic', inCompact(film.domesticBoxOffice)],
            ['International', inCompact(film.internationalBoxOffice)],
            ['Production budget', inCompact(film.budget)],
            ['Marketing budget', inCompact(film.marketingBudget ?? 0)],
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
        <SectionTitle title="Production Credits" />
        {film.director && <Person name={film.director} line="Director" trailing={knownBy(film.director)} />}
        <FactList
          facts={[
            ['Studio', film.studio],
            [
              'Soundtrack',
              film.soundtrackTitle
                ? `${film.soundtrackTitle} · +${film.soundtrackImpact} impact`
                : 'No connected song',
            ],
            ['Franchise entry', film.sequelNumber ?? 1],
          ]}
        />
      </div>
    </>
  );
}

function actionsFor(film: Film): TileAction[] {
  const { id, premiereDone, pressTourDone, awardsCampaign, rereleased } = film;
  const cost = (energy: number, line: string) => [effort(energy), line].filter(Boolean).join(' · ');
  const once = (isDone: unknown, run: () => void) => (isDone ? undefined : run);
  return [
    {
      icon: 'star',
      name: premiereDone ? 'Premiere Complete' : 'Attend Premiere',
      line: cost(10, 'audience boost'),
      obstacle: premiereDone ? null : whyNotPay(PREMIERE),
      run: once(premiereDone, () => cinemaPremiere(id)),
    },
    {
      icon: 'microphone',
      name: pressTourDone ? 'Press Complete' : 'Press Tour',
      line: cost(15, 'demand boost'),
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
      line: maySequel(film) ? 'Open a connected production' : 'Only hits get a sequel',
      run: maySequel(film) ? () => developSequel(film) : undefined,
    },
    {
      icon: 'layer-group',
      name: 'Franchise Record',
      line: filmsOf(seriesOf(film)).length > 1 ? 'View every connected film' : 'One film so far',
      run: () => way.visit('series', { id: seriesOf(film) }),
    },
  ];
}
