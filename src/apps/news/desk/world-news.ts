/*
 * Turns the newest saved Hot 100 into at most three stories about songs that are not the player's.
 * The week is marked in the state first, then each chosen row is printed as a story, and the news
 * is trimmed last. The chart has to be saved before the call: a call that comes too early still
 * uses up the week, and a second one adds nothing.
 */
import { printStory, trimNews } from '../../../common/news';
import { CHART_DATA } from '../../../core/chart-world';
import { count } from '../../../core/numbers';
import type { ChartSong } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { chartRowKey } from '../../../world/charts/standing';

const REPORTS = 3;
const LIMIT = 60;

/** Reports once a week where the best songs of other artists stand. Call it when the charts are out. */
export function generateWorldNews(): void {
  if (state._factualNewsWeek === state.week) return;
  state._factualNewsWeek = state.week;
  const chart = state.chartHistory.hot100.at(-1) ?? [];
  // Filtering comes before the cut, so the player's own songs don't use up a report. If the player
  // holds the first row, rows two to four get the stories. An empty chart gives none.
  chart
    .filter(({ isPlayer }) => !isPlayer)
    .slice(0, REPORTS)
    .forEach(reportSong);
  trimNews(LIMIT);
}

function reportSong(row: ChartSong): void {
  const { id, artist, title } = row;
  const rank = Number(row.rank);
  // The rank and the weekly streams come from the saved row, the total streams and the digital
  // sales from the song in the chart world. If the song is no longer found there, the row stands
  // in for it.
  const song =
    CHART_DATA.songs.find((each) => !each.isPlayer && chartRowKey(each) === chartRowKey(row)) ?? row;
  printStory({
    headline: sentence`${artist}: “${title}” reaches #${rank} this week`,
    body: sentence`The latest saved Hot 100 chart places “${title}” by ${artist} at #${rank}.`,
    source: 'Chart Report',
    isPlayer: false,
    artist,
    refType: 'npcSong',
    refId: id,
    facts: {
      title,
      rank,
      weeklyStreams: count(row.weeklyStreams),
      totalStreams: count(song.streams),
      ...(song.weeklyDigitalSales !== undefined && { digitalSales: count(song.weeklyDigitalSales) }),
    },
  });
}
