/** Milliseconds as "3:05". Empty if the length is unknown. */
export function minutes(length: number): string {
  if (!length) return '';
  const seconds = Math.floor(length / 1_000);
  return `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}
