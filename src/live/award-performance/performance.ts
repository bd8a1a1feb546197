import type { AwardShow } from '../../career/awards/award-shows.data';
import { hasWorkOf } from '../../career/awards/contender';
import { entriesAt } from '../../career/awards/entries';
import { theShow } from '../../career/awards/the-show';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { postOfOthers } from '../../common/posts';
import { type Price, pay } from '../../common/price';
import { payForStage } from '../../common/stage-pay';
import { worded } from '../../common/worded';
import { awardSeasonYear } from '../../core/award-year';
import { chance, pick, uniform } from '../../core/chance';
import { updateUI } from '../../core/page';
import { getPlayerPlatformName } from '../../core/player-profile';
import type { ChirpStats } from '../../core/record/chirp';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { careerMemory, later, owe } from '../../core/this-career';
import { ownSongs } from '../../music/catalog/ownership';
import { TIERS, type Tier } from './tiers.data';
import './record';

/** A performance on television. The player gets its results after the last note. */
export interface Run {
  show: AwardShow;
  /** From 0 to 100. */
  score: number;
  gains: Pick<Tier, 'buzz' | 'fans' | 'streams' | 'fee'>;
  phase: 'intro' | 'stage' | 'result';
}

export const run = careerMemory<Run | null>(() => null);

const keyOf = ({ id }: AwardShow): string => `perf_${id}_${awardSeasonYear()}`;

/** The player has answered this year's offer. */
export const isAnswered = (show: AwardShow): boolean => state.awardPerformances[keyOf(show)] === true;

export const isNominee = (show: AwardShow): boolean =>
  entriesAt(show).some(({ status }) => status === 'nominated');

/** Nominees are always asked. Others are sometimes asked, if they have new music and enough people know them. */
export function isBooked(show: AwardShow): boolean {
  if (isAnswered(show)) return false;
  if (isNominee(show)) return true;
  const isKnown = state.buzz >= 500 || state.fans >= 10_000;
  return isKnown && hasWorkOf(awardSeasonYear()) && chance(0.4);
}

/**
 * The place in the running order, how much it multiplies the result, and the fans that an artist without a nomination
 * needs for it.
 */
const SLOTS = [
  ['Opening performance', 'Low', 0],
  ['Main-stage showcase', 'Med', 100_000],
  ['Headline performance', 'High', 1_000_000],
] as const;

/** The best place that the player can get. Buzz isn't enough for it. */
export function slotAt(show: AwardShow): (typeof SLOTS)[number] {
  const { buzz, fans } = state;
  const open = SLOTS.filter(
    ([, , fansWanted], place) => buzz >= 1_000 * place && (isNominee(show) || fans >= fansWanted),
  );
  return open.at(-1) ?? SLOTS[0];
}

/** The player's newest songs. The first one opens the performance. */
export const setList = (): Song[] =>
  ownSongs()
    .filter(isReleased)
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
  const score = scoreOf(ownSongs().filter(isReleased), uniform(0, 20));
  const current: Run = { show, score, gains: gainsOf(tierOf(score)), phase: 'intro' };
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

/**
 * Millions of people watch, but few become fans: a good night adds up to a fifth of the artist's fans, a bad one a tenth.
 */
export function gainsOf({ from, buzz, fans: most, streams, fee }: Tier): Run['gains'] {
  const atMost = (share: number) => Math.min(most, Math.max(FEWEST_FANS, Math.round(share * state.fans)));
  const isGood = from > 0;
  const fans = atMost(isGood ? 1 / 5 : 1 / 10);
  // More people look the song up than stay.
  const curious = atMost(isGood ? 1 / 2 : 1 / 10);
  return {
    buzz,
    fans,
    streams: setList().length > 0 ? Math.round((streams * curious) / most) : 0,
    fee,
  };
}
const FEWEST_FANS = 500;

function reward({ show, score, gains: { buzz, fans, streams, fee } }: Run): void {
  state.buzz += buzz;
  state.fans += fans;
  payForStage({ cash: fee, bookedAs: 'Awards', of: show.shortName });
  const [opener] = setList();
  if (opener) opener.streams += streams;
  const words = { player: getPlayerPlatformName(), show: theShow(show) };
  const text = worded(pick(tierOf(score).posts), words);
  postOfOthers(SPECIAL_ACCOUNTS.popbase, text, { time: 'now', stats: readersOf(viewers()) });
  updateUI();
}

/** The reach of a post about the performance. About half of the viewers look at it, up to a limit. */
function readersOf(watching: number): ChirpStats {
  const views = Math.floor(Math.min(10_000_000, watching * uniform(0.4, 0.6)));
  const share = (of: number) => Math.floor(views * of);
  return { views, likes: share(0.06), reposts: share(0.02), comments: share(0.008) };
}
