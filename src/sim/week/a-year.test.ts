import { expect, test, vi } from 'vitest';
import { song, useCareer } from '../../../testing/careers';
import { newCareer, richCareer } from '../../../testing/showcase';
import { seededChance, setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { processNextWeek } from './play-week';

/** A newcomer who brings out a song in every month of the first half of the year. */
function newcomer(): Career {
  const songs = [21, 17, 13, 9, 5, 1].map((releasedWeek) =>
    song({ releasedWeek, pendingDebut: true, debutStreams: 300, hasDigital: true, status: 'scheduled' }),
  );
  return { ...newCareer(), songs };
}

test.each([
  ['a newcomer', newcomer, [200_000, 4_000_000]],
  ['an artist with hits', richCareer, [2_000_000, 200_000_000]],
] as const)('%s plays a year', (_who, makeCareer, [least, most]) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  setChance(seededChance(48));
  useCareer(makeCareer());
  const before = streamsInAll();
  for (let played = 0; played < 48; played++) {
    const { week } = state;
    for (const song of state.songs) if (song.releasedWeek === week) song.status = 'released';
    expect(processNextWeek()).toBe(true);
    // One of them is on the radio, whose plays come after the others.
    const counted = state.songs.filter(
      ({ status, recentWeeks }) => status === 'released' && recentWeeks.length,
    );
    expect(counted.map(({ recentWeeks }) => recentWeeks.at(-1))).toEqual(
      counted.map(({ weeklyStreams }) => weeklyStreams),
    );
  }
  expect(oddFigures(state, 'career')).toEqual([]);
  const streams = streamsInAll() - before;
  expect(streams).toBeGreaterThan(least);
  expect(streams).toBeLessThan(most);
});

const streamsInAll = () => state.songs.reduce((sum, { streams }) => sum + streams, 0);

/** The paths of all figures that are not numbers, or are negative where that makes no sense. */
function oddFigures(value: unknown, path: string): string[] {
  if (typeof value === 'number')
    return Number.isFinite(value) && (value >= 0 || MAY_FALL.test(path)) ? [] : [path];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([field, part]) => oddFigures(part, `${path}.${field}`));
}

const MAY_FALL =
  /cash|netWorth|Diff|amount|financialHistory|hypeChange|archive\.\d+\.stats|fes\.(standing|night)/;
