/*
 * Turns the finished shoot in `state.activeProduction` into a film and spreads its results over
 * the career. `filmFrom` rolls the results once and stores them on the film; cash, fans,
 * reputation, relationships, streams and the franchise count are then all worked out from that one
 * record. The film's id waits in `cinemaCareer.newFilm` until `showPremiere` takes it out and
 * shows the results.
 */
import { playMore } from '../../career/evolution/resurgences';
import { receive } from '../../common/price';
import { nextId } from '../../core/ids';
import { count, orZero, within } from '../../core/numbers';
import type { Film, FilmProduction } from '../../core/record/film';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import { openTitle } from './netwatch';
import { resultsOf, reviewFor, roleOf, soundtrackOf } from './results';
import { baseTitle } from './series';

/** The film comes out: it is reviewed, earns, and makes its actor better known. */
export function finalizeCinemaProduction(): void {
  const { activeProduction: shoot, cinemaCareer } = state;
  if (!shoot) return;
  const song = soundtrackOf(shoot);
  const film = filmFrom(shoot, song);
  // Goes to the front, since `filmsOf` relies on `state.movies` being newest first.
  state.movies.unshift(film);
  // Frees the slot for the next shoot. A repeated call now stops at the check above, so the film
  // can't pay twice.
  state.activeProduction = null;

  const { playerPay, criticScore, distribution, isHit } = film;
  receive({ cash: playerPay, bookedAs: 'nowhere' });
  state.buzz = orZero(state.buzz) + film.buzzGain;
  state.fans = orZero(state.fans) + film.fanGain;

  // A critic score of 85 gives 5 points. Anything up to 45 still gives 1, so a release doesn't
  // lower the reputation.
  const respect = Math.max(1, Math.round((criticScore - 45) / 8));
  cinemaCareer.reputation = within(0, cinemaCareer.reputation + respect, 100);
  meet(film);
  // These are the weeks in the role table, not the length of this shoot. A lead has 9, which gives
  // 18 XP and 2 points of skill; a cameo has 2, which gives the least, 4 XP and 1 point.
  const { weeks } = roleOf(film);
  cinemaCareer.actingXP += Math.max(4, 2 * weeks);
  state.actingSkill = within(1, state.actingSkill + Math.max(1, Math.floor(weeks / 4)), 100);
  if (song && isReleased(song)) playSoundtrack(song, film.boxOffice);
  if (distribution !== 'theatrical') {
    // One view for every 8 dollars of box office: 8,000,000 dollars open with 1,000,000 views.
    const totalViews = Math.round(film.boxOffice / 8);
    openTitle(film, { id: `nw-${film.id}`, quality: film.releaseQuality, totalViews });
  }
  if (isHit && film.sequelOption) countHit(film);
  cinemaCareer.newFilm = film.id;
}

function filmFrom(shoot: FilmProduction, song: Song | undefined): Film {
  // `resultsOf` rolls chance on each call, so call it once here and take every figure from the
  // same roll.
  const results = resultsOf(shoot);
  // This budget is at least 1,000,000, even if the shoot cost less. A film made for 10,000 is
  // therefore stored with 1,000,000, and its profit and `isHit` are measured against that: it
  // needs more than 1,700,000 worldwide, or an audience score of 82.
  const { worldwide, domestic, budget, critics, audience } = results;
  return {
    id: `film-${nextId()}`,
    title: shoot.title,
    year: state.date.getFullYear(),
    poster: shoot.poster || shoot.cover,
    cover: shoot.cover || shoot.poster,
    role: shoot.roleName ?? shoot.role,
    roleName: shoot.roleName ?? shoot.role,
    roleType: shoot.roleType,
    character: shoot.character ?? '',
    genre: shoot.genre,
    studio: shoot.studio,
    director: shoot.director,
    budget,
    marketingBudget: count(shoot.marketingBudget),
    distribution: shoot.distribution,
    salary: shoot.salary,
    backendPercent: shoot.backend,
    backendPay: results.backendPay,
    billing: shoot.billing,
    sequelOption: shoot.sequelOption,
    franchiseId: shoot.franchiseId || shoot.sequelOf || shoot.productionId,
    sequelOf: shoot.sequelOf ?? null,
    sequelNumber: shoot.sequelOf ? Math.max(2, orZero(shoot.sequelNumber)) : 1,
    domesticBoxOffice: domestic,
    internationalBoxOffice: worldwide - domestic,
    boxOffice: worldwide,
    profit: worldwide - budget,
    criticScore: critics,
    audienceScore: audience,
    actingPerformance: results.performance,
    scriptQuality: shoot.scriptQuality,
    productionQuality: orZero(shoot.productionQuality),
    soundtrackSongId: song?.id ?? null,
    soundtrackTitle: song?.title ?? '',
    soundtrackImpact: results.impact,
    review: reviewFor(critics),
    premiereDone: false,
    pressTourDone: false,
    awardNominations: 0,
    awardWins: 0,
    isOwnProduction: shoot.isOwnProduction,
    releasedWeek: state.week,
    isHit: worldwide > 1.7 * budget || audience >= 82,
    playerPay: results.pay,
    fanGain: results.fans,
    buzzGain: results.buzz,
    awareness: Math.round(results.awareness),
    releaseQuality: results.quality,
    format: shoot.type,
  };
}

/** People on set remember the player. */
function meet({ director, studio, actingPerformance, audienceScore }: Film): void {
  const { directors, studios } = state.cinemaCareer.relationships;
  // A name not met before starts from 0. Even a poor result adds 3; an acting performance of 72
  // adds 72 / 12 = 6 with the director.
  const closer = (known: Record<string, number>, name: string, by: number) => {
    known[name] = within(0, orZero(known[name]) + Math.max(3, Math.round(by)), 100);
  };
  closer(directors, director, actingPerformance / 12);
  closer(studios, studio, audienceScore / 14);
}

function countHit(film: Film): void {
  const { franchises } = state.cinemaCareer;
  // `filmFrom` fills this in, with the production's id if the film continues nothing.
  const id = film.franchiseId!;
  const entries = orZero(franchises[id]?.entries) + 1;
  franchises[id] = { id, name: baseTitle(film), entries, lastMovieId: film.id };
}

/** Runs when the player has read the week's review. */
export function showPremiere(): void {
  const { newFilm: id } = state.cinemaCareer;
  // Removed before anything is shown, so the results come up once. If the film is no longer in
  // `state.movies`, nothing is shown.
  delete state.cinemaCareer.newFilm;
  if (id && state.movies.some((film) => film.id === id)) tellForSure('filmResults', { id });
}

/** People who have seen the film play its song. */
function playSoundtrack(song: Song, worldwide: number): void {
  // 1,000,000 dollars worldwide give 1,000 × 2,500 = 2,500,000 streams. Of these, 38% (950,000) go
  // through `playMore`, and the other 1,550,000 are added directly to the song's total. The limits
  // keep `thisWeek` below `lift`, so that rest can't be negative.
  const lift = within(1_000, Math.round(Math.sqrt(worldwide) * 2_500), 50_000_000);
  const thisWeek = within(500, Math.round(lift * 0.38), 20_000_000);
  playMore(song, thisWeek);
  song.streams += lift - thisWeek;
}
