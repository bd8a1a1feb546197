/*
 * Turns a vinyl draft into an edition in the store, and later adds further batches to it. A draft
 * is first planned, which settles price and copies and builds the item without touching the game.
 * Manufacturing then checks the tracklist, takes the payment, and only after that gives the item
 * an id, stores it and announces it. Represses change the stored edition in place and are priced
 * by a simpler rule.
 */
import { counted } from '../../../common/counted';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { typedOr } from '../../../core/blank';
import { formatNumber } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { holdExclusives } from '../exclusives';
import { albumFor, discColour, type VinylDraft } from './draft';
import { type Edition, editionsOf } from './editions';
import { pressingType } from './pressing-types.data';

/**
 * Must stay equal to a name in the list of pressing types, because the energy cost and the signed
 * flag depend on comparing the two.
 */
export const SIGNED = 'Signed Edition';
/**
 * Types that mark the item as limited. The signed one is both signed and limited.
 */
const LIMITED = ['Limited Numbered', 'Picture Disc', 'Splatter Vinyl', SIGNED];

/**
 * Sizes offered for a first pressing. They are choices for the player and no check: planning
 * accepts other amounts.
 */
export const QUANTITIES = [100, 250, 500, 1_000, 2_500, 5_000] as const;
export const LEAD_TIMES = [1, 2, 4, 6, 8, 12] as const;

/** Signing a pressing takes energy. */
const SIGNING = {
  energy: 20,
  tooTired: ['Not Enough Energy', 'Signing this pressing needs 20 energy.'],
} satisfies Partial<Price>;

/** The item as it would be in the store. */
function onSale(made: VinylDraft, album: Project, copies: number, price: number): MerchItem {
  // An unknown type becomes the first one here, and its name is what gets stored.
  const type = pressingType(made.editionType);
  const isPreorder = made.releaseMode === 'preorder';
  const cover = made.coverArt;
  // Each extra track adds a point of quality, up to five, and the sum stops at 100. Standard Black
  // with seven extras gets 88 + 5 = 93, and a signed pressing with three gets 100 and not 101.
  const extras = made.entries.filter(({ kind }) => kind !== 'song').length;
  // Zero weeks for a record that is out at once, whatever the draft still says.
  const weeks = isPreorder ? within(1, made.weeksOut, 12) : 0;
  // The id and the manufacturing cost start at 0, and vinylManufacture fills them in. The edition
  // number is one more than the editions there are, so the item has to be planned before it is
  // stored.
  return {
    id: 0,
    type: 'vinyl',
    name: typedOr(made.editionName, `${album.title} (Vinyl)`),
    price,
    stock: copies,
    maxStock: copies,
    designImg: cover,
    labelImage: cover,
    labelColor: '#e5e7eb',
    vinylColor: discColour(made),
    linkedMusic: album.title,
    linkedMusicId: album.id,
    linkedMusicType: 'album',
    linkedProjectId: album.id,
    revenue: 0,
    lastWeekProfit: 0,
    salesHistory: [0, 0, 0, 0, 0],
    quality: Math.min(100, type.quality + Math.min(5, extras)),
    status: isPreorder ? 'preorder' : 'active',
    releaseIn: weeks,
    preorders: 0,
    signed: type.name === SIGNED,
    limited: LIMITED.includes(type.name),
    vinylData: {
      projectId: album.id,
      editionName: typedOr(made.editionName),
      editionType: type.name,
      coverArt: cover,
      discColor: discColour(made),
      entries: made.entries.map((entry, place) => ({ ...entry, order: place + 1 })),
      manufacturedWeek: state.week,
      releaseWeek: isPreorder ? null : state.week,
      scheduledWeeks: weeks,
      initialQuantity: copies,
      firstPressingUnits: copies,
      pressingNumber: 1,
      totalUnits: 0,
      firstWeekSales: 0,
      firstSalesWeek: null,
      totalManufacturingCost: 0,
      manufacturingHistory: [],
      editionNumber: editionsOf(album).length + 1,
      digitalReleaseHistory: [],
    },
  };
}

/** Records usually cost this much. */
export const USUAL_PRICE = 45;

/** The edition as it would be in the store, with its price within the allowed range. */
export function plan(made: VinylDraft, album: Project) {
  // A price of 0 means that none was typed and becomes 45.
  const price = within(10, made.price || USUAL_PRICE, 500);
  // Parts of a copy are dropped, and there is at least one: 250.9 gives 250, and 0 gives 1.
  const copies = Math.max(1, Math.floor(made.quantity));
  return { price, copies, item: onSale(made, album, copies, price) };
}

