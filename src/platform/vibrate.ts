/** A short buzz under the finger, on devices that can. */
export function vibrate(milliseconds: number): void {
  try {
    navigator.vibrate?.(milliseconds);
  } catch {
    // It is only a nicety.
  }
}
