/** How far points lie from an outline, negative inside. Calculated once for a grid, then read between its points. */
export function profile(points, { from, to, step = 0.02 }) {
  // The extra one makes room for the closing grid line: a width of 1 with a step of 0.25 takes 5
  // columns, not 4.
  const columns = Math.ceil((to[0] - from[0]) / step) + 1;
  const rows = Math.ceil((to[1] - from[1]) / step) + 1;
  const field = new Float32Array(columns * rows);
  for (let row = 0; row < rows; row++) {
    for (let column = 0; column < columns; column++) {
      // Rows lie one after another, and the reader below has to use the same order.
      field[row * columns + column] = fromOutline(points, from[0] + column * step, from[1] + row * step);
    }
  }
  return (x, y) => {
    // Stopping just short of the last column keeps `column + 1` within the row, so that the four
    // reads below find a value.
    const px = Math.min(Math.max((x - from[0]) / step, 0), columns - 1.001);
    const py = Math.min(Math.max((y - from[1]) / step, 0), rows - 1.001);
    const column = Math.floor(px);
    const row = Math.floor(py);
    const [u, v] = [px - column, py - row];
    const at = row * columns + column;
    const inside =
      (field[at] * (1 - u) + field[at + 1] * u) * (1 - v) +
      (field[at + columns] * (1 - u) + field[at + columns + 1] * u) * v;
    // Outside the grid, the distance to the grid is added.
    const beyondX = x - from[0] - px * step;
    const beyondY = y - from[1] - py * step;
    return inside + Math.sqrt(beyondX * beyondX + beyondY * beyondY);
  };
}

function fromOutline(points, x, y) {
  let nearest = Number.POSITIVE_INFINITY;
  let isInside = false;
  // `j` trails `i` and starts at the last point, which closes the outline without repeating its
  // first point.
  for (let i = 0, j = points.length - 1; i < points.length; j = i, i++) {
    const [ax, ay] = points[i];
    const [bx, by] = points[j];
    const [ex, ey] = [bx - ax, by - ay];
    const [wx, wy] = [x - ax, y - ay];
    // The clamp keeps the nearest spot on the edge itself. Two equal points have a squared length
    // of 0, and `|| 1` then avoids 0 / 0.
    const along = Math.min(1, Math.max(0, (wx * ex + wy * ey) / (ex * ex + ey * ey || 1)));
    nearest = Math.min(nearest, (wx - ex * along) ** 2 + (wy - ey * along) ** 2);
    // Each edge that crosses the height `y` to the right of the point flips the answer. A level
    // edge fails the first test, so `by - ay` is not 0 in the division.
    if (ay > y !== by > y && x < ((bx - ax) * (y - ay)) / (by - ay) + ax) isInside = !isInside;
  }
  return Math.sqrt(nearest) * (isInside ? -1 : 1);
}

/** A smooth outline through these corners; corners that are marked as sharp stay sharp. */
export function flowing(corners, parts = 8) {
  const count = corners.length;
  const points = [];
  for (let i = 0; i < count; i++) {
    const [a, b, c, d] = [-1, 0, 1, 2].map((by) => corners[(i + by + count) % count]);
    // A sharp corner stands in for its own neighbour on the far side. Between two sharp corners
    // the curve becomes a straight line.
    const before = b[2] ? b : a;
    const after = c[2] ? c : d;
    for (let part = 0; part < parts; part++) {
      const t = part / parts;
      points.push(
        [0, 1].map(
          (k) =>
            0.5 *
            (2 * b[k] +
              (c[k] - before[k]) * t +
              (2 * before[k] - 5 * b[k] + 4 * c[k] - after[k]) * t * t +
              (3 * b[k] - before[k] - 3 * c[k] + after[k]) * t * t * t),
        ),
      );
    }
  }
  return points;
}
