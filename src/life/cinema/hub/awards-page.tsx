/*
 * Shows one of three states: no eligible films, the forecast before the ceremony, or the results
 * after it. Attending returns the verdicts, and keeping them in the page's own state is what turns
 * the forecast into results. They are not read from the career, so they last only as long as the
 * page does.
 */
import { useState } from 'preact/hooks';
import { whyNotPay } from '../../../common/price';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { filmWith } from '../after-release';
import {
  attendFilmCeremony,
  CEREMONY,
  categoryOf,
  chanceOfAward,
  eligibleFilms,
  type Verdict,
} from '../awards';
import { PosterRow, Row } from './pieces';
import { way } from './way';

/** The list before the ceremony, and the results after it. */
export function AwardsPage() {
  // The ceremony judges a film once and returns nothing for it the next time, so its answer has to
  // be kept here to be shown.
  const [verdicts, setVerdicts] = useState<readonly Verdict[]>([]);
  // Comes before the look at eligible films. Once the awards are handed out that list may be
  // empty, and the player would see the empty page in place of the results.
  if (verdicts.length > 0) return <Results verdicts={verdicts} />;
  const films = eligibleFilms();
  if (films.length === 0) {
    return (
      <>
        <ScreenHeader title="Cinema Awards" line="AWARDS SEASON" />
        <div class="px-edge">
          <EmptyState icon="award" title="No eligible films yet">
            Strong reviews, performances or box office results unlock nominations. You can also run an awards
            campaign from a film detail page.
          </EmptyState>
        </div>
      </>
    );
  }
  // The dock names the price, and the obstacle comes from the same price. If the ceremony returns
  // no verdicts, the page stays on the forecast.
  return (
    <Page
      title={`Cinema Awards ${state.date.getFullYear()}`}
      line="AWARDS SEASON"
      dock={
        <MainButton obstacle={whyNotPay(CEREMONY)} onClick={() => setVerdicts(attendFilmCeremony())}>
          ATTEND CEREMONY · 15 ENERGY
        </MainButton>
      }
    >
      <p class="mt-2">
        {films.length === 1
          ? 'The academy shortlisted 1 of your film.'
          : sentence`The academy shortlisted ${films.length} of your films.`}
      </p>
      <SectionTitle title="Nomination Forecasts" />
      <Row>
        {films.map((film) => (
          <PosterRow
            key={film.id}
            film={film}
            line={categoryOf(film)}
            trailing={<b class="figure text-[19px]">{Math.round(chanceOfAward(film))}%</b>}
          />
        ))}
      </Row>
    </Page>
  );
}

const Results = ({ verdicts }: { verdicts: readonly Verdict[] }) => (
  <Page
    title="Ceremony Results"
    line="AWARDS NIGHT"
    dock={<MainButton onClick={() => way.goToTab('profile')}>VIEW FILMOGRAPHY</MainButton>}
  >
    <Row>
      {verdicts.flatMap(({ id, won }) => {
        // A verdict holds only id, title and outcome, so the poster and category come from the
        // film itself. An empty list drops the row if the film is no longer there.
        const film = filmWith(id);
        if (!film) return [];
        return (
          <PosterRow
            key={id}
            film={film}
            line={categoryOf(film)}
            trailing={<b class={`label ${won ? 'text-gold' : ''}`}>{won ? 'WINNER' : 'NOMINATED'}</b>}
          />
        );
      })}
    </Row>
  </Page>
);
