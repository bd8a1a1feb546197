/** Small values in the browser's storage. If the browser refuses, they are forgotten, and nothing depends on them. */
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
      // The browser refuses to store the value.
    }
  },
  remove(name: string): void {
    try {
      storage().removeItem(name);
    } catch {
      // The browser refuses to read it.
    }
  },
});

/** Survives a reload of this tab, nothing else. */
export const tabMemory = memoryIn(() => sessionStorage);
/** Kept on the device for all careers. */
export const deviceMemory = memoryIn(() => localStorage);
