type Axis = 'x' | 'y';

/** Whether there is more to see in this direction than fits. */
export function scrolls(element: Element, axis: Axis): boolean {
  const { overflowX, overflowY } = getComputedStyle(element);
  return axis === 'x'
    ? element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX)
    : element.scrollHeight > element.clientHeight && /auto|scroll/.test(overflowY);
}

/** The nearest element around this one, or this one itself, that scrolls up and down. */
export function pageAround(element: Element | null): Element | null {
  let around = element;
  while (around && !scrolls(around, 'y')) around = around.parentElement;
  return around;
}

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
