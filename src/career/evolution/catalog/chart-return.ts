import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { cvtEnsureCareerEvolution } from '../record';
import { boostOf, resurgenceOf } from '../resurgences';
import { trendLift } from '../trend';
import { CATALOG_AGE, songAge } from './back-catalogue';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';

/** So many weeks tell what is usual. */
const MONTH = 4;

const lastCharts = () => state.chartHistory.hot100.slice(-MONTH).filter((chart) => chart.length > 0);

/** The least that each of the last charts has asked for. */
const neededNow = (): number =>
  Math.max(0, ...lastCharts().map((chart) => chart.at(-1)!.weeklyStreams)) || Infinity;

/** The place that so many streams would have taken on each of the last charts. */
function placeWith({ id }: Song, streams: number): number | undefined {
  const places = lastCharts().map(
    (chart) =>
      1 + chart.filter((row) => !(row.isPlayer && sameId(row.id, id)) && row.weeklyStreams > streams).length,
  );
  const place = Math.max(...places);
  return place >= 1 && place <= 100 ? place : undefined;
}

/** Next week's chart may ask for more, and the song may have less: a place is only promised with room to spare. */
const CAUTION = 0.9;

/**
 * The streams of the first week after it that the chart counts. One loud week of the song says little: its quietest of
 * late does. What the trend brings comes after the charts.
 */
function withCampaign(song: Song, id: CampaignId): number {
  const lift = trendLift(cvtEnsureCareerEvolution().trend, song);
  const weeklyStreams = Math.min(song.weeklyStreams, ...song.recentWeeks.slice(-MONTH)) / (1 + lift);
  return CAUTION * (weeklyStreams + boostOf(CAMPAIGNS[id], { weeklyStreams, streams: song.streams }, 1));
}

/** The place on the Hot 100 to which a campaign can bring a song that isn't on it. */
export const returnsAt = (song: Song, id: CampaignId = 'anniversary'): number | undefined =>
  placeWith(song, song.weeklyStreams) ? undefined : placeWith(song, withCampaign(song, id));

/** The song that a campaign can bring back to the Hot 100 the highest. */
export function bestReturn(): { song: Song; place: number } | undefined {
  const needed = neededNow();
  // The strongest first: of a large catalogue only a few songs have to be worked out.
  const song = state.songs
    .filter((each) => each.weeklyStreams < needed && isReleased(each) && songAge(each) >= CATALOG_AGE)
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams)
    .find((each) => !resurgenceOf(each) && withCampaign(each, 'anniversary') >= needed);
  const place = song && returnsAt(song);
  return song && place ? { song, place } : undefined;
}

/** What a campaign that works means for the Hot 100. */
export function chartOutlook(song: Song, id: CampaignId): string {
  const now = placeWith(song, song.weeklyStreams);
  const then = placeWith(song, withCampaign(song, id));
  if (now) {
    return then && then < now
      ? `From #${now} to about #${then} on the Hot 100`
      : `Holds its place on the Hot 100: #${now}`;
  }
  if (then) return `Back on the Hot 100, at about #${then}`;
  const needed = neededNow();
  return needed < Infinity ? `#100 takes ${formatCompact(needed)} streams a week: out of reach` : '';
}
