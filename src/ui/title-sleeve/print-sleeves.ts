import { options } from 'preact';
import { titleOnCover } from '../../core/letter-picture';
import { titleSleeve } from './title-sleeve';

/** A picture as screens show it: records of works without a chosen cover keep their title alone. */
export function shownPicture(picture: string): string {
  const title = titleOnCover(picture);
  return title === undefined ? picture : titleSleeve(title);
}

/** Whatever screen shows such a cover shows the sleeve. Call it once. */
export function printSleeves(): void {
  const before = options.vnode;
  options.vnode = (node) => {
    if (node.type === 'img') {
      const props = node.props as { src?: unknown };
      if (typeof props.src === 'string') props.src = shownPicture(props.src);
    }
    before?.(node);
  };
}
