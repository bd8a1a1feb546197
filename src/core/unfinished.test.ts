/*
 * Checks that work the player has begun survives a save and reload, that damaged stored work is
 * repaired or dropped, and that a late result doesn't land on newer work. The tests share one
 * `kite`, registered when the module loads, so each starts with a fresh career to empty it.
 * `reopen` carries the current state through the saved form and back, and lets a test damage the
 * stored copy in between.
 */
import { expect, test, vi } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { splitStateForSave } from './images/take-pictures-out';
import { rehydrate } from './saving/rehydrate';
import { CURRENT_VERSION } from './slots/envelope';
import { replaceState, state } from './state';
import { unfinished } from './unfinished';

interface Kite {
  title: string;
  metres: number;
  tails: { colour: string }[];
}

/**
 * Serves both as the starting value and as the `least` of the rules, so a field that can't be read
 * falls back to what is here: `metres` becomes 1.
 */
const plain: Kite = { title: '', metres: 1, tails: [] };
const kite = unfinished<Kite>('kite', {
  least: plain,
  lists: { tails: { least: { colour: 'red' } } },
});

/** Pretends that the phone closes the game and the career is loaded again. */
function reopen(spoil = (_stored: { kite: unknown }) => {}): void {
  // The trip through JSON gives a detached copy of plain data, as a stored career would be.
  // Damaging it can't touch the running state.
  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  // Has to come before `rehydrate`, which is what repairs the damage.
  spoil(stored.unfinished);
  vi.spyOn(console, 'info').mockImplementation(() => {});
  replaceState(rehydrate(CURRENT_VERSION, stored));
}

test('what the player is making is there when the career is read again, until it is finished', () => {
  useCareer(career());
  kite.change({ title: 'Nobody began one' });
  // `change` only alters work that exists. Without a `set` before it, nothing is begun.
  expect(kite.value).toBeNull();

  kite.set(plain);
  kite.change({ title: 'Comet' });
  reopen();
  expect(kite.value).toMatchObject({ title: 'Comet', metres: 1 });

  useCareer(career());
  expect(kite.value).toBeNull();
  kite.set({ ...plain, title: 'Dragon' });
  // `set(null)` stores an empty list for this kind, so there is no first entry to read after the
  // reload.
  kite.set(null);
  reopen();
  expect(kite.value).toBeNull();
});

test('a damaged one is whole again, and what is none is gone', () => {
  useCareer(career());
  kite.set({ ...plain, title: 'Comet' });
  reopen((stored) => {
    // Three kinds of damage at once. The `null` entry is dropped, so the second one becomes the
    // first; `metres: 'wide'` falls back to 1; of the tails, 7 is dropped, while the one with a
    // bad colour stays and turns red.
    stored.kite = [null, { title: 'Comet', metres: 'wide', tails: [7, { colour: null }] }];
  });
  // The damaged entry had no `id`, so it must have been given one on reading. Its value doesn't
  // matter here.
  expect(kite.value).toEqual({
    id: expect.any(Number),
    title: 'Comet',
    metres: 1,
    tails: [{ colour: 'red' }],
  });
  reopen((stored) => {
    // Text where a list belongs holds no entry that could be repaired, so nothing is left of it.
    stored.kite = 'Comet';
  });
  expect(kite.value).toBeNull();
});

test('a picture that comes late belongs to what it was chosen for', async () => {
  useCareer(career());
  kite.set(plain);
  const asked = kite.forThisOne(Promise.resolve('sky.jpg'));
  // A change of the title keeps the identity of the work, so the picture still arrives.
  kite.change({ title: 'The same one' });
  expect(await asked).toBe('sky.jpg');

  const late = kite.forThisOne(Promise.resolve('sky.jpg'));
  // The content is the same as before, but `set` gives it a new `id`. This has to happen before
  // `late` is awaited, so that the answer finds another kite and becomes `null`.
  kite.set(plain);
  expect(await late).toBeNull();
});
