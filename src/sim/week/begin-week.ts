/*
 * Opens a week in steps that share the career state and one Week object. The date and last week's
 * figures are noted, damaged lists and counters are repaired, jail or death may end the week, and
 * the factors on streams are set. Songs change the buzz before the buzz multiplier is taken from
 * it. Work that belongs to other areas is reached through neighbours.
 */
import { isBuzzFrozen } from '../../common/career-guard';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { gameDateOf } from '../../core/game-date';
import { recordLists, valueLists } from '../../core/record/career-lists';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { dropOthers } from '../../core/saving/repair';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { MODEL_CONFIG } from '../model/model-config.data';
import { recentSingles } from '../model/recent-singles';
import { neighbours } from './neighbours';
import { stopRolling } from './rolling';
import { log, type Week } from './week';

const DIFFICULTY: Record<string, number> = { easy: 1.8, normal: 1, hard: 0.25, extreme: 0.12 };
const { BUZZ_INJECT, BUZZ_MULT_CAP, BUZZ_MULT_K } = MODEL_CONFIG;
/** The weekly review reports a gain of this much buzz. */
const MAJOR_BUZZ = 1_000;

export function startWeek(week: Week): void {
  // The check for the month of death reads this date, so it has to match the current week before
  // that check runs.
  state.date = gameDateOf(state);
  neighbours.cvtRepairReleaseTimeline();
  // Guards against handling the campaign twice in one week. Both sides become numbers, so a saved
  // "12" equals 12, and a missing mark becomes NaN, which equals nothing and lets the campaign
  // run.
  if (Number(state._viralCampaignProcessedWeek) !== Number(state.week)) {
    neighbours.cvtProcessViralCampaignWeek(week.weeklyEventsLog);
  }
  week.prevFans = state.fans || 0;
  week.prevBuzz = state.buzz || 0;
  week.isBuzzFrozen = isBuzzFrozen();
  week.artistActivityThisWeek = Boolean(state._activeThisWeek);
}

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

/** Prepares the lists and counters that the later phases add to. */
export function startTotals(week: Week): void {
  for (const list of recordLists) {
    if (dropOthers(state, list)) console.error(`[the week] "${list.name}" held what is no record`);
  }
  for (const { found, read, write } of valueLists) {
    // A list that the career doesn't have is left out rather than created.
    if (found(state) !== undefined) write(state, read(state));
  }
  for (const name of COUNTERS) {
    // Text has to go as well as NaN: '12' + 5 would give '125', and NaN would spread through every
    // later sum.
    if (typeof state[name] !== 'number' || Number.isNaN(state[name])) state[name] = 0;
  }
  // Copied after the repair above, so that the week's own tallies start from real numbers.
  week.calcVidTubeSubs = state.ytSubscribers;
  week.calcClipTokFollowers = state.cliptokFollowers;
  week.calcInstapicFollowers = state.instapicFollowers;
}

/**
 * The order matters: jail is asked first, and if it ends the week, neither the police nor death
 * get a turn. If it answers false, the week goes on to both.
 */
export function stopForJailOrDeath(week: Week): 'stopped' | undefined {
  if (state.jail.active && stopsFor(neighbours.processJailWeek)) return 'stopped';
  // The risk is a percentage: at 60, a draw of 50 brings the police. The job is remembered for
  // later and doesn't stop the week here.
  if (state.job?.isIllegal && uniform(0, 100) < state.job.risk) week.copEncounter = state.job;
  return isMonthOfDeath() && stopsFor(neighbours.triggerDeathSequence) ? 'stopped' : undefined;
}

/** From the death month on. Artists without one never die of age. */
function isMonthOfDeath(): boolean {
  const { deathDate, date } = state;
  if (!deathDate) return false;
  // Counts months since year 0, so that years and months compare as one number: December 2030 is
  // 24,371 and comes before May 2031, 24,376.
  return 12 * deathDate.year + deathDate.month <= 12 * date.getFullYear() + date.getMonth();
}

/** Takes the loading screen away and lets something else happen, such as jail. True if that ends the week. */
function stopsFor(whatHappens: () => unknown): boolean {
  stopRolling();
  // An action that returns nothing also ends the week; it has to return false to let it continue.
  return whatHappens() !== false;
}

export function weighWeek(week: Week): void {
  week.diffMod = difficultyFactor();
  week.spamPenalty = spamPenalty(recentSingles().length);
  for (const song of releasedSongs()) injectBuzz(song, week);
  week.buzzMult = buzzMultiplier(state.buzz);
}

const difficultyFactor = (): number => DIFFICULTY[state.difficulty] ?? 1;

/** Too many singles in a short time cost streams. */
function spamPenalty(singles: number): number {
  if (singles >= 3) return 0.02;
  return singles === 2 ? 0.5 : 1;
}

/** Each song changes the buzz once, as soon as it is clear how its release went. */
function injectBuzz(song: Song, week: Week): void {
  const injection = BUZZ_INJECT[song.releaseEvent as keyof typeof BUZZ_INJECT];
  // A release without an entry in the table isn't marked, so it can still count if its outcome
  // changes later. The mark on the song prevents a second change when the week is weighed again.
  if (song._buzzInjected || !injection) return;
  state.buzz = Math.max(0, state.buzz + injection);
  song._buzzInjected = true;
  // Losses are negative and so fall below the limit too, which keeps flops out of the review.
  if (injection < MAJOR_BUZZ || week.isBuzzFrozen) return;
  const [title, gain] = [`"${song.title}"`, formatCompact(injection)];
  log(week, 'hype', sentence`🔥 ${title} is generating major buzz! +${gain} Buzz`);
}

function buzzMultiplier(buzz: number): number {
  // Adding 1 keeps the logarithm defined at 0 buzz and makes the multiplier exactly 1 there. With
  // a factor of 0.18, a buzz of 999 gives 1 + 3 × 0.18 = 1.54.
  return Math.min(BUZZ_MULT_CAP, 1 + Math.log10(Math.max(0, buzz) + 1) * BUZZ_MULT_K);
}
