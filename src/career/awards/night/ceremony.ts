import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { receive } from '../../../common/price';
import { awardSeasonYear } from '../../../core/award-year';
import { pick } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import type { Nomination, SeasonNominee } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { careerMemory, later } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { _logAwardHistory, getAwardTotals } from '../award-history';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { isForNewcomers } from '../eligibility';
import { entriesAt } from '../entries';
import { phaseOf } from '../phase';
import { type AwardNight, hasAttended, markAttended } from '../record';
import { recordPlayerAwardWin } from '../record-win';
import { _awardWinnerScore, formOfOthers } from '../score';
import {
  asNominee,
  forgetScores,
  generateNominations,
  hasWinners,
  nominationIn,
  othersIn,
  seasonOf,
  winnerOf,
} from '../season-lists';
import { categoryHere, isOwn, type NightHere, nextOwn, nightHere, onSeated } from './night';
import { headlineOf, postRecap, postSpeech, postWin, printWinners } from './press';

/** The ceremony if it is on one of these pages. Otherwise null, so that a late tap does nothing. */
function nightAt(...pages: readonly AwardNight['page'][]): NightHere | null {
  const here = nightHere();
  return here && pages.includes(here.night.page) ? here : null;
}

/** The ceremony is this week and hasn't begun. */
export const isNightAhead = (show: AwardShow, year = awardSeasonYear()): boolean =>
  phaseOf(show) === 'ceremony' && !hasAttended(show.id, year) && !hasWinners(show, year);

/** The player's first nomination at this year's show. */
export const nominationAt = (show: AwardShow): Nomination | undefined =>
  entriesAt(show).find(({ status }) => status === 'nominated');

/** Starts the ceremony. False if the player can't attend. */
export function startImmersiveCeremony(show: AwardShow): boolean {
  if (!cvtCareerActionAllowed('awards') || !isNightAhead(show)) return false;
  const year = awardSeasonYear();
  markAttended(show.id, year);
  takeSeats(show, year);
  missed.set(0);
  state.awardNight = { showId: show.id, year, currentIdx: 0, page: 'intro', presenter: '', headline: '' };
  updateUI();
  return true;
}

/** Shuffles the nominees, whose order would give away the favourites, and rolls their form for this evening. */
function takeSeats(show: AwardShow, year: number): void {
  generateNominations(show, year);
  const season = seasonOf(show, year);
  for (const category of show.categories) {
    const entry = nominationIn(show, category, year);
    const listed = (season[category.id] ?? []).filter(({ isPlayer }) => !isPlayer);
    const others = (listed.length > 0 ? listed : othersIn(category, 4))
      .slice(0, entry ? 4 : 5)
      .map((nominee): SeasonNominee => ({ ...nominee, score: formOfOthers(isForNewcomers(category)) }));
    season[category.id] = entry ? [...others.slice(0, 2), asNominee(entry), ...others.slice(2)] : others;
  }
}

/** Shows the next category, or a welcome at the start. */
function announce(here: NightHere): void {
  const { night, season } = here;
  const category = categoryHere(here);
  if (!category) return void end(here);
  const nominated = new Set(season[category.id]?.map(({ artist }) => artist));
  night.presenter = pick(FAKE_ARTISTS.filter((name) => !nominated.has(name))) ?? '';
  night.page = 'category';
  updateUI();
}

export function _awardNightGo(): void {
  const here = nightAt('intro');
  if (here) announce(here);
}

export function _showNominees(): void {
  const here = nightAt('category');
  if (!here) return;
  here.night.page = 'nominees';
  updateUI();
}

/** The countdown before a winner is read. */
export const secondsLeft = careerMemory(() => 0);
export const SUSPENSE = 5;

/** Opens the envelope. The winner is decided before the countdown. */
export function _awardNightReveal(): void {
  const here = nightAt('nominees');
  if (!here) return;
  decide(here, categoryHere(here)!);
  here.night.page = 'envelope';
  holdBreath();
  updateUI();
}

function holdBreath(): void {
  secondsLeft.set(SUSPENSE);
  later(1_000, countDown);
}

