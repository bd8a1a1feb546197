/*
 * Checks the album's strength part by part, then the production costs. Each strength case puts
 * songs into a new career and builds a draft from their ids, because the calculation finds the
 * songs through the shared state. The tables sit close to the limits where a rule changes.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { productionCosts } from './costs';
import { newDraft, type ProjectDraft } from './draft';
import { calculateAlbumStrength } from './strength';

/**
 * `fields` is spread last, so a test can replace the status or the quality of 70.
 */
const songs = (count: number, fields: Partial<Song> = {}) =>
  Array.from({ length: count }, () => song({ status: 'unreleased', quality: 70, ...fields }));

/** Creates a career with these songs, and an album made from them. */
function albumOf(tracks: Song[], fields: Partial<ProjectDraft> = {}): ProjectDraft {
  // The songs must be in the career too: `pickedSongs` skips ids that it can't find in
  // `state.songs`.
  useCareer(career({ songs: tracks, genre: 'Pop' }));
  return { ...newDraft(), songs: tracks.map(({ id }) => id), ...fields };
}

const guests = (count: number, price: number) =>
  Array.from({ length: count }, (_, place) => ({ name: `Guest ${place}`, price }));

// With no songs all parts are 0, and the total is raised to its minimum of 1.
test('an album is as strong as its parts', () => {
  expect(calculateAlbumStrength(albumOf([]))).toEqual({
    strength: 1,
    averageQuality: 0,
    cohesion: 0,
    leadSingle: 0,
    featureStrength: 0,
    trackBalance: 0,
    budgetBoost: 0,
  });
  const lead = song({ status: 'unreleased', quality: 80 });
  // The mean is (80 + 8 × 70 + 60) / 10 = 70, and the lead's quality alone gives 80 × 0.6 = 48.
  // With a cohesion of 100, the total is 31.5 + 22 + 7.2 + 5.5 = 66.2, so 66.
  const album = albumOf([lead, ...songs(8), song({ quality: 60 })], { leadSingleId: lead.id });
  expect(calculateAlbumStrength(album)).toMatchObject({
    strength: 66,
    averageQuality: 70,
    leadSingle: 48,
    trackBalance: 55,
  });
  // 31.5 + 22 + 10 must be rounded up.
  expect(calculateAlbumStrength(albumOf(songs(5), { albumType: 'EP' })).strength).toBe(64);
});

// One fitting genre is enough, as the Jazz song shows. "constructor" is a property that plain
// objects inherit, so it checks that only a family's own key counts.
test.each<[string, Partial<Song>, number]>([
  ['Pop', { genre: 'Synthpop' }, 100],
  ['Pop', { genre: 'Jazz', genres: ['Jazz', 'Dance-Pop'] }, 100],
  ['R&B', { genre: 'Neo-Soul' }, 100],
  ['Afrobeat', { genre: 'Afrobeats' }, 48],
  ['Hip Hop', { genre: 'Trap' }, 100],
  ['Rock', { genre: 'Alt' }, 100],
  ['constructor', { genre: 'Pop' }, 48],
])('on a %s album a song of %o fits to %i', (genre, fields, cohesion) => {
  expect(calculateAlbumStrength(albumOf(songs(3, fields), { genre })).cohesion).toBe(cohesion);
});

// Each track away from the ideal costs 8 points: an EP of 7 is two away from 5, so 84. Six away
// would give 52, but 55 is the least within the range. Outside the range it is 0.
test.each<[string, number, number]>([
  ['EP', 5, 100],
  ['EP', 7, 84],
  ['EP', 8, 0],
  ['Studio Album', 19, 100],
  ['Studio Album', 13, 55],
  ['Compilation', 17, 92],
])('an %s of %i tracks is balanced to %i', (albumType, tracks, balance) => {
  expect(calculateAlbumStrength(albumOf(songs(tracks), { albumType })).trackBalance).toBe(balance);
});

// A guest without a price counts as 1,000: 45 + 3 × 10 = 75. The mean is taken over guests, so
// songs without one don't lower it. Seven guests on ten songs is exactly 0.7 and costs nothing,
// while eight gives 75 × 0.8 = 60.
test.each<[string, Song[], number]>([
  ['nobody', songs(10), 0],
  ['a guest without a price', [...songs(9), ...songs(1, { collabs: guests(1, 0) })], 75],
  [
    'the only guest of an older song',
    [
      ...songs(9),
      ...songs(1, { playerOwned: true, collabArtist: { name: 'Bo', price: 50_000 } as Song['collabArtist'] }),
    ],
    92,
  ],
  ['a dear guest', [...songs(9), ...songs(1, { collabs: guests(1, 50_000) })], 92],
  ['seven guests on ten songs', [...songs(3), ...songs(7, { collabs: guests(1, 1_000) })], 75],
  ['eight guests on ten songs', [...songs(2), ...songs(8, { collabs: guests(1, 1_000) })], 60],
])('features: %s', (_, tracks, strength) => {
  expect(calculateAlbumStrength(albumOf(tracks)).featureStrength).toBe(strength);
});

// 999 gives log10(1,000) × 1.8 = 5.4, so 5. The rounding reaches 10 between 189,572 and 189,573,
// and larger budgets stay at 10.
test.each([
  [0, 0],
  [999, 5],
  [10_000, 7],
  [189_572, 9],
  [189_573, 10],
  [1e9, 10],
])('a recording budget of %i adds %i', (recordingBudget, boost) => {
  expect(calculateAlbumStrength(albumOf([], { recordingBudget })).budgetBoost).toBe(boost);
});

// The dear album costs 25,000 more: 5,000 for marketing, 10,000 for recording and 10,000 for
// physical copies.
test('costs follow from the choices, and a label brings the album out for nothing', () => {
  const plain = albumOf([]);
  const dear = { ...plain, marketing: 5_000, recordingBudget: 10_000, distribution: 'physical' as const };
  expect(
    [plain, dear, { ...dear, distributor: 'virgin' }].map((album) => productionCosts(album).total),
  ).toEqual([20_020, 45_020, 45_000]);
  // The same draft now costs 20 less, since the partner is worked out from the state at each call
  // and a label has no fee.
  state.ownedLabel = { name: 'Tidal Room' } as typeof state.ownedLabel;
  expect(productionCosts(plain).total).toBe(20_000);
  state.ownedLabel = null;
  // Signing removes only the fee: the 10,000 for distribution is still paid.
  state.label.signed = true;
  expect(productionCosts(dear)).toMatchObject({ fee: 0, distribution: 10_000, total: 45_000 });
});
