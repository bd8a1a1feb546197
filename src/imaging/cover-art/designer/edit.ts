import { pick } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { within } from '../../../core/numbers';
import { careerMemory } from '../../../core/this-career';
import {
  type CoverDesign,
  changeDesign,
  draft,
  EDGE,
  type ImageLayer,
  NEW_IMAGE,
  NEW_SHAPE,
  NEW_TEXT,
  type ShapeKind,
  type ShapeLayer,
  type TextLayer,
} from './design';
import { fontPreset } from './paint/fonts';
import { groundOf, isSeenOn, readableOn, readableOnPhoto, type ToneBehind, textureColour } from './readable';
import { SHAPE_COLORS } from './style.data';

/** The lists of layers, lowest first. */
export const KINDS = ['images', 'shapes', 'texts'] as const;
export type Kind = (typeof KINDS)[number];
export type Layer<K extends Kind = Kind> = CoverDesign[K][number];

export interface Chosen<K extends Kind = Kind> {
  kind: K;
  id: number;
}

/** The layer that the player is changing. Choosing one is no step of undo. */
export const chosen = careerMemory<Chosen | null>(() => null);

export type Tool = 'background' | 'filter' | 'overlay' | Kind | 'layers';

/** Whether the player is looking through the artwork of the game. */
export const isArtworkOpen = careerMemory(() => false);

/** The open panel. */
export const tool = careerMemory<Tool>(() => 'background');

/** Chooses a layer and shows what can be done with it. */
export function choose(kind: Kind, id: number): void {
  chosen.set({ kind, id });
  tool.set(kind);
}

/** The chosen layer of this kind, if there is one. */
export function chosenOf<K extends Kind>(design: CoverDesign, kind: K): Layer<K> | undefined {
  const now = chosen.value;
  if (now?.kind !== kind) return undefined;
  return (design[kind] as Layer<K>[]).find(({ id }) => id === now.id);
}

export const withLayer = (
  design: CoverDesign,
  { kind, id }: Chosen,
  fields: Partial<Layer>,
): CoverDesign => ({
  ...design,
  [kind]: design[kind].map((layer) => (layer.id === id ? { ...layer, ...fields } : layer)),
});

export function changeLayer(which: Chosen, fields: Partial<Layer>): void {
  if (draft.value) changeDesign(withLayer(draft.value, which, fields));
}

export function fillBackground(bgType: 'solid' | 'gradient', bg: string): void {
  const design = draft.value;
  if (!design) return;
  const background = { bgType, bg, bgImage: undefined };
  changeDesign({
    ...background,
    overlayColor: textureColour({ ...design, ...background }),
    texts: readableOn(design, groundOf(background)!),
  });
}

export function putPhotoBehind(bgImage: string, toneBehind: ToneBehind): void {
  const design = draft.value;
  if (design) changeDesign({ bgType: 'image', bgImage, texts: readableOnPhoto(design, toneBehind) });
}

function addLayer<K extends Kind>(kind: K, fields: Omit<Layer<K>, 'id'>): void {
  const design = draft.value;
  if (!design) return;
  const id = nextId();
  changeDesign({ [kind]: [...design[kind], { ...fields, id }] });
  choose(kind, id);
}

/** Adds a text in the colour of the title, which can be read on this background. */
export function addText(): void {
  const texts = draft.value?.texts ?? [];
  addLayer('texts', { ...NEW_TEXT, color: texts[0]?.color ?? NEW_TEXT.color, y: freeLine(texts) });
}

/** The middle of the cover, or the next place below or above where a new text doesn't lie on another. */
function freeLine(texts: readonly TextLayer[]): number {
  const isFree = (line: number) =>
    texts.every(({ y, fontSize }) => Math.abs(y - line) > 0.6 * (fontSize + NEW_TEXT.fontSize));
  return [NEW_TEXT.y, 470, 130, 540, 60].find(isFree) ?? NEW_TEXT.y;
}

/** Adds a shape in any colour that can be seen on this background. */
export function addShape(type: ShapeKind): void {
  const ground = draft.value && groundOf(draft.value);
  const colours = SHAPE_COLORS.filter((colour) => isSeenOn(ground, colour));
  addLayer('shapes', { ...NEW_SHAPE, type, color: pick(colours)! });
}

/** Where a new picture goes. `w` is its longer side. */
export type Spot = Pick<ImageLayer, 'x' | 'y' | 'w'>;

