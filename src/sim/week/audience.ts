import { isBuzzFrozen } from '../../common/career-guard';
import { isPlayerPost } from '../../common/posts';
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { MODEL_CONFIG } from '../model/model-config.data';
import {
  getSoundifyListenerCap,
  peopleBehind,
  soundifyPlays,
  updateSoundifyAudience,
} from '../model/monthly-listeners';
import { neighbours } from './neighbours';
import { valueCareer } from './net-worth';
import { makeRoomForNews } from './prune-lists';
import { log, type Week } from './week';

const { FAN_STREAM_DIV, FAN_PULL_K, FAN_MIN_GROWTH, FAN_CATCHUP_RATIO } = MODEL_CONFIG;

/** Adds fans, up to the limit of the level. */
export function growFans(week: Week): void {
  const ceiling = Math.max(1, week._ceil.fansHard);
  const pull = fanPull(week);
  if (!state._fanCatchupDone) countFansAnew(week, ceiling);
  if (week.totalWeeklyStreams <= 0 || week.releasedSongsCount === 0) return;

  const growth = fanGrowth(state.fans, pull, ceiling, week.totalWeeklyStreams);
  if (growth <= 0) return;
  state.fans = Math.min(ceiling, state.fans + growth);
  if (growth > 1_000)
    log(week, 'good', 'fans', sentence`💥 +${formatCompact(growth)} new fans from your music this week!`);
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
  const hadNone = state.fans === 0;
  state.fans = expected;
  // A newcomer's first fans are news of their own.
  if (hadNone) return;
  log(week, 'good', 'fans', sentence`📊 Fanbase recalculated: ${formatCompact(expected)} true fans.`);
}

const BY_DIFFICULTY: Record<string, number> = { easy: 1.5, hard: 0.6, extreme: 0.35 };

/** From this level on, most people have heard of the artist, and make up their own minds. */
const WORLD_FAMOUS = 9;
/** From this level on, the artist is known. */
const KNOWN = 7;
/** The share of fans who win over a friend in a week: of a newcomer, of a known artist, and of a world-famous one. */
const FRIENDS = [0.033, 0.033, 0] as const;
/**
 * Where few people listen, streams alone would never lead to the highest level. Known artists need more patience there,
 * because their next levels ask for fewer fans than usual.
 */
const FRIENDS_BY_DIFFICULTY: Record<string, readonly [number, number, number]> = {
  hard: [0.025, 0.015, 0.006],
  extreme: [0.022, 0.012, 0.006],
};

const SOON_FORGOTTEN = 16;

/**
 * Listeners whom their friends turn into fans, so that artists who keep releasing music don't get stuck on a level for
 * years. Only people who listen today can be won.
 */
function friendsOfFans(fans: number, streams: number): number {
  if (weeksSinceRelease(isNewSong) > SOON_FORGOTTEN || isBuzzFrozen()) return 0;
  const [atFirst, known, famous] = FRIENDS_BY_DIFFICULTY[state.difficulty] ?? FRIENDS;
  const share = state.careerLevel < KNOWN ? atFirst : state.careerLevel < WORLD_FAMOUS ? known : famous;
  const listening = Math.min(state.listeners, peopleBehind(streams));
  return Math.max(0, Math.min(fans * share, listening - fans));
}

/** After this many weeks without a post, the artist wins far fewer fans. */
const FORGOTTEN = 208;

/**
 * The least new fans for each unit of the square root of the week's streams. Otherwise artists with few listeners would
 * win none, because of rounding.
 */
const FROM_FEW_LISTENERS = 0.7;

function fanGrowth(fans: number, pull: number, ceiling: number, streams: number): number {
  const headroom = Math.max(0, 1 - fans / ceiling);
  const willingness = (BY_DIFFICULTY[state.difficulty] ?? 1) * (state.ghostingWeeks > FORGOTTEN ? 0.3 : 1);
  const growth = Math.floor(pull * FAN_PULL_K * headroom * willingness);
  if (headroom <= 0) return growth;
  const least = FROM_FEW_LISTENERS * Math.sqrt(streams) * headroom * willingness;
  return Math.floor(
    Math.max(FAN_MIN_GROWTH, least, growth, friendsOfFans(fans, streams) * Math.min(1, 3 * headroom)),
  );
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
  state.fans = Math.floor(state.fans * (1 - churn(weeksSinceRelease()) * impatience()));
}

/** How easily fans leave. Loyal ones stay longer. */
function impatience(): number {
  const loyalty = state.careerEvolution?.fanbase.loyalty ?? 50;
  return within(0.5, 1.5 - loyalty / 100, 1.5);
}

const weeksSinceRelease = (counts: (song: Song) => boolean = () => true): number =>
  state.week -
  state.songs
    .filter((song) => isReleased(song) && counts(song))
    .reduce((latest, song) => Math.max(latest, releaseWeekOf(song)), 0);

/** Nobody tells a friend about another version of a song that everybody knows. */
const isNewSong = ({ knownFor }: Song): boolean => knownFor === undefined;

/** The share of fans lost in a week, depending on the weeks since the last release. */
export const churn = (quietWeeks: number): number =>
  quietWeeks > 16 ? Math.min(0.002, 0.00025 + (quietWeeks - 16) * 0.000025) : 0;
