import { chance, uniform } from '../../core/chance';
import { state } from '../../core/state';
import type { LeakIncident } from '../catalog/leak';
import { openLeak, targetOf } from '../catalog/leak-incidents';
import { collaboratorsOf, eligible, type LeakCandidate } from './leak-candidates';
import { leakMusic } from './leak-music';

const WEEKS_BETWEEN = 8;

/** Once a week, an open leak spreads. If there is none, new music may leak. */
export function checkLeaks(): void {
  const { week, leakBlockEnabled, lastMusicLeakWeek } = state;
  for (const incident of state.leakIncidents) goOn(incident);
  if (openLeak() || leakBlockEnabled) return;
  if (lastMusicLeakWeek !== undefined && week - lastMusicLeakWeek < WEEKS_BETWEEN) return;

  const candidates = eligible();
  if (candidates.length === 0 || !chance(riskOf(candidates.length))) return;
  state.lastMusicLeakWeek = week;
  leakMusic(draw(candidates));
}

function goOn(incident: LeakIncident): void {
  if (incident.status !== 'unresolved') return;
  // The music has been released in another way, or was deleted.
  if (!targetOf(incident)) incident.status = 'resolved';
  else if (incident.week < state.week) spread(incident);
}

function spread(incident: LeakIncident): void {
  const { plays, mentions } = weeklyGrowth(incident);
  incident.plays = grown(incident.plays, plays);
  incident.mentions = grown(incident.mentions, mentions);
  if (incident.response === 'ignore') incident.hypeChange = Math.max(-30, incident.hypeChange - 3);
}

/** More people than this can't hear a leak, however long it is left alone. */
const EVERYBODY = 8_000_000_000;

const grown = (count: number, share: number) =>
  Math.max(count, Math.min(EVERYBODY, count + Math.round(count * share)));

/** By which share a leak grows in a week. It grows fastest if the player ignores it. */
export function weeklyGrowth({ response }: Pick<LeakIncident, 'response'>): {
  plays: number;
  mentions: number;
} {
  const pace = response === 'ignore' ? 1.18 : 0.26;
  return { plays: pace * 0.12, mentions: pace * 0.1 };
}

/** How much of the risk is left at each security level: with a password, encrypted storage, and an offline vault. */
const RISK_LEFT = [1, 0.5, 0.1];

/** The chance that something leaks this week. It depends on the number of unreleased songs and albums. */
export function riskOf(secrets: number): number {
  const level = Math.min(3, Math.max(1, state.securityLevel || 1));
  return Math.min(0.065, (0.009 + 0.005 * Math.log2(secrets + 1)) * (RISK_LEFT[level - 1] ?? 1));
}

/** Picks what leaks. Music with more people involved is more likely. */
function draw(candidates: readonly LeakCandidate[]): LeakCandidate {
  const weightOf = (each: LeakCandidate) =>
    Math.min(2.4, 0.4 + 0.25 * collaboratorsOf(each) + (each.album ? 0.22 : 0));
  const all = candidates.reduce((sum, each) => sum + weightOf(each), 0);
  let left = uniform(0, all);
  for (const each of candidates) {
    left -= weightOf(each);
    if (left <= 0) return each;
  }
  return candidates.at(-1)!;
}
