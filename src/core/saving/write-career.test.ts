/*
 * Runs the writing of careers, pictures and past weeks against a store in memory whose delays,
 * refusals and room each test sets. A test asks for saves, lets the fake clock run out, and then
 * compares the requests that were sent with what the store holds. The order of requests matters as
 * much as the result, because a late write could replace a newer week. Module state such as noted
 * refusals outlasts a test, so the hooks replace the store, let an hour pass and finish all
 * timers.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { wholeText } from '../../platform/store/json';
import { setStore } from '../../platform/store/store';
import { aliasOf, type ImageStore, pictureUnder, sharedKey } from '../images/picture';
import { forgetSlotPictures, slotPictures } from '../images/stored-pictures';
import { clearingSlot, removeCareerRecord } from '../slots/career-store';
import { careerText } from '../slots/envelope';
import { wait } from '../wait';
import { lookForRoom, noteRefusal } from './room';
import { keepPoint, timelineOf } from './timeline';
import { replaceCareer, tryPicturesAgain, whenIdle, writeCareer } from './write-career';

const HOUR = 3_600_000;
let store: MemoryStore;
beforeAll(() => {
  vi.useFakeTimers();
});
afterAll(() => {
  vi.useRealTimers();
});
beforeEach(async () => {
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  store = memoryStore();
  // The new store has to be in place before the room is looked up, or the answer would come from
  // the store of the test before.
  setStore(store);
  // What an earlier phone has refused doesn't count any more.
  await vi.advanceTimersByTimeAsync(HOUR);
  await lookForRoom();
});
// Delayed writes and repeated attempts end here, so that none of them reaches into the next test.
afterEach(async () => {
  await vi.runAllTimersAsync();
});

const career = (name: string, week = 1) => ({ name, week });
/**
 * The text is made during this call, and the promise is dropped on purpose: tests learn the
 * outcome from whenIdle.
 */
const write = (slot: number, record: { week?: number; [field: string]: unknown }) =>
  void writeCareer(slot, careerText(record), record.week);
/**
 * Gives the slot and the artist of each request, such as "3 Ida" for gameState_slot_3. Only the
 * last character of the key is read, so slots need a single digit.
 */
const written = () =>
  store.requests.map(({ key, json }) => `${key.at(-1)} ${JSON.parse(json ?? '{}').state?.name}`);
/**
 * The timers must run before the promise is awaited. With a fake clock, nothing else would move a
 * delayed write on, and the test would hang.
 */
const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};

test('a career is stored as it was when the save was asked for', async () => {
  const ida = career('Ida');
  write(3, ida);
  ida.name = 'Later';
  expect(await settled(whenIdle(3))).toBe(true);
  // The clock stands still unless a test moves it, so savedAt can be compared exactly.
  expect(store.stored('gameState_slot_3')).toEqual({
    saveVersion: 2,
    savedAt: Date.now(),
    state: career('Ida'),
  });
});

test('a shell gets one career after the other, and of each slot only the last', async () => {
  store.isNative = () => true;
  for (const [slot, name] of [
    [5, 'a'],
    [3, 'b'],
    [4, 'c'],
    [3, 'd'],
    [5, 'e'],
  ] as const)
    write(slot, career(name));
  expect(await settled(whenIdle(5))).toBe(true);
  // Slots 5 and 3 are asked for twice. Their later careers replace the waiting ones and take their
  // place in the order of the last requests: 4, 3, 5.
  expect(written()).toEqual(['4 c', '3 d', '5 e']);
});

test('the last career of a closing page is sent although an earlier write is still under way', async () => {
  store.writes('gameState_slot_1').delay(50, 1);
  write(1, career('Before'));
  write(1, career('Last'));
  // Nothing has been awaited yet, so both writes must have been sent within the calls themselves.
  // A closing page may get no later turn.
  expect(written()).toEqual(['1 Before', '1 Last']);
  expect(await settled(whenIdle(1))).toBe(true);
});

test('an earlier write that fails is not tried again once the last career has been sent', async () => {
  store.writes('gameState_slot_1').refuse(1);
  write(1, career('Before'));
  write(1, career('Last'));
  expect(await settled(whenIdle(1))).toBe(true);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Last' } });
  // A refused career is otherwise sent three times, as the test with one outcome for each slot
  // shows. Here the newer one makes that pointless.
  expect(written()).toEqual(['1 Before', '1 Last']);
});

test('who has waited since an earlier write hears what became of the last career', async () => {
  store.writes('gameState_slot_1').delay(50, 1);
  write(1, career('Before'));
  const isStored = whenIdle(1);
  // The first write is already under way and still arrives. The refusal only meets the career that
  // follows.
  store.writes('gameState_slot_1').refuse();
  write(1, career('Last'));
  expect(await settled(isStored)).toBe(false);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Before' } });
});

