const MOST = 5_000;

/**
 * Remembers the answer for every name. A career knows some hundreds of artists and asks for each of them many times a
 * week; what players type on the way to a new name is forgotten now and then.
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
