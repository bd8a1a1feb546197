import type { Page } from '@playwright/test';

/**
 * Texts that the player can't read to the end, and nothing says so; controls that are only half on the screen, or that lie
 * under the button of their row.
 */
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
    for (const control of document.querySelectorAll('button, input, select, textarea')) {
      const at = control.getBoundingClientRect();
      if (at.width < 2 || !control.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
        continue;
      const [top] = document
        .elementsFromPoint(at.x + at.width / 2, at.y + at.height / 2)
        .filter((each) => !each.matches('.tap-shield'));
      if (top !== control && top?.matches('.row-button') && rowOf(top)?.contains(control)) {
        faults.push(`${control.ariaLabel || control.textContent} lies under “${top.textContent}”`);
      }
      const fault = faultOf(at, control.parentElement!);
      if (fault && !/below/.test(fault))
        faults.push(
          `${control.ariaLabel || control.textContent || control.id} ${fault} (${control.className})`,
        );
    }
    return faults;

    /** As far as its button reaches. */
    function rowOf(button: Element): Element | null {
      return (button as HTMLElement).offsetParent;
    }

    /** A page that scrolls down gives way to the side too where something is a little too wide; nobody looks there. */
    function slipsSideways({ scrollWidth, clientWidth }: Element): boolean {
      return scrollWidth < 1.25 * clientWidth;
    }

    function faultOf(at: DOMRect, holder: Element): string | undefined {
      for (let around: Element | null = holder; around; around = around.parentElement) {
        const { overflowX, overflowY, textOverflow, webkitLineClamp } = getComputedStyle(around);
        const box = around.getBoundingClientRect();
        // Only for those who have the page read to them.
        if (box.width < 2 || box.height < 2) return;
        const scrollsDown = /auto|scroll/.test(overflowY);
        // An ellipsis says that there is more, and a shelf can be brought in.
        if (textOverflow === 'ellipsis' || webkitLineClamp !== 'none') return;
        if (/auto|scroll/.test(overflowX) && !(scrollsDown && slipsSideways(around))) return;
        // What finds no room at all was left out on purpose.
        if (overflowY !== 'visible' && (at.top > box.bottom - SLACK || at.bottom < box.top + SLACK)) return;
        const isBeside = at.right > box.right + SLACK || at.left < box.left - SLACK;
        if (overflowX !== 'visible' && isBeside) return 'is cut off at the side';
        if (scrollsDown) return;
        const isBelow = at.bottom > box.bottom + SLACK || at.top < box.top - SLACK;
        if (overflowY !== 'visible' && isBelow) return 'is cut off below';
      }
      return at.right > innerWidth + SLACK ? 'goes over the edge' : undefined;
    }
  });