test('each slot has its own outcome', async () => {
  store.writes('gameState_slot_1').refuse();
  write(1, career('Lost'));
  write(2, career('Kept'));
  expect(await settled(whenIdle(1))).toBe(false);
  expect(await whenIdle(2)).toBe(true);
  // Three attempts for the refused slot, one for the other. They are sorted because the order
  // between slots doesn't matter here.
  expect(written().sort()).toEqual(['1 Lost', '1 Lost', '1 Lost', '2 Kept']);
});

test('a write that may still finish is not sent again, and the next one goes through', async () => {
  store.writes('gameState_slot_1').timeOut(1);
  write(1, career('Slow'));
  expect(await settled(whenIdle(1))).toBe(false);
  // Unlike a refusal, which leads to three attempts, a timeout leaves it open whether the store
  // still finishes, so there is just one request.
  expect(written()).toEqual(['1 Slow']);
  write(1, career('Next'));
  expect(await settled(whenIdle(1))).toBe(true);
});

test('a fault while a career is written is a failure, and the next one is written', async () => {
  const { saveSerialized } = store;
  // This throws at once instead of returning a rejected promise, so a handler on the promise alone
  // would miss it.
  store.saveSerialized = () => {
    throw new Error('A fault of the program');
  };
  write(1, career('Ida', 1));
  expect(await settled(whenIdle(1))).toBe(false);
  store.saveSerialized = saveSerialized;
  write(1, career('Ida', 2));
  expect(await settled(whenIdle(1))).toBe(true);
});

test('a career that takes long to compress arrives although a later one is asked for, but never over it', async () => {
  await noteRefusal(1);
  // Careers are asked for at 0, 500, 1000 and 1500 ms, so they are ready at 700, 1200, 1700 and
  // 1550. By the time c is ready, d has been sent, and c must be dropped.
  const times = [700, 700, 700, 50];
  store.pack = (json) => new Promise((resolve) => setTimeout(resolve, times.shift(), wholeText(json)));
  for (const name of ['a', 'b', 'c', 'd']) {
    write(1, career(name));
    await vi.advanceTimersByTimeAsync(500);
  }
  expect(await settled(whenIdle(1))).toBe(true);
  expect(written()).toEqual(['1 a', '1 b', '1 d']);
});

test('a closing page, which stops making careers smaller, only sends the last one', async () => {
  await noteRefusal(1);
  const closing = wait(500);
  // Both careers wait for the same promise, so they are ready in the same moment, and the older
  // one must not go out first.
  store.pack = (json) => closing.then(() => json);
  for (const name of ['Before', 'Last']) write(1, career(name));
  expect(await settled(whenIdle(1))).toBe(true);
  expect(written()).toEqual(['1 Last']);
});

test('a career that cannot be written counts as unsaved, also when an older one arrives after it', async () => {
  store.writes(/./).delay(50);
  write(1, career('Older'));
  // JSON can't hold a BigInt, so this career never becomes text. The older one arrives 50 ms
  // later, but its success must not hide that the newest is missing.
  write(1, { ...career('Newer'), cash: 1n });
  expect(await settled(whenIdle(1))).toBe(false);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Older' } });
});

test('a new career waits until the old one has been removed from its slot', async () => {
  await store.save('gameState_slot_1', career('Old'));
  // The delay falls on the removal, which comes first. A career written meanwhile would be deleted
  // when the removal finally gets through.
  store.writes('gameState_slot_1').delay(500, 1);
  void removeCareerRecord(1);
  write(1, career('New'));
  expect(await settled(whenIdle(1))).toBe(true);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'New' } });
});

test('a new career is sent at once, even if what the old one left is still being removed', () => {
  // This promise never ends, so a write that waited for it would never be sent.
  clearingSlot(1, new Promise(() => {}));
  write(1, career('New'));
  expect(written()).toEqual(['1 New']);
});

