/*
 * Checks how an artist's listeners, verification, picture and related artists are worked out. The
 * career and the chart's artists are shared state that each test sets first, and atLuck holds
 * chance still so that the random picks can be named.
 */
import { afterEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { atLuck } from '../../../core/chance';
import { CHART_DATA } from '../../../core/chart-world';
import type { ChartArtist } from '../../../core/record/chart';
import { ownLabelDefaults, type RosterArtist } from '../../../core/record/own-label';
import { artistFigures } from './any-artist';

afterEach(() => {
  // The artists of one case would otherwise still be known in the next test.
  CHART_DATA.artists = [];
});

const known = (name: string, totalFans: number) => ({ name, totalFans, pic: `${name}.jpg` }) as ChartArtist;

// Listeners are 35 to 50% of the fans. Fans of 0 count as 500,000, which gives 175,000 to 250,000;
// 3,000,000 give at least 1,050,000, enough to be verified.
it.each([
  ["Dee 'Echo'", 0, [175_000, 250_000], false],
  ['Small', 2_000_000, [700_000, 1_000_000], false],
  ['Big', 3_000_000, [1_050_000, 1_500_000], true],
  ['Vera Lune', 1, [3_000, 3_001], false],
])('%s with %i fans', (name, fans, [least, most], isVerified) => {
  useCareer(career({ fans: 10_000, buzz: 5_000 }));
  // Seven others compete for six places, so one is left over, and the artist asked about must not
  // be among them.
  CHART_DATA.artists = [known(name, fans), ...'ABCDEFG'.split('').map((other) => known(other, 1))];
  const figures = atLuck(0, () => artistFigures(name));
  expect(figures).toMatchObject({ isVerified, picture: `${name}.jpg` });
  expect(figures.listeners).toBeGreaterThanOrEqual(least!);
  expect(figures.listeners).toBeLessThan(most!);
  expect(figures.related.map((artist) => artist.name)).toEqual(['A', 'B', 'C', 'D', 'E', 'F']);
});

it("knows the listeners of the player and of the artists on the player's label", () => {
  const signed = { name: 'Silt', monthly: 900, weeklyStreams: 5_000 } as RosterArtist;
  const ownedLabel = { ...ownLabelDefaults(), name: 'Undertow', roster: [signed] };
  useCareer(career({ name: 'Ida', listeners: 700, ownedLabel }));
  // Neither is on the chart, where fans would be random; exact numbers show that their own counts
  // are used.
  expect(['Silt', 'Ida'].map((name) => artistFigures(name).listeners)).toEqual([900, 700]);
});
