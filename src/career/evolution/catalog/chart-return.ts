import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { boostOf, resurgenceOf } from '../resurgences';
import { CATALOG_AGE, songAge } from './back-catalogue';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';

/** The last Hot 100, without the song. */
const others = ({ id }: Song) =>
  (state.chartHistory.hot100.at(-1) ?? []).filter((row) => !(row.isPlayer && sameId(row.id, id)));

/** The place that so many streams would have taken. */
function placeWith(song: Song, streams: number): number | undefined {
  const chart = others(song);
  const place = 1 + chart.filter(({ weeklyStreams }) => weeklyStreams > streams).length;
  return chart.length > 0 && place <= 100 ? place : undefined;
}

/** The streams of the first week after it, as long as the song is played as it is today. */
const withCampaign = (song: Song, id: CampaignId): number =>
  song.weeklyStreams + boostOf(CAMPAIGNS[id], song, 1);

/** The place on the Hot 100 to which a campaign can bring a song that isn't on it. */
export const returnsAt = (song: Song, id: CampaignId = 'anniversary'): number | undefined =>
  placeWith(song, song.weeklyStreams) ? undefined : placeWith(song, withCampaign(song, id));

/** The song that a campaign can bring back to the Hot 100 the highest. */
export function bestReturn(): { song: Song; place: number } | undefined {
  const needed = state.chartHistory.hot100.at(-1)?.at(-1)?.weeklyStreams ?? Infinity;
  const [song] = state.songs
    .filter((each) => each.weeklyStreams < needed && withCampaign(each, 'anniversary') >= needed)
    .filter((each) => isReleased(each) && songAge(each) >= CATALOG_AGE && !resurgenceOf(each))
    .sort((one, other) => other.weeklyStreams - one.weeklyStreams);
  const place = song && returnsAt(song);
  return song && place ? { song, place } : undefined;
}

/** What a campaign that works means for the Hot 100. */
export function chartOutlook(song: Song, id: CampaignId): string {
  const now = placeWith(song, song.weeklyStreams);
  const then = placeWith(song, withCampaign(song, id));
  if (then && now) return now > then ? `From #${now} to about #${then} on the Hot 100` : `Stays at #${now}`;
  if (then) return `Back on the Hot 100, at about #${then}`;
  const last = others(song).at(-1);
  return last ? `#100 takes ${formatCompact(last.weeklyStreams)} streams a week: out of reach` : '';
}
