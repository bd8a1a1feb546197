import { nextId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import { pickImage } from '../../../core/page';
import type { ApparelFullPrint, ApparelGraphic, MerchLayer } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { brightness } from '../../../imaging/products/colour';
import { isApparel, isOnSide } from '../../../imaging/products/look';
import { getMerchDemandSignals } from '../market/signals';
import { type CoverOnShelf, coversOnShelf, linkOf, linkTo } from './catalogue';
import { changeDraft, draft, type MerchDraft } from './draft';
import { picturePlace, wordPlace } from './lay-out';

const LONGEST_EDGE = 960;

/** Lets the player choose a picture. Use a smaller `longestEdge` if it is shown small. */
export async function upload(use: (picture: string) => void, longestEdge = LONGEST_EDGE): Promise<void> {
  const shape = draft.value?.type === 'poster' ? '4:5' : '1:1';
  const picture = await draft.forThisOne(pickImage({ longestEdge, keepsTransparency: true, shape }));
  if (picture) use(picture);
}

/** Covers the whole side of a garment with a picture. On posters, this is the only way. */
export const wrapAround = (src: string): void => changePrint({ src, x: 50, y: 50, zoom: 1, fit: 'cover' });

export function changePrint(change: Partial<ApparelFullPrint> | null): void {
  const product = draft.value;
  if (!product) return;
  const { previewSide: side, fullPrints } = product;
  const { [side]: print, ...others } = fullPrints;
  changeDraft({ fullPrints: change ? { ...others, [side]: { src: '', ...print, ...change } } : others });
}

/** Adds a picture to the visible side. */
export function printOn(ref: string): void {
  const product = draft.value;
  if (!product) return;
  const { graphics, previewSide: side } = product;
  const print = { id: nextId(), kind: 'image', ref, rot: 0, color: '#000', fit: 'contain', side } as const;
  changeDraft({ graphics: [...graphics, { ...print, ...picturePlace(product) }] });
}

/** Places a picture in the way that suits the product. A sleeve with a picture gets no title. */
export function putArtwork(picture: string): void {
  const { type = '', merchTemplate = 'clean' } = draft.value ?? {};
  if (type === 'poster') wrapAround(picture);
  else if (isApparel(type)) printOn(picture);
  else changeDraft({ designImg: picture, merchTemplate });
}

/** Fabric darker than this gets light text. 1 is white. */
const DARK = 135 / 255;
const inkOn = (cloth: string): string => (brightness(cloth) < DARK ? '#ffffff' : '#111111');

/** Adds a text to the visible side and returns its id. */
export function writeOn(text: string): number {
  const product = draft.value;
  if (!product) return 0;
  const { graphics, previewSide: side, color } = product;
  const id = nextId();
  const word = { id, kind: 'text', ref: text, rot: 0, color: inkOn(color), font: 'impact', side } as const;
  changeDraft({ graphics: [...graphics, { ...word, ...wordPlace(product, word, graphics) }] });
  return id;
}

const graphicsOf = (): readonly ApparelGraphic[] => draft.value?.graphics ?? [];

export const changeGraphic = (id: number, change: Partial<ApparelGraphic>): void =>
  changeDraft({
    graphics: graphicsOf().map((graphic) => (graphic.id === id ? { ...graphic, ...change } : graphic)),
  });

export const removeGraphic = (id: number): void =>
  changeDraft({ graphics: graphicsOf().filter((graphic) => graphic.id !== id) });

export function dragGraphic(event: PointerEvent, id: number): void {
  const { x = 0.5, y = 0.5, scale = 1 } = graphicsOf().find((graphic) => graphic.id === id) ?? {};
  followFingers(event, { x, y, scale }, (held) => changeGraphic(id, held));
}

/** Uses the cover of a release as the picture. If the release can be heard, the product is linked to it. */
export function putCover({ kind, work }: CoverOnShelf): void {
  const product = draft.value;
  if (!product) return;
  const covers = new Set(coversOnShelf().map((cover) => cover.work.coverArt));
  const others = product.graphics.filter(
    (graphic) => !(covers.has(graphic.ref) && isOnSide(graphic, product.previewSide)),
  );
  changeDraft({ graphics: others });
  if (product.type === 'poster') putOnPoster(work.coverArt);
  else putArtwork(work.coverArt);
  if (getMerchDemandSignals(linkOf(kind, work)).musicMultiplier >= 1) linkTo(kind, work);
}

/** Adds the artist's name below the picture, unless the poster has a text. */
function putOnPoster(cover: string): void {
  changePrint(null);
  printOn(cover);
  if (!graphicsOf().some(({ kind }) => kind === 'text')) writeOn((state.name || 'Artist').toUpperCase());
}

export const isOn = (product: MerchDraft, picture: string): boolean =>
  product.designImg === picture ||
  product.fullPrints[product.previewSide]?.src === picture ||
  product.graphics.some((graphic) => graphic.ref === picture && isOnSide(graphic, product.previewSide));

const PLACE = { x: 50, y: 50, scale: 1, opacity: 1 };
const layersOf = (): MerchLayer[] => draft.value?.merchLayers ?? [];

/** Adds a layer on top and returns its index. */
export function addLayer(layer: MerchLayer): number {
  changeDraft({ merchLayers: [...layersOf(), { ...PLACE, ...layer }] });
  return layersOf().length - 1;
}

export const changeLayer = (place: number, change: Partial<MerchLayer>): void =>
  changeDraft({
    merchLayers: layersOf().map((layer, each) => (each === place ? { ...layer, ...change } : layer)),
  });

/** Moves a layer up (1) or down (-1) and returns its new index. */
export function moveLayer(place: number, by: -1 | 1): number {
  const layers = [...layersOf()];
  const to = place + by;
  if (!layers[place] || !layers[to]) return place;
  [layers[place], layers[to]] = [layers[to], layers[place]];
  changeDraft({ merchLayers: layers });
  return to;
}

/** Removes a layer and returns the index of the next one to select. */
export function removeLayer(place: number): number {
  changeDraft({ merchLayers: layersOf().filter((_layer, each) => each !== place) });
  return Math.min(place, layersOf().length - 1);
}

export function dragLayer(event: PointerEvent, place: number): void {
  const { x = 50, y = 50, scale = 1 } = layersOf()[place] ?? {};
  followFingers(event, { x: x / 100, y: y / 100, scale }, (held) =>
    changeLayer(place, { x: held.x * 100, y: held.y * 100, scale: held.scale }),
  );
}

interface Held {
  x: number;
  y: number;
  scale: number;
}

const SMALLEST = 0.2;
const LARGEST = 3;

/**
 * Moves something on the design with one finger, and sizes it with two, wherever the second one lies. Positions are shares
 * of the width and height.
 */
function followFingers(event: PointerEvent, from: Held, change: (held: Held) => void): void {
  const frame = (event.currentTarget as SVGElement).closest('[data-frame]')?.firstElementChild;
  if (!frame) return;
  event.preventDefault();
  const fingers = new Map([[event.pointerId, event]]);
  let [held, current, start] = [from, from, touchOf(fingers)];
  const begin = () => {
    [held, start] = [current, touchOf(fingers)];
  };
  const press = (finger: PointerEvent) => {
    if (fingers.size === 2) return;
    fingers.set(finger.pointerId, finger);
    begin();
  };
  const follow = (finger: PointerEvent) => {
    if (!fingers.has(finger.pointerId)) return;
    fingers.set(finger.pointerId, finger);
    const { width, height } = frame.getBoundingClientRect();
    const touch = touchOf(fingers);
    current = {
      x: within(0, held.x + (touch.x - start.x) / width, 1),
      y: within(0, held.y + (touch.y - start.y) / height, 1),
      scale:
        fingers.size < 2 ? held.scale : within(SMALLEST, (held.scale * touch.apart) / start.apart, LARGEST),
    };
    change(current);
  };
  const lift = ({ pointerId }: PointerEvent) => {
    if (!fingers.delete(pointerId)) return;
    if (fingers.size > 0) begin();
    else listening.abort();
  };
  const listening = new AbortController();
  const { signal } = listening;
  addEventListener('pointerdown', press, { signal });
  addEventListener('pointermove', follow, { signal });
  addEventListener('pointerup', lift, { signal });
  addEventListener('pointercancel', lift, { signal });
}

/** Where the fingers are together, and how far apart. */
function touchOf(fingers: ReadonlyMap<number, PointerEvent>): { x: number; y: number; apart: number } {
  const [one, two = one] = [...fingers.values()] as [PointerEvent, PointerEvent?];
  return {
    x: (one.clientX + two.clientX) / 2,
    y: (one.clientY + two.clientY) / 2,
    apart: Math.max(1, Math.hypot(one.clientX - two.clientX, one.clientY - two.clientY)),
  };
}
