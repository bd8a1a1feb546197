const said = new Set<string>();

/**
 * Stands where an operation will be that nobody has built yet, so that its callers can already be complete.
 * Searching the source for this name gives the list of what is missing.
 */
export function notBuilt(name: string): (...args: unknown[]) => undefined {
  return () => {
    if (!said.has(name)) {
      said.add(name);
      console.info(`Not built yet: ${name}`);
    }
    return undefined;
  };
}
