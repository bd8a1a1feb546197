import { pick } from '../../../core/chance';
import { nextId } from '../../../core/ids';
import { showToast } from '../../../core/page';
import { careerMemory } from '../../../core/this-career';
import {
  type CoverDesign,
  draft,
  EDGE,
  NEW_IMAGE,
  NEW_SHAPE,
  NEW_TEXT,
  type ShapeKind,
  type TextLayer,
} from './design';
import { changeDesign } from './history';
import { fontPreset } from './paint/fonts';
import { type Chosen, choose, chosen, type Kind, type Layer } from './selection';
import { SHAPE_COLORS } from './style.data';

/** Whether the player is looking through the artwork of the game. */
export const isArtworkOpen = careerMemory(() => false);

const withLayer = (design: CoverDesign, { kind, id }: Chosen, fields: Partial<Layer>) => ({
  [kind]: design[kind].map((layer) => (layer.id === id ? { ...layer, ...fields } : layer)),
});

export function changeLayer(which: Chosen, fields: Partial<Layer>): void {
  if (draft.value) changeDesign(withLayer(draft.value, which, fields));
}

/** Follows the finger. The whole way is one step, which began with the touch. */
export function dragLayer(which: Chosen, x: number, y: number): void {
  if (draft.value) draft.change(withLayer(draft.value, which, { x, y }));
}

/** `swatch` is the name of a gradient that the player has chosen from the list. */
export const fillBackground = (bgType: 'solid' | 'gradient', bg: string, swatch?: string): void =>
  changeDesign({ bgType, bg, bgImage: undefined, swatch });

function addLayer<K extends Kind>(kind: K, fields: Omit<Layer<K>, 'id'>): number {
  const id = nextId();
  changeDesign({ [kind]: [...(draft.value?.[kind] ?? []), { ...fields, id }] });
  return id;
}

export const addText = (): void => choose('texts', addLayer('texts', NEW_TEXT));

export const addShape = (type: ShapeKind): void =>
  choose('shapes', addLayer('shapes', { ...NEW_SHAPE, type, color: pick(SHAPE_COLORS)! }));

/** Adds a picture: a data URL, or the path of a stock picture. */
export const addImage = (src: string): void => choose('images', addLayer('images', { ...NEW_IMAGE, src }));

export function removeLayer({ kind, id }: Chosen): void {
  const design = draft.value;
  if (!design) return;
  changeDesign({ [kind]: (design[kind] as Layer[]).filter((layer) => layer.id !== id) });
  chosen.set(null);
}

const NUDGE = 24;
const FARTHEST = 560;

/** A copy lies a little lower and further right. */
const besides = (at: number): number => Math.min(FARTHEST, (at || EDGE / 2) + NUDGE);

export function duplicateChosen(): void {
  const which = chosen.value;
  if (!which) {
    showToast('Select a Layer', 'Tap a text, image, or shape first.', 'info');
    return;
  }
  const { kind, id } = which;
  const layer = (draft.value?.[kind] as Layer[] | undefined)?.find((each) => each.id === id);
  if (!layer) return;
  chosen.set({ kind, id: addLayer(kind, { ...layer, x: besides(layer.x), y: besides(layer.y) }) });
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
