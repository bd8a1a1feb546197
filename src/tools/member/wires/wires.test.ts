/*
 * Tests that wires neither lose nor double money, on a simulated phone with two careers. Each test
 * begins with 3,000,000 in the sender's cash and none in the receiver's, then sends, restores or
 * kills the game and compares the cash of both. `start` replaces `phone` and `wires` together, so
 * the helpers work on the game that was started last. Time is faked, so waiting is done through
 * `settled` or by moving the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career } from '../../../../testing/careers';
import { openPhone, type Phone, settled } from '../../../../testing/phone';

const SENDER = 1;
const RECEIVER = 2;
const ALL = 3_000_000;

let phone: Phone;
/**
 * Only types are imported here. The modules themselves are loaded by `start`, after the phone has
 * been opened.
 */
let wires: typeof import('./wires') & typeof import('./send');

/** Starts the game with what the store holds. */
async function start(store?: Phone['store']): Promise<void> {
  phone = await openPhone(store);
  wires = { ...(await import('./wires')), ...(await import('./send')) };
}

/** Opens a career, which collects its wires, and returns its cash. */
async function openSlot(slot: number): Promise<number> {
  await phone.load(slot);
  await settled(wires.checkPendingTransfers());
  return phone.state.cash;
}

/** Two careers on one phone. The sender is open. */
async function playBoth(): Promise<void> {
  await start();
  await phone.play(
    RECEIVER,
    career({ name: 'Bo Lind', lifeMark: 'b', week: 9, cash: 0, wiredCash: 0, wiredAway: 0 }),
  );
  // The sender is played last and so stays the running career, the one `executeTransfer` takes
  // money from.
  await phone.play(
    SENDER,
    career({ name: 'Ida', lifeMark: 'a', week: 5, cash: ALL, wiredCash: 0, wiredAway: 0 }),
  );
}

/**
 * The order matters to what follows: the receiver is opened second and is the running career
 * afterwards.
 */
const cashOfBoth = async () => [await openSlot(SENDER), await openSlot(RECEIVER)];

