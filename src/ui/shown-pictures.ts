import { options } from 'preact';
import { titleOnCover } from '../core/letter-picture';
import { rowPicture } from '../data/pictures';
import { groundOf, titleSleeve } from './title-sleeve/title-sleeve';

/** A picture as screens show it: works for which nobody chose a cover keep their title alone. */
export function shownPicture(picture: string): string {
  const title = titleOnCover(picture);
  return title === undefined ? picture : titleSleeve(title);
}

interface PictureProps {
  src?: unknown;
  style?: { width?: string; background?: string };
  loading?: string;
  decoding?: string;
}

/** Of a picture in a row, in pixels. */
const LARGEST = 60;

/**
 * Records name pictures, and whatever screen shows them, this decides how: as a sleeve, or in a row as the small one.
 * Both are there at once, and their colours even before. Call it once.
 */
export function showPictures(): void {
  const before = options.vnode;
  options.vnode = (node) => {
    if (node.type === 'img') settle(node.props as PictureProps);
    before?.(node);
  };
}

function settle(props: PictureProps): void {
  if (typeof props.src !== 'string') return;
  const { width } = props.style ?? {};
  const isInRow = width?.endsWith('px') && Number.parseFloat(width) <= LARGEST;
  const small = rowPicture(props.src);
  if (small && !isInRow) {
    // Until the large one has come, the small one stands in its place.
    props.style = { ...props.style, background: `url("${small.src}") center / cover, ${small.tone}` };
    return;
  }
  const quick = small ?? sleeveFor(props.src);
  if (!quick) return;
  props.src = quick.src;
  props.style = { ...props.style, background: quick.tone };
  props.loading = 'eager';
  props.decoding = 'sync';
}

function sleeveFor(picture: string): { src: string; tone: string } | null {
  const src = shownPicture(picture);
  return src === picture ? null : { src, tone: groundOf(src) };
}