export function pressingCost(editionType: string, copies: number): number {
  const { setupCost, unitCost } = pressingType(editionType);
  // 250 copies of Splatter Vinyl cost 2,000 + 10 × 250 = 4,500.
  return Math.round(setupCost + unitCost * copies);
}

export function pressingPrice({ editionType }: VinylDraft, copies: number): Price & { cash: number } {
  const cash = pressingCost(editionType, copies);
  // For other types the spread gets false, which adds nothing, so the price asks for no energy.
  return {
    cash,
    ...(editionType === SIGNED && SIGNING),
    bookedAs: 'Vinyl Manufacturing',
    tooPoor: ['Not Enough Cash', `Manufacturing costs $${formatNumber(cash)}.`],
  };
}

/**
 * Throws if there are no tracks. It has to run before the payment, so that a refused pressing
 * costs nothing.
 */
export function checkPressing({ entries }: VinylDraft): void {
  if (entries.length === 0) throw new Refusal('Tracklist Empty', 'Add at least one track.');
}

/** Pays the plant and puts the edition into the store. */
export function vinylManufacture(made: VinylDraft): Edition {
  const album = albumFor(made);
  if (!album) throw new Refusal('Vinyl Studio', 'Album not found.');
  const { item: planned, copies } = plan(made, album);
  checkPressing(made);
  const price = pressingPrice(made, copies);
  // Nothing in the store has changed up to here. If this throws, no edition is left behind.
  pay(price);

  // The id is taken once the pressing is paid for.
  const item = { ...planned, id: nextId() } as Edition;
  item.vinylData.totalManufacturingCost = price.cash;
  // The history begins with pressing 1, and vinylRepress adds the later ones.
  item.vinylData.manufacturingHistory = [
    { week: state.week, quantity: copies, cost: price.cash, pressing: 1 },
  ];
  // New editions go to the front of the store.
  state.merch.unshift(item);
  album.vinylEditionIds = [...(album.vinylEditionIds ?? []), item.id];
  holdExclusives(item);
  tell(item, copies);
  updateUI();
  return item;
}

/**
 * The status decides between the two announcements. The weeks are used in the pre-order one alone.
 */
function tell({ name, status, releaseIn = 0 }: MerchItem, copies: number): void {
  const many = formatNumber(copies);
  const weeks = counted(releaseIn, 'week');
  if (status === 'preorder') {
    addPostToFeed(
      state.name,
      sentence`Pre-orders are open for ${name}. ${many} copies arrive in ${weeks}. 💿`,
    );
    showToast('Pre-orders Open', `Launches in ${weeks}.`, 'success');
  } else {
    addPostToFeed(state.name, sentence`${name} is available now — ${many} copies pressed. 💿`);
    showToast('Vinyl Released', `${many} copies are in your store.`, 'success');
  }
}

export const BATCHES = [100, 250, 500, 1_000, 2_500] as const;
/**
 * A flat amount for each further batch, in place of the setup cost of the type.
 */
const SETUP = 750;

/**
 * 500 more copies of Galaxy cost 750 + 11 × 500 = 6,250, while the first 500 cost 7,800. No energy
 * is asked, even for a signed edition.
 */
export function repressPrice({ vinylData }: Edition, copies: number): Price & { cash: number } {
  const cash = Math.round(SETUP + pressingType(vinylData.editionType).unitCost * copies);
  return {
    cash,
    bookedAs: 'Vinyl Repress',
    tooPoor: ['Not Enough Cash', `This repress costs $${formatNumber(cash)}.`],
  };
}

/** Orders another numbered batch. The story of the first pressing stays as it was. */
export function vinylRepress(item: Edition, copies: number): void {
  const price = repressPrice(item, copies);
  pay(price);
  const { vinylData } = item;
  // A missing or zero number counts as the first pressing, so the next is 2.
  const pressing = (vinylData.pressingNumber || 1) + 1;
  // Both figures grow by the batch. A sold-out edition of 500 that gets 250 more has 250 in stock
  // out of 750.
  item.stock = count(item.stock) + copies;
  item.maxStock = count(item.maxStock) + copies;
  vinylData.pressingNumber = pressing;
  vinylData.totalManufacturingCost = count(vinylData.totalManufacturingCost) + price.cash;
  // Lets the sale code announce a sell-out again when this batch is gone.
  vinylData.soldOutPosted = false;
  vinylData.manufacturingHistory = [
    ...(vinylData.manufacturingHistory ?? []),
    { week: state.week, quantity: copies, cost: price.cash, pressing },
  ];
  showToast('Repress Ordered', `${formatNumber(copies)} copies added to inventory.`, 'success');
  updateUI();
}
