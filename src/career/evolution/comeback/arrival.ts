/*
 * Gives a newly released song its share of the excitement after a comeback. The span of weeks
 * comes from the career evolution record and the song from the caller's list; the results go into
 * the song, the buzz and the week's log.
 */
import type { CareerEvolution } from '../../../core/record/career-evolution';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { playMore } from '../heard-again';

/** A song that comes out soon after a comeback has more listeners, and brings buzz. One song a week. */
export function welcomeComeback(
  { comebackLaunchedWeek = 0, comebackBoostUntil = 0 }: CareerEvolution,
  heard: readonly Song[],
  log: WeeklyEventLog,
): void {
  // Without a comeback on record the limit is 0, so every week from the first on ends here.
  if (state.week > comebackBoostUntil) return;
  const song = heard.find((each) => !each._ceComebackApplied && releaseWeekOf(each) >= comebackLaunchedWeek);
  if (!song) return;
  playMore(song, Math.max(500, Math.floor(Math.max(song.weeklyStreams, 1_000) * 0.35)));
  // The search above skips marked songs, so next week another one can have its turn.
  song._ceComebackApplied = song.isComeback = true;
  state.buzz += 75;
  log.push({
    kind: 'hype',
    parts: sentence`🚀 Comeback release boost: ${{ bold: song.title }} arrived with major anticipation.`,
  });
}
