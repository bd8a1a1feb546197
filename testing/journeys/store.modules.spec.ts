/*
 * Runs the browser store against a real IndexedDB and checks what is left after reloads, removals,
 * refusals and crashes. The store is imported inside the page, where many of the tests replace
 * methods of IndexedDB to make the browser refuse, lose or give up a request; the answers are then
 * compared outside. A second call of browserStore acts as another page on the same database, while
 * openBlank gives a new page that remembers nothing, so what it finds comes from the database. The
 * last test kills pages in the middle of writing, with a profile on disk.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type BrowserContext, chromium } from '@playwright/test';
import { expect, test } from './journey';
import { openBlank } from './player';

const STORE = '/src/platform/store/browser-store.ts';

test('a career and its pictures are there after a reload', async ({ page }) => {
  // Eight characters 20,000 times make 160,000, so the pictures are far larger than the career
  // beside them.
  const picture = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(20_000)}`;
  // The title holds quotes, a backslash and half of a surrogate pair. JSON writes that half as an
  // escape, so it can come back unchanged.
  const career = {
    saveVersion: 2,
    savedAt: 1_700_000_000_000,
    state: { name: 'Zoë 🎤', genre: 'Pop', week: 12, cash: 0, songs: [{ id: 1, title: '"Half" \\ \ud83c' }] },
  };
  const given = { STORE, career, picture };

  await openBlank(page);
  const written = await page.evaluate(async ({ STORE, career, picture }) => {
    const store = (await import(STORE)).browserStore();
    // The two merges are two saves of one bucket: the second makes the current copy, and the first
    // stays as the older one. A null is stored like any other value, so its key remains.
    return [
      await store.saveSerialized('gameState_slot_3', JSON.stringify(career)),
      await store.merge('gameImages_slot_3_c7', { avatar: picture, 'song:1': picture }),
      await store.merge('gameImages_slot_3_c7', { 'song:1': null }),
      await store.save('avatar_slot_3', picture),
    ];
  }, given);
  expect(written).toEqual([true, true, true, true]);

  await openBlank(page);
  const found = await page.evaluate(async ({ STORE }) => {
    const store = (await import(STORE)).browserStore();
    return {
      career: await store.load('gameState_slot_3'),
      bucket: await store.load('gameImages_slot_3_c7'),
      olderBucket: await store.loadRecovery('gameImages_slot_3_c7'),
      avatar: await store.load('avatar_slot_3'),
      slots: await store.listSlots(),
      nothing: await store.load('gameState_slot_4'),
    };
  }, given);
  // The list of slots repeats a few fields of the career, with savedAt as updated. A key that was
  // never written gives null, not undefined, which the store answers when it can't read.
  expect(found).toEqual({
    career,
    bucket: { avatar: picture, 'song:1': null },
    olderBucket: { avatar: picture, 'song:1': picture },
    avatar: picture,
    slots: { 3: { slot: 3, name: 'Zoë 🎤', genre: 'Pop', week: 12, cash: 0, updated: 1_700_000_000_000 } },
    nothing: null,
  });
});

test('a career in pieces is read as it was saved, and only what has changed is written again', async ({
  page,
}) => {
  const KEY = 'gameState_slot_1';
  // The posts differ in length, from 2,700 to 3,897 characters of text, and stay the same in each
  // week. Together they make up nearly the whole career.
  const posts = Array.from({ length: 400 }, (_, id) => `{"id":${id},"text":"${'La '.repeat(900 + id)}"}`);
  // Joined, the pieces are one JSON text. New posts go in front and so move all the others; a
  // comma follows each post, and slice drops the last one. The streams change with the week: 2, 4
  // and 6 in week 2.
  const career = (week: number, ...newest: string[]): string[] => [
    `{"saveVersion":2,"savedAt":${week},"state":{"name":"Ida","week":${week},"posts":[`,
    ...[...newest, ...posts].flatMap((post) => [post, ',']).slice(0, -1),
    '],"songs":[',
    ...[1, 2, 3].flatMap((id) => [`${id > 1 ? ',' : ''}`, `\n{"streams":${week * id}`, `,"id":${id}}`]),
    ']}}',
  ];
  const long = `{"id":900,"text":"${'Oh '.repeat(90_000)}"}`;
  // Weeks 3 and 4 put a short and a long post in front, week 5 comes as a single string, week 6 is
  // in pieces again, and week 8 brings back the long post.
  const saves = [
    career(1),
    career(2),
    career(3, '{"id":901}'),
    career(4, long, '{"id":901}'),
    career(5).join(''),
    career(6),
    career(7),
    career(8, long),
  ];

  await openBlank(page);
  const { sizes, found } = await page.evaluate(
    async ({ STORE, KEY, saves }) => {
      const store = (await import(STORE)).browserStore();
      // The real method is kept and still called; the one below only adds up the characters of the
      // texts that are written.
      const { put } = IDBObjectStore.prototype;
      let size = 0;
      IDBObjectStore.prototype.put = function (value: unknown, key: IDBValidKey) {
        if (typeof value === 'string') size += value.length;
        return put.call(this, value, key);
      };
      const sizes: number[] = [];
      const found: unknown[] = [];
      // Both copies are read after each save, so a mistake shows at the week that caused it.
      for (const save of saves) {
        size = 0;
        await store.saveSerialized(KEY, save);
        sizes.push(size);
        found.push(await store.load(KEY), await store.loadRecovery(KEY));
      }
      // WebKit may lose what a page writes while the player leaves it, and still carry out what it deletes.
      IDBObjectStore.prototype.put = function (): IDBRequest {
        // Counting gives a real request that succeeds, so the store hears nothing of the loss.
        return this.count();
      };
      // Nothing of this save is written. The next page must still find weeks 8 and 7, which fails
      // if the store deletes old blocks that the lost ones were meant to replace.
      await store.saveSerialized(KEY, saves[0]);
      return { sizes, found };
    },
    { STORE, KEY, saves },
  );
  const read = saves.map((save) => JSON.parse(typeof save === 'string' ? save : save.join('')));
  // Each week is expected with the one before it as the older copy; the first week has none, hence
  // null.
  expect(found).toEqual(read.flatMap((career, at) => [career, read[at - 1] ?? null]));
  // Each of the two copies is written whole once, and again after it was stored in one piece.
  const whole = sizes[0]!;
  // The saves take turns between the two copies. Week 5, a single string, replaces week 3 whole.
  // Week 6 meets the blocks of week 4 and writes little. Week 7 meets the single string of week 5,
  // shares no blocks with it and is written whole, and week 8 meets week 6 again.
  expect(sizes.map((size) => size > whole / 2)).toEqual([true, true, false, false, true, false, true, false]);

  await openBlank(page);
  const afterwards = await page.evaluate(
    async ({ STORE, KEY, saves }) => {
      const store = (await import(STORE)).browserStore();
      const both = [await store.load(KEY), await store.loadRecovery(KEY)];
      // Weeks 6 and 7, so that week 7 is the current copy and week 6 the older one when the damage
      // is done.
      for (const save of saves.slice(5, 7)) await store.saveSerialized(KEY, save);
      const db = await new Promise<IDBDatabase>((resolve) => {
        const opening = indexedDB.open('corvanta');
        opening.onsuccess = () => resolve(opening.result);
      });
      // Makes one request in a transaction of its own. It answers on success only, so a failing
      // request would leave the test waiting.
      const run = <Answer>(act: (texts: IDBObjectStore) => IDBRequest<Answer>) =>
        new Promise<Answer>((resolve) => {
          const request = act(db.transaction('texts', 'readwrite').objectStore('texts'));
          request.onsuccess = () => resolve(request.result);
        });
      const { place } = await new Promise<{ place: number }>((resolve) => {
        const request = db.transaction('entries').objectStore('entries').get(KEY);
        request.onsuccess = () => resolve(request.result);
      });
      // Keys that are lists are compared part by part, and a shorter list comes before a longer
      // one that begins alike. The range therefore holds each block of this place and none of the
      // next.
      const blocks = await run((texts) =>
        texts.getAllKeys(IDBKeyRange.bound([KEY, place, 0], [KEY, place + 1])),
      );
      // Takes one block out of week 7. The store must notice the gap and answer with week 6.
      await run((texts) => texts.delete(blocks[1]!));
      const damaged = await store.load(KEY);
      await store.saveSerialized(KEY, saves[0]);
      // The new save has to go over the damaged copy: week 1 is current, and week 6, the only
      // whole one before, is still the older.
      const mended = [await store.load(KEY), await store.loadRecovery(KEY)];
      for (const week of [1, 2]) await store.saveSerialized(KEY, [`{"state":{"name":"Ida","week":${week}}}`]);
      await store.load(KEY);
      const small = await run((texts) => texts.count());
      await store.remove(KEY);
      return { both, damaged, mended, small, left: await run((texts) => texts.count()) };
    },
    { STORE, KEY, saves },
  );
  expect(afterwards).toEqual({
    both: [read[7], read[6]],
    damaged: read[5],
    mended: [read[0], read[5]],
    // Two copies, each with its list and one block.
    small: 4,
    left: 0,
  });
});

test('a career in pieces is written whole if its blocks have gone meanwhile', async ({ page }) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const { browserStore } = await import(STORE);
    const KEY = 'gameState_slot_1';
    // Nine songs of about 27,000 characters that stay the same from week to week, so the store has
    // good reason not to write them again.
    const songs = Array.from({ length: 9 }, (_, id) => `"song ${id}: ${'La '.repeat(9_000)}",`);
    const career = (week: number) => [`{"state":{"name":"Ida","week":${week},"songs":[`, ...songs, '0]}}'];
    const asleep = browserStore();
    await asleep.load(KEY);
    let wasTold = 0;
    const onEmptied = () => {
      wasTold += 1;
    };
    const playing = browserStore('corvanta', { onEmptied });
    const saveThree = async () => {
      for (const week of [1, 2, 3]) await playing.saveSerialized(KEY, career(week));
    };
    const weekFound = async () => (await playing.load(KEY))?.state.week;

    await saveThree();
    const { delete: remove } = IDBObjectStore.prototype;
    let saving: Promise<unknown> | undefined;
    // The first deletion of the removal starts a save in the middle of it. The ??= lets only that
    // first one do so, although more deletions may follow.
    IDBObjectStore.prototype.delete = function (key) {
      saving ??= playing.saveSerialized(KEY, career(4));
      return remove.call(this, key);
    };
    await playing.remove(KEY);
    IDBObjectStore.prototype.delete = remove;
    // The save was sent while the blocks it could have shared were being deleted. It has to be
    // whole all the same.
    const duringRemoval = [await saving, await weekFound()];

    // The player clears the browser's data, and the page in another tab is the first to notice.
    await saveThree();
    await new Promise((resolve) => {
      // A database is only deleted once its open connections are closed, so both stores have to
      // let go of it for this to end.
      indexedDB.deleteDatabase('corvanta').onsuccess = resolve;
    });
    // Reading opens the database anew, so the playing page then meets one that exists but is
    // empty.
    await asleep.load(KEY);
    // What this store remembers of its blocks is no longer true, so week 5 has to be written
    // whole, and the page is told exactly once.
    const afterClearing = [await playing.saveSerialized(KEY, career(5)), await weekFound(), wasTold];
    return { duringRemoval, afterClearing };
  }, STORE);
  expect(found).toEqual({ duringRemoval: [true, 4], afterClearing: [true, 5, 1] });
});

test('what is written while the player clears the data never waits behind writes that have gone with it', async ({
  page,
}) => {
  await openBlank(page);
  await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    // 390,000 characters, large enough to keep the database at work.
    const song = 'La '.repeat(130_000);
    const lanes = ['a', 'b', 'c'];
    await Promise.all(lanes.map((key) => store.save(key, song)));
    let isOver = false;
    const answers = new Set();
    // Each lane sends its next save as soon as the last has an answer, so writes are under way
    // whenever the data is cleared. The set keeps each kind of answer once.
    const writing = lanes.map(async (key) => {
      while (!isOver) answers.add(await store.save(key, song));
    });
    // Put on the global object, because the page is asked again later, in a separate call that
    // can't see these variables.
    Object.assign(globalThis, {
      async endWriting() {
        isOver = true;
        await Promise.all(writing);
        return [answers.has('timeout'), await store.save('d', 1)];
      },
    });
  }, STORE);
  // Clears the data from outside the page, as the browser's settings do, without a call that the
  // store could see.
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Storage.clearDataForOrigin', {
    origin: new URL(page.url()).origin,
    storageTypes: 'all',
  });
  const ended = await page.evaluate(() => (globalThis as unknown as { endWriting(): unknown }).endWriting());
  // No save may have run into the time limit, and a new key can be written afterwards.
  expect(ended).toEqual([false, true]);
});

test('a career that is saved while others still read and write arrives, even if the page closes right then', async ({
  page,
}) => {
  await openBlank(page);
  // Begins to listen before the page reloads itself, so the event can't be missed.
  const isBack = page.waitForEvent('load');
  const leaving = page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    await store.load('career');
    await store.save('career', 'older');
    await store.save('pictures', { first: 'x'.repeat(300_000) });
    // Not awaited, so reads and writes are still open when the career is saved. The two merges
    // also go to the same key, where one has to wait for the other.
    for (const name of ['second', 'third']) void store.merge('pictures', { [name]: 'y'.repeat(300_000) });
    // The store first has to find out whether there is an older copy.
    for (const name of ['a week', 'another']) void store.save(name, 'z'.repeat(300_000));
    // Gives the requests above a moment to be sent, so that the career really comes behind them.
    await new Promise((resolve) => setTimeout(resolve));
    void store.save('career', 'newer');
    location.reload();
  }, STORE);
  // The page may be gone before it answers.
  await Promise.all([isBack, leaving.catch(() => {})]);
  await openBlank(page);

  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const career = await store.load('career');
    // Both change the same bucket at the same time; neither may lose what the other adds.
    await Promise.all(['fourth', 'fifth'].map((name) => store.merge('pictures', { [name]: name })));
    const { first, ...pictures } = await store.load('pictures');
    return { career, isFirstThere: first.length === 300_000, pictures };
  }, STORE);
  // The second and third picture may or may not have arrived before the page closed, so they are
  // allowed but not demanded.
  expect(found).toMatchObject({
    career: 'newer',
    isFirstThere: true,
    pictures: { fourth: 'fourth', fifth: 'fifth' },
  });
});

test('a page that was left and is shown again does what had no answer, newer saves last', async ({
  page,
}) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const KEY = 'gameState_slot_1';
    // NEWS is defined on the next line, which works because career is first called after that.
    const career = (week: number) => [`{"state":{"name":"Ida","week":${week},"news":[`, ...NEWS, '0]}}'];
    const NEWS = Array.from({ length: 9 }, (_, id) => `"${id}: ${'La '.repeat(9_000)}",`);
    for (const week of [1, 2]) await store.saveSerialized(KEY, career(week));
    // What a frozen page sends is lost, although it hears that all is well.
    const { put, delete: remove } = IDBObjectStore.prototype;
    // A read and a merge that are still without an answer when the page is frozen.
    const reading = [store.load(KEY), store.merge('pictures', { first: 1 })];
    await new Promise((resolve) => setTimeout(resolve));
    // With persisted, the browser keeps the page and may show it again, so the store must not give
    // up its open work.
    dispatchEvent(new PageTransitionEvent('pagehide', { persisted: true }));
    // A count succeeds and changes nothing, so a write seems to have worked and is gone.
    const loseAll = function (this: IDBObjectStore) {
      return this.count();
    };
    Object.assign(IDBObjectStore.prototype, { put: loseAll, delete: loseAll });
    const saving = [3, 4].map((week) => store.saveSerialized(KEY, career(week)));
    // Long enough for the false answers to arrive before the page wakes up.
    await new Promise((resolve) => setTimeout(resolve, 300));
    Object.assign(IDBObjectStore.prototype, { put, delete: remove });
    dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true }));
    const [loaded, isMerged] = await Promise.all(reading);
    const answers = await Promise.all(saving);
    const weeks = async () => [
      (await store.load(KEY)).state.week,
      (await store.loadRecovery(KEY)).state.week,
    ];
    const after = await weeks();
    await store.saveSerialized(KEY, career(5));
    return { loaded: loaded.state.name, isMerged, answers, after, later: await weeks() };
  }, STORE);
  // Week 4 overtook week 3, which therefore is answered with false and appears in neither copy.
  // The older copy is still week 2, and after the next save it is week 4.
  expect(found).toEqual({
    loaded: 'Ida',
    isMerged: true,
    answers: [false, true],
    after: [4, 2],
    later: [5, 4],
  });
});

test('what is saved right behind a removal stays', async ({ page }) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    await store.save('career', 'old');
    // Neither waits for the other, so the store itself has to keep them in the order in which they
    // were called.
    const answers = await Promise.all([store.remove('career'), store.save('career', 'new')]);
    return [...answers, await store.load('career')];
  }, STORE);
  expect(found).toEqual([true, true, 'new']);
});

test('a save that the browser gives up is written again, but never over a newer one', async ({ page }) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const { commit } = IDBTransaction.prototype;
    // The replaced commit first puts the real one back and then aborts, so exactly one transaction
    // is lost and the second attempt goes through.
    const giveUpNext = () => {
      IDBTransaction.prototype.commit = function () {
        IDBTransaction.prototype.commit = commit;
        this.abort();
      };
    };
    await store.save('career', 'week 1');
    giveUpNext();
    const alone = [await store.save('career', 'week 2'), await store.load('career')];
    giveUpNext();
    // Week 3 is given up while week 4 is already behind it. Writing it again would put the older
    // week on top, so it is answered with false.
    const behind = await Promise.all([store.save('career', 'week 3'), store.save('career', 'week 4')]);
    return { alone, behind, stored: await store.load('career') };
  }, STORE);
  expect(found).toEqual({ alone: [true, 'week 2'], behind: [false, true], stored: 'week 4' });
});

test('a week stays when the same week with a new picture, sent right behind it, finds no room', async ({
  page,
}) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const KEY = 'gameState_slot_1';
    // Without pictures the text is small and plain; with them it contains "data:", which is what
    // the replaced put refuses.
    const save = (week: number, ...pictures: string[]) =>
      store.saveSerialized(KEY, [`{"state":{"name":"Ida","week":${week}}`, ...pictures, '}']);
    const weekFound = async () => (await store.load(KEY)).state.week;
    await save(1);
    const { put } = IDBObjectStore.prototype;
    IDBObjectStore.prototype.put = function (value: unknown, key) {
      if (String(value).includes('data:')) throw new DOMException('The device is full', 'QuotaExceededError');
      return put.call(this, value, key);
    };
    // Sent together, so the refusal of the second save comes while the first is barely done. It
    // may not take week 2 back with it.
    const answers = await Promise.all([save(2), save(2, ',"pictures":{"avatar":"data:"}')]);
    const after = [await weekFound(), store.trouble()];
    // What others store meanwhile doesn't change the reason.
    await store.save('settings', 1);
    // The reason stays "full" after the settings were stored, and goes away only when the career
    // itself is saved again. The values are read in this order, one after the other.
    after.push(store.trouble(), await save(3), await weekFound(), store.trouble());
    return { answers, after };
  }, STORE);
  expect(found).toEqual({ answers: [true, false], after: [2, 'full', 'full', true, 3, null] });
});

test('a page goes on saving after a refusal, also if a newer version of the game was open before', async ({
  page,
}) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const { browserStore } = await import(STORE);
    await browserStore().save('career', 'week 1');
    await new Promise<void>((resolve) => {
      // Opening with a higher version raises that of the database for good, and closing lets
      // others in again. The next store has to accept the number it finds.
      indexedDB.open('corvanta', 4).onsuccess = ({ target }) => {
        (target as IDBOpenDBRequest).result.close();
        resolve();
      };
    });
    const store = browserStore();
    const { put } = IDBObjectStore.prototype;
    const answers = [await store.save('career', 'week 2')];
    // Throws in the middle of a save, after its transaction has begun. The store has to answer
    // false and still be ready for the next one.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The device is full', 'QuotaExceededError');
    };
    answers.push(await store.save('career', 'week 3'));
    IDBObjectStore.prototype.put = put;
    answers.push(await store.save('career', 'week 4'));
    return [...answers, await store.load('career')];
  }, STORE);
  expect(found).toEqual([true, false, true, 'week 4']);
});

test('a career that was made smaller takes the place of a large one, and is read and changed like any other', async ({
  page,
}) => {
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const { browserStore } = await import(STORE);
    const store = browserStore();
    const KEY = 'gameState_slot_1';
    const career = (week: number) => {
      // 800 characters of text in each of 300 posts, with quotation marks beyond ASCII, so packing
      // must also bring those back.
      const posts = Array.from(
        { length: 300 },
        (_, id) => `{"id":${id},"text":"${'La “la” '.repeat(100)}"},`,
      );
      // The closing 0 takes up the last comma and counts as an entry, which is why 301 posts are
      // expected.
      return [`{"state":{"name":"Ida","week":${week},"posts":[`, ...posts, '0]}}'];
    };
    const weekOf = (found: { state: { week: number } }) => found.state.week;
    for (const week of [1, 2]) await store.saveSerialized(KEY, career(week));
    const packed = [await store.pack(career(3)), await store.pack(career(4))];
    for (const each of packed) await store.saveSerialized(KEY, each);
    // What is left over goes behind the last save.
    await store.remove('nothing');
    // A new store has no memory of what was packed, so it has to tell from the database how to
    // read it.
    const later = browserStore();
    const weeks = [weekOf(await later.load(KEY)), weekOf(await later.loadRecovery(KEY))];
    // Two are expected, one text for each copy. Blocks left from weeks 1 and 2 would make it more.
    const texts = await new Promise((resolve) => {
      indexedDB.open('corvanta').onsuccess = ({ target }) => {
        const { result: db } = target as IDBOpenDBRequest;
        const counting = db.transaction('texts').objectStore('texts').count();
        counting.onsuccess = () => resolve(counting.result);
      };
    });
    // A merge has to unpack the career, add the field and keep everything else.
    await later.merge(KEY, { cash: 5 });
    const { cash, state } = await later.load(KEY);
    await later.saveSerialized(KEY, career(5));
    weeks.push(weekOf(await later.load(KEY)));

    const closing = later.pack(career(6));
    dispatchEvent(new Event('pagehide'));
    // The second call is not awaited: were its answer a promise, the check for a list would be
    // false. So once the page is closing, the pieces come back at once and unpacked, and the
    // packing that had already begun gives up, too.
    const asItIs = [await closing, later.pack(career(6))].map(Array.isArray);
    return {
      weeks,
      cash,
      posts: state.posts.length,
      asItIs,
      sizes: packed.map(({ length }) => length),
      texts,
    };
  }, STORE);
  expect(found).toMatchObject({ weeks: [4, 3, 5], cash: 5, posts: 301, asItIs: [true, true], texts: 2 });
  // Of more than 240,000 characters in each career.
  for (const size of found.sizes) expect(size).toBeLessThan(10_000);
});

test('a page that stands still while it saves has saved', async ({ page }) => {
  await openBlank(page);
  const stored = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const saving = store.save('a', 'kept');
    // Longer than the database may take to open.
    const end = performance.now() + 5_500;
    // The empty loop holds the page's only thread, so no answer of the database gets through
    // meanwhile. A time limit that has run out by then must not turn the save into a failure.
    while (performance.now() < end);
    return [await saving, await store.load('a')];
  }, STORE);
  expect(stored).toEqual([true, 'kept']);
});

test('a full, closed, taken or missing database is an answer, and what was there stays', async ({ page }) => {
  await openBlank(page);
  const answers = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    await store.save('a', 'kept');

    const { put } = IDBObjectStore.prototype;
    // The refusal comes as an exception, not as a failed request, and must reach the caller as
    // false.
    IDBObjectStore.prototype.put = () => {
      throw new DOMException('The device is full', 'QuotaExceededError');
    };
    const full = [await store.save('a', 'new'), await store.merge('b', { c: 1 })];
    IDBObjectStore.prototype.put = put;
    const afterFull = await store.load('a');

    // Phones close the database of a sleeping page. The page only notices with its next transaction.
    const { transaction } = IDBDatabase.prototype;
    // Throws once and puts the real method back, so the store succeeds if it opens the database
    // again and repeats the save.
    IDBDatabase.prototype.transaction = () => {
      IDBDatabase.prototype.transaction = transaction;
      throw new DOMException('The connection is closing', 'InvalidStateError');
    };
    const reopened = [await store.save('a', 'kept too'), await store.load('a')];

    // Another tab with a newer version of the game upgrades the database.
    const newer = await new Promise<IDBDatabase>((resolve) => {
      // Succeeds only when the store has closed its own connection, so the store must give way
      // when asked. This one stays open during the next three calls.
      const opening = indexedDB.open('corvanta', 99);
      opening.onsuccess = () => resolve(opening.result);
    });
    const taken = [await store.save('a', 'new'), await store.load('a'), await store.listSlots()];
    newer.close();

    // The global has no setter, so a plain assignment would not replace it.
    Object.defineProperty(globalThis, 'indexedDB', { value: undefined });
    const missing = [await store.save('a', 'new'), await store.load('a'), await store.remove('a')];
    return { full, afterFull, reopened, taken, missing };
  }, STORE);
  // A read that fails gives undefined, while null would say that nothing is stored. A caller can
  // so tell a database that is out of reach from an empty one.
  expect(answers).toEqual({
    full: [false, false],
    afterFull: 'kept',
    reopened: [true, 'kept too'],
    taken: [false, undefined, null],
    missing: [false, undefined, false],
  });
});

test('a browser that never answers holds nobody up, and only a write that says so may land later', async ({
  page,
}) => {
  // The time limits of the store run on this clock, so the waits below take no real time.
  await page.clock.install();
  await openBlank(page);
  await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    await store.save('a', 'kept');
    const db = await new Promise<IDBDatabase>((resolve) => {
      const opening = indexedDB.open('corvanta');
      opening.onsuccess = () => resolve(opening.result);
    });
    // Keeps the database busy by making one request after the other.
    const busy = db.transaction(['entries', 'texts'], 'readwrite').objectStore('texts');
    let isBusy = true;
    // A transaction lives as long as its answers lead to new requests, and others that want to
    // write to the same stores have to wait for it. Once isBusy is false, the next answer asks
    // nothing more and the transaction ends.
    const ask = () => {
      busy.count().onsuccess = () => isBusy && ask();
    };
    ask();
    const release = () => {
      isBusy = false;
    };
    // The first key is known to the store, so its write is already waiting in the browser and may
    // still land: "timeout". The second needs a look at the database first, so nothing was sent
    // and the answer is a plain false.
    const answer = Promise.all([store.save('a', 'late'), store.save('never written before', 'too late')]);
    Object.assign(globalThis, { store, release, answer });
  }, STORE);
  await page.clock.runFor(20_000);
  expect(await page.evaluate('answer')).toEqual(['timeout', false]);
  // The text is run as an expression with the globals set above: it frees the database first and
  // then reads. The late write comes before the read.
  expect(await page.evaluate('release(), store.load("a")')).toBe('late');
  expect(await page.evaluate('store.load("never written before")')).toBeNull();

  await page.evaluate(async (STORE) => {
    // The object accepts handlers but never sends an event, so opening neither succeeds nor fails.
    indexedDB.open = () => new EventTarget() as IDBOpenDBRequest;
    const store = (await import(STORE)).browserStore('another');
    Object.assign(globalThis, { answer: Promise.all([store.load('a'), store.save('a', 1)]) });
  }, STORE);
  // Five seconds must be enough for the store to stop waiting for the database to open.
  await page.clock.runFor(5_000);
  expect(await page.evaluate('answer')).toEqual([undefined, false]);
});

test('a page that was left behind can write nothing, whatever it tries first', async ({ page }) => {
  await openBlank(page);
  const answers = await page.evaluate(async (STORE) => {
    const { browserStore } = await import(STORE);
    let wasTold = 0;
    const asleep = browserStore('corvanta', {
      onTakenOver() {
        wasTold += 1;
      },
    });
    const before = [await asleep.save('a', { week: 1 }), await asleep.save('a', { week: 2 })];
    // From its first read on, the newer store has the turn, and the older one has lost it.
    const playing = browserStore();
    const found = await playing.load('a');
    // One of each kind of write, also to a key that the older store has never seen.
    const late = await Promise.all([
      asleep.save('a', { week: 3 }),
      asleep.save('never written before', 1),
      asleep.merge('a', { week: 3 }),
      asleep.remove('a'),
    ]);
    const next = [await playing.save('a', { week: 7 }), await asleep.save('a', { week: 4 })];
    // Phones close the databases of sleeping pages, and players can clear them.
    const reopened = await new Promise((resolve) => {
      indexedDB.deleteDatabase('corvanta').onsuccess = async () => {
        await playing.save('a', { week: 8 });
        resolve([await asleep.save('a', { week: 5 }), await playing.load('a')]);
      };
    });
    return { before, found, late, next, reopened, wasTold, readable: await asleep.load('a') };
  }, STORE);
  // However many writes were refused, the page is told once. It may still read, and sees what the
  // newer page has stored.
  expect(answers).toEqual({
    before: [true, true],
    found: { week: 2 },
    late: [false, false, false, false],
    next: [true, false],
    reopened: [false, { week: 8 }],
    wasTold: 1,
    readable: { week: 8 },
  });
});

test('a page that was opened on a full device reads and removes, and has no turn that a later one took', async ({
  page,
}) => {
  await openBlank(page);
  const answers = await page.evaluate(async (STORE) => {
    const { browserStore } = await import(STORE);
    const before = browserStore();
    await before.save('a', 1);
    await before.save('b', 1);

    const { add } = IDBObjectStore.prototype;
    // Only add fails here, and it takes its whole transaction with it; put keeps working. A store
    // that is opened in this state can't record anything with add.
    const fill = () => {
      IDBObjectStore.prototype.add = function () {
        this.transaction.abort();
        throw new DOMException('The device is full', 'QuotaExceededError');
      };
    };
    const makeRoom = () => Object.assign(IDBObjectStore.prototype, { add });
    fill();
    const full = browserStore();
    // Without its turn the store may still read and remove, but saving is refused with "full" as
    // the reason.
    const onFull = [await full.load('a'), await full.remove('b'), await full.save('a', 2), full.trouble()];
    makeRoom();
    // The save works as soon as there is room, which also gives this store the turn, so the one
    // opened before it is refused from now on.
    const withRoom = [await full.save('a', 3), full.trouble(), await before.save('a', 4)];

    fill();
    // Opened while the device was full, and then overtaken by the next store. It must not catch up
    // on its turn later, when there is room again.
    const asleep = browserStore();
    await asleep.load('a');
    makeRoom();
    const playing = browserStore();
    const late = [await playing.load('b'), await asleep.remove('a'), await asleep.save('a', 5)];
    return { onFull, withRoom, late, left: await playing.load('a') };
  }, STORE);
  // The null shows that the removal on the full device was carried out, and the 3 that neither of
  // the refused writes has landed.
  expect(answers).toEqual({
    onFull: [1, true, false, 'full'],
    withRoom: [true, null, false],
    late: [null, false, false],
    left: 3,
  });
});

test('what an earlier version of the game has stored is there, and can be written again', async ({
  page,
}) => {
  await openBlank(page);
  const answers = await page.evaluate(async (STORE) => {
    const earlier = await new Promise<IDBDatabase>((resolve) => {
      // The database doesn't exist yet, so it is built here by hand in an earlier layout, and the
      // store has to bring it up to date when it opens it.
      const opening = indexedDB.open('corvanta', 2);
      opening.onupgradeneeded = () => {
        const [entries, texts, turns] = ['entries', 'texts', 'turns'].map((name) =>
          opening.result.createObjectStore(name),
        );
        // The entry points to its text by place: 0 here belongs to the key ['a', 0] below, which
        // holds the value as JSON.
        entries!.put({ place: 0, isGood: true, summary: null }, 'a');
        texts!.put('"early"', ['a', 0]);
        for (const turn of [1, 2, 3]) turns!.put(true, turn);
      };
      opening.onsuccess = () => resolve(opening.result);
    });
    // An open connection would keep the store from upgrading the database.
    earlier.close();
    const store = (await import(STORE)).browserStore();
    return [await store.load('a'), await store.save('a', 'late'), await store.load('a')];
  }, STORE);
  expect(answers).toEqual(['early', true, 'late']);
});

test('a page killed while it writes leaves the last confirmed career or a later one, whole', async ({
  baseURL,
  launchOptions,
}) => {
  const profile = await mkdtemp(join(tmpdir(), 'corvanta-'));
  // A profile on disk, because an ordinary test page keeps its database in memory only.
  const context = await chromium.launchPersistentContext(profile, { ...launchOptions, baseURL });
  try {
    let confirmed = 0;
    // The rounds share one profile, so each goes on with the database that the last crash left
    // behind.
    for (let kill = 0; kill < 20; kill++) {
      confirmed = await writeUntilKilled(context, confirmed);
      const found = await readCareer(context);
      // A later week is fine, because it may have been written although its confirmation never got
      // out. An earlier one would mean that a confirmed save was lost.
      expect(found.week).toBeGreaterThanOrEqual(confirmed);
      // Each song carries the week of its save. More than one week in the list would be a career
      // mixed from two saves.
      expect(found.weeksInSongs).toEqual([found.week]);
      expect(found.summaryWeek).toBe(found.week);
      expect(found.olderWeek).toBe(found.week - 1);
      // Goes on from the week that was found, so the next save follows it directly and the two
      // copies stay one week apart.
      confirmed = found.week;
    }
  } finally {
    await context.close();
    await rm(profile, { recursive: true, force: true });
  }
});

/**
 * Saves week after week without a pause and kills the page at a random moment. Returns the last week that was
 * confirmed.
 */
