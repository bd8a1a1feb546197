/**
 * Finds texts that are cut off without any sign of it or stand out of their button, words torn into a column of letters, controls that are only half
 * on the screen, hidden under the button of their row or covered by what hangs out of another one, and pages that can be pushed aside.
 */
export function cutOff(): string[] {
  /** Pixels that may be cut off: lines reach a little over their box, and half a letter's edge isn't missed. */
  const SLACK = 3;
  /** Lower elements are rows that scroll sideways on purpose. */
  const LEAST_PAGE = 240;
  const faults: string[] = [];
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode.textContent?.trim();
    const holder = texts.currentNode.parentElement;
    if (!text || !holder?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) continue;
    const range = document.createRange();
    range.selectNodeContents(texts.currentNode);
    const at = range.getBoundingClientRect();
    const fault =
      isColumn(text, at) && !holder.closest('svg') ? 'is a column of letters' : faultOf(at, holder);
    if (fault) faults.push(`“${text}” ${fault} (${holder.className || holder.parentElement?.className})`);
  }
  for (const control of document.querySelectorAll('button, input, select, textarea')) {
    const at = control.getBoundingClientRect();
    if (at.width < 2 || !control.checkVisibility({ opacityProperty: true, visibilityProperty: true }))
      continue;
    const top = document.elementFromPoint(at.x + at.width / 2, at.y + at.height / 2);
    if (top !== control && top?.matches('.row-button') && rowOf(top)?.contains(control)) {
      faults.push(`${control.ariaLabel || control.textContent} lies under “${top.textContent}”`);
    }
    const thief = whoTakesTapsOn(control, at);
    if (thief)
      faults.push(`${control.ariaLabel || control.textContent} can't be tapped: ${thief} reaches over it`);
    const fault = faultOf(at, control.parentElement!);
    if (fault && !/below/.test(fault))
      faults.push(
        `${control.ariaLabel || control.textContent || control.id} ${fault} (${control.className})`,
      );
  }
  for (const page of document.querySelectorAll('*')) {
    if (page.clientHeight < LEAST_PAGE || !/auto|scroll/.test(getComputedStyle(page).overflowY)) continue;
    const tooWide = page.scrollWidth - page.clientWidth;
    if (tooWide > SLACK && slipsSideways(page))
      faults.push(`The page slides sideways by ${tooWide} pixels (${page.className})`);
  }
  return faults;

  /** Large text beside something that doesn't give way may have no room but for a letter on each line. */
  function isColumn({ length }: string, { width, height }: DOMRect): boolean {
    return length > 6 && height > 4 * width;
  }

  /** A light or a picture that hangs out of another button takes the taps of what it reaches. */
  function whoTakesTapsOn(control: Element, { x, y, width, height }: DOMRect): string | undefined {
    // Nobody taps what lies behind a card.
    if (control.closest('[aria-hidden=true]')) return;
    const [left, top] = [x + width / 2, y + height / 2];
    const front = document.elementFromPoint(left, top)?.closest('button, a, input, select, textarea');
    if (!front || front.contains(control) || control.contains(front)) return;
    const own = front.getBoundingClientRect();
    const isOutside = left < own.left || left > own.right || top < own.top || top > own.bottom;
    // What scrolls below a bar or a card can be scrolled out again.
    if (isOutside && scrollerOf(control) === scrollerOf(front)) return front.ariaLabel || front.textContent;
  }

  /** A dock that stays while the page scrolls belongs to another layer, too. */
  function scrollerOf({ parentElement: around }: Element): Element | null {
    if (!around) return around;
    const { overflowY, position } = getComputedStyle(around);
    return /auto|scroll/.test(overflowY) || position === 'sticky' ? around : scrollerOf(around);
  }

  /** The row reaches as far as the area in which its button is placed. */
  function rowOf(button: Element): Element | null {
    return (button as HTMLElement).offsetParent;
  }

  /**
   * Pages that scroll down can also be moved sideways if something is slightly too wide. Nobody looks there, so that
   * counts as cut off.
   */
  function slipsSideways({ scrollWidth, clientWidth }: Element): boolean {
    return scrollWidth < 1.25 * clientWidth;
  }

  function faultOf(at: DOMRect, holder: Element): string | undefined {
    for (let around: Element | null = holder; around; around = around.parentElement) {
      const { overflowX, overflowY, textOverflow, webkitLineClamp } = getComputedStyle(around);
      const box = around.getBoundingClientRect();
      // Tiny elements are only there for screen readers.
      if (box.width < 2 || box.height < 2) return;
      const scrollsDown = /auto|scroll/.test(overflowY);
      const isPage = scrollsDown && around.clientHeight >= LEAST_PAGE;
      // An ellipsis shows that there is more, and a row that scrolls sideways can be moved.
      if (textOverflow === 'ellipsis' || webkitLineClamp !== 'none') return;
      if (/auto|scroll/.test(overflowX) && !(isPage && slipsSideways(around))) return;
      // Elements that don't fit at all were hidden on purpose.
      if (overflowY !== 'visible' && (at.top > box.bottom - SLACK || at.bottom < box.top + SLACK)) return;
      const isBeside = at.right > box.right + SLACK || at.left < box.left - SLACK;
      if (overflowX !== 'visible' && isBeside) return 'is cut off at the side';
      if (around.matches('button') && isBeside && !holder.closest('svg')) return 'is wider than its button';
      if (scrollsDown) return;
      const isBelow = at.bottom > box.bottom + SLACK || at.top < box.top - SLACK;
      if (overflowY !== 'visible' && isBelow) return 'is cut off below';
    }
    return at.right > innerWidth + SLACK ? 'goes over the edge' : undefined;
  }
}
