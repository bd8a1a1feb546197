const USUAL_SECONDS = 205;
const LEAST_SECONDS = 120;

/** The length of other artists' songs isn't known, so they get a typical one. */
export const secondsOf = (seconds: number | undefined): number => seconds || USUAL_SECONDS;

/** A length such as "3:25". */
export function trackLength(seconds: number | undefined): string {
  const length = Math.max(LEAST_SECONDS, Math.round(secondsOf(seconds)));
  return `${Math.floor(length / 60)}:${String(length % 60).padStart(2, '0')}`;
}
