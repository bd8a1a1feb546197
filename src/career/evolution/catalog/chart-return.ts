import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { cvtEnsureCareerEvolution } from '../record';
import { boostOf } from '../resurgences';
import { trendLift } from '../trend';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';

/** Weeks to look back at. */
const MONTH = 4;

const lastCharts = () => state.chartHistory.hot100.slice(-MONTH).filter((chart) => chart.length > 0);

/** The streams that the last place needed on the hardest of the latest charts. */
const neededNow = (): number =>
  Math.max(0, ...lastCharts().map((chart) => chart.at(-1)!.weeklyStreams)) || Infinity;

/** The worst place that this many streams would have reached on the latest charts. */
function placeWith({ id }: Song, streams: number): number | undefined {
  const places = lastCharts().map(
    (chart) =>
      1 + chart.filter((row) => !(row.isPlayer && sameId(row.id, id)) && row.weeklyStreams > streams).length,
  );
  const place = Math.max(...places);
  return place >= 1 && place <= 100 ? place : undefined;
}

/** Leaves a margin, because the next chart may need more streams, or the song may have fewer. */
const CAUTION = 0.9;

/**
 * The streams in the first charted week after a campaign. Starts from the song's weakest recent week, and without the
 * effect of a trend, which is added after the charts are made. The radio may stop playing the song before that.
 */
function withCampaign(song: Song, id: CampaignId): number {
  const lift = trendLift(cvtEnsureCareerEvolution().trend, song);
  const ownStreams = Math.max(0, song.weeklyStreams - count(song.radioPlays));
  const weeklyStreams = Math.min(ownStreams, ...song.recentWeeks.slice(-MONTH)) / (1 + lift);
  return CAUTION * (weeklyStreams + boostOf(CAMPAIGNS[id], { weeklyStreams, streams: song.streams }, 1));
}

/**
 * The place on the Hot 100 that a campaign could bring. Undefined if the song is on the chart, or wouldn't reach it.
 */
export const returnsAt = (song: Song, id: CampaignId = 'anniversary'): number | undefined =>
  placeWith(song, song.weeklyStreams) ? undefined : placeWith(song, withCampaign(song, id));

/** Tells the player whether a campaign could bring the song back to the Hot 100. */
export function chartOutlook(song: Song, id: CampaignId): string {
  const now = placeWith(song, song.weeklyStreams);
  const then = placeWith(song, withCampaign(song, id));
  if (now) {
    return then && then < now
      ? sentence`From #${now} to about #${then} on the Hot 100`
      : sentence`Holds its place on the Hot 100: #${now}`;
  }
  if (then) return sentence`Back on the Hot 100, at about #${then}`;
  const needed = neededNow();
  return needed < Infinity ? sentence`Out of reach: #100 needs ${formatCompact(needed)} streams a week` : '';
}
