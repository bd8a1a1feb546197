const USUAL_SECONDS = 205;
const LEAST_SECONDS = 120;

/** "3:25". */
export function trackLength(seconds: number | undefined): string {
  const length = Math.max(LEAST_SECONDS, Math.round(seconds || USUAL_SECONDS));
  return `${Math.floor(length / 60)}:${String(length % 60).padStart(2, '0')}`;
}
