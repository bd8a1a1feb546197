/*
 * Plays a career on a simulated phone and checks when a save reaches its store, which careers must
 * not be written, and what the player is told while something can't be stored. Before each test a
 * fresh phone opens slot 1 in week 5, and the clock is a fake one that moves when the test
 * advances it. A test changes the shared `phone.state` or `phone.session`, asks for a save, lets
 * time pass and then looks at the requests or the stored records. `phone.store` is also told to
 * refuse, delay or run out of room. The modules under test are imported after the phone has been
 * opened, so the order in the setup matters.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { career, song } from '../../../testing/careers';
import { openPhone, type Phone, settled } from '../../../testing/phone';
import { wholeText } from '../../platform/store/json';
import type { ChartArtist } from '../record/chart';
import type { TimelinePoint } from './timeline';

const CAREER = 'gameState_slot_1';
let phone: Phone;
/**
 * Just the type of `importSaving` is used here, so this may stand above the constant, which has no
 * value yet at this point.
 */
let saving: Awaited<ReturnType<typeof importSaving>>;

// The fake clock comes first, so that timers started while the phone opens are under the control
// of the test as well. Week 5 is the last stored week for the tests below: that is where `since:
// 5` comes from.
beforeEach(async () => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  phone = await openPhone();
  await phone.play(1, career({ name: 'Bo Lind', week: 5 }));
  phone.session.hasChartWorld = true;
  saving = await importSaving();
  // Opening the career sends requests too. They are cleared last, so that `writesOf` starts at
  // zero for the test.
  phone.store.requests.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * Both modules are spread into one plain object. That copies the exports as they are at this
 * moment: a shared object like `session` stays the same one, but an exported variable that is
 * assigned later would not follow.
 */
const importSaving = async () => ({
  ...(await import('./save-game')),
  ...(await import('./session')),
});

/**
 * Counts what was sent under exactly this key, including what the store refused. The number is a
 * total since the setup, not since the last call.
 */
const writesOf = (key: string) =>
  phone.store.requests.filter((request) => request.operation === 'save' && request.key === key).length;

describe('a save that was asked for', () => {
  test.each([
    ['small', 1, 900],
    ['large', 40, 2_400],
  ])('comes once the requests for a %s career have ended', async (_size, songs, pause) => {
    phone.state.songs = Array.from({ length: songs }, (_, id) => song({ id }));
    // Ten requests, 50 ms apart. If each of them led to a save of its own, the count at the end
    // would be more than 1.
    for (let request = 0; request < 10; request++) {
      saving.saveGame();
      await vi.advanceTimersByTimeAsync(50);
    }
    // The loop has already waited 50 ms after the last request, so this ends 10 ms before the
    // pause is over. For the small career, 50 + 840 = 890 of 900 ms; for the large one, 50 + 2,340
    // = 2,390 of 2,400 ms.
    await vi.advanceTimersByTimeAsync(pause - 60);
    expect(writesOf(CAREER)).toBe(0);
    await vi.advanceTimersByTimeAsync(20_000);
    expect(writesOf(CAREER)).toBe(1);
  });

  test('waits for the week, the finger and the next screen, whatever the clock of the phone says', async () => {
    phone.session.isWeekRunning = true;
    saving.saveGame();
    await vi.advanceTimersByTimeAsync(5_000);
    // Both flags change in one step, with no time between them, so the save has no gap to slip
    // through. It has to wait for the second reason after the first has gone.
    Object.assign(phone.session, { isWeekRunning: false, isTouched: true });
    await vi.advanceTimersByTimeAsync(5_000);
    phone.session.isTouched = false;
    saving.keepQuietFor(3_000);
    // The date jumps back by a day in the middle of the quiet time. A wait measured by the date
    // would now last a day longer, but the save must still come between 2.9 and 3.9 seconds from
    // here.
    vi.setSystemTime(Date.now() - 86_400_000);
    await vi.advanceTimersByTimeAsync(2_900);
    expect(writesOf(CAREER)).toBe(0);
    await vi.advanceTimersByTimeAsync(1_000);
    expect(writesOf(CAREER)).toBe(1);
  });

  test('comes at once for what cannot be taken back, even while the player taps, and payments share it', async () => {
    const { hurrySave } = await import('./changes');
    // The finger stays down for the whole test. As an ordinary save would wait for it, the writes
    // counted here must come from `hurrySave`.
    phone.session.isTouched = true;
    const writesWithin = async (ms: number, options?: Parameters<typeof hurrySave>[0]) => {
      phone.state.cash += 1;
      hurrySave(options);
      saving.saveGame();
      await vi.advanceTimersByTimeAsync(ms);
      return writesOf(CAREER);
    };
    // The answers are totals. The first payment is written at once (1) and the second has to wait
    // (1). A change that isn't frequent goes out without waiting (2). The next payment is still
    // waiting after a second (2) and arrives within another 1.5 seconds (3).
    expect(await writesWithin(200, { isFrequent: true })).toBe(1);
    expect(await writesWithin(200, { isFrequent: true })).toBe(1);
    expect(await writesWithin(200)).toBe(2);
    expect(await writesWithin(1_000, { isFrequent: true })).toBe(2);
    await vi.advanceTimersByTimeAsync(1_500);
    expect(writesOf(CAREER)).toBe(3);

    // Money may also arrive while the game is being left.
    const left = saving.flushSaveNow();
    // The first flush has been called but not awaited when the money arrives. Both flushes must
    // answer true, and the stored record must hold the 7,000.
    phone.state.cash = 7_000;
    hurrySave({ isFrequent: true });
    expect(await settled(Promise.all([left, saving.flushSaveNow()]))).toEqual([true, true]);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: 7_000 } });
  });

  test('puts the career right first, also when the game is left before its turn', async () => {
    const repair = vi.fn(() => {
      phone.state.cash = 77;
    });
    // Takes pairs of a name and a function. Nothing else in this test sets the cash to 77, so
    // finding it in the store shows that the function ran before the career was turned into text.
    saving.beforeSave.set([['repair', repair]]);
    expect(await settled(saving.flushSaveNow())).toBe(true);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: 77 } });

    // A tap that doesn't ask for a save is no exception.
    phone.state.cash = 5;
    saving.saveOnceSettled();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: 77 } });
    // The stored 77 alone would prove nothing, as the first save has left the same number. The
    // second write shows that the 5 was corrected and not just never saved.
    expect(writesOf(CAREER)).toBe(2);
  });
});

