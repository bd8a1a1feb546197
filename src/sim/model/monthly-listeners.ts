import { count } from '../../core/numbers';
import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { ListenerLedger } from '../../core/record/week';
import { state } from '../../core/state';
import { MODEL_CONFIG } from './model-config.data';

/** How often one listener plays the artist in a month. */
const PLAYS_EACH = 3;
const WEEKS = 4;

/** The monthly listeners. Before they have been counted, three in ten fans. */
export const listenersOrEstimate = (): number =>
  count(state.listeners) || Math.floor(0.3 * count(state.fans));

/** Plays on Soundify in the last counted week. */
export function soundifyPlays(): number {
  const removed = new Set(state.soundifyRemovedSongs.map(String));
  let plays = 0;
  for (const song of state.songs) {
    if (!isReleased(song) || (removed.size > 0 && removed.has(String(song.id)))) continue;
    plays += song.lastWeeklyPlatformStreams.spotify;
  }
  return plays;
}

/**
 * The highest possible number of monthly listeners: the limit of the level, or more if people really play that much.
 */
export function getSoundifyListenerCap(): number {
  const level = Math.min(14, Math.max(0, Math.floor(state.careerLevel)));
  const levelCap = Math.round(25_000 * 1.9 ** level);
  const lastMonth = sum(state._recentSoundifyStreams.slice(-WEEKS));
  const demand = Math.max(lastMonth, soundifyPlays() * WEEKS) / PLAYS_EACH;
  return Math.min(MODEL_CONFIG.LISTENER_MAX, Math.max(levelCap, Math.ceil(demand * 1.2)));
}

/**
 * Moves the monthly listeners towards the number that fits the plays of the last four weeks. They rise a little every
 * week, faster after a release, and only fall after several weeks with too few plays. Each week counts once.
 */
export function updateSoundifyAudience(career: Career, weeklyPlays: number, cap: number): void {
  if (career.soundifyAudience?.version === 3 && career.soundifyAudience.lastWeek === career.week) return;
  const recent = [...career._recentSoundifyStreams, weeklyPlays].slice(-WEEKS);
  const monthlyPlays = (sum(recent) * WEEKS) / recent.length;
  const target = Math.min(cap, Math.floor(monthlyPlays / PLAYS_EACH));
  if (career.soundifyAudience?.version !== 3) startLedger(career, monthlyPlays, target);

  const ledger = career.soundifyAudience as ListenerLedger;
  const isFresh = career.songs.some((song) => isReleased(song) && releaseWeekOf(song) >= career.week - 1);
  const isSupported = isFresh || monthlyPlays >= ledger.benchmark * 0.55;
  ledger.quietWeeks = isSupported ? 0 : ledger.quietWeeks + 1;

  const { listeners } = career;
  let change = 0;
  if (target > listeners) {
    change = Math.ceil((target - listeners) * (isFresh ? 0.3 : 0.12));
  } else if (ledger.quietWeeks > 8 && career.week - ledger.lastDeclineWeek >= 4) {
    change = -Math.min(listeners * 0.01, (listeners - target) * 0.1);
    ledger.lastDeclineWeek = career.week;
  }
  ledger.benchmark = Math.max(monthlyPlays, ledger.benchmark * 0.995);
  ledger.lastWeek = career.week;
  ledger.newListeners = Math.floor(Math.max(0, change));
  ledger.expiredListeners = Math.floor(Math.max(0, -change));
  career.listeners = Math.floor(Math.min(cap, listeners + change));
  career._recentSoundifyStreams = recent;
}

/** Older careers counted listeners differently. Those that the plays don't support are removed at once. */
function startLedger(career: Career, monthlyPlays: number, most: number): void {
  const migrationFrom = career.listeners;
  career.listeners = Math.min(migrationFrom, most);
  career.soundifyAudience = {
    version: 3,
    lastWeek: null,
    benchmark: monthlyPlays,
    quietWeeks: 0,
    lastDeclineWeek: career.week,
    migrationFrom,
    migrationTo: career.listeners,
    newListeners: 0,
    expiredListeners: 0,
  };
}

const sum = (figures: readonly number[]): number => figures.reduce((total, figure) => total + figure, 0);
