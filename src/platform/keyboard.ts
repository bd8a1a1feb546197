/**
 * Leaves the text field that the player is typing in, as a tap elsewhere would. Many fields keep their text only then.
 * Call it before a field may vanish without a tap: only Chrome tells a vanished field that it has been left.
 */
export function leaveTextField(): void {
  if (typeof document === 'undefined') return;
  const focused = document.activeElement;
  if (focused instanceof HTMLElement && focused.matches('input, textarea')) focused.blur();
}
