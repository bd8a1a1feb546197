import { refuseOnBreak } from '../../../common/career-guard';
import { receive } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { pick, shuffled, whole } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import { getPlayerPlatformAvatar } from '../../../core/player-profile';
import type { Nomination, SeasonNominee } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { careerMemory, later } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { closeCover } from '../../../shell/overlays/covers';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { _logAwardHistory, getAwardTotals, recordPlayerAwardWin } from '../award-history';
import type { AwardCategory, AwardShow } from '../award-shows.data';
import { entriesAt } from '../entries';
import { phaseOf } from '../phase';
import { _awardFeeKey, type AwardNight, hasAttended, markAttended, yearOfNight } from '../record';
import { _awardWinnerScore } from '../score';
import { artistsFor, asNominee, nominationIn, winnerOf } from '../season-lists';
import { NIGHT_TITLES } from '../titles.data';
import { headlineOf } from './headline';
import { categoryHere, isOwn, type NightHere, nextOwn, nightHere } from './night';
import { postRecap, postSpeech, postWin } from './press';

/** The ceremony if it is on one of these pages. Otherwise null, so that a late tap does nothing. */
function nightAt(...pages: readonly AwardNight['page'][]): NightHere | null {
  const here = nightHere();
  return here && pages.includes(here.night.page) ? here : null;
}

/** The ceremony is this week or waits for the player, who has neither attended nor skipped it. */
export const isNightAhead = (show: AwardShow): boolean =>
  (phaseOf(show) === 'ceremony' || state.calledTo?.showId === show.id) &&
  !hasAttended(show.id, yearOfNight(show));

/** The player's first nomination at this year's show. */
export const nominationAt = (show: AwardShow): Nomination | undefined =>
  entriesAt(show, yearOfNight(show)).find(({ status }) => status === 'nominated');

/** Starts the ceremony. False if the player can't attend. */
export function startImmersiveCeremony(show: AwardShow): boolean {
  refuseOnBreak('awards');
  if (!isNightAhead(show)) return false;
  const year = yearOfNight(show);
  markAttended(show.id, year);
  takeSeats(show, year);
  state.awardNight = { showId: show.id, year, currentIdx: 0, page: 'intro', presenter: '', headline: '' };
  updateUI();
  return true;
}

/** Fills the hall. These aren't the others who were on the list before. */
function takeSeats(show: AwardShow, year: number): void {
  state.awardSeason[_awardFeeKey(show, year)] = Object.fromEntries(
    show.categories.map((category) => {
      const others = _generateNPCNominees(category, 4);
      const entry = nominationIn(show, category, year);
      const player = entry ? [{ ...asNominee(entry), title: entry.title }] : [];
      return [category.id, [...others.slice(0, 2), ...player, ...others.slice(2)]];
    }),
  );
}

/** Other artists with a new work, and their quality as the score. */
function _generateNPCNominees(category: AwardCategory, count: number): SeasonNominee[] {
  const titles = shuffled(NIGHT_TITLES);
  return artistsFor(category, count).map((artist, place) => ({
    artist,
    title: category.type === 'artist' ? artist : `"${titles[place]}" — ${artist}`,
    img: '',
    isPlayer: false,
    winner: false,
    score: whole(65, 94),
  }));
}

/** Shows the next category, or the results after the last one. */
function announce(here: NightHere): void {
  const { night } = here;
  if (!categoryHere(here)) return void end(here);
  night.presenter = pick(FAKE_ARTISTS) ?? '';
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
  const words = typedOr(speech);
  if (words && winnerOf(here.season[categoryHere(here)!.id])?.isPlayer) postSpeech(words);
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

function passOver(here: NightHere, until: number): void {
  const { show, night } = here;
  for (const category of show.categories.slice(night.currentIdx, until)) {
    if (!decide(here, category).isPlayer) continue;
    showToast('You Won', sentence`${category.name} — result counted in finale`, 'success');
  }
  night.currentIdx = until;
  announce(here);
}

/** Decides all remaining categories at once, by the same rules. */
export function _skipEntireCeremony(): void {
  const here = nightAt('intro', 'category', 'nominees', 'envelope', 'result');
  if (!here) return;
  refuseOnBreak('awards');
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
  const { year } = night;
  const row = { showId: show.id, year, category: category.name, title: entry?.title, img: entry?.img };
  if (winner.isPlayer && entry) {
    const { title, img, workId, workType } = entry;
    state.myAwards.unshift({
      id: show.id,
      uniqueId: nextId(),
      year,
      category: category.name,
      title,
      img: img || getPlayerPlatformAvatar(),
      workId,
      workType,
    });
    const { buzz, cash, fans } = show.winBonus;
    state.buzz += buzz;
    state.fans += fans;
    receive({ cash, bookedAs: 'nowhere' });
  } else {
    state.buzz += BUZZ_FOR_OTHERS;
  }
  if (entry) {
    state.activeNominations = state.activeNominations.filter(({ key }) => key !== entry.key);
    if (winner.isPlayer) recordPlayerAwardWin({ ...row, title: entry.title, img: entry.img ?? '' });
    else _logAwardHistory({ ...row, result: 'nominated' });
  }
  return winner;
}

function end(here: NightHere): void {
  const { night, season } = here;
  night.headline = headlineOf(here);
  night.page = 'finale';
  // From now on they are only read.
  for (const nominee of Object.values(season).flat()) {
    nominee.name = nominee.artist;
    delete nominee.score;
  }
  postRecap(here);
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

export const HALL = 'award-night';

/** Closes the ceremony and opens another screen. */
export function goHome(to: () => unknown): void {
  if (!leaveNight()) return;
  closeCover(HALL);
  to();
}
