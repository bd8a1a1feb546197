import { isPlayerPost } from '../../common/posts';
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { releaseWeekOf } from '../../core/record/release';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { MODEL_CONFIG } from '../model/model-config.data';
import { getSoundifyListenerCap, soundifyPlays, updateSoundifyAudience } from '../model/monthly-listeners';
import { neighbours } from './neighbours';
import { valueCareer } from './net-worth';
import { makeRoomForNews } from './prune-lists';
import { log, type Week } from './week';

const { FAN_STREAM_DIV, FAN_PULL_K, FAN_MIN_GROWTH, FAN_CATCHUP_RATIO } = MODEL_CONFIG;

/** Adds fans, up to the limit of the level. Whatever else wins fans isn't bound by it. */
export function growFans(week: Week): void {
  const ceiling = Math.max(1, week._ceil.fansHard);
  const pull = fanPull(week);
  if (!state._fanCatchupDone) countFansAnew(week, ceiling);
  if (week.totalWeeklyStreams <= 0 || week.releasedSongsCount === 0) return;

  const growth = fanGrowth(pull, ceiling);
  if (growth <= 0) return;
  state.fans = Math.min(ceiling, state.fans + growth);
  if (growth > 1_000) log(week, 'good', sentence`💥 +${formatCompact(growth)} new fans this week!`);
}

/** How much the artist attracts new fans this week: by streams, and by being visible elsewhere. */
function fanPull({
  totalWeeklyStreams: streams,
  releasedSongsCount,
}: Pick<Week, 'totalWeeklyStreams' | 'releasedSongsCount'>): number {
  let pull = 0;
  if (streams > 0) {
    pull += streams / FAN_STREAM_DIV + Math.sqrt(Math.max(0, state.buzz)) * 0.06;
    pull += Math.floor(releasedSongsCount * 0.15 * uniform(0.8, 1.2));
  }
  if (!isSocial()) return pull;
  return (
    pull +
    Math.sqrt(state.instapicFollowers) * 0.04 +
    Math.sqrt(state.cliptokFollowers) * 0.06 +
    Math.sqrt(state.chirpFollowers) * 0.02 +
    Math.sqrt(state.ytSubscribers) * 0.03
  );
}

/** Whether the artist has been active in any social app. */
function isSocial(): boolean {
  const isRecent = ({ week = 0 }: { week?: number }) => state.week - week <= 4;
  return (
    (state.cliptokFollowers > 0 && state.tiktokVideos.length > 0) ||
    (state.ytSubscribers > 0 && state.videos.length > 0) ||
    (state.chirpFollowers > 0 && state.posts.some((post) => isRecent(post) && isPlayerPost(post))) ||
    (state.instapicFollowers > 0 && state.instapicPosts.some(isRecent))
  );
}

/** Runs once in a career: older ones have far more followers than fans. */
function countFansAnew(week: Week, ceiling: number): void {
  state._fanCatchupDone = true;
  const { listeners, ytSubscribers, cliptokFollowers, chirpFollowers, instapicFollowers } = state;
  const followers = ytSubscribers + cliptokFollowers + chirpFollowers + instapicFollowers;
  const expected = Math.min(ceiling, Math.floor(Math.max(listeners, followers) * FAN_CATCHUP_RATIO));
  if (expected <= state.fans) return;
  state.fans = expected;
  log(week, 'good', sentence`📊 Fanbase recalculated: ${formatCompact(expected)} true fans.`);
}

const BY_DIFFICULTY: Record<string, number> = { easy: 1.5, hard: 0.6, extreme: 0.35 };

/** After this many weeks without a post, the artist wins far fewer fans. */
const FORGOTTEN = 208;

/** The fans that this much attention brings. The closer the artist is to the limit of the level, the fewer. */
function fanGrowth(pull: number, ceiling: number): number {
  const headroom = Math.max(0, 1 - state.fans / ceiling);
  let growth = Math.floor(pull * FAN_PULL_K * headroom);
  if (state.ghostingWeeks > FORGOTTEN) growth = Math.floor(growth * 0.3);
  growth = Math.floor(growth * (BY_DIFFICULTY[state.difficulty] ?? 1));
  return headroom > 0 ? Math.max(FAN_MIN_GROWTH, growth) : growth;
}

export function moveAudience(week: Week): void {
  loseFans(week);
  const streams = soundifyPlays();
  updateSoundifyAudience(state, streams, getSoundifyListenerCap());
  // The new week may have lowered the limit. Apply it now, so that the review and the dashboard show the same number.
  state.listeners = Math.min(state.listeners, getSoundifyListenerCap());
  addNewest('soundifyWeeks', { week: state.week, listeners: state.listeners, streams });
  valueCareer(week);
  neighbours.checkLeaks(week.weeklyEventsLog);
  makeRoomForNews();
}

/** An artist who has released nothing for months, doesn't post and is hardly played slowly loses fans. */
function loseFans(week: Week): void {
  const isPlayed = week.totalWeeklyStreams >= Math.max(1_000, state.fans * 0.01);
  if (week.artistActivityThisWeek || week._buzzStreamSupported || isPlayed) return;
  state.fans = Math.floor(state.fans * (1 - churn(weeksSinceRelease())));
}

const weeksSinceRelease = (): number =>
  state.week - releasedSongs().reduce((latest, song) => Math.max(latest, releaseWeekOf(song)), 0);

/** The share of fans lost in a week, depending on the weeks since the last release. */
export const churn = (quietWeeks: number): number =>
  quietWeeks > 16 ? Math.min(0.002, 0.00025 + (quietWeeks - 16) * 0.000025) : 0;
