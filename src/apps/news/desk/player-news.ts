import { trimNews } from '../../../common/news';
import { formatCompact, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { ChartSong } from '../../../core/record/chart';
import { wholeRun } from '../../../core/record/chart-run';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { passingOn } from '../../../world/charts/passing';
import { capturePlayerStories } from './career-reports';
import type { Chart } from './chart-occasion';
import { chartReport } from './chart-report';
import { artistName, fileStory } from './file-story';
import { reportLabelHits } from './label-news';
import { FIRST_ENTRY, FOLLOWERS, LISTENERS, NEW_PEAK, PASSING, VIRAL } from './player-stories.data';
import { FOLLOWER_TIERS, LISTENER_TIERS, tierOf } from './tiers';
import { forgetOldFlags, MONTH, viralFlag } from './viral-songs';

const VIRAL_STREAMS = 1_000_000;
/** A song goes viral if its streams are this many times those of last week. */
const SURGE = 1.6;
const LIMIT = 40;

/** Reports the artist's week. Call it when the week's charts are out. */
export function generatePlayerStoryNews(): void {
  reportViralSong();
  reportFollowers();
  reportListeners();
  reportHot100();
  reportLabelHits();
  trimNews(LIMIT);
  capturePlayerStories();
}

function reportViralSong(): void {
  const [song] = state.songs
    .filter(isReleased)
    .filter(
      ({ weeklyStreams, prevWeeklyStreams }) =>
        weeklyStreams >= VIRAL_STREAMS && weeklyStreams > SURGE * count(prevWeeklyStreams),
    )
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams);
  if (!song) return;
  const flag = viralFlag(song.id);
  const { _storyFlags: flags, week } = state;
  if (flags[flag] === week) return;
  const wasViral = week - (flags[flag] ?? Number.NEGATIVE_INFINITY) <= MONTH;
  forgetOldFlags();
  flags[flag] = week;
  const how = wasViral ? 'again' : count(song.prevWeeklyStreams) > 0 ? 'surge' : 'opening';
  fileStory({
    kind: `viral ${how}`,
    wordings: VIRAL[how],
    words: {
      artist: artistName(),
      title: song.title,
      streams: formatCompact(song.weeklyStreams),
      more: formatCompact(song.weeklyStreams - count(song.prevWeeklyStreams)),
    },
    source: 'Chirp Trends',
    isPlayer: true,
    refType: 'song',
    refId: song.id,
    facts: {
      weeklyStreams: song.weeklyStreams,
      totalStreams: count(song.streams),
      quality: count(song.quality),
      lastWeeklyStreams: song.prevWeeklyStreams || undefined,
    },
  });
}

function reportFollowers(): void {
  const followers = count(state.chirpFollowers);
  const tier = newTier('follow', FOLLOWER_TIERS, followers);
  if (tier === null) return;
  fileStory({
    kind: 'followers',
    wordings: [FOLLOWERS[tier]!],
    words: wordsOfTier(FOLLOWER_TIERS[tier]!, followers),
    source: 'Chirp',
    isPlayer: true,
    facts: { followers, tier: FOLLOWER_TIERS[tier] },
  });
}

function reportListeners(): void {
  const monthlyListeners = count(state.listeners) || Math.floor(count(state.fans) * 0.3);
  const tier = newTier('ml', LISTENER_TIERS, monthlyListeners);
  if (tier === null) return;
  fileStory({
    kind: 'listeners',
    wordings: [LISTENERS[tier]!],
    words: wordsOfTier(LISTENER_TIERS[tier]!, monthlyListeners),
    source: 'Soundify',
    isPlayer: true,
    facts: { monthlyListeners, tier: LISTENER_TIERS[tier] },
  });
}

const wordsOfTier = (tier: number, now: number) => ({
  artist: artistName(),
  tier: tier < 1e6 ? formatNumber(tier) : sentence`${tier / 1e6} million`,
  now: formatCompact(now),
});

/** The index of the highest tier reached, if it is higher than all tiers announced before. Null if not. */
function newTier(flag: 'follow' | 'ml', tiers: readonly number[], figure: number): number | null {
  const place = tierOf(tiers, figure);
  const tier = tiers[place];
  if (!tier || tier <= (state._storyFlags[flag] ?? 0)) return null;
  state._storyFlags[flag] = tier;
  return place;
}

function reportHot100(): void {
  const [chart = [], ...before] = state.chartHistory.hot100.toReversed();
  const row = chart.find(({ isPlayer }) => isPlayer);
  if (!row?.rank) return;
  const { rank } = row;
  const best = state._storyFlags.hot100peak ?? bestBefore();
  state._storyFlags.hot100peak = Math.min(best, rank);
  if (rank >= best) {
    if (rank === 1 && row.lastRank !== 1) reportNumberOne(row, chart, before);
    else reportPassing();
    return;
  }
  const isFirst = best === Number.POSITIVE_INFINITY;
  fileStory({
    ...(isFirst ? firstEntry(rank) : newPeak(rank)),
    words: { artist: artistName(), title: row.title || 'Your Single', rank },
    source: 'Hot 100',
    isPlayer: true,
    facts: { rank, title: row.title },
  });
}

/** The first number one is a new peak. All later ones are news as those of other artists are. */
function reportNumberOne(row: ChartSong, chart: Chart, before: readonly Chart[]): void {
  const { _storyFlags: flags, week } = state;
  if (flags.numberOne === week) return;
  flags.numberOne = week;
  const { kind, wordings, words } = chartReport(row, chart, before);
  const facts = { rank: 1, title: row.title };
  fileStory({ kind, wordings, words, source: 'Hot 100', isPlayer: true, facts });
}

/** Another artist is passed in most weeks, so only every other week is reported. */
const PASSING_REST = 2;

function reportPassing(): void {
  const { song, passed, passedBy } = passingOn(state.chartHistory.hot100.at(-1) ?? []) ?? {};
  const rival = passed ?? passedBy;
  const { _storyFlags: flags, week } = state;
  if (!song || !rival || week - (flags.passing ?? Number.NEGATIVE_INFINITY) < PASSING_REST) return;
  flags.passing = week;
  const kind = passed ? 'passes' : 'isPassed';
  fileStory({
    kind,
    wordings: PASSING[kind],
    words: {
      artist: artistName(),
      title: song.title,
      rank: song.rank ?? 0,
      rival: rival.artist,
      rivalTitle: rival.title,
    },
    source: 'Hot 100',
    isPlayer: true,
    facts: { rank: song.rank ?? undefined, title: song.title },
  });
}

const firstEntry = (rank: number) => ({
  kind: 'first entry',
  wordings: FIRST_ENTRY[rank === 1 ? 'top' : rank <= 20 ? 'high' : rank <= 70 ? 'middle' : 'low'],
});

function newPeak(rank: number) {
  const height = rank === 1 ? 'top' : rank <= 10 ? 'high' : 'other';
  return { kind: `peak ${height}`, wordings: NEW_PEAK[height] };
}

/** The best rank in earlier weeks. Careers that began before the news existed may already have been on the charts. */
function bestBefore(): number {
  let best = Number.POSITIVE_INFINITY;
  for (const song of state.songs) {
    for (const { week, rank } of wholeRun(song))
      if (week < state.week && rank > 0) best = Math.min(best, rank);
  }
  return best;
}
