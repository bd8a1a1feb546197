import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import type { CoverDesign, ShapeLayer, TextLayer } from './design';
import type { Kind, Layer } from './selection';

/** What a layer is called: a text by its words, and everything else by its place among its kind. Call it while you draw. */
export function layerName(design: CoverDesign, kind: Kind, layer: Layer): string {
  const number = (design[kind] as Layer[]).indexOf(layer) + 1;
  if (kind === 'texts') return (layer as TextLayer).text || drawn`Text ${number}`;
  return kind === 'images' ? drawn`Image ${number}` : inLanguage(`${(layer as ShapeLayer).type} ${number}`);
}
