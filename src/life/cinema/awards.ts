import { isBuzzFrozen } from '../../common/career-guard';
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

/** Films can compete until the end of the year after their release, as long as people remember them. */
const isRecent = ({ year }: Film): boolean => state.date.getFullYear() - year <= 1;

/** Each film competes once, if it was good, well played, or seen by many. */
export function isEligible(film: Film): boolean {
  const { awardsProcessed, criticScore, actingPerformance, boxOffice } = film;
  const isStrong = criticScore >= 68 || actingPerformance >= 76 || boxOffice >= 50_000_000;
  return isStrong && !awardsProcessed && isRecent(film);
}

export const eligibleFilms = (): Film[] => state.movies.filter(isEligible);

/** Every film on the list is nominated. This part of the forecast is its chance to win. */
const WINS = 0.42;

/** The chance of an award, in percent. */
export const chanceOfAward = (film: Film): number =>
  WINS *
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
    const won = uniform(0, 100) < chanceOfAward(film);
    film.awardsProcessed = true;
    film.awardNominations += 1;
    if (won) {
      film.awardWins += 1;
      if (!isBuzzFrozen()) state.buzz = orZero(state.buzz) + 35;
      state.fans = orZero(state.fans) + 2_500;
    }
    addNewest('cinemaCareer.awards', { movieId: id, title, won, week: state.week });
    return { id, title, won };
  });
  updateUI();
  return verdicts;
}
