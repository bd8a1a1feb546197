import { addNewest } from '../../core/add-newest';
import { releaseWeekOf } from '../../core/record/release';
import { cameOutAsHit } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { earnedIn } from './incomes';
import { neighbours } from './neighbours';
import { sufferSilence } from './silence';
import type { Week } from './week';

export function settleCashAndBuzz(week: Week): void {
  if (week.newMonth !== week.currentMonth) startCountingMonth();
  settleCash(week);
  state.energy = Math.max(state.energy, state.premiumEnergyFloor || 100) + 100;
  neighbours.cvtTourAutoWeek(week.weeklyEventsLog);
  moveBuzz(week);
  sufferSilence(week);
}

/** Starts the monthly counters again, after the monthly statement has used them. */
function startCountingMonth(): void {
  for (const song of state.songs) song.monthlyPlatStreams = noStreams();
  state.monthlyVidTubeRevenue = state.monthlyClipTokRevenue = 0;
}

function settleCash(week: Week): void {
  const income = Math.ceil(earnedIn(week));
  state.cash += income - week.totalDeductions;
  addNewest('financialHistory', Math.max(0, income));
  addNewest('expenseHistory', Math.max(0, Math.round(week.totalDeductions)));
}

/**
 * Moves the buzz towards a value that follows from the artist's fame and the week's streams. It rises quickly, and
 * falls only if no success keeps it up.
 */
function moveBuzz(week: Week): void {
  const { totalWeeklyStreams: streams } = week;
  const released = releasedSongs();
  const isRecent = released.some((song) => releaseWeekOf(song) && state.week - releaseWeekOf(song) <= 6);
  week.releasedSongsCount = released.length;
  week._buzzStreamSupported = streams > 0 && streams >= Math.max(2_500, state._buzzStreamBenchmark * 0.65);
  state._buzzStreamBenchmark = Math.max(streams, state._buzzStreamBenchmark * 0.96);

  const hits = released.filter(cameOutAsHit).length;
  const floor = buzzFloor({
    fans: state.fans,
    released: released.length,
    hits,
    // Whoever has had enough hits doesn't get more for awards, and after decades it takes long to count them.
    awards: hits * PER_HIT < MOST_FOR_SUCCESS ? neighbours.getPlayerAwardWinCount() : 0,
  });
  const isHeld = week._buzzStreamSupported || isRecent || week.artistActivityThisWeek;
  state.buzz = Math.max(floor, easeBuzz(state.buzz, floor + streamHeat(streams), isHeld));
}

interface Fame {
  fans: number;
  released: number;
  hits: number;
  awards: number;
}

const PER_HIT = 120;
const PER_AWARD = 150;
const MOST_FOR_SUCCESS = 6_000;

/** The buzz that a known artist keeps without doing anything. */
export function buzzFloor({ fans, released, hits, awards }: Fame): number {
  const known = Math.floor(Math.max(0, fans) ** 0.42 * 8);
  return (
    known + Math.min(released * 8, 800) + Math.min(hits * PER_HIT + awards * PER_AWARD, MOST_FOR_SUCCESS)
  );
}

export const streamHeat = (streams: number): number =>
  Math.min(15_000, Math.floor(Math.sqrt(Math.max(0, streams) / 1_000) * 15));

export function easeBuzz(buzz: number, target: number, isHeld: boolean): number {
  const current = Math.max(0, buzz);
  if (current < target) return Math.floor(current + (target - current) * 0.25);
  return current > target && !isHeld ? Math.floor(current - (current - target) * 0.05) : current;
}
