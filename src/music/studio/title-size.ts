/** Short titles are loud; long ones stay on few lines. In pixels. */
export function titleSize(title: string): number {
  const { length } = [...title];
  if (length <= 14) return 27;
  if (length <= 28) return 22;
  return length <= 60 ? 18 : 15;
}
