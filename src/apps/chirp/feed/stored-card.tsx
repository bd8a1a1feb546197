/*
 * Rebuilds a stored card as Preact elements instead of putting its markup on the page. The string
 * is parsed into a separate document, whose body goes through drawAll and draw, which call each
 * other down the tree. What comes out has listed elements, filtered styles and, for pictures, src
 * and alt; other attributes, such as classes and handlers, are left behind.
 */
import { type ComponentChildren, createElement } from 'preact';
import { useMemo } from 'preact/hooks';

/** What a card may consist of. It may come from somebody else's backup, so nothing else gets on the page. */
const ELEMENTS = new Set(
  'b br div em h1 h2 h3 h4 hr i img li ol p section small span strong table tbody td th thead tr u ul'.split(
    ' ',
  ),
);
const STYLES =
  /^(background(-color)?|border(-\w+)*|color|display|flex(-\w+)*|font-(size|style|weight)|gap|grid-template-\w+|(align|justify)-\w+|letter-spacing|line-height|(margin|padding)(-\w+)*|(min-|max-)?(width|height)|object-fit|opacity|overflow|text-(align|overflow|transform)|white-space)$/;
const UNSAFE_VALUE = /url|expression|javascript|@import|\\/i;
/**
 * Matches the start of the address. Inline pictures pass in four formats, so one that starts with
 * data:image/svg+xml is not drawn.
 */
const OWN_PICTURE = /^(assets\/|data:image\/(png|jpeg|webp|gif);)/;

/** The card of a post from an older career, which stored it as markup. */
export function StoredCard({ markup }: { markup: string }) {
  const content = useMemo(() => {
    const { body } = new DOMParser().parseFromString(markup, 'text/html');
    return drawAll(body);
  }, [markup]);
  return <div class="mt-2 overflow-hidden rounded-[16px]">{content}</div>;
}

const drawAll = (parent: Element): ComponentChildren[] => [...parent.childNodes].map(draw);

function draw(node: ChildNode, key: number): ComponentChildren {
  if (node instanceof Text) return node.data;
  if (!(node instanceof HTMLElement)) return null;
  const name = node.localName;
  // An element outside the list goes together with everything inside it, text included.
  if (!ELEMENTS.has(name)) return null;
  const style = Object.fromEntries(
    [...node.style]
      .map((property) => [property, node.style.getPropertyValue(property)] as const)
      .filter(([property, value]) => STYLES.test(property) && !UNSAFE_VALUE.test(value)),
  );
  if (name !== 'img') return createElement(name, { key, style }, ...drawAll(node));
  const src = node.getAttribute('src') ?? '';
  return OWN_PICTURE.test(src) ? (
    <img key={key} src={src} alt={node.getAttribute('alt') ?? ''} style={style} />
  ) : null;
}
