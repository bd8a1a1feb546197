/*
 * Starts the game over a store in memory and checks what opens, the launcher or a career, and how
 * long that takes. The helper start builds the page around it from stubs: the reload mark, the
 * address, the splash and, on request, an Android bridge. It then lets 20 seconds of fake time
 * pass. The last test calls startGame itself, because there the start has to give way to another
 * page.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career } from '../../testing/careers';
import { type MemoryStore, memoryStore } from '../../testing/memory-store';
import { openPhone, settled } from '../../testing/phone';
import { wait } from '../core/wait';

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  // Without a channel, a start can't hear of other pages. The last test puts in a channel of its
  // own.
  vi.stubGlobal('BroadcastChannel', undefined);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

interface Start {
  /** The slot whose career should open after a reload. */
  mark?: string;
  address?: string;
  /**
   * Adds a bridge that reads and writes the same store in memory.
   */
  isAndroid?: boolean;
  /** When the texts of the player's language are there, in milliseconds. */
  speaksAfter?: number;
}

/**
 * Each start must use up the reload mark and take away the splash, so both are checked here for
 * all callers.
 */
async function start(store: MemoryStore, { mark, address = '', isAndroid, speaksAfter = 0 }: Start = {}) {
  const phone = await openPhone(store);
  const memory = new Map(mark ? [['cvt_autoenter', mark]] : []);
  vi.stubGlobal('sessionStorage', {
    getItem: (key: string) => memory.get(key) ?? null,
    setItem: (key: string, value: string) => memory.set(key, value),
    removeItem: (key: string) => memory.delete(key),
  });
  vi.stubGlobal('location', { hash: address });
  const classes = new Set<string>();
  const splash = { style: {}, classList: classes };
  vi.stubGlobal('document', { querySelector: () => splash, querySelectorAll: () => [] });
  if (isAndroid) {
    vi.stubGlobal('Android', {
      saveSlot: (key: string, json: string) => void store.saveSerialized(key, json),
      // A missing record is answered with the text null, since JSON.stringify(undefined) would
      // give no string at all.
      loadSlot: (key: string) => JSON.stringify(store.stored(key) ?? null),
    });
  }
  const { startGame } = await import('./start-game');
  const { isLauncherShown } = await import('./launcher/launcher');
  let tookMs = 0;
  const began = Date.now();
  // Not awaited, because startGame can only go on while the clock below is moved. If it didn't
  // finish within the 20 seconds, tookMs would stay 0.
  void startGame(wait(speaksAfter)).then(() => {
    tookMs = Date.now() - began;
  });
  await vi.advanceTimersByTimeAsync(20_000);
  expect(memory.has('cvt_autoenter')).toBe(false);
  expect(classes.has('hidden') || 'opacity' in splash.style).toBe(true);
  return { phone, tookMs, opens: isLauncherShown() ? 'launcher' : phone.state.name };
}

async function storeWithCareer(): Promise<MemoryStore> {
  const phone = await openPhone(memoryStore());
  await phone.play(1, career({ name: 'Bo Lind', week: 5 }));
  return phone.store;
}

test.each<[string, Start, string]>([
  ['as usual', {}, 'launcher'],
  ['for this career', { mark: '1' }, 'Bo Lind'],
  ['for another slot', { mark: '2' }, 'launcher'],
  ['by the shell that lost it', { address: '#cvt-native-recovery' }, 'Bo Lind'],
  ['for this career on Android', { mark: '1', isAndroid: true }, 'Bo Lind'],
])('the page was opened %s', async (_how, how, expected) => {
  const { opens, tookMs } = await start(await storeWithCareer(), how);
  expect(opens).toBe(expected);
  expect(tookMs).toBeGreaterThanOrEqual(1_200);
});

test.each([
  [3_000, 3_000],
  [60_000, 6_000],
])(
  'the launcher waits for a language that takes %i ms, but no longer than that',
  async (speaksAfter, expected) => {
    const { opens, tookMs } = await start(await storeWithCareer(), { speaksAfter });
    expect(opens).toBe('launcher');
    // Rounding allows for small delays: 3,200 ms still counts as 3 seconds. A language that takes
    // 60,000 ms is given up after 6.
    expect(Math.round(tookMs / 1_000)).toBe(expected / 1_000);
  },
);

test('a card without its career goes, and is worth more tries where the store cannot be sure', async () => {
  const lost = await storeWithCareer();
  // Only the career goes, its card stays. Each start below gets its own store from crash, so each
  // one meets the card again.
  await lost.remove('gameState_slot_1');
  const onAndroid = await start(lost.crash(), { mark: '1', isAndroid: true });
  expect([onAndroid.opens, onAndroid.phone.slotRegistry()]).toEqual(['launcher', {}]);

  const inBrowser = await start(lost.crash());
  expect([inBrowser.opens, inBrowser.phone.slotRegistry()]).toEqual(['launcher', {}]);

  const unsure = lost.crash();
  // This store can't tell a missing record from one it failed to read. The start therefore keeps
  // trying for more than 6 seconds and leaves the card alone.
  unsure.knowsWhatIsMissing = () => false;
  const onIos = await start(unsure, { mark: '1' });
  expect(onIos.opens).toBe('launcher');
  expect(onIos.tookMs).toBeGreaterThan(6_000);
  expect(onIos.phone.slotRegistry()).toHaveProperty('1');
});

test('of two pages that were opened at once the one that gives way leaves the store alone', async () => {
  const store = await storeWithCareer();
  const phone = await openPhone(store);
  vi.stubGlobal('document', { querySelector: () => null });
  vi.stubGlobal('location', { hash: '' });
  vi.stubGlobal(
    'BroadcastChannel',
    class {
      onmessage?: (event: object) => void;
      postMessage({ kind }: { kind: string }) {
        // Answers as an older page would, but only after postMessage has returned.
        if (kind === 'opened') queueMicrotask(() => this.onmessage?.({ data: { kind, page: 1 } }));
      }
      close() {}
    },
  );
  // Forgets the requests made while the career was set up, so that only those of startGame would
  // be counted.
  store.requests.length = 0;
  const { startGame } = await import('./start-game');
  await settled(startGame());
  await vi.advanceTimersByTimeAsync(5_000);
  expect([phone.session.isTakenOver, store.requests]).toEqual([true, []]);
});
