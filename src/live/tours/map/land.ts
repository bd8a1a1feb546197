import { LAND } from './land.data';

const CELLS_A_DEGREE = 2;
const NORTH = 74;

let rows: readonly (readonly number[])[] | undefined;

/** For each row, the cells at which land begins or ends, starting with a beginning. */
const changes = (): readonly (readonly number[])[] =>
  (rows ??= LAND.split('\n').map((row) => {
    let at = 0;
    return row ? row.split(' ').map((run) => (at += Number.parseInt(run, 36))) : [];
  }));

export function isLand(latitude: number, longitude: number): boolean {
  const row = changes()[Math.floor((NORTH - latitude) * CELLS_A_DEGREE)];
  const cell = ((((longitude + 180) % 360) + 360) % 360) * CELLS_A_DEGREE;
  let isDry = false;
  // Maps ask for thousands of places, so this only reads as far as it has to.
  for (const change of row ?? []) {
    if (change > cell) break;
    isDry = !isDry;
  }
  return isDry;
}
