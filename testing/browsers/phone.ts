import { writeFile } from 'node:fs/promises';
import { test as everyTest, expect } from '@playwright/test';
import { lookFirst } from '../journeys/journey';
import { type Browser, type Command, openFirefox, openWebKit } from './webdriver';

/** A phone that plays the game in WebKit or Firefox. */
export const test = everyTest.extend<{ phone: Phone }>({
  phone: async ({ browserName, baseURL }, use, info) => {
    const browser = await (browserName === 'firefox' ? openFirefox() : openWebKit());
    try {
      await browser.send('resize', { width: 390, height: 844 });
      const phone = phoneWith(browser, baseURL!);
      await use(phone);
      if (info.status !== info.expectedStatus) {
        await writeFile(info.outputPath('screen.png'), await phone.photograph(), 'base64');
      }
    } finally {
      await browser.close();
    }
  },
});

export type Phone = ReturnType<typeof phoneWith>;

function phoneWith(browser: Browser, address: string) {
  /** Runs in the page, and can return one of its elements. */
  async function evaluate<Given, Answer>(
    work: (given: Given) => Answer,
    given?: Given,
  ): Promise<Awaited<Answer>> {
    // Firefox keeps the scripts of a driver apart from the page's own, unless the page itself reads them.
    const script = `const tell = arguments[arguments.length - 1];
      window.eval(${JSON.stringify(`(async (given) => (${work})(given))`)})(${JSON.stringify(given)})
        .then((answer) => tell({ answer }), (fault) => tell({ fault: String(fault) }));`;
    type Told = { answer: Awaited<Answer>; fault?: string };
    const { answer, fault } = await browser.send<Told>('run', { script, args: [] });
    if (fault) throw new Error(fault);
    return answer;
  }

  /** Waits until the control can be used: for it to come, and for others to make way. */
  const use = (kind: string, name: string, command: Command, given?: object): Promise<void> =>
    expect(async () => {
      await evaluate(lookFirst);
      const [id] = Object.values(await evaluate(findControl, [kind, name] as const));
      await browser.send(command, { id, ...given });
    }).toPass({ timeout: 30_000 });

  const tab = () => browser.send<string>('tab');
  const goToTab = (handle: string) => browser.send<null>('goToTab', { handle });
  const openTab = async () => {
    const { handle } = await browser.send<{ handle: string }>('openTab', { type: 'window' });
    await goToTab(handle);
  };

  return {
    evaluate,
    /** A picture as text, in Base64. */
    photograph: () => browser.send<string>('photograph'),
    open: (path = '/') => browser.send<null>('open', { url: new URL(path, address).href }),
    /** Taps a button, tab or link with this label, or with one that contains it. */
    tap: (name: string) => use('button, [role="tab"], [role="button"], a', name, 'tap'),
    /** Replaces what the field says. The keyboard stays open. */
    type: (field: string, text: string) => use('input, textarea', field, 'type', { text }),
    /** What phones do when the player swipes from the edge. */
    back: () => browser.send<null>('back'),
    tab,
    goToTab,
    /** Opens a tab and goes there. */
    openTab,
    /** The game must be opened again afterwards. */
    async closeTab(): Promise<void> {
      const old = await tab();
      await openTab();
      const next = await tab();
      await goToTab(old);
      await browser.send('closeTab');
      await goToTab(next);
    },
    /** Waits until this text can be read on the screen. */
    reads: (text: string) => expect.poll(() => evaluate(textOnScreen)).toContain(text),
  };
}

// biome-ignore lint/performance/useDomNodeTextContent: it leaves out what is hidden
const textOnScreen = (): string => document.body.innerText;

function findControl([kind, name]: readonly [string, string]): Element {
  const label = (element: Element): string => {
    const { labels, textContent, title } = element as HTMLInputElement;
    const said = element.getAttribute('aria-label') ?? labels?.[0]?.textContent ?? textContent;
    return (said?.trim() || title || '').toLowerCase();
  };
  // A new level is celebrated over any screen.
  document.querySelector<HTMLElement>('#lvlup-overlay button')?.click();
  const wanted = name.toLowerCase();
  const usable = [...document.querySelectorAll(kind)].filter(
    (element) => element.checkVisibility() && !element.closest('[inert]'),
  );
  const found =
    usable.find((element) => label(element) === wanted) ??
    usable.find((element) => label(element).includes(wanted));
  if (!found) throw new Error(`"${name}" isn't among ${usable.map(label).join(' | ')}`);
  if (found instanceof HTMLInputElement || found instanceof HTMLTextAreaElement) {
    found.focus();
    found.select();
  }
  return found;
}
