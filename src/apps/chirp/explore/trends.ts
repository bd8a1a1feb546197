/*
 * Makes the list of trending topics from the shared state and the calendar. Small functions each
 * look at one part of the player's week and return an empty list when it has nothing to tell.
 * Their results are joined in a fixed order, which is also the ranking, and general topics fill
 * the places left. Nothing here changes the state, but the general topics draw new random numbers
 * at every call.
 */
import { AWARD_SHOWS, type AwardShow } from '../../../career/awards/award-shows.data';
import { handleOf } from '../../../common/accounts';
import { awardSeasonYear, awardWeekOfYear } from '../../../core/award-year';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { FAKE_ARTISTS } from '../../../world/artists/pool';

export interface TrendTopic {
  /**
   * Usually a hashtag, but the bare name when the artist is the trend.
   */
  tag: string;
  /** The number of posts, as text. */
  posts: string;
  label: string;
  hot: boolean;
}

const TOPICS = 6;

/**
 * The trending topics: the player's week first, then general ones. Contains random choices, so call it only once when
 * the page opens.
 */
export function generateTrendingTopics(): TrendTopic[] {
  const topics = [
    ...awardNight(),
    ...nominations(),
    ...newRelease(),
    ...tour(),
    ...risingArtist(),
    ...mostPlayed(),
    ...headline(),
  ];
  // The comparison is by exact tag. A release called "Music Friday" already makes #MusicFriday, so
  // the general topic of that name is skipped.
  for (const filler of fillers()) {
    if (!topics.some(({ tag }) => tag === filler.tag)) topics.push(filler);
  }
  return topics.slice(0, TOPICS);
}

/** The show whose winners are announced this week. */
export const showTonight = (): AwardShow | undefined =>
  AWARD_SHOWS.find(({ eventWeek }) => eventWeek === awardWeekOfYear());

/**
 * Text is shown as it is. Numbers are rounded down and shortened, so 144,120 becomes "144.1K
 * posts".
 */
const topic = (tag: string, posts: string | number, label: string, hot = false): TrendTopic => ({
  tag,
  posts: typeof posts === 'string' ? posts : `${formatCompact(Math.floor(posts))} posts`,
  label,
  hot,
});

const hashtag = (...names: string[]): string => `#${handleOf(names.join(''))}`;
/** A hashtag without punctuation. */
const plainHashtag = (name: string): string => `#${name.replace(/[^\p{L}\p{M}\p{N}]/gu, '')}`;

function awardNight(): TrendTopic[] {
  const show = showTonight();
  if (!show) return [];
  // The year matters as well as the show, because wins of earlier seasons stay in the list.
  const hasWon = state.myAwards.some(({ id, year }) => id === show.id && year === awardSeasonYear());
  const posts = hasWon ? '4.8M posts · 🏆 You won tonight' : '2.4M posts';
  const night = topic(hashtag(show.name), posts, '🏆 Award Night — LIVE', true);
  if (!hasWon) return [night];
  const win = hashtag(state.name, show.shortName);
  // With no fans yet, 10,000 stand in for them, so that a win does not show "0 posts".
  return [night, topic(win, 0.8 * (state.fans || 10_000), '🔥 Trending — your win', true)];
}

function nominations(): TrendTopic[] {
  const show = AWARD_SHOWS.find(({ nomWeek }) => nomWeek === awardWeekOfYear());
  if (!show || !state.activeNominations.some(({ awardId }) => awardId === show.id)) return [];
  return [topic(hashtag(show.name, 'Noms'), '1.8M posts', '🏆 Nominations Just Dropped', true)];
}

function newRelease(): TrendTopic[] {
  // Only the first song released this week becomes a topic, even if several came out together.
  const song = state.songs.find((each) => isReleased(each) && each.releasedWeek === state.week);
  return song
    ? [topic(hashtag(song.title), 0.5 * state.fans + 50_000, '🎵 New Release', song.quality >= 75)]
    : [];
}

/** Most tours are called "… Tour" already. */
export const plainTourName = (name: string): string => name.replace(/ tour$/i, '');

function tour(): TrendTopic[] {
  const { active, name, phase } = state.tour;
  if (!active || !name) return [];
  const label = phase === 'selling' ? '🎟️ Tickets on sale' : '🎤 On Tour Now';
  return [topic(hashtag(plainTourName(name), 'Tour'), 0.3 * state.fans + 20_000, label)];
}

function risingArtist(): TrendTopic[] {
  const { name, buzz } = state;
  // Both limits are exclusive: a buzz of 500 gives no topic, 501 gives one, and it turns hot from
  // 1,201 on.
  return buzz > 500 ? [topic(name, 120 * buzz, '⭐ Trending Artist', buzz > 1_200)] : [];
}

function mostPlayed(): TrendTopic[] {
  const [song] = releasedSongs().sort((one, other) => other.weeklyStreams - one.weeklyStreams);
  if (!song || song.weeklyStreams <= 0) return [];
  const { title, weeklyStreams } = song;
  // The lower limit holds up to about 83,000 streams. A million streams give 12,000 posts.
  const posts = Math.max(1_000, 0.012 * weeklyStreams);
  return [
    topic(plainHashtag(title || 'NowPlaying'), posts, '📈 Moving on Soundify', weeklyStreams >= 1_000_000),
  ];
}

function headline(): TrendTopic[] {
  const story = state.news.find((each) => each.headline);
  if (!story) return [];
  // The first three words become one tag: "“Glass Tide” by Vera Lune" gives #GlassTideby, as the
  // quotation marks are dropped.
  const words = story.headline.trim().split(/\s+/, 3).join('');
  return [topic(plainHashtag(words), Math.max(800, 22 * state.buzz), '📰 Happening now')];
}

function fillers(): TrendTopic[] {
  const week = awardWeekOfYear();
  // The remainder keeps the place inside the pool in any week. The week chooses the artists, so
  // their names stay the same until it changes, while the numbers beside them do not.
  const artist = (place: number) => FAKE_ARTISTS[place % FAKE_ARTISTS.length] ?? 'NewMusic';
  return [
    topic(hashtag(artist(week)), uniform(100_000, 1_000_000), 'Trending in Music'),
    topic('#MusicFriday', uniform(50_000, 450_000), 'Trending · New Music'),
    topic('#StudioSeason', uniform(30_000, 230_000), 'Trending in Music'),
    topic('#AlbumOfTheYear', '920K posts', 'Trending in Music'),
    topic('#TourSzn', '340K posts', 'Trending · Live Music'),
    topic(hashtag(artist(week + 3), 'Drama'), uniform(80_000, 680_000), '🔥 Controversy'),
  ];
}
