import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { holdExclusives } from '../exclusives';
import { unitsSold } from '../figures';
import { tracksOf } from './draft';
import { editionsOf } from './editions';
import { SIGNED } from './press';

/** Makes editions of the records that were linked to this album elsewhere, and looks after the songs that are only on vinyl. Call it before its editions are listed. */
export function adoptRecordsOf(album: Project): void {
  for (const item of state.merch) {
    if (item.type === 'vinyl' && !item.vinylData && !item.isBundle && albumFor(item) === album) {
      adopt(item, album);
    }
  }
  // A pre-order that nobody ordered has come out without a sale, and its songs with it.
  editionsOf(album).forEach(holdExclusives);
}

/** What the product says it belongs to decides. Only the oldest ones have nothing but a title. */
function albumFor({
  linkedProjectId,
  linkedMusic,
  linkedMusicId,
  linkedMusicType,
}: MerchItem): Project | undefined {
  if (linkedMusicType === 'song') return undefined;
  const id = linkedProjectId ?? linkedMusicId;
  return state.projects.find((album) =>
    id === undefined || id === null
      ? Boolean(linkedMusic) && album.title === linkedMusic
      : sameId(album.id, id),
  );
}

function adopt(item: MerchItem, album: Project): void {
  const { name, signed, limited, editionType, vinylColor, labelColor, stock, maxStock, status } = item;
  const made = count(maxStock) || count(stock);
  const tracks = tracksOf(album);
  item.linkedProjectId = album.id;
  item.vinylData = {
    projectId: album.id,
    editionName: name || `${album.title} (Vinyl)`,
    editionType: signed ? SIGNED : limited ? 'Limited Numbered' : (editionType ?? 'Standard Black'),
    coverArt: null,
    discColor: vinylColor ?? labelColor ?? '#111111',
    // Older records have two sides, however many tracks there are.
    entries: tracks.map((entry, place) => ({
      ...entry,
      side: place < tracks.length / 2 ? 'A' : 'B',
      order: place + 1,
    })),
    manufacturedWeek: item.createdWeek ?? state.week,
    releaseWeek: status === 'preorder' ? null : state.week,
    scheduledWeeks: count(item.releaseIn),
    initialQuantity: made,
    firstPressingUnits: made,
    pressingNumber: 1,
    totalUnits: unitsSold(item),
    firstWeekSales: 0,
    firstSalesWeek: null,
    totalManufacturingCost: count(item.productionCost),
    manufacturingHistory: [],
    editionNumber: 1,
    digitalReleaseHistory: [],
  };
}
