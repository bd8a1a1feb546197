const MOST = 5_000;

/**
 * Keeps the answer for every name. A career asks for the same few hundred artists many times a week. The memory is
 * emptied now and then, because it also collects half-typed names.
 */
export function remembered<T>(answer: (name: string) => T): (name: string) => T {
  const answers = new Map<string, T>();
  return (name) => {
    const known = answers.get(name);
    if (known !== undefined) return known;
    if (answers.size >= MOST) answers.clear();
    const found = answer(name);
    answers.set(name, found);
    return found;
  };
}
