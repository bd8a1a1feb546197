/** True only if the device knows that it is offline. When it thinks it is online, there may still be no internet. */
export const isOffline = (): boolean => globalThis.navigator?.onLine === false;
