/**
 * Keyboards and screen readers go on from where the focus is. When that element disappears, a browser begins at the top of
 * the page again, and the player has lost their place. So the game remembers where they were, and hands the focus to what is
 * nearest. `shell/guards/keep-focus.ts` watches for it.
 *
 * What a screen does for these players: it opens with its `h1`, which is read out (`sr-only` if nobody needs to see it), and
 * the next step of a wizard with its title (`useFocusOnStep`). A button that has nothing more to do keeps the focus
 * (`untilEnd`), and buttons that say the same in each row tell what they are `About`. What changes without being pressed
 * gets an `aria-live`, a list in which rows can be moved a `NewPlace`, and a design a `HistoryButton` for undo. After each
 * press, every journey checks that the focus is on something that has a name.
 */

/** Views, pages and cards. They can take the focus, but no key leads to them. */
const AREA = ':is(section, div, nav)[tabindex="-1"]';
const CONTROL = ':is(a, button, input, select, textarea, summary, canvas[tabindex])';
/** On a phone, the focus would open their keyboard. */
const TYPED_INTO = 'textarea, select, input:not([type=range], [type=checkbox], [type=radio])';

interface Step {
  element: HTMLElement;
  /** What the control is called. */
  name?: string;
  /** Its neighbours, which may still be there when it has gone. */
  before: Element | null;
  after: Element | null;
}

/** A control, and everything that it stands in, from the inside out. */
export type Spot = readonly Step[];

/** Where the player is: the control that they have used last. iPhones don't give it the focus when it is tapped. */
let here: Spot = [];
/** Since then, a title has been read out in its place. */
let hasGoneOn = false;
/** An area that has the focus because it had no title yet. */
let untitled: HTMLElement | null = null;

/** Whether the player uses a finger or a mouse, not keys. */
let isByPointer = false;

export const usesPointer = (): boolean => isByPointer;
export function setPointer(page: Document, isOn: boolean): void {
  isByPointer = isOn;
  page.documentElement.classList.toggle('by-pointer', isOn);
}

export const whereFocusIs = (): Spot => here;

/** What the player is changing something with. It has no name while a finger moves a picture. */
let tool: string | undefined;
export const toolInHand = (): string | undefined => tool;

export function takeInHand(target: Element): void {
  const control = target.closest<HTMLElement>(CONTROL);
  tool = control ? nameOf(control) : undefined;
}

export function rememberFocus(target: Element): void {
  const way: Step[] = [];
  for (let element = target.closest<HTMLElement>(CONTROL); element; element = element.parentElement)
    way.push({ element, before: element.previousElementSibling, after: element.nextElementSibling });
  if (way.length === 0) return;
  way[0]!.name = nameOf(way[0]!.element) || undefined;
  tool = way[0]!.name;
  here = way;
  hasGoneOn = false;
}

/**
 * Moves the focus into a view or page, unless it is still in reach: to where the player left it, or to its title. What they
 * have just pressed may still be there, too, such as a tab of the main bar.
 */
export function enterArea(area: HTMLElement, left: Spot = []): void {
  const focused = area.ownerDocument.activeElement;
  if (focused !== area.ownerDocument.body && staysInReach(focused)) return;
  const pressed = here[0]?.element;
  const isStill = pressed && staysInReach(pressed);
  const heir = isStill ? pressed : heirOf(left);
  // The header above all areas belongs to each of them. The tab that led away from here would name another place.
  const isElsewhere = !area.contains(heir ?? null) && heir?.closest(isStill ? AREA : `nav, ${AREA}`);
  if (heir && mayTakeFocus(heir) && !isElsewhere) giveFocus(heir);
  else beginAt(area);
}

/**
 * Moves the focus to the title of a step that has just begun. `last` is what the screen was called before, and nothing if it
 * has only opened. Returns what it is called now.
 */
export function enterStep(panel: HTMLElement, last: string | undefined): string {
  const screen = panel.closest<HTMLElement>(AREA) ?? panel;
  const name = screen.querySelector('h1')?.textContent ?? '';
  const pressed = here[0]?.element;
  // Tabs say themselves which step is chosen.
  const isOnTab = pressed?.matches('[role=tab]') && isInReach(pressed);
  // Some screens have the same title during all steps.
  if (last !== undefined && !isOnTab && isInReach(panel)) beginAt(name === last ? panel : screen);
  return name;
}

/** The arrow above the pages of an app stays, too, but whoever pressed it wants to go on with what it led back to. */
const staysInReach = (element: Element | null): boolean =>
  isInReach(element) && !element!.matches('.way-back');

/** Moves the focus back to this spot. If its control has gone, whatever is nearest takes it. */
export function returnFocus(spot: Spot, page: Document, isBack = true): void {
  const heir = heirOf(spot, isBack);
  if (heir) {
    giveFocus(heir);
    return;
  }
  const front = [...page.querySelectorAll<HTMLElement>(AREA)].findLast(isInReach);
  if (front) beginAt(front);
}

/** Hands the focus on if what had it has gone, and to the title of a screen that was still loading. */
export function mendFocus(page: Document): void {
  const focused = page.activeElement;
  if (untitled && focused === untitled) {
    beginAt(untitled);
    return;
  }
  const control = here[0]?.element;
  const isLost = focused === page.body || here.some(({ element }) => element === focused);
  if (control && control !== focused && isLost && !isInReach(control)) returnFocus(here, page, hasGoneOn);
}

/**
 * Brings the player to another part of the page, unless something lies in front of it. Whoever can't see it scroll goes on
 * from there, too. In the middle, neither a notice nor the phone's keyboard covers it.
 */
