import { sameId } from '../../../core/ids';
import type { CareerEvolution, ComebackPlan } from '../../../core/record/career-evolution';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { playMore } from '../heard-again';

/** What the world has waited for arrives: one song a week, in the first week that counts for it. */
export function welcomeComeback(
  { comebackLaunchedWeek, comebackBoostUntil, comebackPlan }: CareerEvolution,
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

  const { buzz, anticipation } = arrivalOf(comebackPlan);
  const waited = Math.max(500, Math.floor(Math.max(song.weeklyStreams, 1_000) * MORE_STREAMS));
  playMore(song, Math.floor(waited * anticipation));
  song._ceComebackApplied = song.isComeback = true;
  state.buzz += buzz;
  log.push({
    kind: 'hype',
    parts: ['🚀 Comeback release boost: ', { bold: song.title }, ' arrived with major anticipation.'],
  });
}

const MORE_STREAMS = 0.35;

/** What it brings a song to be waited for: a share of its streams, and buzz. */
export const arrivalOf = ({ anticipation = 1 }: ComebackPlan) => ({
  anticipation,
  streams: MORE_STREAMS * anticipation,
  buzz: Math.floor(75 * anticipation),
});
