import { useState } from 'preact/hooks';
import { effort, inOneLine, whyNotPay } from '../../../common/price';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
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
import css from './cinema.module.css';
import { FilmRow, PosterRow, Row } from './pieces';
import { way } from './way';

/** The list before the ceremony, and the results after it. */
export function AwardsPage() {
  const [verdicts, setVerdicts] = useState<readonly Verdict[]>([]);
  if (verdicts.length > 0) return <Results verdicts={verdicts} />;
  const films = eligibleFilms();
  const awarded = state.movies.filter(({ awardWins }) => awardWins > 0);
  const title = `Cinema Awards ${state.date.getFullYear()}`;
  return (
    <div class={css.docked}>
      <div>
        <ScreenHeader title={title} line="Awards Season" />
        <div class="px-edge pb-6">
          {films.length === 0 ? (
            <EmptyState icon="award" title="No eligible films yet">
              Strong reviews, performances or box office results unlock nominations.
            </EmptyState>
          ) : (
            <>
              <p class="mt-2">
                {films.length === 1
                  ? 'The academy shortlisted 1 of your films.'
                  : sentence`The academy shortlisted ${films.length} of your films.`}
              </p>
              <SectionTitle title="Nomination Forecasts" aside="Chance to win" />
              <Row>
                {films.map((film) => (
                  <PosterRow
                    key={film.id}
                    film={film}
                    kicker="Nominated"
                    line={categoryOf(film)}
                    trailing={<b class="figure text-[19px]">{Math.round(chanceOfAward(film))}%</b>}
                  />
                ))}
              </Row>
            </>
          )}
          <p class={`small mt-4 ${films.length === 0 ? 'text-center' : ''}`}>
            A film can compete until the end of the year after its release.
          </p>
          {awarded.length > 0 && (
            <>
              <SectionTitle title="Awards won" />
              <Row>
                {awarded.map((film) => (
                  <FilmRow key={film.id} film={film} kicker={String(film.year)} line={categoryOf(film)} />
                ))}
              </Row>
            </>
          )}
        </div>
      </div>
      {films.length > 0 && (
        <div class={css.dock}>
          <MainButton obstacle={whyNotPay(CEREMONY)} onClick={() => setVerdicts(attendFilmCeremony())}>
            {inOneLine('Attend ceremony', effort(15))}
          </MainButton>
        </div>
      )}
    </div>
  );
}

function Results({ verdicts }: { verdicts: readonly Verdict[] }) {
  const wins = verdicts.filter(({ won }) => won).length;
  return (
    <div class={css.docked}>
      <div>
        <ScreenHeader title="Ceremony Results" line="Awards night" />
        <div class="px-edge pb-6">
          <p class="mt-6 mb-5 text-center">
            <Icon name="trophy" class={`text-[44px] ${wins > 0 ? 'text-gold' : 'text-ink-3'}`} />
            <b class="figure mt-4 block text-[26px]">
              {wins === 0 ? 'Not this time' : wins === 1 ? 'You won!' : sentence`You won ${wins} times!`}
            </b>
          </p>
          <Row>
            {verdicts.flatMap(({ id, won }) => {
              const film = filmWith(id);
              if (!film) return [];
              return (
                <PosterRow
                  key={id}
                  film={film}
                  kicker={film.genre}
                  line={categoryOf(film)}
                  trailing={<b class={`label ${won ? 'text-gold' : ''}`}>{won ? 'Winner' : 'Nominated'}</b>}
                />
              );
            })}
          </Row>
        </div>
      </div>
      <div class={css.dock}>
        <MainButton onClick={() => way.goToTab('profile')}>View filmography</MainButton>
      </div>
    </div>
  );
}
