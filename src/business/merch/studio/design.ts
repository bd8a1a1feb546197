import { nextId } from '../../../core/ids';
import { pickImage } from '../../../core/page';
import type { ApparelFullPrint, ApparelGraphic, MerchLayer } from '../../../core/record/merch';
import { MERCH_TYPES } from '../../../data/merch-types';
import { isApparel, isOnSide } from '../../../imaging/products/look';
import { followFingers } from '../../../ui/follow-fingers';
import { changeDraft, draft } from './draft';
import { inkedFor, inkOn, inkPlace, picturePrint } from './lay-out';

const LONGEST_EDGE = 960;

/** Lets the player choose a picture. Use a smaller `longestEdge` if it is shown small. */
export async function upload(use: (picture: string) => void, longestEdge = LONGEST_EDGE): Promise<boolean> {
  const shape = draft.value?.type === 'poster' ? '4:5' : '1:1';
  const picture = await draft.forThisOne(pickImage({ longestEdge, keepsTransparency: true, shape }));
  if (picture) use(picture);
  return Boolean(picture);
}

/** Lets the player choose the main picture. The sleeve of a record has it from edge to edge, like any other cover. */
export async function uploadArtwork(): Promise<boolean> {
  const type = draft.value?.type;
  const isSleeve = type !== undefined && MERCH_TYPES[type].kind === 'record';
  if (!isSleeve) return upload(putArtwork);
  const picture = await draft.forThisOne(pickImage({ shape: '1:1' }));
  if (picture) putArtwork(picture);
  return Boolean(picture);
}

/** Covers the whole side of a garment with a picture. On posters, this is the only way. */
export const wrapAround = (src: string): void => changePrint({ src, x: 50, y: 50, zoom: 1, fit: 'cover' });

/** The picture of a sleeve. Bare clothes would show it, but the player couldn't take hold of it there. */
const NO_SLEEVE = { designImg: null };

export function changePrint(change: Partial<ApparelFullPrint> | null): void {
  const product = draft.value;
  if (!product) return;
  const { previewSide: side, fullPrints } = product;
  const { [side]: print, ...others } = fullPrints;
  changeDraft(
    change
      ? { fullPrints: { ...others, [side]: { src: '', ...print, ...change } } }
      : { ...NO_SLEEVE, fullPrints: others },
  );
}

/** Adds a picture to the visible side. */
export function printOn(ref: string): void {
  const product = draft.value;
  if (!product) return;
  changeDraft({ graphics: [...product.graphics, picturePrint(product, ref)] });
}

/** Places a picture in the way that suits the product. A sleeve with a picture gets no title. */
export function putArtwork(picture: string): void {
  const { type = '', merchTemplate = 'clean' } = draft.value ?? {};
  if (type === 'poster') wrapAround(picture);
  else if (isApparel(type)) printOn(picture);
  else changeDraft({ designImg: picture, merchTemplate });
}

/** Dyes the fabric. Prints stay visible. */
export function dye(color: string): void {
  const product = draft.value;
  if (product) changeDraft({ color, graphics: inkedFor(color, product) });
}

/** Adds a text or a graphic to the visible side, in an ink that can be seen on the fabric. */
function inkPrint(fields: Pick<ApparelGraphic, 'kind' | 'ref' | 'font'>): void {
  const product = draft.value;
  if (!product) return;
  const { graphics, color, previewSide: side } = product;
  const print: ApparelGraphic = { id: nextId(), ...fields, rot: 0, color: inkOn(color), side };
  changeDraft({ graphics: [...graphics, { ...print, ...inkPlace(product, print, graphics) }] });
}

export const writeOn = (text: string): void => inkPrint({ kind: 'text', ref: text, font: 'impact' });
export const stampOn = (graphic: string): void => inkPrint({ kind: 'shape', ref: graphic });

const graphicsOf = (): readonly ApparelGraphic[] => draft.value?.graphics ?? [];

export const changeGraphic = (id: number, change: Partial<ApparelGraphic>): void =>
  changeDraft({
    graphics: graphicsOf().map((graphic) => (graphic.id === id ? { ...graphic, ...change } : graphic)),
  });

export const removeGraphic = (id: number): void =>
  changeDraft({ ...NO_SLEEVE, graphics: graphicsOf().filter((graphic) => graphic.id !== id) });

/** How far a copy lies from its original, and how far to the edge it may go. */
const ASIDE = 0.06;
const FARTHEST = 0.92;

/** Adds a copy on top and returns its id. */
export function copyGraphic(id: number): number {
  const original = graphicsOf().find((graphic) => graphic.id === id);
  if (!original) return id;
  const aside = (place = 0.5): number => Math.min(FARTHEST, place + ASIDE);
  const copy = { ...original, id: nextId(), x: aside(original.x), y: aside(original.y) };
  changeDraft({ graphics: [...graphicsOf(), copy] });
  return copy.id;
}

/** Where a graphic goes if it changes places with the next one on its side, above (1) or below (-1). Null at the end. */
export function nextInOrder(graphics: readonly ApparelGraphic[], id: number, by: -1 | 1): number | null {
  const from = graphics.findIndex((graphic) => graphic.id === id);
  const side = graphics[from]?.side ?? 'front';
  for (let to = from + by; from >= 0 && graphics[to]; to += by) if (isOnSide(graphics[to]!, side)) return to;
  return null;
}

export function moveGraphic(id: number, by: -1 | 1): void {
  const graphics = [...graphicsOf()];
  const from = graphics.findIndex((graphic) => graphic.id === id);
  const to = nextInOrder(graphics, id, by);
  if (to === null) return;
  [graphics[from], graphics[to]] = [graphics[to]!, graphics[from]!];
  changeDraft({ graphics });
}

const PLACE = { x: 50, y: 50, scale: 1, opacity: 1 };
const layersOf = (): MerchLayer[] => draft.value?.merchLayers ?? [];

/** The heights at which new layers go, in percent. One in the same place would hide the last one. */
const HEIGHTS = [50, 68, 32, 86, 14];

/** Adds a layer on top and returns its index. */
export function addLayer(layer: MerchLayer): number {
  const layers = layersOf();
  const isFree = (height: number) => !layers.some(({ x, y }) => x === PLACE.x && y === height);
  const y = HEIGHTS.find(isFree) ?? PLACE.y;
  changeDraft({ merchLayers: [...layers, { ...PLACE, y, ...layer }] });
  return layers.length;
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
  const layer = event.currentTarget as Element;
  const frame = layer.closest('[data-frame]')?.firstElementChild;
  const stage = layer.closest('[data-stage]');
  if (!frame || !stage) return;
  const { x = 50, y = 50, scale = 1 } = layersOf()[place] ?? {};
  followFingers(event, {
    frame,
    stage,
    from: { x: x / 100, y: y / 100, scale, rot: 0 },
    sizes: [0.2, 3],
    onMove: (placed) => changeLayer(place, { x: placed.x * 100, y: placed.y * 100, scale: placed.scale }),
  });
}
