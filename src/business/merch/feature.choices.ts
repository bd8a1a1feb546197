/*
 * Makes up random moves for the merch store. Each idea draws its product or plan from the current
 * state and returns a function that carries the move out, often with a name and a price. An idea
 * that finds nothing to work on gives a falsy value instead.
 */
import { anyAlbum, type Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, pick, uniform, whole } from '../../core/chance';
import { state } from '../../core/state';
import { MERCH_TYPES, type MerchType } from '../../data/merch-types';
import { pickMerchBannerImage } from './appearance';
import { _eligibleBundleItems, inStock } from './bundle-plan';
import { campaignPrice, confirmRestockMerch, discontinue, promoteMerch, restockPrice } from './store/actions';
import { createBundle } from './store/bundle';
import { putArtwork } from './studio/design';
import { draft, newDraft } from './studio/draft';
import { finalizeMerchCreation, highestPrice, productionPrice } from './studio/launch';

const someProduct = () => pick(state.merch);

export const choices: Ideas = {
  'launch a product': () => {
    const type = pick(Object.keys(MERCH_TYPES) as MerchType[])!;
    const album = chance(0.6) && anyAlbum();
    // The artwork goes into the shared draft, so the draft has to be set first, read back with the
    // picture in it, and then cleared so that no half-made product stays behind.
    draft.set({ ...newDraft(type), name: 'Tour Souvenir' });
    putArtwork(picture());
    const usual = draft.value!;
    draft.set(null);
    // A usual price of 30 becomes 15 to 48, or the highest allowed in about one case of ten. The
    // largest run, 400, stays below the limits of 500 signed and 1,000 limited copies.
    const plan = {
      ...usual,
      price: chance(0.1) ? highestPrice(type) : Math.ceil(usual.price * uniform(0.5, 1.6)),
      stock: pick([1, 50, 100, 400])!,
      isPreorder: chance(0.2),
      limited: chance(0.15),
      signed: chance(0.1),
      vinylFormat: pick(['single', 'double', 'triple', 'quad'] as const)!,
      ...(album && { linkedMusic: album.title, linkedMusicId: album.id, linkedMusicType: 'album' as const }),
    };
    return { on: plan.name, price: productionPrice(plan), tap: () => finalizeMerchCreation(plan) };
  },
  'restock a product': () => {
    const item = someProduct();
    const units = whole(1, 200);
    return (
      item && {
        on: item.name,
        price: restockPrice(item, units),
        tap: () => confirmRestockMerch(item.id, units),
      }
    );
  },
  'promote a product': () => {
    const item = someProduct();
    return item && { on: item.name, price: campaignPrice(), tap: () => promoteMerch(item.id) };
  },
  'bundle products': () => {
    const items = _eligibleBundleItems()
      .filter(inStock)
      .filter(() => chance(0.5))
      .map(({ id }) => id);
    const plan = { name: 'Pack', items, units: whole(0, 80), discount: 0.15 };
    // Only an empty choice is held back. A single product still goes to createBundle.
    return items.length > 0 && { tap: () => createBundle(plan) };
  },
  'hang a banner over the store': () => ({ tap: pickMerchBannerImage }),
  'discontinue a product': () => {
    // With four products or fewer nothing is discontinued, which leaves some for the other moves.
    const item = state.merch.length > 4 && someProduct();
    return item && { on: item.name, isOnce: true, tap: () => discontinue(item.id) };
  },
};
