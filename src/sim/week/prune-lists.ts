import { trimNews } from '../../common/news';
import { CHART_DATA } from '../../core/chart-world';
import { careerLists } from '../../core/record/career-lists';
import type { ChartSong } from '../../core/record/chart';
import { wasReleased } from '../../core/record/is-it-out';
import { newest } from '../../core/record/list';
import { state } from '../../core/state';

/** The player's mails are shortened to this before others add new ones. */
const MAILS_BEFORE_NEWS = 25;

const STORIES = 30;
const STORIES_BEFORE_NEWS = 15;

/** Beyond the limit, the newest stay, and one of each song and album. */
export const FAN_REVIEWS = { limit: 2_000, newest: 1_000 };

const CHART_SONGS = 300;
const PLAYED = 250_000;

/** Shortens long lists, because every week goes through them. What the artist has made always stays. */
export function pruneLists(): void {
  keepNewest();
  trimNews(STORIES);
  pruneFanReviews();
  if (CHART_DATA.songs.length > CHART_SONGS) CHART_DATA.songs = strongestSongs(CHART_DATA.songs);
}

export function makeRoomForNews(): void {
  state.emails = state.emails.slice(0, MAILS_BEFORE_NEWS);
  trimNews(STORIES_BEFORE_NEWS);
}

function keepNewest(): void {
  for (const { rules, read, write } of careerLists()) {
    const { most } = rules;
    const list = read(state);
    if (most && list.length > most) write(state, newest(list, most, rules));
  }
}

/** Keeps at least one fan review for each song and album, however old. */
export function pruneFanReviews(): void {
  if (state.fanReviews.length <= FAN_REVIEWS.limit) return;
  const released = [...state.songs, ...state.projects].filter(wasReleased);
  const waiting = new Set(released.map(({ id }) => Number(id)));
  state.fanReviews = state.fanReviews.filter(
    ({ songId }, place) => place < FAN_REVIEWS.newest || waiting.delete(Number(songId)),
  );
}

/** The songs that still matter for the charts. */
const strongestSongs = (songs: readonly ChartSong[]): ChartSong[] =>
  songs
    .filter((song) => song.isPlayer || song.labelOwned || song.weeklyStreams > PLAYED)
    .slice(0, CHART_SONGS);
