import { sameId } from '../../../core/ids';
import type { CareerEvolution, ComebackPlan } from '../../../core/record/career-evolution';
import { releaseWeekOf } from '../../../core/record/release';
import { cameOutAgain, type Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { playMore } from '../heard-again';
import { weeksLong } from '../words';

/** Adds the effect of a comeback: extra streams for each song in its first week, and buzz once a week. */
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
    // Re-releases don't count, because people know them.
    const isNew = !song._ceComebackApplied && !cameOutAgain(song);
    return isInTime && isHeardFirst && isNew && isLedByPlayer(song);
  });
  const lead = arrived.find(({ id }) => sameId(id, comebackPlan.leadSongId)) ?? arrived[0];
  if (!lead) return;

  const { buzz, anticipation } = arrivalOf(comebackPlan);
  for (const song of arrived) {
    const waited = Math.max(500, Math.floor(Math.max(song.weeklyStreams, 1_000) * MORE_STREAMS));
    playMore(song, Math.floor(waited * anticipation));
    song._ceComebackApplied = song.isComeback = true;
  }
  state.buzz += buzz;
  const others = arrived.length - 1;
  const song = { bold: lead.title };
  log.push({
    kind: 'hype',
    about: 'song',
    parts:
      others === 0
        ? sentence`🚀 Comeback release boost: ${song} arrived with major anticipation.`
        : others === 1
          ? sentence`🚀 Comeback release boost: ${song} and 1 more song arrived with major anticipation.`
          : sentence`🚀 Comeback release boost: ${song} and ${others} more songs arrived with major anticipation.`,
  });
}

const MORE_STREAMS = 0.35;

/** The effect in words, for releases up to this week. */
export function welcomeInWords(until: number, plan: ComebackPlan): string {
  const { streams, buzz } = arrivalOf(plan);
  const more = sentence`${Math.round(100 * streams)}% more streams in its first week`;
  const left = until - state.week;
  const span = left < 1 ? 'this week' : `within ${weeksLong(left)}`;
  return sentence`Every new song you release ${span} counts as a comeback: ${more}, and ${buzz} buzz for each week with a release.`;
}

/** The effect of the comeback on a release: extra streams as a share, and buzz. */
export const arrivalOf = ({ anticipation = 1 }: ComebackPlan) => ({
  anticipation,
  streams: MORE_STREAMS * anticipation,
  buzz: Math.floor(75 * anticipation),
});
