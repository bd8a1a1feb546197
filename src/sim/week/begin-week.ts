import { isBuzzFrozen } from '../../common/career-guard';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { gameDateOf } from '../../core/game-date';
import { recordLists, valueLists } from '../../core/record/career-lists';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { dropOthers } from '../../core/saving/repair';
import { state } from '../../core/state';
import { MODEL_CONFIG } from '../model/model-config.data';
import { recentSingles } from '../model/recent-singles';
import { computeSongTier, streamsOfFlop } from '../model/song-performance';
import { neighbours } from './neighbours';
import { stopRolling } from './rolling';
import { logOfSong, type Week } from './week';

const DIFFICULTY: Record<string, number> = { easy: 1.8, normal: 1, hard: 0.25, extreme: 0.12 };
const { BUZZ_INJECT, BUZZ_MULT_CAP, BUZZ_MULT_K } = MODEL_CONFIG;
/** An injection of that much is news. */
const MAJOR_BUZZ = 1_000;
/** What a flop takes of the buzz at most. */
const MOST_LOST = 0.25;

export function startWeek(week: Week): void {
  state.date = gameDateOf(state);
  neighbours.cvtRepairReleaseTimeline();
  if (Number(state._viralCampaignProcessedWeek) !== Number(state.week)) {
    neighbours.cvtProcessViralCampaignWeek(week.weeklyEventsLog);
  }
  week.prevFans = state.fans;
  week.prevBuzz = state.buzz;
  week.isBuzzFrozen = isBuzzFrozen();
  week.artistActivityThisWeek = Boolean(state._activeThisWeek) || state.songs.some(isNew);
}

/** New music is a sign of life, too. */
const isNew = (song: Song): boolean => isReleased(song) && releaseWeekOf(song) === state.week;

const COUNTERS = [
  'cash',
  'fans',
  'buzz',
  'listeners',
  'netWorth',
  'ytSubscribers',
  'cliptokFollowers',
  'chirpFollowers',
  'instapicFollowers',
] as const;

/** From here on everybody can rely on the lists and counters that the week adds to. */
export function startTotals(week: Week): void {
  for (const list of recordLists) {
    if (dropOthers(state, list)) console.error(`[the week] "${list.name}" held what is no record`);
  }
  for (const { found, read, write } of valueLists) {
    if (found(state) !== undefined) write(state, read(state));
  }
  for (const name of COUNTERS) {
    if (typeof state[name] !== 'number' || Number.isNaN(state[name])) state[name] = 0;
  }
  week.calcVidTubeSubs = state.ytSubscribers;
  week.calcClipTokFollowers = state.cliptokFollowers;
  week.calcInstapicFollowers = state.instapicFollowers;
}

export function stopForJailOrDeath(week: Week): 'stopped' | undefined {
  if (state.jail.active && stopsFor(neighbours.processJailWeek)) return 'stopped';
  if (state.job?.isIllegal && uniform(0, 100) < state.job.risk) week.copEncounter = state.job;
  return isTimeToDie() && stopsFor(neighbours.triggerDeathSequence) ? 'stopped' : undefined;
}

/** The loader is gone when something else fills the screen. */
function stopsFor(whatHappens: () => unknown): boolean {
  stopRolling();
  return whatHappens() !== false;
}

function isTimeToDie(): boolean {
  const { deathDate, date } = state;
  if (!deathDate) return false;
  const monthsLeft = (deathDate.year - date.getFullYear()) * 12 + deathDate.month - date.getMonth();
  return monthsLeft <= 0;
}

export function weighWeek(week: Week): void {
  week.diffMod = difficultyFactor();
  week.spamPenalty = spamPenalty(recentSingles().length);
  for (const song of state.songs.filter(isReleased)) injectBuzz(song, week);
  week.buzzMult = buzzMultiplier(state.buzz);
}

export const difficultyFactor = (): number => DIFFICULTY[state.difficulty] ?? 1;

/** Listeners tire of an artist who brings out one single after another. */
export function spamPenalty(singles: number): number {
  if (singles >= 3) return 0.02;
  return singles === 2 ? 0.5 : 1;
}

/**
 * Once in its life a song moves the buzz by how its release went over. A flop takes a part of it at most, since every
 * newcomer must have some, and all songs lose streams: the player reads why.
 */
function injectBuzz(song: Song, week: Week): void {
  const injection = BUZZ_INJECT[song.releaseEvent as keyof typeof BUZZ_INJECT];
  if (song._buzzInjected || !injection) return;
  const change = Math.max(injection, -Math.floor(state.buzz * MOST_LOST));
  state.buzz += change;
  song._buzzInjected = true;
  // Without a figure: what else happens in the week may well bring more buzz than this has cost.
  if (change < 0) {
    // A leak can ruin a song before anybody has counted.
    const why =
      computeSongTier(song) === 'flop'
        ? `: fewer than ${formatCompact(streamsOfFlop(song))} streams in four weeks`
        : '';
    const cost = week.isBuzzFrozen ? 'streams' : 'buzz and streams';
    logOfSong(week, 'fade', song.title, ['📉 ', ` flopped${why}. It costs you ${cost} this week.`]);
  }
  if (injection < MAJOR_BUZZ || week.isBuzzFrozen) return;
  logOfSong(week, 'hype', song.title, [
    '🔥 ',
    ` is generating major buzz! +${formatCompact(injection)} Buzz`,
  ]);
}

export function buzzMultiplier(buzz: number): number {
  return Math.min(BUZZ_MULT_CAP, 1 + Math.log10(Math.max(0, buzz) + 1) * BUZZ_MULT_K);
}
