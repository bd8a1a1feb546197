type Axis = 'x' | 'y';

/** Whether it would scroll in this direction if there were more to see than fits. */
function mayScroll(element: Element, axis: Axis): boolean {
  const { overflowX, overflowY } = getComputedStyle(element);
  return /auto|scroll/.test(axis === 'x' ? overflowX : overflowY);
}

/** Whether there is more to see in this direction than fits. */
const scrolls = (element: Element, axis: Axis): boolean =>
  (axis === 'x' ? element.scrollWidth > element.clientWidth : element.scrollHeight > element.clientHeight) &&
  mayScroll(element, axis);

function nearest(element: Element | null, isIt: (around: Element) => boolean): Element | null {
  let around = element;
  while (around && !isIt(around)) around = around.parentElement;
  return around;
}

/** The nearest element around this one, or this one itself, that scrolls up and down now. */
export const pageAround = (element: Element | null): Element | null =>
  nearest(element, (around) => scrolls(around, 'y'));

/** What the element scrolls with, even if there isn't enough to scroll yet. */
export const scrollerOf = (element: Element): Element =>
  nearest(element.parentElement, (around) => mayScroll(around, 'y')) ?? element.ownerDocument.documentElement;

/** The nearest row around this element that scrolls sideways. Pages that lie side by side are no row. */
export function rowAround(element: Element | null): Element | null {
  let around = element;
  while (around && !scrolls(around, 'x')) {
    if (scrolls(around, 'y')) return null;
    around = around.parentElement;
  }
  const isWhole = around?.firstElementChild?.clientWidth === around?.clientWidth;
  return isWhole ? null : around;
}

/** Scrolls a row sideways until this part of it is in the middle. The page itself stays where it is. */
export function showInMiddle(part: Element, row: Element, behavior?: ScrollBehavior): void {
  row.scrollBy({ left: middleOf(part) - middleOf(row), behavior });
}

function middleOf(element: Element): number {
  const { left, width } = element.getBoundingClientRect();
  return left + width / 2;
}
