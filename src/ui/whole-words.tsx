import type { ComponentChildren, CSSProperties } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { inLanguage } from '../i18n/in-language';

interface WholeWordsProps {
  class?: string;
  style?: CSSProperties;
  children: ComponentChildren;
}

/**
 * Large text that may have several lines. Names go through `asNamed` first. If a word is wider than its room, the letters shrink until it fits.
 */
export function WholeWords({ class: classes = '', style, children }: WholeWordsProps) {
  const text = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => fitSoon(text.current!));
  return (
    <span ref={text} dir="auto" class={`whole-words ${classes}`} style={style}>
      {typeof children === 'string' ? (
        <span dir="auto">{inLanguage(children)}</span>
      ) : (
        <span>{children}</span>
      )}
    </span>
  );
}

/** New texts, until the screen they are on is complete. */
const waiting = new Set<HTMLElement>();

function fitSoon(text: HTMLElement): void {
  if (waiting.size === 0) queueMicrotask(fitAll);
  waiting.add(text);
}

function fitAll(): void {
  const texts = [...waiting];
  waiting.clear();
  shrink(texts);
  if (document.fonts.status === 'loading') void document.fonts.ready.then(() => shrink(texts));
}

const MEASURED = {
  position: 'absolute',
  maxWidth: 'none',
  overflowWrap: 'normal',
  visibility: 'hidden',
  animation: 'none',
};

/**
 * Measures copies, because the texts themselves may be moving or growing. All are measured at once: the browser lays out
 * the whole screen anew whenever something is measured after a change.
 */
function shrink(texts: readonly HTMLElement[]): void {
  for (const text of texts) text.style.removeProperty('--fits');
  const doubtful = texts
    .map((text) => ({ text, room: text.clientWidth }))
    .filter(({ text, room }) => !surelyFits(text, room));
  const copies = doubtful.map(({ text, room }) => {
    const copy = text.cloneNode(true) as HTMLElement;
    Object.assign(copy.style, MEASURED, { width: `${room}px` });
    text.after(copy);
    return copy;
  });
  const widths = copies.map(({ scrollWidth }) => scrollWidth);
  for (const [at, { text, room }] of doubtful.entries()) {
    copies[at]!.remove();
    if (widths[at]! > room) text.style.setProperty('--fits', String(room / (widths[at]! + 1)));
  }
}

/** Whether even the widest letters would leave room for each word. Most texts need no copy then. */
function surelyFits(text: HTMLElement, room: number): boolean {
  if (text.firstElementChild?.childElementCount) return false;
  // biome-ignore lint/performance/useDomNodeTextContent: only this text has the capitals that a style sheet makes.
  const most = Math.max(...text.innerText.split(/\s/).map(widestOf));
  return most * Number.parseFloat(getComputedStyle(text).fontSize) <= room;
}

/** More than a word can take up in any style of the game's letters, in ems. Most small letters are narrower. */
const widestOf = (word: string): number =>
  1.6 * word.length - 0.75 * (word.match(/[a-ln-vx-z]/g)?.length ?? 0);
