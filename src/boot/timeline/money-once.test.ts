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
  const device = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (name: string) => device.get(name) ?? null,
    setItem: (name: string, value: string) => void device.set(name, value),
    removeItem: (name: string) => void device.delete(name),
  });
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
  const open = async (slot: number) => {
    await phone.load(slot);
    await settled(tools.checkPendingTransfers());
    return phone.state;
  };
  return { phone, open, ...tools };
}

/** The game ends after so many more writes. Resolves when that happens, or when `act` is over. */
async function killedWithin({ store }: Phone, writes: number, act: () => Promise<unknown>): Promise<void> {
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
  while (!isOver) await vi.advanceTimersByTimeAsync(50);
}

test.each([1, 2])(
  'no dollar is lost between careers, whatever is sent, taken back, restored or killed, and none is doubled by a wire (%i)',
  async (seed) => {
    let dice = seed;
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

    const deeds = {
      async send(slot: number) {
        const { cash } = game.phone.state;
        const other = oneOf(SLOTS.filter((each) => each !== slot))!;
        if (cash > 0) await settled(game.executeTransfer(other, 1 + roll(cash)));
      },
      async protect() {
        game.phone.state.week += 1;
        await settled(game.mogulCaptureNow());
      },
      async goBack(slot: number) {
        const point = oneOf(game.timelineOf(slot));
        if (point) await settled(game.mogulConfirmRestore(point.key));
      },
      async backUp(slot: number) {
        const file = await game.phone.exportSlot(slot);
        if (file) backups.push([slot, file]);
      },
      async restore(slot: number) {
        const backup = oneOf(backups.filter(([of]) => of === slot));
        if (backup) await game.phone.restore(backup[1], slot);
      },
    };

    const story: string[] = [];
    let all = SLOTS.length * EACH;
    for (let step = 0; step < STEPS; step++) {
      const slot = oneOf(SLOTS)!;
      const deed = oneOf(['send', 'send', 'protect', 'goBack', 'backUp', 'restore'] as const)!;
      const act = async () => {
        await game.open(slot);
        await deeds[deed](slot);
      };
      const isKilled = roll(2) === 0;
      story.push(`${deed} in ${slot}${isKilled ? ', killed' : ''}`);
      if (isKilled) {
        await killedWithin(game.phone, roll(14), act);
        game = await start(game.phone.store.crash());
      } else await act();

      let sum = 0;
      for (const each of SLOTS) {
        const { name, cash } = await game.open(each);
        expect(name).toBe(NAMES[each - 1]);
        sum += cash;
      }
      // A career that returns to an earlier time has the money of that time again.
      if (deed === 'goBack' || deed === 'restore') {
        expect(sum, story.slice(-6).join('; ')).toBeGreaterThanOrEqual(SLOTS.length * EACH);
        all = sum;
      }
      expect(sum, story.slice(-6).join('; ')).toBe(all);
    }
  },
  60_000,
);