export function leadTo(part: HTMLElement, behavior: ScrollBehavior = 'smooth'): void {
  if (!isInReach(part)) return;
  part.scrollIntoView({ block: 'center', behavior });
  const stop = part.matches(CONTROL) ? part : part.querySelector<HTMLElement>(`h1, h2, h3, ${CONTROL}`);
  if (stop) giveFocus(stop);
}

function beginAt(area: HTMLElement): void {
  const find = (kind: string) => [...area.querySelectorAll<HTMLElement>(kind)].find(isTitle);
  const title = find('h1') ?? find('h2, h3');
  untitled = title ? null : area;
  if (area.ownerDocument.activeElement !== area || title) giveFocus(title ?? area);
}

const isTitle = (heading: Element): boolean => Boolean(heading.textContent?.trim()) && isInReach(heading);

/** The title of what stands in the place of something that has gone, or the last one above it. */
function titleNear({ element, before, after }: Step, around: Element): HTMLElement | undefined {
  const titles = [...around.querySelectorAll<HTMLElement>('h1, h2, h3')].filter(isTitle);
  // Only something inside it has gone, and it has no title of its own.
  if (element.isConnected) return titles.findLast((each) => isFollowed(each, element)) ?? titles[0];
  const isAbove = (title: Element) => !after?.isConnected || isFollowed(title, after);
  const isBelow = (title: Element) => !before?.isConnected || isFollowed(before, title);
  return titles.find((each) => isBelow(each) && isAbove(each)) ?? titles.findLast(isAbove) ?? titles[0];
}

/** The page has the second element after the end of the first. */
const isFollowed = (first: Element, second: Element): boolean =>
  first.compareDocumentPosition(second) === first.DOCUMENT_POSITION_FOLLOWING;

function giveFocus(element: HTMLElement): void {
  if (!element.matches(CONTROL)) {
    element.tabIndex = -1;
    hasGoneOn = true;
  }
  element.focus({ preventScroll: true });
}

const nameOf = (control: HTMLElement): string =>
  control.getAttribute('aria-label') ??
  (((control as HTMLInputElement).labels?.[0] ?? control).textContent?.trim() || control.title);

/**
 * In a list, the next row takes the place of one that has gone, and its button that does the same. Elsewhere, the nearest
 * title does, or the button that had opened it. Whoever comes back finds the same control, which may have been drawn anew.
 */
function heirOf(spot: Spot, isBack = true): HTMLElement | undefined {
  const { element: pressed, name } = spot[0] ?? {};
  const sameIn = (area: HTMLElement | undefined) =>
    [...(area?.querySelectorAll<HTMLElement>(CONTROL) ?? [])].find(
      (control) => name === nameOf(control) && isInReach(control),
    );
  for (const [place, step] of spot.entries()) {
    const { element } = step;
    if (isInReach(element)) {
      const heir =
        place === 0
          ? element
          : ((isBack ? sameIn(element) : undefined) ??
            titleNear(spot[place - 1]!, element) ??
            openerOf(step));
      if (heir && mayTakeFocus(heir)) return heir;
    }
    if (element.matches(AREA)) return;
    if (element.isConnected) continue;
    for (const row of rowsInPlaceOf(step)) {
      const control = controlIn(row, controlsOf(element), pressed!);
      if (!control) continue;
      // The row may have gone to another list, and the player with it.
      const area = spot.find((each) => each.element.matches(AREA))?.element;
      return (name !== nameOf(control) && sameIn(area)) || control;
    }
    const opener = openerOf(step);
    if (opener) return opener;
  }
}

/** The button beside a part of the page that opens and closes it. */
const openerOf = ({ before, after }: Step): HTMLElement | undefined =>
  [before, after].find(
    (each): each is HTMLElement => Boolean(each?.matches('[aria-expanded]')) && isInReach(each),
  );

/** The rows that may take the place of one that has gone: the same, drawn anew, or else its neighbours. */
function rowsInPlaceOf({ element, before, after }: Step): Element[] {
  const neighbours = [after, before].filter(
    (each) => each?.isConnected && isAlike(each, element),
  ) as Element[];
  if (neighbours.length === 0) return [];
  const between = after?.isConnected ? after.previousElementSibling : before?.nextElementSibling;
  const isDrawnAnew = between && between !== before && isAlike(between, element);
  return isDrawnAnew ? [between, ...neighbours] : neighbours;
}

const isAlike = (one: Element, other: Element): boolean =>
  one.localName === other.localName && one.classList[0] === other.classList[0];

/** After "Decline", a second press on the same key mustn't accept what comes next. */
function controlIn(row: Element, gone: readonly Element[], pressed: Element): HTMLElement | undefined {
  const controls = controlsOf(row);
  const twin = controls.length === gone.length ? controls[gone.indexOf(pressed)] : undefined;
  return [twin, ...controls].find((each) => each && isInReach(each) && mayTakeFocus(each));
}

const controlsOf = (row: Element): HTMLElement[] =>
  [row as HTMLElement, ...row.querySelectorAll<HTMLElement>(CONTROL)].filter((each) => each.matches(CONTROL));

const mayTakeFocus = (element: HTMLElement): boolean => !element.matches(TYPED_INTO) || !isByPointer;

function isInReach(element: Element | null): boolean {
  if (!element || element.matches(':disabled') || element.closest('[inert], [aria-hidden=true]'))
    return false;
  // A view that is behind keeps its own frame, and only its contents are hidden.
  const shown = element.matches(AREA) ? [...element.children] : [element];
  return shown.some((each) => each.checkVisibility());
}
