/** Sorts by a figure, which is worked out only once for each entry. Equal entries keep their order. */
export const highestFirst = <Entry>(entries: readonly Entry[], figure: (entry: Entry) => number): Entry[] =>
  entries
    .map((entry) => ({ entry, size: figure(entry) }))
    .sort((one, other) => other.size - one.size)
    .map(({ entry }) => entry);
