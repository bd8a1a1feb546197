/** What a notice should rather not hide, and how much each pixel of it counts. Nested elements count together. */
const KEPT_FREE: readonly (readonly [selector: string, weight: number])[] = [
  ['.main-button, .thumb-dock > *, nav', 30],
  ['h1, h2, h3, .figure', 6],
  ['canvas, img, svg, [role="img"]', 5],
  ['button, a, input, textarea', 4],
  ['p, li, dt, dd', 1],
];

/** How far above the lower edge a notice may stand, in pixels. */
const [LOWEST, HIGHEST, STEP] = [8, 240, 4];

/**
 * Finds the place where a notice hides the least, because what the player has just made or wants to tap next is
 * different on every screen. It is either below the top bar or near the lower edge. Returns the distance from the top of
 * the phone.
 */
export function placeForNotice(phone: HTMLElement, belowBar: number, height: number): number {
  const frame = phone.getBoundingClientRect();
  const places = [belowBar];
  for (let above = LOWEST; above <= HIGHEST; above += STEP) places.push(frame.height - height - above);

  const hidden = places.map(() => 0);
  const front = inFront(phone, frame);
  const docked = [...front.querySelectorAll('.thumb-dock > *')].find((button) => button.checkVisibility());
  const fadesAt = docked?.getBoundingClientRect().top ?? frame.bottom;
  for (const [selector, weight] of KEPT_FREE) {
    for (const element of front.querySelectorAll(selector)) {
      if (!element.checkVisibility()) continue;
      const { top, bottom: end, width } = element.getBoundingClientRect();
      // Lists fade out behind the button above the bottom bar.
      const bottom = element.closest('.thumb-dock, .bottom-bar') ? end : Math.min(end, fadesAt);
      if (bottom < frame.top || top > frame.bottom) continue;
      for (const [number, place] of places.entries()) {
        const from = frame.top + place;
        hidden[number]! +=
          weight * width * Math.max(0, Math.min(bottom, from + height) - Math.max(top, from));
      }
    }
  }
  // A screen says at its top what it is about.
  hidden[0]! *= 2;
  return places[hidden.indexOf(Math.min(...hidden))]!;
}

/** The screen, card or sheet that lies in front. What is below it may be hidden. */
function inFront(phone: HTMLElement, { left, top, width, height }: DOMRect): Element {
  const front = phone.ownerDocument
    .elementsFromPoint(left + width / 2, top + height / 2)
    // Shields only catch second taps.
    .find((element) => !element.closest('.tap-shield, .cvt-toast'));
  return [...phone.children].find((layer) => layer.contains(front ?? null)) ?? phone;
}
