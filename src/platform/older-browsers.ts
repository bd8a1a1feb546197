/**
 * Functions that the game calls, but that iOS 15.4 or Chrome 105 don't have. They come before everything else. Loops over
 * the names in a list must not find them.
 */
const provide = (owner: object, functions: object): void => {
  for (const [name, value] of Object.entries(functions))
    if (!(name in owner)) Object.defineProperty(owner, name, { value });
};

provide(Array.prototype, {
  toReversed(this: unknown[]) {
    return [...this].reverse();
  },
  toSorted(this: unknown[], order?: (one: unknown, other: unknown) => number) {
    return [...this].sort(order);
  },
  toSpliced(this: unknown[], ...change: [number, number]) {
    const changed = [...this];
    changed.splice(...change);
    return changed;
  },
  with(this: unknown[], place: number, value: unknown) {
    return this.toSpliced(place, 1, value);
  },
});

provide(Element.prototype, {
  checkVisibility(this: Element) {
    return this.getClientRects().length > 0;
  },
});

provide(URL, {
  canParse(address: string, from: string) {
    try {
      return Boolean(new URL(address, from));
    } catch {
      return false;
    }
  },
});
