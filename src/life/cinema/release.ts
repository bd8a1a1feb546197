import { playMore } from '../../career/evolution/heard-again';
import { isBuzzFrozen } from '../../common/career-guard';
import { receive } from '../../common/price';
import { formatCompact } from '../../core/format';
import { nextId, sameId } from '../../core/ids';
import { count, orZero, within } from '../../core/numbers';
import { open } from '../../core/page';
import type { Film, FilmProduction } from '../../core/record/film';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { tellForSure } from '../../shell/overlays/tell-for-sure';
import type { WeeklyEventLog } from '../../sim/week/week';
import { openTitle } from './netwatch';
import { resultsOf, roleOf, soundtrackOf } from './results';
import { reviewFor } from './review';
import { baseTitle } from './series';

/** The film comes out: it is reviewed, earns, and makes its actor better known. */
export function finalizeCinemaProduction(log: WeeklyEventLog): void {
  const { activeProduction: shoot, cinemaCareer } = state;
  if (!shoot) return;
  const film = filmFrom(shoot);
  state.movies.unshift(film);
  state.activeProduction = null;

  const { playerPay, criticScore, distribution, isHit } = film;
  if (playerPay > 0) receive({ cash: playerPay, bookedAs: 'Film Pay', of: film.title });
  state.filmIncome += playerPay;
  state.buzz = orZero(state.buzz) + film.buzzGain;
  state.fans = orZero(state.fans) + film.fanGain;

  const respect = Math.max(1, Math.round((criticScore - 45) / 8));
  cinemaCareer.reputation = within(0, cinemaCareer.reputation + respect, 100);
  if (!film.isOwnProduction) meet(film);
  const { weeks } = roleOf(film);
  cinemaCareer.actingXP += Math.max(4, 2 * weeks);
  state.actingSkill = within(1, state.actingSkill + Math.max(1, Math.floor(weeks / 4)), 100);
  if (distribution !== 'theatrical') {
    openTitle(film, { quality: film.releaseQuality, totalViews: Math.round(film.boxOffice / 8) });
  }
  if (isHit && film.sequelOption) countHit(film);
  tell(film, log);
}

function filmFrom(shoot: FilmProduction): Film {
  const results = resultsOf(shoot);
  const { worldwide, domestic, budget, critics, audience } = results;
  const song = soundtrackOf(shoot);
  const film = {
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
    soundtrackStreams: song ? soundtrackLift(worldwide, song.streams) : 0,
    review: '',
    awardNominations: 0,
    awardWins: 0,
    isOwnProduction: shoot.isOwnProduction,
    releasedWeek: state.week,
    isHit: worldwide > 1.7 * budget || audience >= 82,
    playerPay: results.pay,
    fanGain: results.fans,
    buzzGain: isBuzzFrozen() ? 0 : results.buzz,
    awareness: Math.round(results.awareness),
    releaseQuality: results.quality,
    format: shoot.type,
  };
  return { ...film, review: reviewFor(film) };
}

/** People on set remember the player. */
function meet({ director, studio, actingPerformance, audienceScore }: Film): void {
  const { directors, studios } = state.cinemaCareer.relationships;
  const closer = (known: Record<string, number>, name: string, by: number) => {
    known[name] = within(0, orZero(known[name]) + Math.max(3, Math.round(by)), 100);
  };
  closer(directors, director, actingPerformance / 12);
  closer(studios, studio, audienceScore / 14);
}

function countHit(film: Film): void {
  const { franchises } = state.cinemaCareer;
  const id = film.franchiseId!;
  const entries = orZero(franchises[id]?.entries) + 1;
  franchises[id] = { id, name: baseTitle(film), entries, lastMovieId: film.id };
}

function tell(film: Film, log: WeeklyEventLog): void {
  const { id, title, boxOffice, criticScore } = film;
  state.cinemaCareer.newFilm = id;
  log.push({
    kind: 'good',
    parts: sentence`${{ bold: title }} is out: $${formatCompact(boxOffice)} worldwide, and ${criticScore}/100 from the critics.`,
    leadsTo: () => {
      delete state.cinemaCareer.newFilm;
      open('openFilmDetails', { id });
    },
  });
}

/** Runs when the player has read the week's review. */
export function showPremiere(): void {
  const { newFilm: id } = state.cinemaCareer;
  delete state.cinemaCareer.newFilm;
  if (id && state.movies.some((film) => film.id === id)) tellForSure('filmResults', { id });
}

/** How often the song of a film is played because of it: at most a quarter of what it has. */
const soundtrackLift = (worldwide: number, streams: number): number =>
  Math.round(Math.min(Math.sqrt(worldwide) * 2_500, 50_000_000, count(streams) / 4));

/** The part of these plays that comes in one week. */
const A_WEEK = 0.38;
const TOO_FEW = 100;

/** People who have seen a film play its song, each week fewer. */
export function playSoundtracks(): void {
  for (const film of state.movies) {
    const left = count(film.soundtrackStreams);
    if (left === 0) continue;
    const song = state.songs.find(({ id }) => sameId(id, film.soundtrackSongId));
    const streams = left < TOO_FEW ? left : Math.ceil(left * A_WEEK);
    film.soundtrackStreams = left - streams;
    if (!song || !isReleased(song)) continue;
    const earned = Math.floor(playMore(song, streams));
    song.earnings += earned;
    if (earned > 0) receive({ cash: earned, bookedAs: 'Streaming', of: song.title });
  }
}
