/*
 * Checks the artist's week for news and prints at most one story each about a viral song, a
 * follower tier, a listener tier and a new best place on the Hot 100. Each check notes in
 * `state._storyFlags` what it has told, so that a second call or a later week doesn't repeat it.
 * The last entry of `chartHistory.hot100` is taken for the current week, so the charts must be
 * stored before. Trimming and the capture of the player's stories come after the four checks.
 */
import { printStory, trimNews } from '../../../common/news';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { wholeRun } from '../../../core/record/chart-run';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { listenersOrEstimate } from '../../../sim/model/monthly-listeners';
import { artistName, capturePlayerStories } from './career-reports';

const VIRAL_STREAMS = 1_000_000;
/** A song goes viral if its streams are more than this many times those of last week. */
const SURGE = 1.6;
/**
 * Has to ascend, like the listener tiers below, because `newTier` takes the last entry that the
 * figure reaches: 120,000 followers give 100,000.
 */
const FOLLOWER_TIERS = [10_000, 50_000, 100_000, 500_000, 1_000_000, 5_000_000, 10_000_000, 50_000_000];
const LISTENER_TIERS = [
  100_000, 500_000, 1_000_000, 5_000_000, 10_000_000, 25_000_000, 50_000_000, 100_000_000,
];
const LIMIT = 40;

/** Reports the artist's week. Call it when the week's charts are out. */
export function generatePlayerStoryNews(): void {
  reportViralSong();
  reportFollowers();
  reportListeners();
  reportHot100();
  trimNews(LIMIT);
  capturePlayerStories();
}

function reportViralSong(): void {
  // Only the biggest surge is told, even if several songs qualify. After 1,000,000 streams last
  // week, 1,600,000 are not enough, but 1,600,001 are. The sort works on the new array made by
  // `filter`, so it doesn't reorder the list of songs.
  const [song] = releasedSongs()
    .filter(
      ({ weeklyStreams, prevWeeklyStreams }) =>
        weeklyStreams >= VIRAL_STREAMS && weeklyStreams > SURGE * count(prevWeeklyStreams),
    )
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams);
  if (!song) return;
  const { _storyFlags: flags, week } = state;
  const flag = `viral_${song.id}`;
  // The flag holds the week, not just true. A second call in the same week stays silent, but the
  // song can go viral again later.
  if (flags[flag] === week) return;
  flags[flag] = week;
  const { id, title, weeklyStreams, streams, quality } = song;
  printStory({
    headline: sentence`"${title}" Is Going Viral on Chirp`,
    body: sentence`"${title}" by ${artistName()} surged to ${formatCompact(weeklyStreams)} streams this week as the track takes over timelines.`,
    source: 'Chirp Trends',
    isPlayer: true,
    refType: 'song',
    refId: id,
    facts: { weeklyStreams, totalStreams: count(streams), quality: count(quality) },
  });
}

function reportFollowers(): void {
  const followers = count(state.chirpFollowers);
  const tier = newTier('follow', FOLLOWER_TIERS, followers);
  if (!tier) return;
  const reached = formatCompact(tier);
  printStory({
    headline: sentence`${artistName()} Crosses ${reached} Followers on Chirp`,
    body: sentence`${artistName()}'s Chirp following just passed ${reached} (now ${formatCompact(followers)}), and engagement is climbing on every post.`,
    source: 'Chirp',
    isPlayer: true,
    facts: { followers, tier },
  });
}

function reportListeners(): void {
  const monthlyListeners = listenersOrEstimate();
  const tier = newTier('ml', LISTENER_TIERS, monthlyListeners);
  if (!tier) return;
  printStory({
    headline: sentence`${artistName()} Hits ${formatCompact(tier)} Monthly Listeners`,
    body: sentence`${artistName()} now pulls ${formatCompact(monthlyListeners)} monthly listeners on Soundify, a new career high.`,
    source: 'Soundify',
    isPlayer: true,
    facts: { monthlyListeners, tier },
  });
}

/** The highest tier reached, if it is higher than all tiers announced before. A fall is no milestone. */
function newTier(flag: 'follow' | 'ml', tiers: readonly number[], figure: number): number | undefined {
  const tier = tiers.findLast((each) => figure >= each);
  // No tier at all means that the figure is below the smallest one. A jump over several tiers
  // tells only the highest: from 40,000 to 600,000 followers the story is 500,000, and the tiers
  // between are never told.
  if (!tier || tier <= (state._storyFlags[flag] ?? 0)) return undefined;
  state._storyFlags[flag] = tier;
  return tier;
}

function reportHot100(): void {
  const row = state.chartHistory.hot100.at(-1)?.find(({ isPlayer }) => isPlayer);
  if (!row?.rank) return;
  const { rank } = row;
  const title = row.title || 'Your Single';
  // Infinity stands for an artist who was never on the chart, so any rank beats it and the story
  // becomes a debut. The search through old chart runs is needed only until a peak is stored.
  const best = state._storyFlags.hot100peak ?? bestBefore();
  // Stored before the return below, so that an old best from `bestBefore` is kept even in a week
  // without a story. With a best of 12, rank 8 is stored and told, while rank 12 or 15 leaves 12
  // in place and says nothing.
  state._storyFlags.hot100peak = Math.min(best, rank);
  if (rank >= best) return;
  const isFirst = best === Number.POSITIVE_INFINITY;
  printStory({
    headline: isFirst
      ? sentence`"${title}" Debuts at #${rank} on the Hot 100`
      : sentence`"${title}" Peaks at #${rank} on the Hot 100`,
    body: isFirst
      ? sentence`${artistName()} lands a first Hot 100 entry at #${rank} this week.`
      : sentence`${artistName()} reaches a new chart peak at #${rank} this week.`,
    source: 'Hot 100',
    isPlayer: true,
    facts: { rank, title: row.title },
  });
}

/** The best rank in earlier weeks. Careers that began before the news existed may already have been on the charts. */
function bestBefore(): number {
  let best = Number.POSITIVE_INFINITY;
  for (const song of state.songs) {
    // The current week is left out, or the rank would be compared with itself and never be a new
    // best. A rank of 0 is no place; as the smallest number it would block every later peak.
    for (const { week, rank } of wholeRun(song))
      if (week < state.week && rank > 0) best = Math.min(best, rank);
  }
  return best;
}