beforeEach(async () => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  await playBoth();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('two wires arrive as one, and only once', async () => {
  await settled(wires.executeTransfer(RECEIVER, 1_000_000));
  await settled(wires.executeTransfer(RECEIVER, 500_000));
  // The sender has paid both wires at once: 3,000,000 - 1,000,000 - 500,000. The receiver's share
  // waits under its slot until it is opened.
  expect(phone.state.cash).toBe(1_500_000);
  expect(phone.appState.pendingTransfers[RECEIVER]).toMatchObject({ cash: 1_500_000 });
  expect(await openSlot(RECEIVER)).toBe(1_500_000);
  expect(phone.appState.pendingTransfers[RECEIVER]).toMatchObject({ cash: 0 });
  expect(phone.state.transactions).toEqual([]);
  // Opening both careers again must not add the wires a second time.
  expect(await cashOfBoth()).toEqual([1_500_000, 1_500_000]);
});

test('a double tap sends one wire', async () => {
  // Both calls begin before either has finished. The second returns because `isSending` is set, so
  // 2,000,000 is left and not 1,000,000.
  await settled(
    Promise.all([wires.executeTransfer(RECEIVER, 1_000_000), wires.executeTransfer(RECEIVER, 1_000_000)]),
  );
  expect(phone.state.cash).toBe(2_000_000);
});

test.each([
  ['nothing', RECEIVER, 0, 'Enter a valid amount.'],
  ['less than nothing', RECEIVER, -5, 'Enter a valid amount.'],
  ['no number', RECEIVER, Number.NaN, 'Enter a valid amount.'],
  ['more than there is', RECEIVER, ALL + 1, "You don't have enough cash."],
])('%s is refused', async (_what, slot, dollars, why) => {
  await expect(wires.executeTransfer(slot, dollars)).rejects.toThrow(why);
  expect(phone.state.cash).toBe(ALL);
});

test('a wire that the store refuses leaves the money where it is', async () => {
  // The write inside `move` fails, so it puts its numbers back and returns false. The cash hasn't
  // been changed by then.
  phone.store.writes('cvt_global_app_state').refuse();
  await expect(settled(wires.executeTransfer(RECEIVER, ALL))).rejects.toThrow('You keep the money');
  phone.store.heal();
  expect(await cashOfBoth()).toEqual([ALL, 0]);
});

/** The game is killed after so many writes: no later one reaches the store. */
function dieAfter(writes: number): void {
  const { store } = phone;
  // One counter serves all three kinds of write, so the limit applies to their sum.
  let left = writes;
  for (const write of ['save', 'saveSerialized', 'merge'] as const) {
    const real = store[write] as (...args: unknown[]) => Promise<boolean>;
    // A write past the limit gets a promise that never settles, so whatever awaits it goes no
    // further, as if the game were gone.
    store[write] = (...args: unknown[]) => (left-- > 0 ? real(...args) : new Promise(() => {}));
  }
}

/** Kills the game after every single write of an action, and opens both careers again. Returns how often it died. */
async function killedAnywhere(act: () => Promise<unknown>, prepare: () => Promise<unknown>): Promise<number> {
  // Each round allows one write more, until the action gets through. An action that awaits four
  // writes dies with 0, 1, 2 and 3 allowed, and the result is 4.
  for (let writes = 0; ; writes++) {
    // This must come before `dieAfter`, or the writes of the preparation would use up the limit.
    await prepare();
    dieAfter(writes);
    let isOver = false;
    // It can't be awaited, since a killed action never resolves. The clock is moved on instead,
    // and `isOver` tells whether it finished.
    void act().then(() => {
      isOver = true;
    });
    await vi.advanceTimersByTimeAsync(1_000);
    if (isOver) return writes;
    await start(phone.store.crash());
    const [sender = 0, receiver = 0] = await cashOfBoth();
    // The wire may have gone through or not, but the two careers must hold 3,000,000 together.
    expect(sender + receiver, `killed after ${writes} writes`).toBe(ALL);
    // A second opening must find everything settled and change nothing.
    expect(await cashOfBoth()).toEqual([sender, receiver]);
  }
}

test('the money exists once, wherever the game is killed while it is sent', async () => {
  const kills = await killedAnywhere(() => wires.executeTransfer(RECEIVER, 1_000_000), playBoth);
  // This makes sure that the kills struck at several points. A loop that ended at once would have
  // proved nothing.
  expect(kills).toBeGreaterThan(3);
});

test('and wherever it is killed while it arrives', async () => {
  const kills = await killedAnywhere(
    () => wires.checkPendingTransfers(),
    async () => {
      await playBoth();
      await settled(wires.executeTransfer(RECEIVER, 1_000_000));
      // The receiver is loaded without collecting, so that the arrival itself is the action that
      // gets killed.
      await phone.load(RECEIVER);
    },
  );
  expect(kills).toBeGreaterThan(3);
});

test('a restored career has all its cash of that time, and keeps what has come since', async () => {
  const before = await phone.exportSlot(SENDER);
  await settled(wires.executeTransfer(RECEIVER, 1_000_000));
  await phone.restore(before!, SENDER);
  // The wire left the account at -1,000,000, with 1,000,000 counted as sent away. The sum is 0, so
  // nothing has come since the backup and the career keeps its 3,000,000.
  expect(await openSlot(SENDER)).toBe(ALL);

  await phone.load(RECEIVER);
  // This backup is made before the wire is collected, so it has no cash, and the 1,000,000 is owed
  // to it again after the restore.
  const poor = await phone.exportSlot(RECEIVER);
  expect(await openSlot(RECEIVER)).toBe(1_000_000);
  await phone.restore(poor!, RECEIVER);
  expect(await cashOfBoth()).toEqual([ALL, 1_000_000]);
});

test('a career that went back still has what came to it, also if it had sent money on', async () => {
  const [poor, rich] = [await phone.exportSlot(RECEIVER), await phone.exportSlot(SENDER)];
  await settled(wires.executeTransfer(RECEIVER, 1_000_000));
  await openSlot(RECEIVER);
  await settled(wires.executeTransfer(SENDER, 900_000));
  expect(await cashOfBoth()).toEqual([2_900_000, 100_000]);
  await phone.restore(poor!, RECEIVER);
  // The account holds 100,000 and 900,000 was sent away, so 1,000,000 has come in all since the
  // backup.
  expect(await openSlot(RECEIVER)).toBe(1_000_000);
  await phone.restore(rich!, SENDER);
  // The sender's account is at -100,000 with 1,000,000 sent away, so 900,000 has come since and is
  // added to the 3,000,000 of the backup.
  expect(await cashOfBoth()).toEqual([ALL + 900_000, 1_000_000]);
});

test('a wire that waits for a career arrives as well when a backup of it is restored', async () => {
  await settled(wires.executeTransfer(RECEIVER, ALL));
  await phone.load(RECEIVER);
  phone.session.isRestoring = true;
  await settled(wires.checkPendingTransfers());
  expect(phone.state.cash).toBe(0);
  phone.session.isRestoring = false;
  // Five seconds cover the pause of two after which `checkPendingTransfers` tries again.
  await vi.advanceTimersByTimeAsync(5_000);
  expect(phone.state.cash).toBe(ALL);
  expect(await cashOfBoth()).toEqual([0, ALL]);
});

test('a wire survives a start at which the data of the phone cannot be read', async () => {
  await settled(wires.executeTransfer(RECEIVER, ALL));
  const store = phone.store.crash();
  store.reads('cvt_global_app_state').refuse(3);
  await settled(start(store));
  // The waiting wire isn't known to the game at this point, because the reads were refused. It has
  // to be back once reading works again.
  expect(phone.appState.pendingTransfers[RECEIVER]).toMatchObject({ cash: 0 });
  await openSlot(SENDER);
  const { flushSaveNow } = await import('../../../core/saving/save-game');
  expect(await settled(flushSaveNow())).toBe(true);
  expect(await cashOfBoth()).toEqual([0, ALL]);
});

test('a backup from before careers had a mark keeps what has come since, too', async () => {
  const bo = career({ name: 'Bo Lind', week: 9, cash: 0 });
  await phone.play(RECEIVER, bo);
  const before = await phone.exportSlot(RECEIVER);
  // The same career goes on with a mark, so its wire is booked under `2:b`, a name that the backup
  // without a mark doesn't lead to.
  await phone.play(RECEIVER, { ...bo, lifeMark: 'b' });
  await phone.load(SENDER);
  await settled(wires.executeTransfer(RECEIVER, ALL));
  expect(await openSlot(RECEIVER)).toBe(ALL);
  await phone.restore(before!, RECEIVER);
  expect(await cashOfBoth()).toEqual([0, ALL]);
});
