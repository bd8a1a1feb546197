/** Vibrates briefly, if the device can. In a list, every second number is a pause. */
export function vibrate(milliseconds: number | number[]): void {
  try {
    navigator.vibrate?.(milliseconds);
  } catch {
    // Not important enough for an error.
  }
}
