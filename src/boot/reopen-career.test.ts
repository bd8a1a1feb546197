/*
 * Closes and reopens a rich career three times and compares what was in memory before with what is
 * there afterwards. The first opening may still change figures, so only the pool of artists is
 * checked there. The second must bring back the career and its industry as they were left, and the
 * third must end up the same as the second. The tests work on the module-wide state, CHART_DATA
 * and FAKE_ARTISTS, so each comparison needs copies taken before the next load.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { recordPage, song } from '../../testing/careers';
import { memoryStore } from '../../testing/memory-store';
import { settled } from '../../testing/phone';
import { richCareer } from '../../testing/showcase';
import { CHART_DATA } from '../core/chart-world';
import type { Career } from '../core/record/career';
import type { NpcEdit } from '../core/record/chart';
import { markChanged } from '../core/saving/changes';
import { flushSaveNow } from '../core/saving/save-game';
import { state } from '../core/state';
import { setStore } from '../platform/store/store';
import { retagAllSongs } from '../sim/model/song-performance';
import '../wiring/first-week';
import '../wiring/load';
import { FAKE_ARTISTS } from '../world/artists/pool';
import { applyNpcEdits } from '../world/artists/universe';
import { loadSavedGame } from './load-career';
import { finishCreation } from './new-career/launch';
import { createNewSlot } from './switch-career';

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  setStore(memoryStore());
});
afterEach(() => vi.useRealTimers());

/** A very successful career at level 1. When it is first opened again, its figures are brought in line with that level. */
function success({ name }: Career): Partial<Career> {
  const { songs, projects, posts, week, date } = richCareer();
  const hit = { streams: 70_000_000, weeklyStreams: 9_500_000, debutStreams: 12_000_000 };
  // The spread comes first, so streams: 0 replaces the 70,000,000 of the hit. This song came out
  // in the current week and still waits for its debut.
  const fresh = { ...hit, streams: 0, releasedWeek: week, pendingDebut: true, releaseEvent: 'hit' } as const;
  const views = { views: 400_000_000, likes: 3, comments: [] };
  return {
    week,
    date,
    projects,
    posts,
    songs: [song({ ...fresh, artist: name }), song({ ...hit, artist: name }), ...songs],
    videos: [{ ...richCareer().videos[0]!, id: 1, title: 'Glass Tide', ...views }],
    fans: 40_000,
    chirpFollowers: 12,
    npcEdits: {
      Tariqo: { orig: 'Tariqo', name: 'Femzo', buzz: 70, fans: 7_000 },
      Femzo: { orig: 'Femzo', name: 'Tariqo', buzz: 80, fans: 8_000 },
      'Scarlet Ardane': { orig: 'Scarlet Ardane', name: 'Scarlet Ardane', deleted: true },
    } satisfies Record<string, NpcEdit>,
  };
}

/** Closes the career and opens it again. Returns both states, with their chart worlds. */
async function reopen() {
  // Spreading copies only the outer level. Without the deep clone, a nested object changed by the
  // load would change in the earlier snapshot too.
  const snapshot = () =>
    structuredClone({ career: { ...state }, industry: { ...CHART_DATA, pool: FAKE_ARTISTS } });
  const left = snapshot();
  markChanged();
  expect(await settled(flushSaveNow())).toBe(true);
  expect(await settled(loadSavedGame())).toBe('ready');
  return { left, found: snapshot() };
}

test('after its first opening, a career is the same every time', async () => {
  createNewSlot(1);
  finishCreation();
  // The argument is evaluated before anything is assigned, so both hits carry the name that the
  // new career already has.
  Object.assign(state, success(state));
  retagAllSongs();
  applyNpcEdits();
  const { left, found } = await reopen();
  // All artists of the game join, but nobody whom the player has deleted.
  expect(found.industry.pool).toEqual(expect.arrayContaining([...left.industry.pool]));
  expect(found.industry.pool).not.toContain('Scarlet Ardane');

  const first = await reopen();
  expect(first.found.career).toMatchObject(first.left.career);
  expect(first.found.industry).toEqual(first.left.industry);
  // The waiting song is first in the list. Its debut must still be pending after two openings,
  // because loading is not a new week.
  expect(state.songs[0]).toMatchObject({ pendingDebut: true, releaseEvent: 'hit' });
  const second = await reopen();
  expect(second.found).toEqual(first.found);
});
