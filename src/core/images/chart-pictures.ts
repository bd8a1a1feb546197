import { isRecord, type JsonRecord } from '../../platform/store/json';
import { type ImageStore, pictureUnder } from './picture';

/**
 * The player's rows in the charts show a release's cover or the avatar. Those pictures are stored once, in their own
 * place: with the rows they would be written anew every week.
 */
const CHARTS: readonly [chart: string, field: string, keyOf: (row: JsonRecord) => string][] = [
  ['hot100', 'cover', ({ id }) => `song:${id}`],
  ['top200', 'cover', ({ id }) => `project:${id}`],
  ['artists', 'pic', () => 'avatar'],
];

/**
 * The charts without the pictures that are stored elsewhere. A row that was printed with an older cover keeps that one.
 */
export function withoutKnownPictures(charts: JsonRecord, images: ImageStore): JsonRecord {
  const rest = { ...charts };
  for (const [chart, field, keyOf] of CHARTS) {
    rest[chart] = eachPlayerRow(charts[chart], (row) =>
      row[field] && row[field] === images[keyOf(row)] ? { ...row, [field]: null } : row,
    );
  }
  return rest;
}

/** Call this after all other pictures are back. */
export function putKnownPicturesBack(charts: unknown, images: ImageStore): void {
  if (!isRecord(charts)) return;
  for (const [chart, field, keyOf] of CHARTS) {
    eachPlayerRow(charts[chart], (row) => {
      if (row[field] === null) row[field] = pictureUnder(images, keyOf(row));
      return row;
    });
  }
}

function eachPlayerRow(weeks: unknown, change: (row: JsonRecord) => JsonRecord): unknown {
  const changed = (row: unknown) => (isRecord(row) && row.isPlayer ? change(row) : row);
  return Array.isArray(weeks) ? weeks.map((rows) => (Array.isArray(rows) ? rows.map(changed) : rows)) : weeks;
}