/** The game was closed during the ceremony, which goes on where it was. */
export function goOnWithNight(): void {
  if (nightAt('envelope')) holdBreath();
  const seated = nightAt('category');
  // The call to the stage may still wait for an answer.
  if (seated?.night.currentIdx === 0) onSeated.run(seated.show);
}

function countDown(): void {
  const here = nightAt('envelope');
  if (!here) return;
  secondsLeft.set(secondsLeft.value - 1);
  if (secondsLeft.value > 0) return void later(1_000, countDown);
  const category = categoryHere(here)!;
  here.night.page = 'result';
  if (winnerOf(here.season[category.id])?.isPlayer) postWin(here, category);
  updateUI();
}

/** Goes to the next category. `speech` is posted if the player has won. */
export function _awardNightNext(speech = ''): void {
  const here = nightAt('result');
  if (!here) return;
  if (speech.trim() && winnerOf(here.season[categoryHere(here)!.id])?.isPlayer) postSpeech(speech.trim());
  missed.set(0);
  here.night.currentIdx += 1;
  announce(here);
}

export function _skipThisCategory(): void {
  const here = nightAt('category', 'nominees');
  if (here) passOver(here, here.night.currentIdx + 1);
}

/** Skips to the next category in which the player is nominated. */
export function skipToOwn(): void {
  const here = nightAt('category');
  if (!here || isOwn(here)) return;
  const next = nextOwn(here);
  if (next > 0) passOver(here, next);
}

/** How many awards were skipped. */
export const missed = careerMemory(() => 0);

function passOver(here: NightHere, until: number): void {
  const { show, night } = here;
  const given = show.categories.slice(night.currentIdx, until);
  for (const category of given) {
    if (!decide(here, category).isPlayer) continue;
    showToast('You Won', sentence`${category.name} — result counted in finale`, 'success');
  }
  missed.set(given.length);
  night.currentIdx = until;
  announce(here);
}

/** Decides all remaining categories at once, by the same rules. */
export function _skipEntireCeremony(): void {
  const here = nightAt('intro', 'category', 'nominees', 'envelope', 'result');
  if (!here) return;
  const { show, season, night } = here;
  for (const category of show.categories) if (!winnerOf(season[category.id])) decide(here, category);
  night.currentIdx = show.categories.length;
  end(here);
}

const BUZZ_FOR_OTHERS = 10;

/** Decides a category and stores the results. */
function decide({ show, season, night }: NightHere, category: AwardCategory): SeasonNominee {
  const entry = nominationIn(show, category, night.year) ?? null;
  const nominees = season[category.id]!;
  const scores = nominees.map(({ isPlayer, score = 0 }) =>
    _awardWinnerScore({ isPlayer, quality: score }, entry, show),
  );
  const winner = nominees[scores.indexOf(Math.max(...scores))]!;
  winner.winner = true;
  const row = { showId: show.id, category: category.name, title: entry?.title, img: entry?.img };
  if (winner.isPlayer && entry) {
    const { title, img, workId, workType } = entry;
    const { year } = night;
    state.myAwards.unshift({
      id: show.id,
      uniqueId: nextId(),
      year,
      category: category.name,
      title,
      img,
      workId,
      workType,
    });
    const { buzz, cash, fans } = show.winBonus;
    state.buzz += buzz;
    state.fans += fans;
    receive({ cash, bookedAs: 'Awards', of: show.shortName });
  } else {
    state.buzz += BUZZ_FOR_OTHERS;
  }
  if (entry) {
    state.activeNominations = state.activeNominations.filter(({ key }) => key !== entry.key);
    if (winner.isPlayer) recordPlayerAwardWin({ ...row, title: entry.title, img: entry.img ?? '' });
    else _logAwardHistory({ ...row, result: 'nominated', year: night.year });
  }
  return winner;
}

function end(here: NightHere): void {
  const { night } = here;
  night.headline = headlineOf(here);
  night.page = 'finale';
  forgetScores(here.show, night.year);
  postRecap(here);
  printWinners(here.show, night.year);
  state.nominationsCount = getAwardTotals().nominations;
  updateUI();
}

/** Leaves the ceremony. */
export function leaveNight(): boolean {
  if (!nightAt('finale')) return false;
  state.awardNight = null;
  updateUI();
  return true;
}
