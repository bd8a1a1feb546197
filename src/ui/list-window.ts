interface ListView {
  /** How far the list is scrolled past the top of the visible area. Negative if it starts below the top. */
  above: number;
  /** The height of the visible area. */
  height: number;
  rowHeight: number;
  count: number;
  /** Draw only the visible rows, to open the screen faster. */
  isFirst?: boolean;
}

/** The rows to draw: the visible ones and one screen above and below, so that fast scrolling finds no gaps. */
export function listWindow({
  above,
  height,
  rowHeight,
  count,
  isFirst,
}: ListView): readonly [from: number, to: number] {
  // Half a row, so that partly visible rows are drawn, too.
  const margin = isFirst ? rowHeight / 2 : Math.max(height, 4 * rowHeight);
  const row = (pixels: number) => Math.min(count, Math.max(0, Math.round(pixels / rowHeight)));
  return [row(above - margin), row(above + height + margin)];
}