/** Places beside each other for this many pictures. A single one goes where it hides least of the others. */
export function spotsFor(count: number): Spot[] {
  const corners = grid(4);
  if (count > 1)
    return count === 2 ? corners.slice(0, 2).map((spot) => ({ ...spot, y: EDGE / 2 })) : grid(count);
  const images = draft.value?.images ?? [];
  const hidden = (spot: Spot) =>
    images.reduce((sum, { x, y, w, h }) => {
      const across = (w + spot.w) / 2 - Math.abs(x - spot.x);
      const down = (h + spot.w) / 2 - Math.abs(y - spot.y);
      return sum + Math.max(0, across) * Math.max(0, down);
    }, 0);
  return [[NEW_IMAGE, ...corners].reduce((best, spot) => (hidden(spot) < hidden(best) ? spot : best))];
}

function grid(count: number): Spot[] {
  const across = Math.ceil(Math.sqrt(count));
  const room = EDGE / across;
  const middle = (place: number) => Math.round((place + 0.5) * room);
  return Array.from({ length: count }, (_, place) => ({
    x: middle(place % across),
    y: middle(Math.floor(place / across)),
    w: Math.min(NEW_IMAGE.w, Math.round(0.94 * room)),
  }));
}

/** Adds a picture in its own proportions. */
export function addImage(
  src: string,
  { width, height }: { width: number; height: number },
  spot: Spot = spotsFor(1)[0]!,
): void {
  const isHidden = draft.value?.shapes.some((shape) => hides(shape, spot));
  const { x, y, w } = isHidden ? { ...NEW_IMAGE, w: EDGE } : spot;
  const scale = w / Math.max(width, height);
  const size = { w: Math.round(width * scale), h: Math.round(height * scale) };
  addLayer('images', { ...NEW_IMAGE, src, x, y, ...size });
}

/** Shapes lie above pictures. Where one would hide a new picture, that begins as large as the cover. */
const hides = ({ type, x, y, size, opacity }: ShapeLayer, spot: Spot): boolean =>
  type !== 'ring' &&
  opacity > 0.8 &&
  Math.max(Math.abs(x - spot.x), Math.abs(y - spot.y)) < (size - spot.w) / 2;

export function removeLayer({ kind, id }: Chosen): void {
  const design = draft.value;
  if (!design) return;
  changeDesign({ [kind]: (design[kind] as Layer[]).filter((layer) => layer.id !== id) });
  chosen.set(null);
}

const NUDGE = 24;
const FARTHEST = 560;

export function duplicateLayer({ kind, id }: Chosen): void {
  const layer = (draft.value?.[kind] as Layer[] | undefined)?.find((each) => each.id === id);
  if (!layer) return;
  const [x, y] = [layer.x, layer.y].map((at) => Math.min(FARTHEST, at + NUDGE)) as [number, number];
  addLayer(kind, { ...layer, x, y });
}

/** Moves a layer in front of the next one of its kind, or behind the one before. */
export function moveLayer({ kind, id }: Chosen, by: 1 | -1): void {
  const layers = [...((draft.value?.[kind] ?? []) as Layer[])];
  const from = layers.findIndex((layer) => layer.id === id);
  const [layer, other] = [layers[from], layers[from + by]];
  if (!layer || !other) return;
  layers[from] = other;
  layers[from + by] = layer;
  changeDesign({ [kind]: layers });
}

const MARGIN = 36;

/** Aligns a text, and moves it to that side of the cover. */
export function alignText(which: Chosen, align: TextLayer['align']): void {
  const x = { left: MARGIN, center: EDGE / 2, right: EDGE - MARGIN }[align];
  changeLayer(which, { align, x });
}

export function setFont(which: Chosen, font: string): void {
  const { id, bold } = fontPreset(font);
  changeLayer(which, { font: id, ...(bold !== undefined && { bold }) });
}

/** What each kind of layer can be sized to. */
export const SIZES = { image: [30, 600], text: [10, 180], shape: [20, 600] } as const;

const sized = (value: number, [least, most]: readonly [number, number]): number =>
  Math.round(within(least, value, most));

/** The layer after fingers have made it larger or smaller. */
export function resized(kind: Kind, layer: Layer, scale: number): Partial<Layer> {
  if (kind === 'texts') return { fontSize: sized((layer as TextLayer).fontSize * scale, SIZES.text) };
  if (kind === 'shapes') return { size: sized((layer as ShapeLayer).size * scale, SIZES.shape) };
  const { w, h } = layer as ImageLayer;
  // Both sides keep to the limits, so that the proportions stay.
  const [least, most] = [SIZES.image[0] / Math.min(w, h), SIZES.image[1] / Math.max(w, h)];
  const share = within(Math.min(1, least), scale, Math.max(1, most));
  return { w: Math.round(w * share), h: Math.round(h * share) };
}
