/*
 * Books sold copies on the edition and its album, and spreads the news when the stock is gone. The
 * first sale fixes the debut week, and further sales in that week add to the debut figures.
 */
import { addPostToFeed } from '../../../common/posts';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { holdExclusives } from '../exclusives';
import { albumOf, type Edition, isEdition } from './editions';

/** Notes a sale on the edition and on its album, whose physical copies count for plaques. */
export function cvtRecordVinylSale(item: MerchItem, units: number): void {
  // Parts of a unit are dropped, and less than one whole copy is no sale.
  const sold = Math.floor(count(units));
  if (sold < 1 || !isEdition(item)) return;
  const { vinylData } = item;
  vinylData.totalUnits = count(vinylData.totalUnits) + sold;
  vinylData.firstSalesWeek ??= state.week;
  vinylData.releaseWeek ??= state.week;
  if (vinylData.firstSalesWeek === state.week) {
    vinylData.firstWeekSales = count(vinylData.firstWeekSales) + sold;
  }
  // A sale means that the record is out, so a copy with that status is passed on. The item keeps
  // its own.
  holdExclusives({ ...item, status: 'active' });
  const album = albumOf(item);
  if (album) {
    album.physicalSales = count(album.physicalSales) + sold;
    album.vinylRevenue = count(album.vinylRevenue) + sold * item.price;
    album.physicalFirstSalesWeek ??= state.week;
    if (album.physicalFirstSalesWeek === state.week) {
      album.physicalDebutSales = count(album.physicalDebutSales) + sold;
    }
  }
  // Stock is not lowered here, so the caller has to do that first.
  if (count(item.stock) <= 0 && !vinylData.soldOutPosted) tellSellOut(item, sold);
}

function tellSellOut({ vinylData, name }: Edition, sold: number): void {
  vinylData.soldOutPosted = true;
  vinylData.soldOutWeek = state.week;
  // Counts this sale alone: 1,000 copies add 500, and from 3,500 on it stays at 1,500.
  state.buzz += Math.min(1_500, 100 + Math.floor(0.4 * sold));
  addPostToFeed(
    'Soundify News',
    `${name} has sold out. First pressings are already becoming collector items. 💿`,
  );
}
