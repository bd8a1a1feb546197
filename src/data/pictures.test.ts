/*
 * Compares the numbering and the paths that `pictures.ts` makes with the files under `public/`, so
 * raising a total without adding its pictures fails here.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import {
  artistPicture,
  chartCover,
  FACES,
  hostPicture,
  PEOPLE_OF_A_KIND,
  personPicture,
  rowPicture,
  TOTAL_ARTIST_IMAGES,
  TOTAL_CHART_IMAGES,
} from './pictures';
import { RADIO_STATIONS } from './radio-stations';

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

test('every cover and every face is shipped, with a small one for rows and its colours', () => {
  const paths = [
    ...numbers(TOTAL_CHART_IMAGES).map(chartCover),
    ...numbers(TOTAL_ARTIST_IMAGES).map(artistPicture),
  ];
  // A picture without colours becomes "none of …", which is no file, so it appears among the
  // missing ones instead of stopping the test with an error.
  const small = paths.map((path) => rowPicture(path)?.src ?? `none of ${path}`);
  const people = [
    ...numbers(2 * PEOPLE_OF_A_KIND).map(personPicture),
    ...RADIO_STATIONS.map(({ id }) => hostPicture(id)),
  ];
  const missing = [...paths, ...small, ...people].filter((path) => !existsSync(`public/${path}`));
  expect(missing).toEqual([]);
  expect(rowPicture(paths.at(-1)!)?.tone).toMatch(/^linear-gradient\(#[\da-f]{3}, #[\da-f]{3}\)$/);
  expect(rowPicture('assets/avatar.svg')).toBeNull();
  // Sorted together, the three groups must give 1 to 145 exactly, so a portrait that is left out
  // or listed twice fails.
  expect(
    Object.values(FACES)
      .flat()
      .sort((a, b) => a - b),
  ).toEqual(numbers(TOTAL_ARTIST_IMAGES));
});
