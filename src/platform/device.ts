interface ReportedDevice {
  deviceMemory?: number;
  hardwareConcurrency?: number;
}

/** The memory in GB and the number of processors. A device that doesn't tell counts as strong. */
export function device(): { memory: number; processors: number } {
  const { deviceMemory, hardwareConcurrency } = (globalThis.navigator ?? {}) as ReportedDevice;
  return { memory: deviceMemory || 8, processors: hardwareConcurrency || 8 };
}

/** The player has told the browser to use little data. */
export const asksToSaveData = (): boolean =>
  (globalThis.navigator as { connection?: { saveData?: boolean } })?.connection?.saveData === true;

/** The language tag that the player prefers, such as "pt-BR". */
export const preferredLanguage = (): string => globalThis.navigator?.language || 'en';

/** Resolves as soon as the device says that it has a network again. */
export const untilOnline = (): Promise<unknown> =>
  new Promise((resolve) => addEventListener('online', resolve, { once: true }));

/** True only if the device knows that it is offline. When it thinks it is online, there may still be no internet. */
export const isOffline = (): boolean => globalThis.navigator?.onLine === false;

/**
 * In a tab of Safari on an iPhone or iPad. Only browsers with a home screen say whether the page was opened from there.
 * Those of other makers do so, too, but add their own name to Safari's.
 */
export function isInSafariTab(): boolean {
  const { standalone, userAgent } = (globalThis.navigator ?? {}) as Navigator & { standalone?: boolean };
  return standalone === false && / Version\/\S+ (Mobile\/\S+ )?Safari\/\S+$/.test(userAgent) && !isInFrame();
}

/** Another app shows the page in a browser of its own. On iPhones, those don't call themselves Safari as all others do. */
export function isInOtherApp(): boolean {
  const { standalone, userAgent = '' } = (globalThis.navigator ?? {}) as Navigator & { standalone?: boolean };
  return userAgent.includes('; wv)') || (standalone === false && !/\/\S+ Safari\//.test(userAgent));
}

/** Another site shows the game inside a page of its own. */
export const isInFrame = (): boolean => globalThis.parent !== globalThis.window;
