/*
 * Lets a simulated player tap through the game on a fake clock, cuts the page off at drawn moments
 * and compares the store with what was done. `openGame` starts a small career on a store with slow
 * writes and supplies `tap`, which follows a finger the way the page does. Endless loops of taps
 * run beside the test until `crash` or the cleanup removes their timers. All pauses come from one
 * seeded source, so their sequence depends on the order in which the tests run.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../testing/careers';
import { openPhone, type Phone } from '../../testing/phone';
import { seededChance } from '../core/chance';
import { wait } from '../core/wait';

/** The page disappears without warning, at any moment. */

const next = seededChance(20_261_224);
/**
 * `least` can be drawn, `most` can't: `between(40, 150)` gives 40 to 149.
 */
const between = (least: number, most: number) => least + Math.floor(next() * (most - least));

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** Returns what is in the store if the phone dies now. */
function crash({ store }: Phone) {
  // Read from the crashed copy of the store, so a write that hasn't finished doesn't count.
  const { state } = store.crash().stored('gameState_slot_1') as { state: Phone['state'] };
  // Stops the endless loops of taps. Otherwise they would go on playing while the test compares.
  vi.clearAllTimers();
  return state;
}

/** The running game, with everything that saves it. */
async function openGame() {
  const phone = await openPhone();
  const { setPage } = await import('../core/page');
  const { updateUI } = await import('../shell/router/refresh');
  const { saveGame, saveOnceSettled } = await import('../core/saving/save-game');
  const triggers = await import('../boot/page-life/save-triggers');
  setPage({ updateUI, saveGame });
  await phone.play(
    1,
    career({ name: 'Bo Lind', week: 5, cash: 10_000, songs: [song({ id: 7, quality: 100 })] }),
  );
  // Set after the career has been started, so that only later writes are slow. One delay is drawn
  // per game, and it leaves time for a crash between the request and the end of a write.
  phone.store.writes(/./).delay(between(5, 400));

  return {
    phone,
    /** A tap on a control. `act` is what the control does. */
    async tap(act: () => unknown) {
      // The order is that of a real tap: the finger goes down, it lifts, a save is asked for, and
      // only then the control acts. The save is therefore requested before there is anything new
      // to store.
      triggers.followFinger(true);
      await wait(between(40, 150));
      triggers.followFinger(false);
      saveOnceSettled();
      act();
    },
  };
}

test.each([150, 1_000, 4_000, 9_000].flatMap((pause) => Array.from({ length: 10 }, () => [pause] as const)))(
  'an evening with pauses of up to %i ms loses two weeks or twenty seconds at most',
  async (pause) => {
    const { phone, tap } = await openGame();
    const { nextWeek } = await import('../sim/week/next-week');
    const { switchView } = await import('../shell/router/switch-view');
    const marks: number[] = [];
    const mark = () => {
      marks.push(performance.now());
      // The time of the last tap travels in a text field that is saved with the career, so the
      // store itself tells how old it is.
      phone.state.birthName = String(performance.now());
    };
    const play = async () => {
      for (;;) {
        await tap(() => {
          mark();
          // Not awaited, as a control wouldn't wait either. The loop below watches for the end of
          // the week instead.
          void nextWeek();
        });
        while (phone.session.isWeekRunning) await wait(20);
        await wait(between(100, pause));
        await tap(() => switchView('dashboard'));
        await wait(between(100, pause));
      }
    };
    void play();
    // The crash comes 5 to 90 seconds into the evening, at whatever the loop is doing then.
    await vi.advanceTimersByTimeAsync(between(5_000, 90_000));

    const stored = crash(phone);
    expect(phone.state.week - stored.week, 'weeks').toBeLessThanOrEqual(2);
    // The newest tap that is more than 20 seconds old must be stored. With a crash at 60,000 ms
    // and taps at 30,000, 39,000 and 45,000, the store has to hold 39,000 or later. If no tap is
    // that old, 0 demands nothing.
    const old = marks.findLast((at) => at < performance.now() - 20_000) ?? 0;
    expect(Number(stored.birthName) || 0, 'what was done 20 seconds ago').toBeGreaterThanOrEqual(old);
  },
);

test('whoever never stops tapping loses twenty seconds at most', async () => {
  const { phone, tap } = await openGame();
  const { switchView } = await import('../shell/router/switch-view');
  const browse = async () => {
    for (;;) {
      await tap(() => {
        phone.state.birthName = String(performance.now());
        switchView(next() < 0.5 ? 'songs' : 'dashboard');
      });
      await wait(between(350, 1_200));
    }
  };
  void browse();
  for (let look = 0; look < 100; look++) {
    await vi.advanceTimersByTimeAsync(between(500, 3_000));
    const { state } = phone.store.stored('gameState_slot_1') as { state: Phone['state'] };
    // The first 21 looks only let time pass, because at the start the field doesn't hold a time
    // yet.
    if (look > 20) expect(performance.now() - Number(state.birthName)).toBeLessThan(20_000);
  }
});