// The changes are functions because this table is built before any phone is open. They run inside
// the test, on the phone that the setup has just made.
test.each<[string, () => void]>([
  ['the record of a fresh page', () => Object.assign(phone.state, { name: 'Player' })],
  [
    'what a failed load left',
    () => {
      phone.state.week = 1;
      phone.session.isReady = false;
    },
  ],
  ['the career of another slot', () => Object.assign(phone.appState, { currentSlot: 2 })],
  ['a career that is being deleted', () => Object.assign(phone.session, { isDeleting: true })],
  ['a career that is being replaced', () => Object.assign(phone.session, { isRestoring: true })],
  ['a career that another page plays', () => Object.assign(phone.session, { isTakenOver: true })],
])('%s is never written, and does not count as safe', async (_what, change) => {
  change();
  saving.saveGame();
  expect(await settled(saving.flushSaveNow())).toBe(false);
  await vi.advanceTimersByTimeAsync(20_000);
  // The pattern has no slot number, so a career or industry written into a different slot would be
  // found too. The 20 seconds before it give the delayed save from `saveGame` time to show up.
  expect(phone.store.requests.filter(({ key }) => /gameState|chartData/.test(key))).toEqual([]);
});

describe('leaving the game', () => {
  test('is one save for all who report it, and another for what changed since', async () => {
    phone.store.writes(CAREER).delay(2_000);
    const answers = [saving.flushSaveNow(), saving.flushSaveNow()];
    // The change comes after two flushes, with no waiting in between. Those two share one write
    // and the third flush needs another, which makes 2.
    phone.state.cash = 5;
    saving.saveGame();
    answers.push(saving.flushSaveNow());
    expect(await settled(Promise.all(answers))).toEqual([true, true, true]);
    expect(writesOf(CAREER)).toBe(2);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: 5 } });
  });

  test.each([CAREER, 'corvanta_slots_meta', 'chartData_slot_1', 'cvt_global_app_state'])(
    'is not safe without %s, and the next try stores it',
    async (key) => {
      // One refused record out of the four is enough for the answer false. Nothing in the career
      // changes between the two flushes, so the second one has to succeed with the same week.
      phone.state.week += 1;
      phone.store.writes(key).refuse();
      expect(await settled(saving.flushSaveNow())).toBe(false);
      phone.store.heal();
      expect(await settled(saving.flushSaveNow())).toBe(true);
    },
  );

  test('notices a card that the store only claims to have kept', async () => {
    phone.state.cash += 1;
    // The store answers as if it had kept the card. The false below therefore can't come from the
    // answer to the write, while the career itself has arrived with the new cash.
    phone.store.writes('corvanta_slots_meta').lose();
    expect(await settled(saving.flushSaveNow())).toBe(false);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: phone.state.cash } });
  });
});

