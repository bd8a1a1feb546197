/*
 * Tests what createVersion makes, charges and refuses. Each test builds a career around one
 * original through hit(), then compares the new song, the original or what is left of cash and
 * energy. The chance is seeded before each test, so that random results repeat.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { createVersion, VERSIONS } from './versions';

const NOW = 40;

beforeEach(() => {
  recordPage();
  setChance(seededChance(1));
});
// Puts the real randomness back, also after the test that sets a constant chance.
afterEach(() => setChance(Math.random));

/**
 * The original carries success of its own, so a field copied by mistake shows up in the version.
 * The 500 cash and 10 energy are exactly enough for one remix and one acoustic version.
 */
function hit(fields: Partial<Song> = {}, artist: Partial<Career> = {}): Song {
  const original = song({
    title: 'Tide',
    project: 5,
    trackNumber: 2,
    isLeadSingle: true,
    streams: 9_000_000,
    weeklyStreams: 70_000,
    physicalSales: 400,
    certLabel: 'Gold',
    peakRank: 1,
    chartRun: [{ week: 2, rank: 1 }],
    playlists: ['Today'],
    collabs: [{ name: 'Ada', price: 5 }],
    ...fields,
  });
  const settings = { mogulInfiniteEnergy: false };
  useCareer(career({ week: NOW, cash: 500, energy: 10, settings, songs: [original], ...artist }));
  return original;
}

it('comes out as a new song that begins with nothing', () => {
  const original = hit();
  const version = createVersion(original.id, 'remix');
  // The version is put in front of the original.
  expect(state.songs).toEqual([version, original]);
  expect(version).toMatchObject({
    title: 'Tide (Club Remix)',
    originalId: original.id,
    status: 'released',
    releasedWeek: NOW,
    pendingDebut: true,
    streams: 0,
    weeklyStreams: 0,
    earnings: 0,
    physicalSales: 0,
    project: null,
    chartRun: [],
    playlists: [],
    collabs: original.collabs,
  });
  for (const field of ['trackNumber', 'isLeadSingle', 'certLabel', 'peakRank', 'officialDebutStreams']) {
    expect(version).not.toHaveProperty(field);
  }
  // An equal list isn't enough: shared objects would let a change to the version's collaborators
  // reach the original.
  expect(version.collabs[0]).not.toBe(original.collabs[0]);
  // The original gains 5,000 streams from curious listeners; its weekly streams stay.
  expect([original.streams, original.weeklyStreams]).toEqual([9_005_000, 70_000]);
});

// Quality is kept between 10 and 100: 98 + 5 gives 100, and 15 - 10 gives 10. The last column is
// the cash and energy left from 500 and 10.
test.each([
  ['remix', 60, 55, [0, 10]],
  ['acoustic', 98, 100, [500, 0]],
  ['spedup', 15, 10, [500, 10]],
])('a %s of a song of quality %i has %i', (type, quality, expected, left) => {
  const version = createVersion(hit({ quality }).id, type);
  expect([version.quality, [state.cash, state.energy]]).toEqual([expected, left]);
});

// The cash of 499 and the energy of 9 are each one short of the price.
test.each<[why: string, type: string, original: Partial<Song>, artist: Partial<Career>]>([
  ['Choose a valid original track and version.', 'vinyl', {}, {}],
  ['Versions cannot be remixed again.', 'spedup', { originalId: 3 }, {}],
  ['Release the original track before creating a version.', 'spedup', { status: 'scheduled' }, {}],
  ['Need $500', 'remix', {}, { cash: 499 }],
  ['Need 10 Energy', 'acoustic', {}, { energy: 9 }],
])('refuses with "%s" and takes nothing', (why, type, fields, artist) => {
  const original = hit(fields, artist);
  const { cash, energy } = state;
  expect(() => createVersion(original.id, type)).toThrow(why);
  expect([state.cash, state.energy, state.songs.length]).toEqual([cash, energy, 1]);
});

// The sped-up version is found by its versionType despite the new title. The acoustic one is given
// no versionType and is found by the ending of its title.
it('exists once of each kind, whatever it is called and however it was made', () => {
  const original = hit();
  createVersion(original.id, 'spedup').title = 'Faster';
  state.songs.push(song({ title: 'Tide (Acoustic)', originalId: original.id }));
  for (const type of ['spedup', 'acoustic']) {
    expect(() => createVersion(original.id, type)).toThrow(
      'Each original can have one version of each type.',
    );
  }
});

it('comes out as often as there are kinds, in one week and as any other single', () => {
  setChance(() => 0.5);
  const original = hit({}, { fans: 5_000_000, buzz: 900, careerLevel: 9 });
  const versions = VERSIONS.map(({ type }) => createVersion(original.id, type));
  expect(versions.map(({ versionType }) => versionType)).toEqual(['remix', 'acoustic', 'spedup']);
  expect(versions.every(({ debutStreams }) => debutStreams > 0)).toBe(true);
});
