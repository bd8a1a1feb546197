/*
 * Checks when the game turns its effects down, mostly through the marks that `performanceMarks`
 * works out from the settings, the size of the career and the phone. It also covers storing a
 * profile, trimming old comments and counting slow weeks. Each test starts with a new career on a
 * strong phone and changes only what it is about. The slow-week state lives in the modules and
 * isn't reset between tests.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import type { Settings } from '../../core/record/career';
import type { MusicVideo } from '../../core/record/catalogue';
import type { ChirpPost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { device } from '../../platform/device';
import { _adaptivePerfCheck } from './adaptive-check';
import { performanceMarks, setPerformanceProfile } from './apply-perf-mode';
import { trimHeavyCollections } from './prepare-heavy-action';

// Vitest moves this above the imports, so the code under test gets the mock too. The bare mock
// returns undefined, which `performanceMarks` can't destructure, so a phone must be set before
// each test.
vi.mock('../../platform/device', () => ({ device: vi.fn() }));

beforeEach(() => {
  vi.mocked(device).mockReturnValue({ memory: 8, processors: 8 });
  useCareer(career());
});

const isLight = () => performanceMarks()['perf-mode'];

// The limits are inclusive: 45 songs, 4 processors or a memory of 4 are each enough alone. The
// last two rows have no `performanceProfile`, so `_perfUserSet` and `perfMode` decide; without
// `perfMode` that means full effects, even with 45 songs.
test.each<[who: string, settings: Settings, songs: number, phone: [number, number], light: boolean]>([
  ['a small career on a good phone', {}, 44, [8, 8], false],
  ['a large career', {}, 45, [8, 8], true],
  ['a phone with few processors', {}, 0, [6, 4], true],
  ['a phone with little memory', {}, 0, [4, 8], true],
  ['full effects, whatever they cost', { performanceProfile: 'quality' }, 45, [2, 2], false],
  ['speed', { performanceProfile: 'speed' }, 0, [8, 8], true],
  ['an older career that asked for speed', { _perfUserSet: true, perfMode: true }, 0, [8, 8], true],
  ['an older career that asked for effects', { _perfUserSet: true }, 45, [8, 8], false],
])('%s', (_who, settings, songs, [memory, processors], light) => {
  vi.mocked(device).mockReturnValue({ memory, processors });
  useCareer(career({ settings, songs: Array.from({ length: songs }, () => song()) }));
  expect(isLight()).toBe(light);
});

test.each([
  [239, false],
  [240, true],
])('a feed of %i posts makes a career large: %s', (length, isLarge) => {
  // Only the length of the list is read, so empty posts will do.
  useCareer(career({ posts: Array.from({ length }, () => ({}) as ChirpPost) }));
  expect(isLight()).toBe(isLarge);
});

test.each<[settings: Settings, isLite: boolean]>([
  [{}, true],
  [{ performanceProfile: 'speed' }, true],
  [{ performanceProfile: 'quality' }, false],
])('in the Android app the game is light unless the player wants full effects: %j', (settings, isLite) => {
  vi.stubGlobal('Android', {});
  useCareer(career({ settings }));
  expect(performanceMarks()['perf-lite']).toBe(isLite);
  vi.unstubAllGlobals();
  expect(performanceMarks()['perf-lite']).toBe(false);
});

test('an unknown wish leaves it to the game', () => {
  const page = recordPage();
  setPerformanceProfile('turbo');
  expect(state.settings).toMatchObject({ performanceProfile: 'auto', _perfUserSet: false, perfMode: false });
  expect([page.refreshes, page.toasts[0]?.title]).toEqual([1, 'Performance: Auto']);
});

test("old talk goes, the player's own videos and words stay", () => {
  // The player's comment is sixth, beyond the four that are kept by place. An older video
  // therefore ends with 4 + 1 = 5, while the first 12 keep all 6. All videos share this one array,
  // so trimming it in place would shorten the first 12 as well.
  const comments = ['A', 'B', 'C', 'D', 'E', state.name].map((user) => ({ user, text: '!', likes: 0 }));
  state.videos = Array.from({ length: 75 }, (_, id) => ({
    ...({ id, cover: 'data:image/jpeg;base64,AAAA' } as MusicVideo),
    comments,
  }));
  trimHeavyCollections();
  expect(state.videos.map((video) => video.comments.length)).toEqual([
    ...Array(12).fill(6),
    ...Array(63).fill(5),
  ]);
  expect(state.videos.at(-1)).toMatchObject({ cover: 'data:image/jpeg;base64,AAAA' });
  expect(state.videos.at(-1)?.comments.at(-1)?.user).toBe(state.name);
});

/** Keep this test last: the game remembers slow weeks until it is closed. */
test('two slow weeks in a row make the game lighter, unless the player has decided', () => {
  const page = recordPage();
  const weeks = (...milliseconds: number[]) => milliseconds.forEach(_adaptivePerfCheck);
  // The count goes 1, 0, 1, 0, because exactly 450 isn't slow yet.
  weeks(500, 300, 500, 450);
  state.settings = { performanceProfile: 'quality' };
  // With a chosen profile the check returns before it counts, so these weeks add nothing to the
  // next ones.
  weeks(500, 500);
  state.settings = {};
  expect([isLight(), page.toasts]).toEqual([false, []]);
  // The second and third week each bring a notice, since the count goes on rising after the first.
  weeks(460, 470, 451);
  expect(page.toasts.map(({ title }) => title)).toEqual(['Performance Adjusted', 'Performance Adjusted']);
  setPerformanceProfile('auto');
  // The career is small and the phone strong, so only the remembered slow weeks can cause this.
  expect(isLight()).toBe(true);
});