describe('a store that takes nothing', () => {
  const trouble = async () => (await import('./trouble')).saveTrouble.value;
  // Goes on by one week and asks for an ordinary save. From week 5, two calls lead to week 7.
  const playOn = async (milliseconds: number) => {
    phone.state.week += 1;
    saving.saveGame();
    await vi.advanceTimersByTimeAsync(milliseconds);
  };

  test.each<[what: string, ail: () => void, told: number, reason: string]>([
    ['is full', () => phone.store.fill(), 6_000, 'full'],
    ['refuses', () => phone.store.writes(CAREER).refuse(), 6_000, 'unknown'],
    ['runs out of time', () => phone.store.writes(CAREER).timeOut(), 6_000, 'unknown'],
    ['is silent', () => phone.store.writes(CAREER).delay(50_000), 25_000, 'slow'],
  ])('that %s: the player is told since when, until a save arrives', async (_what, ail, told, reason) => {
    ail();
    // A refusal is known quickly, so 6 seconds are enough for it to be reported. A silent store
    // gives no answer for 50 seconds and is reported as slow before that, within 25. `since` stays
    // at 5 while the career goes on to week 7, as it names the last week that was stored.
    await playOn(told);
    expect(await trouble()).toEqual({ since: 5, missing: 'career', reason });
    await playOn(5_000);
    expect(await trouble()).toMatchObject({ since: 5 });

    phone.store.heal();
    // Nobody asks for a save after the store has recovered, so week 7 has to arrive by a retry.
    await vi.advanceTimersByTimeAsync(61_000);
    expect(await trouble()).toBeNull();
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { week: 7 } });
  });

  test('for a moment is not worth a word', async () => {
    // The first three writes fail. The fourth must come without a new request and within 4.5
    // seconds in all, which is less than the 6 after which the lasting troubles above are
    // reported.
    phone.store.writes(CAREER).refuse(3);
    await playOn(1_500);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { week: 5 } });
    await vi.advanceTimersByTimeAsync(3_000);
    expect(await trouble()).toBeNull();
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { week: 6 } });
  });

  test('as fast as the player goes on takes most of it, and nobody is told otherwise', async () => {
    // Unless the device names 1 byte or less, this counts as a refusal for an hour. `lacking` then
    // returns 1, and `store` compresses a text before sending it.
    await (await import('./room')).noteRefusal(1);
    phone.store.pack = (json) => new Promise((resolve) => setTimeout(resolve, 700, wholeText(json)));
    for (let payment = 0; payment < 60; payment++) {
      phone.state.cash = payment;
      saving.saveGame();
      void saving.flushSaveNow();
      await vi.advanceTimersByTimeAsync(500);
    }
    // Compressing takes 700 ms, longer than the 500 between payments. Payment 58 is made at 29.0
    // seconds and can be stored at 29.7. Payment 59 follows at 29.5 and would need until 30.2, but
    // the clock stops at 30.0.
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { cash: 58 } });
    expect(await trouble()).toBeNull();
  });

  test('is known before a career is begun in it', async () => {
    phone.store.fill();
    phone.session.isReady = false;
    const { tryStore } = await import('./trouble');
    await tryStore();
    // No career is running, so there is no week since which saves are missing.
    expect(await trouble()).toEqual({ since: null, missing: 'career', reason: 'full' });
    phone.store.heal();
    await vi.advanceTimersByTimeAsync(10_000);
    expect(await trouble()).toBeNull();
  });

  test('keeps every week, but not a picture without room, and tries that again now and then', async () => {
    const room = 50_000;
    phone.store.fill(room);
    // With its prefix the picture has 50,023 characters, more than the room there is. The career
    // fits without it, so each week must be stored while the picture stays out.
    phone.state.avatar = `data:image/jpeg;base64,${'x'.repeat(room)}`;
    for (let week = 0; week < 8; week++) {
      await playOn(5_000);
      expect(phone.store.stored(CAREER)).toMatchObject({ state: { week: phone.state.week } });
    }
    expect(await trouble()).toMatchObject({ missing: 'pictures', reason: 'full' });
    const tried = phone.store.requests.filter(
      ({ key, json }) => key === CAREER && json?.includes(phone.state.avatar!),
    );
    // Eight weeks, but three attempts with the picture: it is neither sent along with each save
    // nor given up.
    expect(tried).toHaveLength(3);
    phone.store.heal();
    await vi.advanceTimersByTimeAsync(80_000);
    expect(await trouble()).toBeNull();
    expect(phone.store.stored(CAREER)).toMatchObject({ pictures: { avatar: phone.state.avatar } });
  });

  test('answers in the end, even if each write takes long to fail', async () => {
    phone.store.saveSerialized = () => new Promise((resolve) => setTimeout(resolve, 12_000, false));
    let answer: boolean | undefined;
    void saving.flushSaveNow().then((isSafe) => {
      answer = isSafe;
    });
    // `answer` stays undefined while the flush is pending, so false also shows that it has stopped
    // trying. At 12 seconds for each failed write, the retries have to be limited for that.
    await vi.advanceTimersByTimeAsync(100_000);
    expect(answer).toBe(false);
  });

  test('keeps a career that only lacks a picture, says why all the time, and leaves its card without one', async () => {
    // The device names gigabytes but takes no more than the limit, so its own figure can't explain
    // the failure. The reason must still be `full`.
    phone.store.room = async () => 5e9;
    phone.store.limit(50_000);
    phone.state.avatar = `data:image/jpeg;base64,${'x'.repeat(60_000)}`;
    await playOn(5_000);
    const reasons = new Set();
    for (let week = 0; week < 8; week++) {
      await playOn(20_000);
      // If the trouble were null in any of the eight weeks, taking it apart would throw. That is
      // how the loop checks that the notice doesn't come and go.
      const { missing, reason } = (await trouble())!;
      reasons.add(`${missing} ${reason}`);
    }
    expect([...reasons]).toEqual(['pictures full']);
    // The two flushes differ in what they ask for: the career alone has arrived, but the save as a
    // whole still lacks its picture.
    expect(await settled(saving.flushCareer())).toBe(true);
    expect(await settled(saving.flushSaveNow())).toBe(false);
    expect(phone.store.stored('corvanta_slots_meta')).toMatchObject({ 1: { avatar: null } });
  });

  test('drops past weeks if that makes room for a new picture, and marked ones only for the career', async () => {
    const { keepPoint, timelineOf } = await import('./timeline');
    const past = JSON.stringify('x'.repeat(4_000));
    for (let week = 1; week < 19; week++) {
      const figures = { week, cash: 0, fans: 0, songs: 0, savedAt: week, size: past.length };
      const key = `mogul_timeline_1_${week}_0`;
      await keepPoint(1, { key, ...figures, date: '', label: '', bookmarked: week === 1 }, past);
    }
    phone.store.limit(45_000);
    const stored = () => JSON.stringify(phone.store.stored(CAREER));
    const cover = `data:image/jpeg;base64,${'x'.repeat(140_000)}`;
    // Even one cover of 140,023 characters is more than the 45,000 of room and the 18 past weeks
    // of 4,002 together, which is 117,036. Dropping weeks would not help, so all 18 must remain.
    phone.state.songs = Array.from({ length: 12 }, (_, at) => song({ id: at + 1, coverArt: cover }));
    await playOn(60_000);
    expect([timelineOf(1).length, await trouble()]).toMatchObject([18, { missing: 'pictures' }]);

    phone.state.songs = [];
    phone.state.avatar = `data:image/jpeg;base64,${'x'.repeat(19_000)}`;
    await playOn(60_000);
    expect(stored()).toContain(phone.state.avatar);
    expect([await trouble(), timelineOf(1).length > 5]).toEqual([null, true]);

    phone.store.limit(1_000);
    phone.state.avatar = null;
    // As long as all the remaining weeks together plus 18,000, with room for 1,000. The career
    // can't be stored unless they all go, even the bookmarked first one.
    phone.state.profilePic = 'x'.repeat(past.length * timelineOf(1).length + 18_000);
    await playOn(60_000);
    expect(timelineOf(1)).toEqual([]);
    expect(phone.store.stored(CAREER)).toMatchObject({ state: { week: phone.state.week } });
  });

  test('tries a picture that had no room again when the player comes back', async () => {
    phone.store.limit(20_000);
    phone.state.avatar = `data:image/jpeg;base64,${'x'.repeat(50_000)}`;
    await playOn(5_000);
    expect(await settled(saving.flushSaveNow())).toBe(false);
    phone.store.heal();
    // Otherwise a picture that found no room is tried again just now and then, and the next flush
    // could still leave it out. `removeCareer` makes the same call once it has freed room.
    (await import('./write-career')).tryPicturesAgain();
    expect(await settled(saving.flushSaveNow())).toBe(true);
    expect(phone.store.stored('avatar_slot_1')).toBe(phone.state.avatar);
  });

  test('but careers is told apart', async () => {
    const { CHART_DATA } = await import('../chart-world');
    phone.store.writes(/chartData/).refuse();
    CHART_DATA.artists.push({ name: 'Ada' } as ChartArtist);
    await playOn(10_000);
    expect(await trouble()).toMatchObject({ missing: 'charts' });
    phone.store.heal();
    await vi.advanceTimersByTimeAsync(20_000);
    expect(await trouble()).toBeNull();
  });
});

