/** A short buzz under the finger, on devices that can. Of several figures every other one is a pause. */
export function vibrate(milliseconds: number | number[]): void {
  try {
    navigator.vibrate?.(milliseconds);
  } catch {
    // It is only a nicety.
  }
}
