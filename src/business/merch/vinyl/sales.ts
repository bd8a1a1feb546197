import { isBuzzFrozen } from '../../../common/career-guard';
import { addPostToFeed } from '../../../common/posts';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { songWith } from '../../../music/catalog/find';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { holdForRecord } from '../exclusives';
import { albumOf, type Edition, isEdition } from './editions';

/** Notes a sale on the edition and on its album, whose physical copies count for plaques. */
export function cvtRecordVinylSale(item: MerchItem, units: number): void {
  const sold = Math.floor(count(units));
  if (sold < 1 || !isEdition(item)) return;
  const { vinylData } = item;
  vinylData.totalUnits = count(vinylData.totalUnits) + sold;
  vinylData.firstSalesWeek ??= state.week;
  vinylData.releaseWeek ??= state.week;
  if (vinylData.firstSalesWeek === state.week) {
    vinylData.firstWeekSales = count(vinylData.firstWeekSales) + sold;
  }
  for (const { kind, songId, digitalRelease } of vinylData.entries ?? []) {
    const song = kind === 'exclusive' && !digitalRelease ? songWith(songId!) : undefined;
    if (song) holdForRecord(song, { id: item.id, status: 'active' });
  }
  const album = albumOf(item);
  if (album) album.physicalSales = count(album.physicalSales) + sold;
  if (count(item.stock) <= 0) tellSellOut(item, sold);
}

/** Fans talk about one sell-out at a time, however many records are gone. */
const TALKED_ABOUT = 8;

function tellSellOut(item: Edition, sold: number): void {
  const { vinylData, name } = item;
  if (vinylData.soldOutPosted) return;
  vinylData.soldOutPosted = true;
  vinylData.soldOutWeek = state.week;
  const milestones = state.merchMilestones ?? {};
  state.merchMilestones = milestones;
  if (state.week - (milestones.vinylSoldOut ?? Number.NEGATIVE_INFINITY) < TALKED_ABOUT) return;
  milestones.vinylSoldOut = state.week;
  if (!isBuzzFrozen()) state.buzz += Math.min(1_500, 100 + Math.floor(0.4 * sold));
  const after =
    count(vinylData.pressingNumber) > 1
      ? 'The new pressing went as fast as the first.'
      : 'First pressings are already becoming collector items.';
  addPostToFeed('Soundify News', `${name} has sold out. ${after} 💿`);
}

/** Pre-orders of records that went out this week. */
export function tellShipped(log: WeeklyEventLog): void {
  for (const item of state.merch.filter(isEdition)) {
    const { firstSalesWeek, scheduledWeeks, firstWeekSales } = item.vinylData;
    if (!scheduledWeeks || firstSalesWeek !== state.week - 1) continue;
    log.push({
      kind: 'good',
      parts: [{ bold: item.name }, ` has shipped: ${formatNumber(count(firstWeekSales))} copies`],
      leadsTo: () => open('openVinylEdition', { id: item.id }),
    });
  }
}