test('the industry is written whenever it has changed', async () => {
  const { emptyChartWorld, replaceChartWorld } = await import('../chart-world');
  const change = (name: string) =>
    replaceChartWorld({ ...emptyChartWorld(), artists: [{ name } as ChartArtist] });
  const save = async () => {
    void saving.flushSaveNow();
    await vi.advanceTimersByTimeAsync(1_000);
    return writesOf('chartData_slot_1');
  };
  // Ada and Bo both make an industry of one artist in the same week, so neither the week nor the
  // length of the list tells them apart. The counts are totals: one write for Ada, none for the
  // unchanged industry, one more for Bo.
  change('Ada');
  expect(await save()).toBe(1);
  expect(await save()).toBe(1);
  // Two changes in one week must leave the same number of songs as one.
  change('Bo');
  expect(await save()).toBe(2);
  expect(phone.store.stored('chartData_slot_1')).toMatchObject({ artists: [{ name: 'Bo' }] });

  // The player's own changes are stored at once, without waiting for a save.
  change('Cy');
  saving.persistChartDataNow();
  await vi.advanceTimersByTimeAsync(10);
  expect(phone.store.stored('chartData_slot_1')).toMatchObject({ artists: [{ name: 'Cy' }] });
  expect(phone.store.stored('chartArtists_slot_1')).toMatchObject([{ name: 'Cy' }]);
});

