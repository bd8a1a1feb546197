/*
 * Publishes the new charts of the current week as two card posts, one for albums and one for
 * songs. `postWeeklyChartsToChirp` takes the newest entries of the chart history, writes a text
 * about the player's row if there is one and about the leader if not, and lets `postChart` add the
 * reach and a small copy of the top rows. The week of the last run is kept in
 * `state._chirpChartPostedWeek`, which makes further calls in the same week do nothing. It has to
 * run after the new charts are in the history, since the texts name `state.week` and the newest
 * entry is taken to be this week's.
 */
import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { reachFrom } from '../../../common/post-reach';
import { postOfOthers } from '../../../common/posts';
import { formatCompact } from '../../../core/format';
import type { ChartAlbum, ChartSong } from '../../../core/record/chart';
import type { ChartCardRow, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { artistOf, type ChartRow, shippedCover, stoodOn } from './chart-rows';

/** The number of rows on the card of a chart post. */
const ROWS = 5;

/** The chart accounts post the top of the new charts, once a week. A break from social life stops these posts too. */
export function postWeeklyChartsToChirp(): void {
  // This returns before the week is marked, so the charts can still be posted by a later call in
  // the same week if the break has ended by then.
  if (!cvtCareerActionAllowed('social')) return;
  const songs = state.chartHistory.hot100.at(-1);
  const albums = state.chartHistory.top200.at(-1);
  // The Hot 100 decides for both charts: without a first song the album post is left out too. The
  // week stays unmarked in that case, so a later call can try again.
  if (!songs?.[0] || state._chirpChartPostedWeek === state.week) return;

  // The post that should be first in the feed is posted last.
  if (albums?.[0]) postChart('top200', albumText(albums[0], ownRow(albums)), albums);
  postChart('hot100', songText(songs[0], ownRow(songs)), songs);
  // Set only after the posts are made. Setting it any earlier than the check above would make that
  // check stop the run.
  state._chirpChartPostedWeek = state.week;
}

/**
 * Searches the whole chart, not just the rows on the card, so a song at #40 still gets its own
 * text. The type parameter keeps the kind of row: a song comes back with `weeklyStreams` and an
 * album with `units`, which the two text functions need.
 */
const ownRow = <Row extends ChartRow>(chart: readonly Row[]): Row | undefined =>
  chart.find(({ isPlayer }) => isPlayer);

/**
 * The player's row comes before the leader: if the player charts anywhere, the text is about that
 * song and the #1 isn't named unless it is the same row.
 */
function songText(leader: ChartSong, own: ChartSong | undefined): string {
  if (!own) {
    return `The #Hot100 top 10 for Week ${state.week} is officially in. "${leader.title}" by ${artistOf(leader)} leads the pack.`;
  }
  const streams = `${formatCompact(own.weeklyStreams)} streams this week.`;
  return `The #Hot100 is updated for Week ${state.week}. ${artistOf(own)} ${moveOf(own)} with "${own.title}" — ${streams}`;
}

/** Says how a song moved, such as "holds at #7", compared with last week and earlier charts. */
function moveOf(row: ChartRow): string {
  const { rank, lastRank } = row;
  // No last rank means either a first entry or a return, and only the older charts can tell them
  // apart.
  if (!lastRank) return `${wasCharted(row) ? 'is back at' : 'arrives at'} #${rank}`;
  // A smaller number is a better place, so from 12 to 7 reads "climbs to #7".
  if (lastRank > rank!) return `climbs to #${rank}`;
  // What remains is no change or a fall. From 7 to 7 reads "holds at #7", while from 3 to 7 reads
  // only "is at #7", so a fall isn't spelled out.
  return `${lastRank === rank ? 'holds' : 'is'} at #${rank}`;
}

/**
 * The newest chart is cut off because it contains the row itself, which would match and make every
 * new entry look like a return.
 */
const wasCharted = (row: ChartRow): boolean => stoodOn(row, state.chartHistory.hot100.slice(0, -1));

function albumText(leader: ChartAlbum, own: ChartAlbum | undefined): string {
  if (!own) {
    // Only a last rank of exactly 1 counts as staying. An album that comes from #4, or that had no
    // place last week, is called the new #1.
    const claim = leader.lastRank === 1 ? 'stays at the top' : 'is the new #1';
    return `The #Tally200 for Week ${state.week}. "${leader.title}" by ${artistOf(leader)} ${claim}.`;
  }
  const units = `${formatCompact(own.units)} album-equivalent units this week.`;
  return `The #Tally200 is live for Week ${state.week}. ${artistOf(own)}'s album lands at #${own.rank}. ${units}`;
}

type ChartType = NonNullable<ChirpPost['chartType']>;

/**
 * `audience` is the base that all the reach figures of a post are multiplied by. The times agree
 * with the order of posting: the Hot 100 post is made last and shows the younger age.
 */
const LOOK = {
  hot100: { outlet: SPECIAL_ACCOUNTS.hot100, time: '1m', audience: 500_000 },
  top200: { outlet: SPECIAL_ACCOUNTS.b200, time: '2m', audience: 350_000 },
};

function postChart(chartType: ChartType, text: string, chart: readonly ChartRow[]): void {
  const { outlet, time, audience } = LOOK[chartType];
  // Turns two factors into a pair of absolute numbers for `reachFrom`. For the Hot 100, `share(8,
  // 4)` gives 4,000,000 and 2,000,000. For the albums, with a base of 350,000, it gives 2,800,000
  // and 1,400,000.
  const share = (least: number, more: number) => [least * audience, more * audience] as const;
  const stats = reachFrom(share(8, 4), share(0.8, 0.5), share(0.25, 0.15), share(0.12, 0.08));
  // The post gets new objects for the first five rows instead of the chart itself, so what it
  // stores stays small and doesn't change if a chart row is changed later.
  postOfOthers(outlet, text, { time, stats, chartType, chartSnapshot: chart.slice(0, ROWS).map(cardRow) });
}

/**
 * Copies just the fields that the card shows. `shippedCover` keeps uploaded images out of the
 * stored post by giving null for them, and `Boolean` turns a missing player flag into false.
 */
const cardRow = (row: ChartRow): ChartCardRow => ({
  rank: row.rank!,
  lastRank: row.lastRank,
  title: row.title,
  artist: artistOf(row),
  cover: shippedCover(row),
  isPlayer: Boolean(row.isPlayer),
});