test('what was paid is stored a moment later although taps go on, and many payments share a save', async () => {
  const { phone, tap } = await openGame();
  const { pay } = await import('../common/price');
  const { updateUI } = await import('../core/page');
  const shop = async () => {
    // A round takes 40 to 198 ms, so the player hardly pauses and a save can't wait for a quiet
    // moment.
    for (;;) {
      await tap(() => {
        pay({ cash: 10, bookedAs: 'nowhere' });
        updateUI();
      });
      await wait(between(0, 50));
    }
  };
  // Counts the requests to the store for the career's record, whether or not they have finished.
  const saves = () => phone.store.requests.filter(({ key }) => key === 'gameState_slot_1').length;
  const stored = () => (phone.store.stored('gameState_slot_1') as { state: Phone['state'] }).state;
  void shop();
  await vi.advanceTimersByTimeAsync(700);
  expect(stored().cash).toBeLessThan(10_000);

  const before = saves();
  await vi.advanceTimersByTimeAsync(10_000);
  // Ten seconds hold at least 50 payments but only 4 to 6 saves. Fewer would put too much at risk,
  // more would mean that payments don't share them.
  expect(saves() - before).toBeGreaterThanOrEqual(4);
  expect(saves() - before).toBeLessThanOrEqual(6);
});

/** How long after the tap the phone dies: from before anything is stored until everything is. */
const MOMENTS = Array.from({ length: 20 }, (_, evening) => 200 + 250 * evening);

// `deal` loads its modules beforehand and returns the action alone, so loading doesn't use up time
// between tap and crash. `isPaid` and `isThere` then read the two halves of the deal from the
// stored career.
test.each<[what: string, deal: () => Promise<() => unknown>, isPaid: Half, isThere: Half]>([
  [
    'the fee and the song of a radio pitch',
    async () => {
      const { processRadioSubmission } = await import('../music/promotion/radio/pitch');
      return () => processRadioSubmission('local', 7);
    },
    ({ cash }) => cash < 10_000,
    ({ songs }) => Boolean(songs[0]?.radioRotation),
  ],
  [
    'a bribe and what it buys',
    async () => {
      const { executePayola } = await import('../music/promotion/radio/payola');
      const { stationWith } = await import('../data/radio-stations');
      const { state } = await import('../core/state');
      return () => executePayola(stationWith('local')!, state.songs[0]!);
    },
    ({ cash }) => cash < 10_000,
    ({ songs }) => Boolean(songs[0]?.radioRotation),
  ],
  [
    'an appeal and its answer',
    async () => {
      const { submitChirpAppeal } = await import('../apps/chirp/suspension/appeal');
      return () => submitChirpAppeal('It was not me.');
    },
    ({ chirpAppealed }) => chirpAppealed,
    ({ chirpAppealCooldownWeek }) => chirpAppealCooldownWeek > 0,
  ],
])(`%s agree after each of ${MOMENTS.length} crashes`, async (_what, deal, isPaid, isThere) => {
  const sides = new Set<string>();
  // Each moment gets a game of its own, from 200 ms after the start of the tap to 4,950 ms in
  // steps of 250.
  for (const moment of MOMENTS) {
    const { phone, tap } = await openGame();
    // Only the appeal needs the ban, but all deals are played with it.
    phone.state.chirpBanned = true;
    const { setChance } = await import('../core/chance');
    // Luck is the same in every round, so the rounds differ in timing and not in the answer. The
    // pauses of the taps have their own source.
    setChance(() => 0.99);
    const { saveGame } = await import('../core/saving/save-game');
    const act = await deal();
    // An earlier request for a save becomes due while the answer is still to come.
    saveGame();
    await vi.advanceTimersByTimeAsync(between(0, 1_500));
    void tap(act);
    await vi.advanceTimersByTimeAsync(moment);

    const stored = crash(phone);
    // Both halves or neither. A career that has paid without getting anything, or the reverse,
    // fails.
    expect(isThere(stored), `${moment} ms after the tap`).toBe(isPaid(stored));
    sides.add(isPaid(stored) ? 'after' : 'before');
  }
  // A set keeps the order of insertion, so the earliest crash must come before the payment was
  // stored and a later one after it. If all fell on one side, the comparison above would prove
  // little.
  expect([...sides], 'crashes on either side').toEqual(['before', 'after']);
});

type Half = (career: Phone['state']) => boolean;