test('no older industry is written over a newer one, whatever has made room for it', async () => {
  const { emptyChartWorld, replaceChartWorld } = await import('../chart-world');
  const { timelineOf, keepPoint } = await import('./timeline');
  const { flushSaveNow } = await importSaving();
  const figures = { week: 1, cash: 0, fans: 0, songs: 0, savedAt: 1, size: 5_000 };
  const point = { key: 'mogul_timeline_1_1_0', ...figures, date: '', label: '', bookmarked: false } as const;
  await keepPoint(1, point, JSON.stringify('x'.repeat(4_998)));
  phone.store.limit(100);
  // Making room for the first, long industry now takes longer than the 100 ms until the second,
  // short one is saved. When the room is there at last, the long one is out of date and must not
  // replace `newer`.
  phone.store.writes(/mogul/).delay(300);
  for (const name of ['x'.repeat(3_000), 'newer']) {
    replaceChartWorld({ ...emptyChartWorld(), artists: [{ name } as ChartArtist] });
    phone.state.week += 1;
    void flushSaveNow();
    await vi.advanceTimersByTimeAsync(100);
  }
  await vi.advanceTimersByTimeAsync(10_000);
  expect(timelineOf(1)).toEqual([]);
  expect(phone.store.stored('chartData_slot_1')).toMatchObject({ artists: [{ name: 'newer' }] });
});

