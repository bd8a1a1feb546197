import { typedOr } from '../../../core/blank';
import { nextId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import { type PictureShape, pickImage } from '../../../core/page';
import type { ApparelFullPrint, ApparelGraphic, MerchLayer } from '../../../core/record/merch';
import { isApparel, isOnSide } from '../../../imaging/products/look';
import { draft, type MerchDraft } from './draft';
import { followFingers } from './follow-fingers';
import { inkOn, usualPlace } from './lay-out';

const LONGEST_EDGE = 960;

/** Lets the player choose a picture. Use a smaller `longestEdge` if it is shown small. */
export async function upload(
  use: (picture: string) => void,
  longestEdge = LONGEST_EDGE,
  shape?: PictureShape,
): Promise<void> {
  const picture = await draft.forThisOne(pickImage({ longestEdge, shape, keepsTransparency: true }));
  if (picture) use(picture);
}

/** Covers the whole side of a garment with a picture. */
export function wrapAround(src: string): void {
  changePrint({ src, x: 50, y: 50, zoom: 1, fit: 'cover' });
  draft.change({ inHand: null });
}

export function changePrint(change: Partial<ApparelFullPrint> | null): void {
  const product = draft.value;
  if (!product) return;
  const { previewSide: side, fullPrints } = product;
  const { [side]: print, ...others } = fullPrints;
  draft.change({
    fullPrints: change ? { ...others, [side]: { src: '', ...print, ...change } } : others,
  });
}

/** Adds a print to the visible side, on top of the others, and takes it in hand. */
function print(fields: Pick<ApparelGraphic, 'kind' | 'ref' | 'font' | 'fit' | 'color'>): void {
  const product = draft.value;
  if (!product) return;
  const { graphics, color, previewSide: side } = product;
  const id = nextId();
  const added: ApparelGraphic = { id, rot: 0, color: inkOn(color), side, ...fields };
  draft.change({ graphics: [...graphics, { ...added, ...usualPlace(product, fields.kind) }], inHand: id });
}

export const printOn = (ref: string): void => print({ kind: 'image', ref, color: '#000', fit: 'contain' });
export const writeOn = (text: string): void =>
  print({ kind: 'text', ref: typedOr(text, 'TEXT'), font: 'impact' });
export const stampOn = (graphic: string): void => print({ kind: 'shape', ref: graphic });

/** Places a picture in the way that suits the product. */
export function putArtwork(picture: string): void {
  const type = draft.value?.type ?? '';
  if (type === 'poster') wrapAround(picture);
  else if (isApparel(type)) printOn(picture);
  else draft.change({ designImg: picture });
}

/** Whether this picture is the one that a pack or a poster shows. Clothes can have any number of prints. */
export const hasArtwork = (
  { type, designImg, fullPrints, previewSide }: MerchDraft,
  picture: string,
): boolean => (isApparel(type) ? fullPrints[previewSide]?.src : designImg) === picture;

const graphicsOf = (): readonly ApparelGraphic[] => draft.value?.graphics ?? [];

export const changeGraphic = (id: number, change: Partial<ApparelGraphic>): void =>
  draft.change({
    graphics: graphicsOf().map((graphic) => (graphic.id === id ? { ...graphic, ...change } : graphic)),
  });

export const removeGraphic = (id: number): void =>
  draft.change({ graphics: graphicsOf().filter((graphic) => graphic.id !== id), inHand: null });

/** How far a copy lies from its original, and how far to the edge it may go. */
const ASIDE = 0.06;
const FARTHEST = 0.92;

/** Adds a copy on top and takes it in hand. */
export function copyGraphic(id: number): void {
  const original = graphicsOf().find((graphic) => graphic.id === id);
  if (!original) return;
  const aside = (place = 0.5): number => Math.min(FARTHEST, place + ASIDE);
  const copy = { ...original, id: nextId(), x: aside(original.x), y: aside(original.y) };
  draft.change({ graphics: [...graphicsOf(), copy], inHand: copy.id });
}

/** Lets a print change places with the next one on its side, above (1) or below (-1). */
export function moveGraphic(id: number, by: -1 | 1): void {
  const graphics = [...graphicsOf()];
  const from = graphics.findIndex((graphic) => graphic.id === id);
  const side = graphics[from]?.side ?? 'front';
  let to = from + by;
  while (graphics[to] && !isOnSide(graphics[to]!, side)) to += by;
  if (from < 0 || !graphics[to]) return;
  [graphics[from], graphics[to]] = [graphics[to]!, graphics[from]!];
  draft.change({ graphics });
}

const layersOf = (): MerchLayer[] => draft.value?.merchLayers ?? [];

/** Adds a layer on top of the cover and selects it. */
export function addLayer(layer: MerchLayer): void {
  // The menu closes first, so that undo doesn't open it again.
  draft.change(layer.kind === 'sticker' ? { hasStickers: false } : { isAdding: false });
  draft.change({
    merchLayers: [...layersOf(), { x: 50, y: 50, scale: 1, opacity: 1, ...layer }],
    layer: layersOf().length,
  });
}

export const changeLayer = (place: number, change: Partial<MerchLayer>): void =>
  draft.change({
    merchLayers: layersOf().map((layer, each) => (each === place ? { ...layer, ...change } : layer)),
  });

/** Moves a layer up (1) or down (-1). It stays selected. */
export function moveLayer(place: number, by: -1 | 1): void {
  const layers = [...layersOf()];
  const to = place + by;
  if (!layers[place] || !layers[to]) return;
  [layers[place], layers[to]] = [layers[to], layers[place]];
  draft.change({ merchLayers: layers, layer: to });
}

/** Removes a layer and selects the next one. */
export function removeLayer(place: number): void {
  const layers = layersOf().filter((_layer, each) => each !== place);
  draft.change({ merchLayers: layers, layer: Math.min(place, layers.length - 1) });
}

const percent = (share: number): number => within(0, share * 100, 100);

/** The middle of the layer goes where the finger is. A second finger sizes it. */
export function dragLayer(event: PointerEvent, place: number): void {
  const layer = event.currentTarget as Element;
  const frame = layer.closest('[data-frame]')?.firstElementChild;
  const stage = layer.closest('[data-stage]');
  if (!frame || !stage) return;
  const { left, top, width, height } = frame.getBoundingClientRect();
  const [x, y] = [(event.clientX - left) / width, (event.clientY - top) / height];
  draft.change({ layer: place });
  changeLayer(place, { x: percent(x), y: percent(y) });
  followFingers(event, {
    frame,
    stage,
    from: { x, y, scale: layersOf()[place]?.scale || 1, rot: 0 },
    sizes: [0.2, 3],
    onMove: (placed) =>
      changeLayer(place, { x: percent(placed.x), y: percent(placed.y), scale: placed.scale }),
  });
}