async function writeUntilKilled(context: BrowserContext, lastWeek: number): Promise<number> {
  const page = await context.newPage();
  let confirmed = lastWeek;
  // The page calls this across to the test, so the last confirmed week survives the crash of the
  // page.
  await page.exposeFunction('confirm', (week: number) => {
    confirmed = week;
  });
  await openBlank(page);
  await page.evaluate(
    async ({ STORE, lastWeek }) => {
      const store = (await import(STORE)).browserStore();
      const { confirm } = globalThis as unknown as { confirm(week: number): void };
      // Not awaited, so evaluate returns while the loop goes on writing until the page dies.
      void (async () => {
        for (let week = lastWeek + 1; ; week++) {
          // The week is in each of the 20,000 songs, so all of them change with each save and a
          // crash has much to interrupt.
          const songs = Array.from({ length: 20_000 }, (_, id) => [
            `\n{"week":${week}`,
            `,"id":${id},"title":"A song of this career"}`,
            ',',
          ]);
          const career = [
            `{"saveVersion":2,"savedAt":${week},"state":{"name":"Nova","week":${week},"songs":[`,
            ...songs.flat().slice(0, -1),
            ']}}',
          ];
          // Compared with true, because the answer may also be "timeout", which confirms nothing.
          if ((await store.saveSerialized('gameState_slot_1', career)) === true) confirm(week);
        }
      })();
    },
    { STORE, lastWeek },
  );
  // Waits for at least two new weeks, so that even the first round, which starts from 0, leaves a
  // current and an older copy to compare.
  await expect.poll(() => confirmed, { intervals: [5] }).toBeGreaterThan(lastWeek + 1);
  // Up to 40 milliseconds more, so that the crash meets the save at a different point each time.
  await new Promise((resolve) => setTimeout(resolve, Math.random() * 40));

  const devtools = await context.newCDPSession(page);
  const crashed = page.waitForEvent('crash');
  // Not awaited, since a page that crashes may never answer; an error from the lost connection is
  // ignored.
  devtools.send('Page.crash').catch(() => {});
  await crashed;
  await page.close();
  return confirmed;
}

/**
 * Reads in a new page what the crash has left: the career, its summary in the list of slots and
 * the older copy. If one of them is missing, this throws and the test fails.
 */
async function readCareer(context: BrowserContext) {
  const page = await context.newPage();
  await openBlank(page);
  const found = await page.evaluate(async (STORE) => {
    const store = (await import(STORE)).browserStore();
    const { state } = await store.load('gameState_slot_1');
    const slots = await store.listSlots();
    const older = await store.loadRecovery('gameState_slot_1');
    // The set reduces the songs to the different weeks among them, which is a single one if the
    // career is whole.
    return {
      week: state.week as number,
      weeksInSongs: [...new Set(state.songs.map((song: { week: number }) => song.week))],
      summaryWeek: slots[1].week,
      olderWeek: older.state.week,
    };
  }, STORE);
  await page.close();
  return found;
}
