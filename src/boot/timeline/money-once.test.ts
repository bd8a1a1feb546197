/*
 * Plays a seeded random story on three careers and compares their cash with a small model after
 * every step. About half of the steps are cut off in the middle of their writes, and the game then
 * starts again from what the crashed store holds. A send must keep the total. Other deeds must
 * leave the cash alone or, for the career that went back, give the copied cash plus what was wired
 * to it since.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career } from '../../../testing/careers';
import { openPhone, type Phone, settled } from '../../../testing/phone';

const NAMES = ['Ida', 'Bo', 'Cy'];
const SLOTS = [1, 2, 3];
const EACH = 1_000;
const STEPS = 45;

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

async function start(store?: Phone['store']) {
  const phone = await openPhone(store);
  const tools = {
    ...(await import('../../core/saving/timeline')),
    ...(await import('../../tools/member/wires/send')),
    ...(await import('../../tools/member/wires/wires')),
    ...(await import('./capture')),
    ...(await import('./go-back')),
  };
  // Pending transfers are settled before the state is handed out, so the cash that is compared
  // already includes them.
  const open = async (slot: number) => {
    await phone.load(slot);
    await settled(tools.checkPendingTransfers());
    return phone.state;
  };
  return { phone, open, ...tools };
}

/** The game ends after so many more writes. Resolves when that happens, or when `act` is over. */
async function killedWithin({ store }: Phone, writes: number, act: () => Promise<unknown>): Promise<void> {
  // With 2 writes left, the first two go through and the third never settles, nor does a later
  // one. The deed then hangs as if the game were closed, so `end` is called by hand.
  let left = writes;
  let isOver = false;
  const end = () => {
    isOver = true;
  };
  for (const write of ['save', 'saveSerialized', 'merge', 'remove'] as const) {
    const real = store[write] as (...args: unknown[]) => Promise<boolean>;
    store[write] = (...args: unknown[]) => {
      if (left-- > 0) return real(...args);
      end();
      return new Promise(() => {});
    };
  }
  void act().then(end, end);
  // Timers are faked, so waits inside the deed only pass when time is moved on here.
  while (!isOver) await vi.advanceTimersByTimeAsync(50);
}

const sumOf = (purses: readonly { cash: number }[]): number =>
  purses.reduce((sum, { cash }) => sum + cash, 0);

test.each([1, 2])(
  'each career has exactly the money it should, whatever is sent, taken back, restored or killed (%i)',
  async (seed) => {
    let dice = seed;
    // Gives a whole number from 0 to sides - 1, the same series for the same seed. Seed 1 makes
    // the dice 1103527590, so the first roll of 3 is floor(1.54) = 1, which picks slot 2.
    const roll = (sides: number) => {
      dice = (dice * 1_103_515_245 + 12_345) % 2 ** 31;
      return Math.floor((sides * dice) / 2 ** 31);
    };
    const oneOf = <T>(list: readonly T[]): T | undefined => list[roll(list.length)];

    let game = await start();
    for (const slot of SLOTS) {
      const name = NAMES[slot - 1]!;
      await game.phone.play(slot, career({ name, lifeMark: name, week: 5, cash: EACH }));
    }
    const backups: [slot: number, file: string][] = [];
    /** The cash of each career, and what it has received by wire in all. */
    let purses = SLOTS.map(() => ({ cash: EACH, came: 0 }));
    /** What they were when a past week or a backup was stored. */
    const copies = new Map<string, (typeof purses)[number]>();
    /** The copy to which the latest deed returned. */
    let returnedTo = '';

    // The deeds look up `game` when they run, so after a crash they use the restarted one.
    const deeds = {
      async send(slot: number) {
        const { cash } = game.phone.state;
        const other = oneOf(SLOTS.filter((each) => each !== slot))!;
        // The amount is between 1 and all of the cash, so a send never asks for more than there
        // is.
        if (cash > 0) await settled(game.executeTransfer(other, 1 + roll(cash)));
      },
      async protect() {
        game.phone.state.week += 1;
        await settled(game.mogulCaptureNow());
      },
      async goBack(slot: number) {
        const point = oneOf(game.timelineOf(slot));
        // Without a point the key stays empty, no copy is found, and the cash must be unchanged.
        returnedTo = point?.key ?? '';
        if (point) await settled(game.mogulConfirmRestore(point.key));
      },
      async backUp(slot: number) {
        const file = await game.phone.exportSlot(slot);
        if (!file) return;
        backups.push([slot, file]);
        copies.set(file, purses[slot - 1]!);
      },
      async restore(slot: number) {
        const backup = oneOf(backups.filter(([of]) => of === slot));
        returnedTo = backup?.[1] ?? '';
        if (backup) await game.phone.restore(backup[1], slot);
      },
    };

    const story: string[] = [];
    for (let step = 0; step < STEPS; step++) {
      const slot = oneOf(SLOTS)!;
      const deed = oneOf(['send', 'send', 'protect', 'goBack', 'backUp', 'restore'] as const)!;
      // Opening the career is part of the act, so the kill can strike there, too.
      const act = async () => {
        await game.open(slot);
        await deeds[deed](slot);
      };
      const isKilled = roll(2) === 0;
      returnedTo = '';
      story.push(`${deed} in ${slot}${isKilled ? ', killed' : ''}`);
      if (isKilled) {
        await killedWithin(game.phone, roll(14), act);
        game = await start(game.phone.store.crash());
      } else await act();

      const last = story.slice(-6).join('; ');
      const copy = copies.get(returnedTo);
      const before = purses;
      purses = [];
      for (const each of SLOTS) {
        const { name, cash } = await game.open(each);
        expect(name).toBe(NAMES[each - 1]);
        const purse = before[each - 1]!;
        // Only a send can raise this total. The sender's cash falls, which counts as 0.
        const came = purse.came + (deed === 'send' ? Math.max(0, cash - purse.cash) : 0);
        purses.push({ cash, came });
        // A week first seen now was stored during this step, so it gets the purse from before it.
        // Known keys keep their first purse.
        for (const { key } of game.timelineOf(each)) if (!copies.has(key)) copies.set(key, purse);
        if (deed === 'send') continue;
        // A copy with cash 1000 and came 0, returned to after a wire of 300, must give 1000 + 300
        // - 0 = 1300.
        const possible = copy && each === slot ? [copy.cash + came - copy.came] : [purse.cash];
        // A killed deed may not have taken effect, so the old cash is right as well.
        if (isKilled) possible.push(purse.cash);
        expect(possible, last).toContain(cash);
      }
      // Checked once all three careers have been opened, because a wire may reach its receiver
      // only then.
      if (deed === 'send') expect(sumOf(purses), last).toBe(sumOf(before));
    }
  },
  60_000,
);
