import type { GoneSongs } from '../../../common/gone-songs';
import { trimNews } from '../../../common/news';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { capturePlayerStories } from './career-reports';
import { artistName, fileStory, inTurn } from './file-story';
import { FOLLOWERS, firstEntry, LISTENERS, NEW_PEAK, VIRAL } from './milestone-texts.data';
import { FOLLOWER_TIERS, LISTENER_TIERS, tierOf } from './tiers';

const VIRAL_STREAMS = 1_000_000;
/** So much of last week's streams a song needs to go viral. */
const SURGE = 1.6;
/** Whoever went viral so recently still does. */
const MONTH = 4;
const LIMIT = 40;

/** What the week made of the artist. Call it when its charts are out. */
export function generatePlayerStoryNews(): void {
  reportViralSong();
  reportFollowers();
  reportListeners();
  reportHot100();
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
  flags[flag] = week;
  const title = `"${song.title}"`;
  const streams = formatCompact(song.weeklyStreams);
  fileStory({
    headline: wasViral
      ? `${title} Is Still Going Viral on Chirp, Now at ${streams} Streams`
      : `${title} Is Going Viral on Chirp`,
    body: (turn) => inTurn(VIRAL, turn)(artistName(), title, streams),
    source: 'Chirp Trends',
    isPlayer: true,
    refType: 'song',
    refId: song.id,
    facts: {
      weeklyStreams: song.weeklyStreams,
      totalStreams: count(song.streams),
      quality: count(song.quality),
    },
  });
}

export function forgetViralSongs({ ids }: GoneSongs): void {
  for (const id of ids) delete state._storyFlags[viralFlag(id)];
}

const viralFlag = (id: number | string) => `viral_${id}`;

function reportFollowers(): void {
  const followers = count(state.chirpFollowers);
  const tier = newTier('follow', FOLLOWER_TIERS, followers);
  if (tier === null) return;
  const reached = formatCompact(FOLLOWER_TIERS[tier]);
  fileStory({
    headline: `${artistName()} Crosses ${reached} Followers on Chirp`,
    body: () => FOLLOWERS[tier]!(artistName(), reached, formatCompact(followers)),
    source: 'Chirp',
    isPlayer: true,
    facts: { followers, tier: FOLLOWER_TIERS[tier] },
  });
}

function reportListeners(): void {
  const monthlyListeners = count(state.listeners) || Math.floor(count(state.fans) * 0.3);
  const tier = newTier('ml', LISTENER_TIERS, monthlyListeners);
  if (tier === null) return;
  const reached = formatCompact(LISTENER_TIERS[tier]);
  fileStory({
    headline: `${artistName()} Hits ${reached} Monthly Listeners`,
    body: () => LISTENERS[tier]!(artistName(), reached, formatCompact(monthlyListeners)),
    source: 'Soundify',
    isPlayer: true,
    facts: { monthlyListeners, tier: LISTENER_TIERS[tier] },
  });
}

/** The place of the highest tier reached, if it is higher than any that was announced. A fall is no news. */
function newTier(flag: 'follow' | 'ml', tiers: readonly number[], figure: number): number | null {
  const place = tierOf(tiers, figure);
  const tier = tiers[place];
  if (!tier || tier <= (state._storyFlags[flag] ?? 0)) return null;
  state._storyFlags[flag] = tier;
  return place;
}

function reportHot100(): void {
  const row = state.chartHistory.hot100.at(-1)?.find(({ isPlayer }) => isPlayer);
  if (!row?.rank) return;
  const { rank } = row;
  const best = state._storyFlags.hot100peak ?? bestBefore();
  state._storyFlags.hot100peak = Math.min(best, rank);
  if (rank >= best) return;
  const isFirst = best === Number.POSITIVE_INFINITY;
  const title = `"${row.title || 'Your Single'}"`;
  fileStory({
    headline: `${title} ${isFirst ? 'Debuts' : 'Peaks'} at #${rank} on the Hot 100`,
    body: (turn) => (isFirst ? firstEntry : inTurn(NEW_PEAK, turn))(artistName(), title, rank),
    source: 'Hot 100',
    isPlayer: true,
    facts: { rank, title: row.title },
  });
}

/** The best rank of earlier weeks: the desk may open, or return, when the artist has long been on the charts. */
function bestBefore(): number {
  let best = Number.POSITIVE_INFINITY;
  for (const { chartRun } of state.songs) {
    for (const { week, rank } of chartRun) if (week < state.week && rank > 0) best = Math.min(best, rank);
  }
  return best;
}
