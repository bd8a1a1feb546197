/*
 * Checks that faces fit the names of artists and staff, and that nobody on one screen of the
 * Artist 100 looks like somebody else. A screen is taken as 16 rows in a row: each row is compared
 * with the 15 after it. The tests share a world that is built anew from one seed, with a first
 * chart already drawn up.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { artistPicture, personPicture } from '../../data/pictures';
import { rebuildWorldFromPacks, resetChartWorld } from '../charts/build-world';
import { updateCharts } from '../charts/weekly-charts';
import { facesAtWork, kindOf, tellFacesApart } from './faces';

beforeEach(() => {
  // Has to come before the world is built, and the charts come last, because they need its artists
  // and the tests read the first chart.
  setChance(seededChance(9));
  useCareer(career({ week: 1 }));
  resetChartWorld();
  rebuildWorldFromPacks();
  updateCharts();
});
afterEach(() => setChance(Math.random));

// Some names are there to mislead: "Luca" ends with "a" but is a man's, and "Hazel and the
// Postmen" is a band in spite of its first word.
test.each([
  ['women', 'Ruby Kestrel', 'Camila Ferrow', 'Lady Croydon'],
  ['men', 'Otto Valentino', 'Luca Merino', 'MC Alder', 'TARIQO', 'Иван Гром'],
  ['bands', 'The Copper Wolves', 'Glass Avenue', 'HALO:ON', 'Hazel and the Postmen', 'Ghost Tennis'],
])('%s are known by their names', (kind, ...names) => {
  expect(names.map(kindOf)).toEqual(names.map(() => kind));
});

test('people behind the stage have faces that fit their names, and where anybody would fit, they take turns', () => {
  const faces = facesAtWork([
    'Sade Obiora',
    'Milo Trent',
    'Alex Kim',
    'Robin Kim',
    'Posy Lark',
    'Finn Castellan',
  ]);
  // Women's faces are taken from 1 upwards and men's from 33. Alex and Robin could have either, so
  // one gets 2 and the other 34.
  expect([...faces.values()]).toEqual([1, 33, 2, 34, 3, 35].map(personPicture));
});

/** How many artists share their picture with somebody on the same screen. */
const twins = (rows: readonly { pic: string }[]): number =>
  rows.filter(({ pic }, place) => rows.slice(place + 1, place + 16).some((other) => other.pic === pic))
    .length;

test('no screen of the Artist 100 shows one face twice, and everybody keeps theirs', () => {
  const faces = new Map(CHART_DATA.artists.map(({ name, pic }) => [name, pic]));
  // Moves only the week number and the charts forward, without playing the weeks.
  for (; state.week < 52; state.week++) {
    updateCharts();
    expect(twins(state.chartHistory.artists.at(-1)!)).toBe(0);
  }
  // An artist with a picture who wasn't there at the start would be listed as well, since the map
  // has no face under that name.
  expect(CHART_DATA.artists.filter(({ name, pic }) => faces.get(name) !== pic)).toEqual([]);
});

test('in an older career the best known keep their faces, once and for all', () => {
  const [chart] = state.chartHistory.artists;
  // The 28 pictures go round: places 0 and 28 both get picture 1. That is why only the first 28
  // rows can be expected to keep theirs.
  const old = (place: number) => artistPicture((place % 28) + 1);
  for (const [place, row] of chart!.entries()) {
    // Chart rows and artists hold their pictures separately, so both have to be set to the old
    // one.
    row.pic = old(place);
    CHART_DATA.artists.find(({ id }) => id === row.id)!.pic = old(place);
  }
  // Everybody outside the chart gets the same face, picture 4.
  for (const artist of CHART_DATA.artists)
    if (!chart!.some(({ id }) => id === artist.id)) artist.pic = old(3);
  tellFacesApart();
  expect(chart!.slice(0, 28).map(({ pic }) => pic)).toEqual(
    chart!.slice(0, 28).map((_, place) => old(place)),
  );
  expect(twins(chart!)).toBe(0);

  // A deep copy, because a second call that changed the artists in place would otherwise change
  // the expected value too.
  const after = structuredClone(CHART_DATA.artists);
  tellFacesApart();
  expect(CHART_DATA.artists).toEqual(after);
});
