import { Fragment, options, type VNode } from 'preact';
import { inLanguage } from './in-language';

/** Attributes that people read or hear. */
const READ = ['placeholder', 'aria-label', 'aria-valuetext', 'title', 'alt'] as const;
/** `text` stands on covers and products, where the artist's own words are printed. */
const UNREAD = new Set(['bdi', 'script', 'style', 'textarea', 'option', 'text']);

type Drawn = Record<string, unknown>;

/** What somebody has typed is marked with its own direction, because it may be in any language. */
const isTyped = (type: string, props: Drawn): boolean =>
  UNREAD.has(type) || props.dir === 'auto' || props.translate === false;

const isText = (child: unknown): child is string | number =>
  typeof child === 'string' || typeof child === 'number';

/** Texts and figures that stand beside each other are one text: "12" and " songs". The others keep their places. */
function translated(children: unknown): unknown {
  if (isText(children)) return inLanguage(String(children));
  if (!Array.isArray(children) || !children.some(isText)) return children;
  const next: unknown[] = [...children];
  for (let place = 0; place < next.length; place++) {
    if (!isText(next[place])) continue;
    let end = place + 1;
    while (end < next.length && isText(next[end])) end++;
    next[place] = inLanguage(next.slice(place, end).join(''));
    next.fill(null, place + 1, end);
    place = end;
  }
  return next;
}

function translate({ type, props }: VNode): void {
  if (type === Fragment) {
    const drawn = props as Drawn;
    if ('children' in drawn) drawn.children = translated(drawn.children);
    return;
  }
  if (typeof type !== 'string') return;
  const drawn = props as Drawn;
  for (const name of READ) {
    if (typeof drawn[name] === 'string') drawn[name] = inLanguage(drawn[name]);
  }
  if ('children' in drawn && !isTyped(type, drawn)) drawn.children = translated(drawn.children);
}

let isTranslated = false;

// Others hook in here, too, before this and after it.
const before = options.vnode;
options.vnode = (vnode) => {
  if (isTranslated) translate(vnode);
  before?.(vnode);
};

/** English is drawn as it is written, so it costs nothing. */
export function translateWhatIsDrawn(isOn: boolean): void {
  isTranslated = isOn;
}
