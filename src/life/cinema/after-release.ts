/*
 * Promotes released films and prepares sequels, by changing the film and the shared state
 * directly. The four paid actions look the film up, return silently if it is unknown or already
 * had this action, pay, and only then set their flag and apply the effects. If the payment throws,
 * the film is therefore unchanged. Developing a sequel and forgetting it again work as a pair on
 * the pending sequel and the draft of the production form.
 */
import { type Price, pay } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { orZero, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type { Film } from '../../core/record/film';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { openTitle } from './netwatch';
import { filmDraft, newFilm } from './produce';
import { baseTitle, nextOf, seriesOf } from './series';

/** What the player can do for a film that is out. Each is possible once. */

export const PREMIERE: Price = {
  energy: 10,
  tooTired: ['Not enough energy', 'A premiere needs 10 energy.'],
};
export const PRESS_TOUR: Price = {
  energy: 15,
  tooTired: ['Not enough energy', 'The press tour needs 15 energy.'],
};
export const AWARDS_CAMPAIGN: Price = {
  cash: 10_000,
  bookedAs: 'nowhere',
  tooPoor: ['Not enough cash', 'An awards campaign costs $10,000.'],
};
export const RERELEASE: Price = {
  cash: 15_000,
  bookedAs: 'nowhere',
  tooPoor: ['Not enough cash', 'A re-release costs $15,000.'],
};

/** Points for the award forecast. */
const CAMPAIGN_BOOST = 8;

export const filmWith = (id: string): Film | undefined => state.movies.find((film) => film.id === id);

/**
 * The factors compound. A box office of 100,000,000 becomes 102,500,000 after the premiere and
 * 106,600,000 after the press tour.
 */
function spread(film: Film, by: { boxOffice: number; buzz: number }): void {
  film.boxOffice = Math.round(film.boxOffice * by.boxOffice);
  state.buzz = orZero(state.buzz) + by.buzz;
}

export function cinemaPremiere(id: string): void {
  const film = filmWith(id);
  if (!film || film.premiereDone) return;
  pay(PREMIERE);
  film.premiereDone = true;
  film.audienceScore = within(1, film.audienceScore + 3, 100);
  spread(film, { boxOffice: 1.025, buzz: 8 });
  // This reads the box office after the increase. 100,000,000 has become 102,500,000, which brings
  // 683 fans. The minimum of 300 applies below 45,000,000.
  state.fans = orZero(state.fans) + Math.max(300, Math.round(film.boxOffice / 150_000));
  addNewest('cinemaCareer.pressHistory', { type: 'Premiere', movieId: id, week: state.week });
  showToast('Premiere complete', 'Audience score +3 and opening-week demand increased.', 'success');
  updateUI();
}

export function cinemaPressTour(id: string): void {
  const film = filmWith(id);
  if (!film || film.pressTourDone) return;
  pay(PRESS_TOUR);
  film.pressTourDone = true;
  spread(film, { boxOffice: 1.04, buzz: 12 });
  // Also based on the increased box office: 100,000,000 has become 104,000,000, which brings 1,156
  // fans.
  state.fans = orZero(state.fans) + Math.max(500, Math.round(film.boxOffice / 90_000));
  addNewest('cinemaCareer.pressHistory', { type: 'Press Tour', movieId: id, week: state.week });
  showToast('Press tour complete', 'Interviews lifted demand and audience awareness.', 'success');
  updateUI();
}

export function cinemaAwardsCampaign(id: string): void {
  const film = filmWith(id);
  if (!film || film.awardsCampaign) return;
  // This has to come before the payment, because a film that has been through the ceremony is not
  // eligible again and the boost would have no effect.
  if (film.awardsProcessed) throw new Refusal('Too late', 'The awards for this film have been handed out.');
  pay(AWARDS_CAMPAIGN);
  film.awardsCampaign = true;
  // The forecast adds these 8 points before its cap of 92, and a win takes 0.42 of the forecast.
  // The chance of winning thus rises by at most 3.36 points.
  film.awardCampaignBoost = CAMPAIGN_BOOST;
  showToast('Awards campaign active', 'Screenings and press improved the nomination forecast.', 'success');
  updateUI();
}

export function cinemaRerelease(id: string): void {
  const film = filmWith(id);
  if (!film || film.rereleased) return;
  pay(RERELEASE);
  film.rereleased = true;
  // Other kinds of distribution stay as they are.
  if (film.distribution === 'theatrical') film.distribution = 'hybrid';
  spread(film, { boxOffice: 1.015, buzz: 4 });
  // The id is derived from the film's id. A quality of 0 counts as missing and falls through to
  // the next value, at last 65. The views use the increased box office: 60,000,000 has become
  // 60,900,000, which gives 3,045,000.
  openTitle(film, {
    id: `nw-rerelease-${film.id}`,
    quality: film.releaseQuality || film.criticScore || 65,
    totalViews: Math.max(1_000, Math.round(film.boxOffice / 20)),
  });
  showToast('Re-release launched', 'The film now has a new streaming revenue tail.', 'success');
  updateUI();
}

/** The player's next own production continues this film, and its form is filled in accordingly. */
export function cinemaDevelopSequel(id: string): void {
  const film = filmWith(id);
  if (!film) return;
  if (state.activeProduction) {
    throw new Refusal(
      'Already filming',
      'Complete the current production before developing a sequel.',
      'warning',
    );
  }
  const { title, place } = nextOf(film);
  const genre = film.genre || 'Drama';
  // A sequel that was already pending is replaced, since there is room for only one.
  state.cinemaCareer.pendingSequel = {
    sourceMovieId: id,
    franchiseId: seriesOf(film),
    title,
    genre,
    sequelNumber: place,
  };
  // The draft gets the same title as the pending sequel. Forgetting the sequel relies on this to
  // recognise it.
  filmDraft.set(newFilm({ title, genre, type: film.format === 'Series' ? 'Series' : 'Film' }));
  showToast('Sequel connected', sentence`The production form is linked to ${baseTitle(film)}.`, 'success');
  updateUI();
}

/** The next film is a film of its own after all, and needs its own title. */
export function forgetSequel(): void {
  const { pendingSequel } = state.cinemaCareer;
  // Only the suggested title is cleared. If the player has typed another one, it stays.
  if (pendingSequel && filmDraft.value?.title === pendingSequel.title) filmDraft.change({ title: '' });
  state.cinemaCareer.pendingSequel = null;
  updateUI();
}