describe('new pictures', () => {
  const picture = (size: number) => `data:image/jpeg;base64,${'x'.repeat(size)}`;
  const [small, large] = [picture(400), picture(50_000)];
  /** Saves, and returns the names of the pictures in each record that was sent. */
  const save = async (pictures: Record<string, string> = {}) => {
    // The whole set is replaced with each save, so a picture that isn't passed again is no longer
    // owed.
    slotPictures(1).owed = new Map(Object.entries(pictures));
    // Only the requests of this save are to be counted.
    store.requests.length = 0;
    write(1, career('Ida'));
    expect(await settled(whenIdle(1))).toBe(true);
    const sent = store.requests.filter(({ operation }) => operation === 'save');
    return sent.map(({ json }) => Object.keys(JSON.parse(json!).pictures ?? {}).join('+'));
  };
  beforeEach(async () => {
    forgetSlotPictures(1);
    tryPicturesAgain();
    await save();
  });

  test('come in one write with the week, and stay with the career', async () => {
    expect(await save({ small })).toEqual(['small']);
    // The picture is sent again although it is stored, because each write replaces the whole
    // record.
    expect(await save({ small })).toEqual(['small']);
    expect(await save({ small, large })).toEqual(['small+large']);
    expect(await save()).toEqual(['']);
  });

  test('come right behind the week for an hour after the device has refused something', async () => {
    store.room = async () => null;
    await lookForRoom();
    store.limit(10_000);
    // Both pictures are refused twice, then the week goes alone. The small one follows and fits,
    // but the large one, with 50,000 characters, can't fit into 10,000.
    const tried = ['small+large', 'small+large', '', 'small', 'small', 'small+large'];
    expect(await save({ small, large })).toEqual(tried);
    expect(await save({ small, large })).toEqual(['small']);
    store.heal();
    await vi.advanceTimersByTimeAsync(60_000);
    expect(await save({ small, large })).toEqual(['small', 'small+large', 'small+large']);
    await vi.advanceTimersByTimeAsync(HOUR);
    expect(await save({ small, large, other: small })).toEqual(['small+large+other']);
  });

  test('stay out if they fit only once, also when they are tried again', async () => {
    store.limit(60_000);
    await lookForRoom();
    // The large picture fits once behind the week. The next write needs room beside that record
    // and is refused twice, so the picture is taken out again.
    expect(await save({ large })).toEqual(['', 'large', 'large', 'large', '']);
    expect(await save({ large })).toEqual(['']);
    await vi.advanceTimersByTimeAsync(60_000);
    expect((await save({ large })).at(-1)).toBe('');
    store.heal();
    await lookForRoom();
    tryPicturesAgain();
    expect(await save({ large })).toEqual(['large']);
  });

  test('that find no room leave those before, also if an album shows one of these by now', async () => {
    store.room = async () => null;
    await lookForRoom();
    const cover = picture(3_000);
    for (let week = 0; week < 2; week++) await save({ 'song:1': cover, 'song:2': small });
    store.limit(2_000);
    await save({ 'song:1': cover, 'song:2': large });
    const shared = sharedKey(cover);
    const alias = aliasOf(shared);
    // The cover is now owed once under its shared key, and two places point to it. Both must still
    // find it, while song:2 falls back to the small picture.
    await save({ 'song:1': alias, 'project:3': alias, [shared]: cover, 'song:2': large });
    const { pictures } = store.stored('gameState_slot_1') as { pictures: ImageStore };
    const places = ['song:1', 'project:3', 'song:2'];
    expect(places.map((key) => pictureUnder(pictures, key))).toEqual([cover, cover, small]);
  });

  test('of another artist that find no room leave none of the one before', async () => {
    await save({ avatar: small });
    store.limit(2_000);
    expect(await settled(replaceCareer(1, careerText(career('Bo')), { avatar: large }, true))).not.toBeNull();
    expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Bo' } });
    // The small avatar belongs to the artist who was replaced. Keeping it would show the wrong
    // face, so the career is stored without any.
    expect(store.stored('gameState_slot_1')).not.toHaveProperty('pictures.avatar');
  });

  test('never take the place of a later week, even if the page ends while they are being written', async () => {
    store.room = async () => null;
    await noteRefusal(1);
    store.limit(10_000);
    store.writes('gameState_slot_1').delay(500, 1);
    slotPictures(1).owed = new Map([['large', large]]);
    write(1, career('Ida', 5));
    write(1, career('Ida', 6));
    // From here on no write arrives, as if the page had ended. Week 6 must have been sent before,
    // ahead of the pictures.
    store.saveSerialized = () => new Promise(() => {});
    await vi.advanceTimersByTimeAsync(1_000);
    expect(store.stored('gameState_slot_1')).toMatchObject({ state: { week: 6 } });
  });

  test('leave the career again if they fit only once, because the week counts more', async () => {
    store.room = async () => null;
    await lookForRoom();
    store.limit(60_000);
    expect(await save({ small, large })).toEqual(['small+large']);
    // The first record fits, but a second one of about 50,400 characters doesn't fit beside it.
    // After two refusals the large picture is left out, so that the week gets through.
    expect(await save({ small, large })).toEqual(['small+large', 'small+large', 'small']);
  });
});

