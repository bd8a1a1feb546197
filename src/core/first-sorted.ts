/** The same as sorting the entries and taking the first ones, without sorting thousands to show a few. */
export function firstSorted<Entry>(
  entries: readonly Entry[],
  count: number,
  compare: (one: Entry, other: Entry) => number,
): Entry[] {
  const first: Entry[] = [];
  if (count < 1) return first;
  for (const entry of entries) {
    if (first.length === count && compare(entry, first[count - 1]!) >= 0) continue;
    const place = first.findIndex((each) => compare(entry, each) < 0);
    first.splice(place < 0 ? first.length : place, 0, entry);
    if (first.length > count) first.pop();
  }
  return first;
}
