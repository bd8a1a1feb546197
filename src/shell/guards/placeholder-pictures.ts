import { options } from 'preact';
import { FALLBACK_COVER } from '../../ui/cover';

/** Older careers contain addresses of a service that drew initials on coloured squares. The game draws these itself. */
const PLACEHOLDER = /^https?:\/\/initials\.invalid\//i;

export const isPlaceholderPicture = (address: string): boolean => PLACEHOLDER.test(address);

export function replacePlaceholderPictures(): void {
  const before = options.vnode;
  options.vnode = (node) => {
    if (node.type === 'img') {
      const props = node.props as { src?: unknown };
      if (typeof props.src === 'string' && isPlaceholderPicture(props.src)) props.src = FALLBACK_COVER;
    }
    before?.(node);
  };
}
