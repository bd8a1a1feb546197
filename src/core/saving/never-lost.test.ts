import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../../testing/careers';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { seededChance } from '../chance';
import type { Career } from '../record/career';

/**
 * Changes careers at random while the store refuses, hangs or answers late, and the game is killed at any moment.
 * Whatever a flush has confirmed must still be there afterwards, or something newer.
 */

const LIVES = 300;
const ACTIONS = 14;

/**
 * The content of a career in one week. Every change also counts the week up. Pictures are listed by the record that
 * shows them.
 */
interface Moment {
  name: string;
  cash: number;
  records: string[];
  pictures: Map<string, string | null>;
}

/** Everything a slot has held since the last confirmed flush. */
interface Past {
  confirmed: number;
  moments: Map<number, Moment>;
}

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
});

test('nothing that was confirmed is ever lost', { timeout: 600_000 }, async () => {
  const next = seededChance(20_261_223);
  const below = (count: number) => Math.floor(next() * count);
  const noise = () => next().toString(36).slice(2);
  const picture = () => `data:image/jpeg;base64,${Array.from({ length: 40 }, noise).join('')}`;
  const pasts = [1, 2].map((): Past => ({ confirmed: 0, moments: new Map() }));
  let store = memoryStore();
  let confirmations = 0;

  for (let life = 0; life < LIVES; life++) {
    // Shells take a while for what a browser does at once, and never say why they refuse.
    const isShell = below(2) === 0;
    store.isNative = () => isShell;
    const page = await openPage(store);
    const slot = 1 + below(2);
    const past = pasts[slot - 1]!;
    const other = 3 - slot;
    check(await page.load(other), pasts[other - 1]!, other);
    const found = await page.load(slot);
    check(found, past, slot);
    // Play goes on from what was found in the store. Later weeks are lost, as if they had never happened.
    const { week } = found ?? page.begin(slot);
    past.moments = new Map([[week, momentOf(page.state)]]);
    past.confirmed = Math.min(past.confirmed, week);

    for (let action = 0; action < ACTIONS; action++) {
      const { state } = page;
      const id = 1 + life * ACTIONS + action;
      const { songs, posts } = state;
      const changes = [
        () => (songs.length < 30 ? songs.push(song({ id, coverArt: picture() })) : songs.shift()),
        () => songs.length && Object.assign(songs[below(songs.length)]!, { coverArt: picture() }),
        () => posts.unshift({ id, pfp: below(2) ? state.avatar : picture() } as (typeof posts)[0]),
        () => posts.length > 20 && posts.splice(below(posts.length), 5),
        () => Object.assign(state, { avatar: picture() }),
        () => Object.assign(state, { cash: below(1_000_000) }),
      ];
      changes[below(changes.length)]!();
      state.week += 1;
      past.moments.set(state.week, momentOf(state));
      page.saveGame();

      if (below(3) === 0) trouble(store, below);
      if (below(4) === 0) store.heal();
      if (below(3) === 0) {
        const asked = state.week;
        void page.flushSaveNow().then((isSafe) => {
          if (!isSafe) return;
          confirmations += 1;
          past.confirmed = Math.max(past.confirmed, asked);
        });
      }
      await vi.advanceTimersByTimeAsync(below(2) === 0 ? below(40) : below(6_000));
    }
    store = store.crash();
    vi.clearAllTimers();
  }
  expect(confirmations).toBeGreaterThan(LIVES / 3);
});

function trouble(store: MemoryStore, below: (count: number) => number): void {
  const keys = [/gameState/, /gameImages/, /avatar/, /slots_meta/, /./][below(5)]!;
  const writes = store.writes(keys);
  const times = 1 + below(4);
  [
    () => writes.refuse(times),
    () => writes.hang(1),
    () => writes.delay(below(3_000), times),
    () => writes.timeOut(times),
  ][below(4)]!();
}

function momentOf({ name, cash, avatar, songs, posts }: Career): Moment {
  const pictures = new Map([['avatar', avatar]]);
  for (const { id, coverArt } of songs) pictures.set(`song ${id}`, coverArt ?? null);
  for (const { id, pfp } of posts) pictures.set(`post ${id}`, pfp ?? null);
  return { name, cash, records: [...pictures.keys()], pictures };
}

function check(found: Career | null, { moments, confirmed }: Past, slot: number): void {
  if (!found) {
    expect(confirmed, `the career in slot ${slot} is gone`).toBe(0);
    return;
  }
  expect(found.week, 'an older career came back').toBeGreaterThanOrEqual(confirmed);
  const then = moments.get(found.week);
  const now = momentOf(found);
  expect({ ...now, pictures: null }, 'a career that never was').toEqual({ ...then, pictures: null });

  expect([...now.pictures], 'pictures of another time').toEqual([...then!.pictures]);
}

/** Loads all modules anew, as a freshly opened page does. */
async function openPage(store: MemoryStore) {
  vi.resetModules();
  const { setStore } = await import('../../platform/store/store');
  const { appState } = await import('../slots/app-state');
  const { session } = await import('./session');
  const { readCareer } = await import('./read-career');
  const { rehydrate } = await import('./rehydrate');
  const { rehydrateImages } = await import('../images/put-pictures-back');
  const { saveGame, flushSaveNow } = await import('./save-game');
  const live = await import('../state');
  setStore(store);

  return {
    saveGame,
    flushSaveNow,
    get state() {
      return live.state;
    },
    begin(slot: number): Career {
      appState.currentSlot = slot;
      live.replaceState(career({ name: `Artist ${slot}`, saveSlot: slot }));
      session.isReady = session.hasImages = true;
      return live.state;
    },
    async load(slot: number): Promise<Career | null> {
      appState.currentSlot = slot;
      const found = await settled(readCareer(slot));
      if (!found) return null;
      live.replaceState(rehydrate(found.version, found.state));
      live.state.saveSlot = slot;
      session.isReady = true;
      session.hasImages = await settled(rehydrateImages(slot));
      return live.state;
    },
  };
}

async function settled<T>(promise: Promise<T>): Promise<T> {
  let isDone = false;
  promise.finally(() => {
    isDone = true;
  });
  while (!isDone) await vi.advanceTimersByTimeAsync(50);
  return promise;
}
