import { options } from 'preact';
import { state } from '../core/state';
import { rowPicture } from '../data/pictures';
import { DEFAULT_AVATAR } from './sleeve';
import { unknownArtist } from './unknown-artist';

/** The picture to show for a stored one. Careers store `DEFAULT_AVATAR` for every artist without a photo. */
export const shownPicture = (picture: string): string =>
  picture === DEFAULT_AVATAR ? unknownArtist(state) : picture;

interface PictureProps {
  src?: unknown;
  style?: { width?: string; background?: string };
  loading?: string;
  decoding?: string;
}

/** Pictures up to this size in pixels count as part of a row. */
const LARGEST = 60;

/**
 * Replaces the pictures of all `img` elements by what should be shown: a small version inside rows.
 * Small versions and their colours are available at once. Call this once, at the start.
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
  if (props.src === DEFAULT_AVATAR) {
    props.src = shownPicture(props.src);
    return;
  }
  const { width } = props.style ?? {};
  const isInRow = width?.endsWith('px') && Number.parseFloat(width) <= LARGEST;
  const small = rowPicture(props.src);
  if (small && !isInRow) {
    // Shows the small version until the large one has loaded.
    props.style = { ...props.style, background: `url("${small.src}") center / cover, ${small.tone}` };
    return;
  }
  if (!small) return;
  props.src = small.src;
  props.style = { ...props.style, background: small.tone };
  props.loading = 'eager';
  props.decoding = 'sync';
}
