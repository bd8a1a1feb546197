import type { AwardShow } from '../../career/awards/award-shows.data';
import { nominationAt } from '../../career/awards/night/ceremony';
import { yearOfNight } from '../../career/awards/record';
import { theShow } from '../../career/awards/the-show';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { addPostToFeed } from '../../common/posts';
import { type Price, pay, receive } from '../../common/price';
import { worded } from '../../common/worded';
import { chance, uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import { updateUI } from '../../core/page';
import { getPlayerPlatformName } from '../../core/player-profile';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { careerMemory, later, owe } from '../../core/this-career';
import { TIERS, type Tier } from './tiers.data';
import './record';

/** A performance on television. The player gets its results after the last note. */
export interface Run {
  show: AwardShow;
  /** From 0 to 100. */
  score: number;
  phase: 'intro' | 'stage' | 'result';
}

export const run = careerMemory<Run | null>(() => null);

const keyOf = (show: AwardShow): string => `perf_${show.id}_${yearOfNight(show)}`;

/** The player has answered this year's offer. */
export const isAnswered = (show: AwardShow): boolean => state.awardPerformances[keyOf(show)] === true;

export const isNominee = (show: AwardShow): boolean => nominationAt(show) !== undefined;

/** Nominees are always asked. Others are sometimes asked, if enough people know them. */
export function isBooked(show: AwardShow): boolean {
  if (isAnswered(show)) return false;
  if (isNominee(show)) return true;
  return (state.buzz >= 500 || state.fans >= 10_000) && chance(0.4);
}

const SLOTS = [
  ['Opening performance', 'Low'],
  ['Main-stage showcase', 'Med'],
  ['Headline performance', 'High'],
] as const;

/** The place in the running order, and its pressure. */
export const slotAt = (): (typeof SLOTS)[number] => SLOTS[within(0, Math.floor(state.buzz / 1_000), 2)]!;

/** The player's newest songs. The first one opens the performance. */
export const setList = (): Song[] =>
  releasedSongs()
    .sort((one, other) => (other.releasedWeek || 0) - (one.releasedWeek || 0))
    .slice(0, 3);

export const PERFORMANCE: Price = {
  energy: 30,
  activity: 'awards',
  tooTired: ['Too Tired', 'You need 30 Energy to perform.'],
};

export const viewers = (): number => Math.max(1_000_000, Math.floor(3.5 * state.fans));

const INTRO_MS = 1_350;
export const SET_MS = 1_800;
const APPLAUSE_MS = 650;

/** Starts the performance. Refuses if the player is too tired or on a break. */
export function acceptAwardPerformance(show: AwardShow): void {
  if (isAnswered(show)) return;
  pay(PERFORMANCE);
  state.awardPerformances[keyOf(show)] = true;
  const score = scoreOf(releasedSongs(), uniform(0, 20));
  const current: Run = { show, score, phase: 'intro' };
  run.set(current);
  later(INTRO_MS, () => run.value === current && run.set({ ...current, phase: 'stage' }));
  owe(INTRO_MS + SET_MS + APPLAUSE_MS, () => {
    reward(current);
    run.set({ ...current, phase: 'result' });
  });
  updateUI();
}

export function declineAwardPerformance(show: AwardShow): void {
  state.awardPerformances[keyOf(show)] = true;
  updateUI();
}

/** The score: the quality of the songs, the player's voice, and luck. */
export function scoreOf(songs: readonly Pick<Song, 'quality'>[], luck: number): number {
  const quality = songs.reduce((sum, song) => sum + (song.quality || 50), 0) / Math.max(1, songs.length);
  return Math.min(100, quality + 0.5 * (state.skills.performance || 0) + luck);
}

export const tierOf = (score: number): Tier => TIERS.find(({ from }) => score >= from) ?? TIERS.at(-1)!;

function reward({ show, score }: Run): void {
  const { buzz, fans, streams, fee, post } = tierOf(score);
  state.buzz += buzz;
  state.fans += fans;
  receive({ cash: fee, bookedAs: 'nowhere' });
  const [opener] = setList();
  if (opener) opener.streams += streams;
  addPostToFeed(
    SPECIAL_ACCOUNTS.popbase.name,
    worded(post, { player: getPlayerPlatformName(), show: theShow(show) }),
  );
  updateUI();
}
