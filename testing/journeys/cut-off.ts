import type { Page } from '@playwright/test';

/** Texts on the screen that the player can't read to the end, and nothing says so. */
export const cutOff = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    /** Lines reach a little over their box, and half a letter's edge is not missed. */
    const SLACK = 3;
    const faults: string[] = [];
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const text = texts.currentNode.textContent?.trim();
      const holder = texts.currentNode.parentElement;
      if (!text || !holder?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
      const range = document.createRange();
      range.selectNodeContents(texts.currentNode);
      const fault = faultOf(range.getBoundingClientRect(), holder);
      if (fault) faults.push(`“${text}” ${fault} (${holder.className || holder.parentElement?.className})`);
    }
    return faults;

    function faultOf(at: DOMRect, holder: Element): string | undefined {
      for (let around: Element | null = holder; around; around = around.parentElement) {
        const { overflowX, overflowY, textOverflow, webkitLineClamp } = getComputedStyle(around);
        const box = around.getBoundingClientRect();
        // Only for those who have the page read to them.
        if (box.width < 2 || box.height < 2) return;
        // An ellipsis says that there is more.
        if (textOverflow === 'ellipsis' || webkitLineClamp !== 'none') return;
        const isBeside = at.right > box.right + SLACK || at.left < box.left - SLACK;
        // What scrolls can be brought in. But nobody looks beside a page that scrolls down.
        if (/auto|scroll/.test(overflowX)) {
          const scrollsDown =
            /auto|scroll/.test(overflowY) && around.scrollHeight > around.clientHeight + SLACK;
          return isBeside && scrollsDown ? 'stands beside its page' : undefined;
        }
        // What finds no room at all was left out on purpose.
        if (overflowY !== 'visible' && (at.top > box.bottom - SLACK || at.bottom < box.top + SLACK)) return;
        if (overflowX !== 'visible' && isBeside) return 'is cut off at the side';
        if (/auto|scroll/.test(overflowY)) return;
        const isBelow = at.bottom > box.bottom + SLACK || at.top < box.top - SLACK;
        if (overflowY !== 'visible' && isBelow) return 'is cut off below';
      }
      return at.right > innerWidth + SLACK ? 'goes over the edge' : undefined;
    }
  });
