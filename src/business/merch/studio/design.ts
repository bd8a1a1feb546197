import { nextId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import { pickImage } from '../../../core/page';
import type { ApparelFullPrint, MerchLayer } from '../../../core/record/merch';
import { isApparel, isOnSide, photoPlace } from '../../../imaging/products/look';
import { getMerchDemandSignals } from '../demand';
import { type CoverOnShelf, coversOnShelf, linkOf } from './catalogue';
import { changeDraft, draft, type MerchDraft, whenChosen } from './draft';

const LONGEST_EDGE = 960;

/** The player's own picture, cut out where it is. Smaller ones stay sharp on a small place. */
export const upload = (use: (picture: string) => void, longestEdge = LONGEST_EDGE): Promise<void> =>
  whenChosen(pickImage({ longestEdge, keepsTransparency: true }), use);

/** Around the whole side of a garment; a poster is nothing else. */
export const wrapAround = (src: string): void => changePrint({ src, x: 50, y: 50, zoom: 1, fit: 'cover' });

export function changePrint(change: Partial<ApparelFullPrint> | null): void {
  const product = draft.value;
  if (!product) return;
  const { previewSide: side, fullPrints } = product;
  const { [side]: print, ...others } = fullPrints;
  changeDraft({ fullPrints: change ? { ...others, [side]: { src: '', ...print, ...change } } : others });
}

/** A print of its own on the side that is shown. */
export function printOn(ref: string): void {
  const product = draft.value;
  if (!product) return;
  const { graphics, previewSide: side } = product;
  const print = { id: nextId(), kind: 'image', ref, rot: 0, color: '#000', fit: 'contain', side } as const;
  changeDraft({ graphics: [...graphics, { ...print, ...photoPlace(product) }] });
}

/** Artwork finds its place by itself, whatever the product is. */
export function putArtwork(picture: string): void {
  const { type = '' } = draft.value ?? {};
  if (type === 'poster') wrapAround(picture);
  else if (isApparel(type)) printOn(picture);
  else changeDraft({ designImg: picture });
}

/** The cover of a release takes the place of another one. The product belongs to that release if people hear it. */
export function putCover({ kind, work }: CoverOnShelf): void {
  const product = draft.value;
  if (!product) return;
  const covers = new Set(coversOnShelf().map((cover) => cover.work.coverArt));
  const others = product.graphics.filter(
    (graphic) => !(covers.has(graphic.ref) && isOnSide(graphic, product.previewSide)),
  );
  changeDraft({ graphics: others, merchTemplate: product.merchTemplate ?? 'clean' });
  putArtwork(work.coverArt);
  if (getMerchDemandSignals(linkOf(kind, work)).musicMultiplier >= 1) changeDraft(linkOf(kind, work));
}

export const isOn = (product: MerchDraft, picture: string): boolean =>
  product.designImg === picture ||
  product.fullPrints[product.previewSide]?.src === picture ||
  product.graphics.some((graphic) => graphic.ref === picture && isOnSide(graphic, product.previewSide));

const PLACE = { x: 50, y: 50, scale: 1, opacity: 1 };
const layersOf = (): MerchLayer[] => draft.value?.merchLayers ?? [];

/** Lies over all others. Answers its place among them. */
export function addLayer(layer: MerchLayer): number {
  changeDraft({ merchLayers: [...layersOf(), { ...PLACE, ...layer }] });
  return layersOf().length - 1;
}

export const changeLayer = (place: number, change: Partial<MerchLayer>): void =>
  changeDraft({
    merchLayers: layersOf().map((layer, each) => (each === place ? { ...layer, ...change } : layer)),
  });

/** Up (1) or down (-1) among the others. Answers where it is then. */
export function moveLayer(place: number, by: -1 | 1): number {
  const layers = [...layersOf()];
  const to = place + by;
  if (!layers[place] || !layers[to]) return place;
  [layers[place], layers[to]] = [layers[to], layers[place]];
  changeDraft({ merchLayers: layers });
  return to;
}

/** Answers which one is next in hand. */
export function removeLayer(place: number): number {
  changeDraft({ merchLayers: layersOf().filter((_layer, each) => each !== place) });
  return Math.min(place, layersOf().length - 1);
}

/** Follows a finger over the cover. */
export function dragLayer(event: PointerEvent, place: number): void {
  const layer = event.currentTarget as SVGElement;
  const cover = layer.closest('[data-cover]')?.firstElementChild;
  if (!cover) return;
  event.preventDefault();
  layer.setPointerCapture(event.pointerId);
  const follow = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = cover.getBoundingClientRect();
    const share = (way: number, of: number) => within(0, (way / of) * 100, 100);
    changeLayer(place, { x: share(clientX - left, width), y: share(clientY - top, height) });
  };
  const end = () => {
    layer.removeEventListener('pointermove', follow);
    layer.removeEventListener('pointerup', end);
    layer.removeEventListener('pointercancel', end);
  };
  layer.addEventListener('pointermove', follow);
  layer.addEventListener('pointerup', end);
  layer.addEventListener('pointercancel', end);
}
