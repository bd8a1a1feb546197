/** Short marks, kept by the browser. One that refuses them forgets; nothing depends on it. */
const memoryIn = (storage: () => Storage) => ({
  get(name: string): string | null {
    try {
      return storage().getItem(name);
    } catch {
      return null;
    }
  },
  set(name: string, value: string): void {
    try {
      storage().setItem(name, value);
    } catch {
      // Then it is forgotten.
    }
  },
  remove(name: string): void {
    try {
      storage().removeItem(name);
    } catch {
      // Then it was never there.
    }
  },
});

/** Survives a reload of this page and nothing more. */
export const tabMemory = memoryIn(() => sessionStorage);
/** Belongs to the device, whichever career is played on it. */
export const deviceMemory = memoryIn(() => localStorage);
