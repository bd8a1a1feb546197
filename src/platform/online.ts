/** True only when the device knows it: behind a connection there may still be no web. */
export const isOffline = (): boolean => globalThis.navigator?.onLine === false;