test('an industry that is being compressed arrives although another career is opened', async () => {
  const { emptyChartWorld, replaceChartWorld } = await import('../chart-world');
  const { forgetWrittenChartWorld } = await import('./chart-world-store');
  await (await import('./room')).noteRefusal(1);
  phone.store.pack = (json) => new Promise((resolve) => setTimeout(resolve, 4_000, wholeText(json)));
  replaceChartWorld({ ...emptyChartWorld(), artists: [{ name: 'Ada' } as ChartArtist] });
  void saving.flushSaveNow();
  await vi.advanceTimersByTimeAsync(3_000);
  // Three of the four seconds of compressing have passed. Forgetting what was written must not
  // drop the text that is still on its way; it is checked at five seconds.
  forgetWrittenChartWorld();
  await vi.advanceTimersByTimeAsync(2_000);
  expect(phone.store.stored('chartData_slot_1')).toMatchObject({ artists: [{ name: 'Ada' }] });
});

test('an industry that has grown finds the room of several past weeks, although the device names gigabytes', async () => {
  const { emptyChartWorld, replaceChartWorld } = await import('../chart-world');
  const { timelineOf, keepPoint } = await import('./timeline');
  const grow = async (length: number) => {
    replaceChartWorld({ ...emptyChartWorld(), artists: [{ name: 'x'.repeat(length) } as ChartArtist] });
    await settled((await importSaving()).flushSaveNow());
  };
  await grow(5_000);
  for (const week of [1, 2, 3, 4]) {
    const figures = { week, cash: 0, fans: 0, songs: 0, savedAt: week, size: 2_000 };
    const point = { key: `mogul_timeline_1_${week}_0`, ...figures, date: '', label: '', bookmarked: false };
    await keepPoint(1, point as TimelinePoint, JSON.stringify('x'.repeat(1_998)));
  }
  phone.store.room = async () => 5e9;
  phone.store.limit(100);
  await grow(8_000);
  expect(phone.store.stored('chartData_slot_1')).toMatchObject({ artists: [{ name: 'x'.repeat(8_000) }] });
  // The industry grows by 3,000 with 100 of room. One past week of 2,000 gives 2,100, which is too
  // little; two give 4,100. So two of the four weeks stay.
  expect(timelineOf(1)).toHaveLength(2);
});

