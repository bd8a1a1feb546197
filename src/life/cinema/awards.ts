import { type Price, pay } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { count, orZero, within } from '../../core/numbers';
import { updateUI } from '../../core/page';
import type { Film } from '../../core/record/film';
import { state } from '../../core/state';

export const CEREMONY: Price = {
  energy: 15,
  activity: 'awards',
  tooTired: ['Not enough energy', 'The ceremony needs 15 energy.'],
};

/** Each film competes once, if it was good, well played, or seen by many. */
function isEligible({ awardsProcessed, criticScore, actingPerformance, boxOffice }: Film): boolean {
  const isStrong = criticScore >= 68 || actingPerformance >= 76 || boxOffice >= 50_000_000;
  return isStrong && !awardsProcessed;
}

export const eligibleFilms = (): Film[] => state.movies.filter(isEligible);

/** Every film on the list is nominated. It wins this part of the time that the forecast says. */
const WINS = 0.42;

/** The forecast, in percent. */
export const chanceOfAward = (film: Film): number =>
  within(
    15,
    film.criticScore * 0.45 +
      film.actingPerformance * 0.4 +
      Math.log10(count(film.boxOffice) + 10) * 2 +
      count(film.awardCampaignBoost),
    92,
  );

export const categoryOf = ({ roleType }: Film): string =>
  roleType === 'lead' ? 'Best Lead Performance' : 'Best Supporting Performance';

export interface Verdict {
  id: string;
  title: string;
  won: boolean;
}

/** Decides about all films on the list, and returns the results. */
export function attendFilmCeremony(): Verdict[] {
  const films = eligibleFilms();
  if (films.length === 0) return [];
  pay(CEREMONY);
  const verdicts = films.map((film) => {
    const { id, title } = film;
    const won = uniform(0, 100) < chanceOfAward(film) * WINS;
    film.awardsProcessed = true;
    film.awardNominations += 1;
    if (won) {
      film.awardWins += 1;
      state.buzz = orZero(state.buzz) + 35;
      state.fans = orZero(state.fans) + 2_500;
    }
    addNewest('cinemaCareer.awards', { movieId: id, title, won, week: state.week });
    return { id, title, won };
  });
  updateUI();
  return verdicts;
}
