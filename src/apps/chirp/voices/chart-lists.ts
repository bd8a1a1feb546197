/*
 * Turns the last Hot 100 and Tally 200 in the chart history into ready-made posts by the chart
 * accounts. `listLastCharts` cuts each chart to its top ten, has the small text helpers write a
 * ranking or a statistic from those rows, and passes the result to `post`, which adds the age and
 * the audience figures. The helpers only read the rows they are given, and several of them need at
 * least one row, so the check for a first row in `listLastCharts` has to stay ahead of them. It
 * must run while the newest stored chart is still last week's, because the week in the texts is
 * worked out and not read from the chart.
 */
import { type Outlet, SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { chirpTime, postOfOthers } from '../../../common/posts';
import { pick } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import type { ChartSong } from '../../../core/record/chart';
import type { ChirpStats } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { chartPicture } from './chart-picture';
import { artistOf, type ChartRow, shippedCover } from './chart-rows';

const { hot100, chartdata, smz, b200 } = SPECIAL_ACCOUNTS;

/**
 * The chart accounts list the top of the latest charts. This week's charts are printed later, so the lists show last
 * week's: they name that week and look some days old.
 */
export function listLastCharts(): void {
  // With no history yet, `at(-1)` is undefined and the empty list takes its place, so the check of
  // the first row below simply skips the posts.
  const songs = state.chartHistory.hot100.at(-1) ?? [];
  const albums = state.chartHistory.top200.at(-1) ?? [];
  // The rows carry no week number here, so it is derived: in week 12 the texts say "WEEK 11". If
  // this week's chart were already stored, it would be listed under the wrong week.
  const week = state.week - 1;
  // The two charts are checked apart, so a missing Hot 100 doesn't hold back the album list. The
  // statistics texts read the first row without a check of their own and depend on this one.
  if (songs[0]) {
    const top = songs.slice(0, 10);
    // A leader without a cover, or with an uploaded one, gives null here. Then `chartPicture`
    // decides between a marker for the player's own cover and a drawn poster. It gets the whole
    // chart and not just the top ten.
    const picture = shippedCover(songs[0]) ?? chartPicture('hot100', songs);
    const text = `🔥 HOT 100 — WEEK ${week} UPDATE\n\n${ranking(top)}${ownPlace(top, "You're")}`;
    post(hot100, 5, text, [4_200_000, 180_000, 62_000, 28_000], picture);
    // One of the three statistics texts is chosen for each run. This post passes no picture, so
    // `postImg` falls back to null.
    post(chartdata, 8, pick(STATISTICS)(top, week), [2_100_000, 95_000, 38_000, 14_000]);
    const list = `📊 THIS WEEK'S HOT 100 TOP 10\n\n${ranking(top)}`;
    post(smz, 12, list, [1_800_000, 71_500, 17_100, 4_300], picture);
  }
  if (albums[0]) {
    const top = albums.slice(0, 10);
    const picture = shippedCover(albums[0]) ?? chartPicture('top200', albums);
    const text = `📀 TALLY 200 — WEEK ${week} UPDATE\n\n${ranking(top)}${ownPlace(top, 'Your album is')}`;
    post(b200, 6, text, [3_100_000, 130_000, 45_000, 18_000], picture);
  }
}

/**
 * The labels are for the reader only: the compiler checks that there are four numbers, not which
 * is which. The order must match the destructuring in `post`, or likes would be shown as views.
 */
type Reach = readonly [views: number, likes: number, reposts: number, comments: number];

/** Posts without a week aren't shown in the feed, which has the new charts already. */
function post(
  outlet: Outlet,
  daysAgo: number,
  text: string,
  reach: Reach,
  postImg: string | null = null,
): void {
  const [views, likes, reposts, comments] = reach;
  const stats: ChirpStats = { views, likes, reposts, comments };
  postOfOthers(outlet, text, { week: undefined, time: chirpTime(daysAgo), stats, postImg });
}

/**
 * The number comes from the position in the list and not from `rank`, so the rows must already be
 * in chart order. The first row becomes `1. Artist — "Title" ▲`.
 */
const ranking = (top: readonly ChartRow[]): string =>
  top.map((row, place) => `${place + 1}. ${artistOf(row)} — "${row.title}" ${markOf(row)}`).join('\n');

/**
 * A smaller rank is a better place. From 8 to 3 gives ▲, from 3 to 8 gives ▼, and the same place
 * gives ★. A row without a last rank, such as a new entry, gets the dash.
 */
function markOf({ rank, lastRank }: ChartRow): string {
  if (!lastRank || !rank) return '—';
  return lastRank > rank ? '▲' : lastRank < rank ? '▼' : '★';
}

/**
 * Only the rows handed in are searched, so a player's song at #14 adds nothing to a top ten list.
 * With several own rows the first is used, which is the best placed one when the rows are in chart
 * order. The text brings its own blank line, so callers can append it directly.
 */
function ownPlace(top: readonly ChartRow[], whoIs: string): string {
  const own = top.find(({ isPlayer }) => isPlayer);
  return own ? `\n\n📍 ${whoIs} at #${own.rank}` : '';
}

/** The views of the Hot 100 that the statistics account posts. */
const STATISTICS = [breakdown, streaming, movers] as const;

/**
 * Needs at least one row. The player's line is spread in from an empty or one-item array, so no
 * blank line is left behind when the player isn't in the top ten.
 */
function breakdown(top: readonly ChartSong[], week: number): string {
  const leader = top[0]!;
  const own = top.find(({ isPlayer }) => isPlayer);
  const streams = (row: ChartSong) => `${artistOf(row)} — ${formatCompact(row.weeklyStreams)} streams`;
  return [
    `📊 Hot 100 breakdown — Week ${week}:`,
    '',
    `#1: "${leader.title}" by ${streams(leader)}`,
    ...(own ? [`#${own.rank}: ${streams(own)}`] : []),
  ].join('\n');
}

/**
 * Takes no week, although the caller passes one to whichever text is chosen. TypeScript allows the
 * shorter parameter list, so the three functions can share one array.
 */
function streaming(top: readonly ChartSong[]): string {
  const leader = top[0]!;
  const own = top.find(({ isPlayer }) => isPlayer);
  const led = `"${leader.title}" by ${artistOf(leader)} leads with ${formatCompact(leader.weeklyStreams)} streams.`;
  return `Weekly streaming: ${led}${own ? ` ${artistOf(own)} at #${own.rank}.` : ''} Full chart below.`;
}

/**
 * Takes the first five places in chart order and shows how far each one moved. A chart with fewer
 * rows gives a shorter list.
 */
function movers(top: readonly ChartSong[], week: number): string {
  const rows = top
    .slice(0, 5)
    .map((row, place) => `${place + 1}. ${artistOf(row)} — "${row.title}" (${moveOf(row)})`);
  return [`📈 Top movers Hot 100 (Week ${week}):`, '', ...rows].join('\n');
}

/**
 * The difference is last rank minus rank, because climbing makes the number smaller. From 9 to 4
 * is 5 and gives ▲5. From 4 to 9 is -5, and the sign is turned so that the text reads ▼5. The
 * missing last rank is handled first, as the subtraction would otherwise give NaN.
 */
function moveOf({ rank, lastRank }: ChartRow): string {
  if (!lastRank || !rank) return 'NEW';
  const places = lastRank - rank;
  if (places === 0) return '=';
  return places > 0 ? `▲${places}` : `▼${-places}`;
}
