import type axe from 'axe-core';
import { cutOff } from './cut-off';
import { unmarked } from './unmarked';

/** What keeps somebody from reading the page as it is now, or from using it with a screen reader. */
export const allFaults = (): Promise<string[]> =>
  atOnce(async () => [
    ...cutOff(),
    ...unmarked(),
    ...unknownIcons(),
    ...unnamedFields(),
    ...(await seriousFaults()),
  ]);

export const cutOffTexts = (): Promise<string[]> => atOnce(async () => cutOff());

/**
 * Shows the page while these checks look at it, without the shields against double taps, which nobody sees. They end
 * before the browser could draw it, which would take longer than they do.
 */
async function atOnce(check: () => Promise<string[]>): Promise<string[]> {
  const { style } = document.documentElement;
  const wait = window.setTimeout;
  window.setTimeout = ((act: () => void) => queueMicrotask(act)) as never;
  style.opacity = '1';
  const unshielded = new CSSStyleSheet();
  unshielded.replaceSync('.tap-shield { visibility: hidden !important; }');
  document.adoptedStyleSheets.push(unshielded);
  try {
    return await check();
  } finally {
    style.opacity = '';
    document.adoptedStyleSheets.pop();
    window.setTimeout = wait;
  }
}

/**
 * The build looks for icon names in the game's files. These names were put together at run time, so the build couldn't
 * find them.
 */
const unknownIcons = (): string[] =>
  [...document.querySelectorAll('.fas, .far')]
    .filter((icon) => !getComputedStyle(icon).getPropertyValue('--fa'))
    .map(({ className }) => `the icon font has no "${className}"`);

/** Fields whose label is empty. Browsers then don't read out the placeholder either, although axe takes it for a name. */
const unnamedFields = (): string[] =>
  [...document.querySelectorAll<HTMLInputElement>('input, textarea, select')]
    .filter((field) => !field.ariaLabel && field.checkVisibility())
    .filter(({ labels }) => labels?.length && ![...labels].some(saysSomething))
    .map(({ outerHTML }) => `a field has an empty label (${outerHTML.slice(0, 120)})`);

/** What can be chosen in a label's own list is no name for it. */
const saysSomething = (label: Element): boolean =>
  [...label.childNodes].some(
    (part) => part.textContent?.trim() && !(part instanceof Element && part.matches('select, textarea')),
  );

/** Faults that keep people from using this screen with a screen reader, or that make its contrasts too weak. */
async function seriousFaults(): Promise<string[]> {
  const { axe: readers } = window as { axe?: typeof axe };
  if (!readers) return [];
  const { violations } = await readers.run({ resultTypes: ['violations'], preload: false });
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}