test.each([
  ['removed', null],
  ['exchanged', `data:image/jpeg;base64,${'small'.repeat(100)}`],
])('on a full phone, a cover that was %s for a while is there again', async (_change, other) => {
  const cover = `data:image/jpeg;base64,${'large'.repeat(40_000)}`;
  const show = async (coverArt: string | null) => {
    phone.state.songs = [song({ id: 1, coverArt })];
    phone.state.cash += 1;
    await settled(saving.flushSaveNow());
    await vi.advanceTimersByTimeAsync(30_000);
  };
  // The third save no longer has it, as it has moved to its own record.
  for (let save = 0; save < 3; save++) await show(cover);
  // A second copy of the 200,023 characters would not fit any more. The cover can come back if its
  // record has outlived the time in which the song didn't use it.
  phone.store.limit(30_000);
  await show(other);
  await show(cover);
  expect(await settled(saving.flushSaveNow())).toBe(true);
  // Starts again from what the store holds, so that a cover that is merely still in memory doesn't
  // count.
  const later = await openPhone(phone.store.crash());
  expect((await later.load(1)).songs[0]!.coverArt).toBe(cover);
});

test('on a full phone, a cover that is chosen again stays although its removal is under way', async () => {
  const { lookForRoom } = await import('./room');
  const cover = `data:image/jpeg;base64,${'large'.repeat(40_000)}`;
  const show = (coverArt: string | null) => {
    phone.state.songs = [song({ id: 1, coverArt })];
    phone.state.week += 1;
    saving.saveGame();
    return saving.flushSaveNow();
  };
  for (let save = 0; save < 3; save++) await settled(show(cover));
  phone.store.limit(300_000);
  await lookForRoom();
  const { room } = phone.store;
  // The removal is still waiting for this answer when the cover returns after 100 ms. The
  // replacement calls the function kept in `room`; through `phone.store.room` it would call itself
  // without end.
  phone.store.room = () => new Promise((resolve) => setTimeout(() => resolve(room()), 300));
  void show(null);
  await vi.advanceTimersByTimeAsync(100);
  expect(await settled(show(cover))).toBe(true);
  const later = await openPhone(phone.store.crash());
  expect((await later.load(1)).songs[0]!.coverArt).toBe(cover);
});

test('a portrait that is chosen while a save is under way only counts as stored when it is', async () => {
  const { keepPicture } = await import('./picture-intake');
  const { flushSaveNow } = await importSaving();
  const avatar = `data:image/jpeg;base64,${'x'.repeat(5_000)}`;
  // Just the first write of the career is slow. It was started without the portrait, so its
  // success must not be taken as the answer for the portrait chosen 100 ms later.
  phone.store.writes(CAREER).delay(400, 1);
  phone.state.week += 1;
  void flushSaveNow();
  await vi.advanceTimersByTimeAsync(100);
  phone.state.avatar = avatar;
  expect(await settled(keepPicture('avatar', avatar))).toBe(true);
  expect(phone.store.stored('avatar_slot_1')).toBe(avatar);
});

test('a background that was removed stays so, even if its old record cannot be read in between', async () => {
  const { keepPicture } = await import('./picture-intake');
  const { flushSaveNow } = await importSaving();
  phone.state.settings.homeBgImage = `data:image/jpeg;base64,${'x'.repeat(5_000)}`;
  await settled(flushSaveNow());
  phone.state.settings.homeBgImage = null;
  // The write for the removal never gets an answer, and the page is gone 10 ms later.
  // `keepPicture` is therefore not awaited.
  phone.store.writes(/gameImages/).hang(1);
  void keepPicture('homeBackground', null);
  await vi.advanceTimersByTimeAsync(10);
  // Two starts in a row: in the first, 24 reads of the old picture are refused, in the second
  // none. Both save a new week, so a mistake made while the picture was unreadable would show when
  // it can be read again.
  for (const unread of [2, 0]) {
    const store = phone.store.crash();
    store.reads(/gameImages.*_c\d/).refuse(unread * 12);
    phone = await openPhone(store);
    await phone.load(1);
    await vi.advanceTimersByTimeAsync(5_000);
    phone.state.week += 1;
    await settled((await importSaving()).flushSaveNow());
  }
  expect(phone.state.settings.homeBgImage).toBeNull();
});
