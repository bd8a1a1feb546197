/** Short marks that survive a reload of this page and nothing more. A browser that refuses them forgets. */
export const tabMemory = {
  get(name: string): string | null {
    try {
      return sessionStorage.getItem(name);
    } catch {
      return null;
    }
  },
  set(name: string, value: string): void {
    try {
      sessionStorage.setItem(name, value);
    } catch {
      // Nothing depends on it.
    }
  },
  remove(name: string): void {
    try {
      sessionStorage.removeItem(name);
    } catch {
      // Then it was never there.
    }
  },
};