describe('past weeks stay', () => {
  afterEach(() => {
    vi.unstubAllGlobals();
  });
  const past = JSON.stringify('x'.repeat(4_000));
  // Keeps a week in slot 4, away from the slots that are saved. Weeks 1 and 2 are marked.
  // keepPoint replaces the size with the length of the packed text.
  const keep = (week: number, json = past) =>
    keepPoint(
      4,
      {
        ...{ key: `mogul_timeline_4_${week}_0`, week, cash: 0, fans: 0, songs: 0, savedAt: week },
        ...{ size: past.length, date: '', label: '', bookmarked: week < 3 },
      },
      json,
    );
  beforeEach(async () => {
    forgetSlotPictures(1);
    const device = new Map<string, string>();
    vi.stubGlobal('localStorage', {
      getItem: (name: string) => device.get(name) ?? null,
      setItem: (name: string, value: string) => device.set(name, value),
    });
    // One after the other, so that the list is in order: 18 weeks of 4,002 characters, of which
    // week 3 is the oldest unmarked one.
    for (let week = 1; week < 19; week++) await keep(week);
  });

  test('when a shell refuses for whatever reason, and new ones are kept later', async () => {
    Object.assign(store, { isNative: () => true, room: async () => null, trouble: () => null });
    // Enough for four saves with three attempts each.
    store.writes(/gameState/).refuse(12);
    for (let week = 20; week < 24; week++) {
      write(1, career('Ida', week));
      expect(await settled(whenIdle(1))).toBe(false);
    }
    expect(await keep(24)).toBe(true);
    expect(timelineOf(4)).toHaveLength(19);
  });

  test('when the career would not fit without them either', async () => {
    store.limit(1_000);
    // The 16 unmarked weeks would free about 64,000 characters, far fewer than 500,000. As that
    // isn't enough, none is given up.
    write(1, { ...career('Ida', 20), bio: 'x'.repeat(500_000) });
    expect(await settled(whenIdle(1))).toBe(false);
    expect(timelineOf(4)).toHaveLength(18);
  });

  // Where removing fails, the first week leaves the list but its record stays loose, and giveWay
  // stops at loose records: 17 remain. Otherwise each of the three saves costs one week: 15.
  test.each([
    ['except one when the device removes nothing, either', 17, () => store.writes(/mogul/).refuse()],
    ['except one for each save that finds no room all the same', 15, () => {}],
  ])('%s', async (_what, left, ail) => {
    store.room = async () => null;
    store.fill(10);
    ail();
    for (const week of [20, 21, 22]) {
      write(1, career('Ida', week));
      expect(await settled(whenIdle(1))).toBe(false);
    }
    expect(timelineOf(4)).toHaveLength(left);
  });

  test('only until a week is stored that lacks more than one of them, although the device names gigabytes', async () => {
    store.room = async () => 5e9;
    // The store is 10,000 characters over. Each failed save frees about 4,000, so two weeks aren't
    // enough, and the third save gets through.
    store.limit(-10_000);
    const answers = [];
    for (let tries = 0; tries < 3; tries++) {
      write(1, career('Ida', 20));
      answers.push(await settled(whenIdle(1)));
    }
    expect(answers).toEqual([false, false, true]);
    expect(timelineOf(4)).toHaveLength(15);
  });

  test('except as many as a picture takes, and no more if it fits only once and leaves the career again', async () => {
    const picture = `data:image/jpeg;base64,${'x'.repeat(20_000)}`;
    const long = JSON.stringify('x'.repeat(60_000));
    // These long weeks are the newest, so the short ones go before them.
    for (const week of [30, 31]) await keep(week, long);
    store.room = async () => null;
    await noteRefusal(1);
    store.limit(25_000);
    const { remove } = store;
    // Some browsers need a while until there is more.
    store.remove = (key) => remove(key).finally(() => store.limit(0));
    slotPictures(1).owed = new Map([['cover', picture]]);
    for (const week of [32, 33]) {
      write(1, career('Ida', week));
      await settled(whenIdle(1));
    }
    expect(store.stored('gameState_slot_1')).toMatchObject({ state: { week: 33 } });
    expect(store.stored('gameState_slot_1')).not.toHaveProperty('pictures.cover');
    // Of 20 weeks, 11 are gone: weeks 3 to 13, the oldest unmarked ones.
    expect(timelineOf(4)).toHaveLength(9);
  });

  test('when only another record has found no room', async () => {
    store.limit(5_000);
    // The charts are refused for lack of room. The career then fails for another reason, and the
    // trouble of the charts must not cost past weeks.
    await store.save('chartData_slot_1', 'x'.repeat(20_000));
    store.writes(/gameState/).refuse(3);
    write(1, career('Ida', 20));
    expect(await settled(whenIdle(1))).toBe(false);
    expect(timelineOf(4)).toHaveLength(18);
  });

  test('if they are marked and a backup lacks room', async () => {
    store.limit(1_000);
    // The backup needs over 68,000 characters. The unmarked weeks free only about 64,000, and all
    // 18 together would do, but marked ones may not go unasked, so nothing is removed.
    expect(
      await settled(replaceCareer(2, careerText({ name: 'Bo', bio: 'x'.repeat(17 * 4_000) }), {})),
    ).toBeNull();
    expect(timelineOf(4)).toHaveLength(18);
  });
});
