import { sameId } from '../../../core/ids';
import type { CareerEvolution } from '../../../core/record/career-evolution';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { playMore } from '../heard-again';

/** What the world has waited for arrives: one song a week, in the first week that counts for it. */
export function welcomeComeback(
  { comebackLaunchedWeek, comebackBoostUntil, comebackPlan, break: pause }: CareerEvolution,
  heard: readonly Song[],
  log: WeeklyEventLog,
): void {
  if (comebackLaunchedWeek === undefined || comebackBoostUntil === undefined) return;
  const arrived = heard.filter((song) => {
    const week = releaseWeekOf(song);
    const isInTime = week >= comebackLaunchedWeek && week <= comebackBoostUntil;
    const isHeardFirst = state.week - week <= 1;
    return isInTime && isHeardFirst && !song._ceComebackApplied && isLedByPlayer(song);
  });
  const song = arrived.find(({ id }) => sameId(id, comebackPlan.leadSongId)) ?? arrived[0];
  if (!song) return;

  // Whoever came back early was missed less.
  const anticipation = pause.earlyReturn ? (pause.earlyReturnMultiplier ?? 1) : 1;
  const streams = Math.max(500, Math.floor(Math.max(song.weeklyStreams, 1_000) * 0.35));
  playMore(song, Math.floor(streams * anticipation));
  song._ceComebackApplied = song.isComeback = true;
  state.buzz += Math.floor(ARRIVAL_BUZZ * anticipation);
  log.push({
    kind: 'hype',
    parts: ['🚀 Comeback release boost: ', { bold: song.title }, ' arrived with major anticipation.'],
  });
}

export const ARRIVAL_BUZZ = 75;
