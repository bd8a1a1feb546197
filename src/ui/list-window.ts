interface ListView {
  /** How far the list has been scrolled past the upper edge of what shows it; negative while it starts below. */
  above: number;
  /** The height that shows it. */
  height: number;
  rowHeight: number;
  count: number;
  /** Only what is on view, for the moment in which a screen opens. */
  isFirst?: boolean;
}

/** The rows to draw: those on view and a screenful on either side, so that a fast finger finds them there. */
export function listWindow({
  above,
  height,
  rowHeight,
  count,
  isFirst,
}: ListView): readonly [from: number, to: number] {
  // Half a row, so that one that shows only its edge counts.
  const margin = isFirst ? rowHeight / 2 : Math.max(height, 4 * rowHeight);
  const row = (pixels: number) => Math.min(count, Math.max(0, Math.round(pixels / rowHeight)));
  return [row(above - margin), row(above + height + margin)];
}
