/*
 * Plays careers on simulated phones, exports them as backups and restores them into slots that are
 * empty, in use or unreadable. The store of a phone can be told to refuse, delay or lose what it
 * is asked to do, and a second phone opened on that store, or on its `crash()`, shows what was
 * really kept. The usual path is to play, export, play on and restore, then to look at the career,
 * the notice or the timeline. Timers are fake, so tests that start a restore through `onRestore`
 * have to move the clock on themselves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, song } from '../../../testing/careers';
import { illustratedCareer } from '../../../testing/illustrated';
import { openPhone, type Phone, plain, settled } from '../../../testing/phone';
import { picture } from '../../../testing/picture';
import type { Career } from '../../core/record/career';
import { backupIntegrity, backupIntegrityV2 } from './backup-file';

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * The second song has the very same picture as the avatar, so one image is used in two places.
 * `fields` come last and replace whole values: a test that passes its own avatar still gets the
 * first one as the cover of the second song, unless it passes songs, too.
 */
function artist(name: string, fields: Partial<Career> = {}): Career {
  const avatar = picture();
  return career({
    name,
    week: 12,
    cash: 900,
    avatar,
    songs: [song({ coverArt: picture() }), song({ coverArt: avatar })],
    projects: [project({ coverArt: picture() })],
    ...fields,
  });
}

/** A backup of week 12, and a career that has reached week 40 since. */
async function playOnAfterBackup() {
  const phone = await openPhone();
  const ada = artist('Ada');
  await phone.play(1, ada);
  const file = (await phone.exportSlot(1))!;
  // Only the week differs from the exported career. Cash and pictures are the same in the file and
  // in the slot.
  await phone.play(1, { ...ada, week: 40 });
  return { phone, file };
}

test('a career with every kind of picture comes back equal on another phone', async () => {
  const old = await openPhone();
  // Both phones need all fields that restoring brings into a career.
  await import('./restore-backup');
  await old.play(1, illustratedCareer({ name: 'Juniper Vale', week: 480, wiredCash: 0, wiredAway: 0 }));
  // The first load brings the figures up to date.
  await old.play(1, await old.load(1));
  const before = plain(await old.load(1));
  const file = (await old.exportSlot(1))!;
  expect(old.files[0]?.name).toBe('CVT_backup_Juniper_Vale_wk480.json');
  expect(JSON.parse(file)).toMatchObject({
    artworkOmitted: 0,
    summary: { artist: 'Juniper Vale', week: 480, songs: 3, albums: 1 },
  });

  // The new phone shares nothing with the old store, so the pictures can only come from the file.
  // The last check loads slot 4 on yet another phone, because a career that is right in memory may
  // still have been stored wrongly.
  const fresh = await openPhone();
  await fresh.restore(file, 4);
  expect(fresh.notice()?.message).toBe('Juniper Vale is now in slot 4.');
  expect(plain(fresh.state)).toEqual(before);
  expect(plain(await (await openPhone(fresh.store)).load(4))).toEqual(before);
});

test('a career that is not open is exported from the store, with its newest pictures', async () => {
  const phone = await openPhone();
  const ada = artist('Ada');
  await phone.play(2, ada);
  // Opening slot 1 makes Bo the running career, so the export of slot 2 cannot take Ada from
  // memory.
  await phone.play(1, artist('Bo'));
  const { state, images } = JSON.parse((await phone.exportSlot(2))!);
  expect(state.name).toBe('Ada');
  expect(images).toMatchObject({ avatar: ada.avatar, [`song:${ada.songs[0]!.id}`]: ada.songs[0]!.coverArt });

  expect(await phone.exportSlot(3)).toBeUndefined();
  expect(phone.notice()).toMatchObject({ title: 'Export Failed', message: 'Slot 3 was not changed.' });
});

test.each<[what: string, ail: (writes: ReturnType<Phone['store']['writes']>) => void]>([
  ['refuses', (writes) => writes.refuse()],
  ['hangs', (writes) => writes.hang()],
  ['runs out of time', (writes) => writes.timeOut()],
  ['only claims to keep', (writes) => writes.lose()],
])('a store that %s everything does not keep the running career out of its backup', async (_what, ail) => {
  const phone = await openPhone();
  await phone.play(1, artist('Bo'));
  ail(phone.store.writes(/./));
  const cover = picture();
  // These changes are made to the running state directly, after the store has begun to fail. Week
  // 30 and the new cover can therefore only reach the file from memory.
  phone.state.week = 30;
  phone.state.songs.push(song({ id: 77, coverArt: cover }));
  const file = JSON.parse((await phone.exportSlot(1))!);
  expect([file.state.week, file.images['song:77']]).toEqual([30, cover]);
  expect(phone.notice()?.title).toBe('Backup Exported');
});

test('an artist of any name can be exported and restored', async () => {
  const phone = await openPhone();
  // 'constructor' is only a value here, but `prototype` is the name of a field, one that the newer
  // checksum leaves out. Neither may get in the way of the restore.
  await phone.play(1, artist('constructor', { npcEdits: { prototype: { orig: 'prototype', fans: 3 } } }));
  await phone.restore((await phone.exportSlot(1))!, 2);
  expect(phone.slotRegistry()[2]?.name).toBe('constructor');
});

test('the running career goes on when another slot is restored', async () => {
  const phone = await openPhone();
  await phone.play(2, artist('Ada'));
  const file = (await phone.exportSlot(2))!;
  const bo = artist('Bo');
  await phone.play(1, bo);
  await phone.restore(file, 5);
  expect([phone.state.name, phone.appState.currentSlot]).toEqual(['Bo', 1]);
  expect(phone.slotRegistry()[5]).toMatchObject({ name: 'Ada', week: 12 });

  await phone.restore(file, 2);
  const { timelineOf } = await import('../../core/saving/timeline');
  // Slot 2 gains a point because its own career of week 12 was replaced. Slot 5 was empty before
  // the restore and slot 1 was not its target, so neither has one.
  expect([1, 2, 5].map((slot) => timelineOf(slot).map(({ week }) => week))).toEqual([[], [12], []]);
});

test('an earlier week replaces the open one and keeps what the player arranged', async () => {
  const phone = await openPhone();
  const ada = artist('Ada');
  await phone.play(1, ada);
  const file = (await phone.exportSlot(1))!;
  await phone.play(1, { ...ada, name: 'Ada Renamed', week: 40, cash: 0 });
  // Both fields are set in the registry and not in the career, so the file knows nothing of them.
  // The restore has to update name and week in this row without building the row anew.
  void phone.updateRegistry((rows) => Object.assign(rows[1]!, { pinned: true, launcherOrder: 3 }));

  await phone.restore(file, 1);
  expect(phone.state).toMatchObject({ name: 'Ada', week: 12, cash: 900, avatar: ada.avatar });
  expect(phone.slotRegistry()[1]).toMatchObject({ name: 'Ada', week: 12, pinned: true, launcherOrder: 3 });
  // Playing on must save the career again.
  await phone.play(1, { ...phone.state, week: 13 });
  expect((await (await openPhone(phone.store)).load(1)).week).toBe(13);
});

/** The player plays on for a week, then goes back to this one. */
async function comeBackTo(week: number, phone: Phone): Promise<void> {
  await phone.play(1, { ...phone.state, week: phone.state.week + 1 });
  const { timelineOf } = await import('../../core/saving/timeline');
  const { mogulConfirmRestore } = await import('../timeline/go-back');
  phone.session.hasChartWorld = true;
  // A point for that week must exist, or the `!` fails. If a week has two points, the first one in
  // the list is taken.
  await settled(mogulConfirmRestore(timelineOf(1).find((point) => point.week === week)!.key));
}

test.each([true, false])(
  'the career that an older backup replaces comes back with all its pictures (it is being played: %s)',
  async (isPlayed) => {
    const phone = await openPhone();
    const ada = artist('Ada');
    await phone.play(1, ada);
    const file = (await phone.exportSlot(1))!;
    const [face, redesigned, album, single] = [picture(), picture(), picture(), picture()];
    // The first song keeps its id and gets another cover, so the backup brings an older picture
    // for the same song. Songs 77 and 78 share one picture, and 79 has one of its own. None of
    // these newer covers is in the file.
    const songs = [
      { ...ada.songs[0]!, coverArt: redesigned },
      song({ id: 77, coverArt: album }),
      song({ id: 78, coverArt: album }),
      song({ id: 79, coverArt: single }),
    ];
    const myCommunity = { name: 'Tide Pool', img: picture(), members: 5, posts: [], restricted: false };
    await phone.play(1, { ...ada, week: 40, avatar: face, songs, myCommunity });
    // Even what hasn't been saved yet is kept.
    if (isPlayed) phone.state.cash = 77_000;
    else await phone.play(2, artist('Bo'));
    await phone.restore(file, 1);
    if (!isPlayed) await phone.load(1);
    expect(phone.state).toMatchObject({ week: 12, cash: 900, avatar: ada.avatar });

    await comeBackTo(40, phone);
    // Used twice: on the running career right after going back, and on what a new phone loads from
    // the crashed store 20 seconds later. Cash is 77,000 only where it was changed in the running
    // career without a save. Otherwise it is the 900 that `artist` sets.
    const isWhole = (found: Career) => {
      expect(found).toMatchObject({ week: 40, cash: isPlayed ? 77_000 : 900, avatar: face, myCommunity });
      expect(found.songs.map(({ coverArt }) => coverArt)).toEqual([redesigned, album, album, single]);
    };
    isWhole(phone.state);
    await vi.advanceTimersByTimeAsync(20_000);
    isWhole(await (await openPhone(phone.store.crash())).load(1));
  },
);

test('more pictures than fit beside a career come back with it, too', async () => {
  const phone = await openPhone();
  const songs = [70, 71, 72].map((id) => song({ id, coverArt: picture() }));
  const ada = artist('Ada', { songs });
  await phone.play(1, ada);
  const file = (await phone.exportSlot(1))!;
  // Each cover has about 6 million characters, which makes 18 million for the three. They differ
  // in their letter, so the positions [0, 1, 2] at the end show that each song got its own cover
  // back. A lost one would give -1.
  const covers = ['a', 'b', 'c'].map((sign) => `data:image/jpeg;base64,${sign.repeat(6_000_000)}`);
  const redesigned = songs.map((each, place) => ({ ...each, coverArt: covers[place]! }));
  await phone.play(1, { ...ada, week: 40, songs: redesigned });
  await phone.restore(file, 1);
  await comeBackTo(40, phone);
  const last = await (await openPhone(phone.store.crash())).load(1);
  expect(last.songs.map(({ coverArt }) => covers.indexOf(coverArt!))).toEqual([0, 1, 2]);
});

test('the replaced week stays when the player gets there again, and earlier ones have its pictures', async () => {
  const phone = await openPhone();
  const { timelineOf } = await import('../../core/saving/timeline');
  const { mogulCaptureNow } = await import('../timeline/capture');
  const ada = artist('Ada');
  await phone.play(1, ada);
  const file = (await phone.exportSlot(1))!;
  const face = picture();
  await phone.play(1, { ...ada, week: 39, avatar: face });
  await settled(mogulCaptureNow());
  await phone.play(1, { ...phone.state, week: 40 });
  await phone.restore(file, 1);
  await phone.play(1, { ...phone.state, week: 40, cash: 5 });
  await settled(mogulCaptureNow());
  // The two points of week 40 differ in cash: 900 belongs to the career that the backup replaced,
  // 5 to the one played after the restore. If the later capture took the place of the earlier one,
  // only one row would be left for that week.
  expect(timelineOf(1).map(({ week, cash }) => [week, cash])).toEqual([
    [40, 900],
    [40, 5],
    [39, 900],
  ]);
  // `face` is not in the backup, and the restore put the old avatar back. Week 39 can only show
  // `face` if the restore kept that picture for points captured earlier, too.
  await comeBackTo(39, phone);
  expect(phone.state).toMatchObject({ week: 39, avatar: face });
});

test('a song that had gone comes back with its cover, also if the game is closed while the backup is restored', async () => {
  const phone = await openPhone();
  const covers = [picture(), picture()];
  const songs = covers.map((coverArt, id) => song({ id, coverArt }));
  await phone.play(1, artist('Ada', { songs }));
  phone.session.hasChartWorld = true;
  const file = (await phone.exportSlot(1))!;
  const { mogulCaptureNow } = await import('../timeline/capture');
  await settled(mogulCaptureNow());
  await vi.advanceTimersByTimeAsync(1_000);
  // Drops the song with id 0, whose cover now is only needed by the backup and the captured point.
  await phone.play(1, { ...phone.state, songs: phone.state.songs.slice(1) });

  const question = await phone.choose(file, 1);
  phone.store.reads('gameState_slot_1').delay(400);
  question!.onRestore();
  const songsStored = () =>
    (phone.store.stored('gameState_slot_1') as { state: { songs: unknown[] } }).state.songs.length;
  // The stored career has one song until the restore writes the one from the file, which has two.
  // Steps of one millisecond stop soon after that write, while reads of the slot still take 400,
  // so the crash comes in the middle of the restore.
  while (songsStored() < 2) await vi.advanceTimersByTimeAsync(1);
  const later = await openPhone(phone.store.crash());
  expect((await later.load(1)).songs.map(({ coverArt }) => coverArt)).toEqual(covers);
});

test('after two restores, the latest week comes back with the pictures that each of them has replaced', async () => {
  const phone = await openPhone();
  const [oldFace, face, oldCover, cover] = [picture(), picture(), picture(), picture()];
  const files = [];
  for (const [week, avatar, coverArt] of [
    [5, oldFace, oldCover],
    [12, oldFace, cover],
    [40, face, cover],
  ] as const) {
    await phone.play(1, artist('Ada', { week, avatar, songs: [song({ coverArt })] }));
    files.unshift((await phone.exportSlot(1))!);
  }
  // `unshift` has put the files in the order of weeks 40, 12, 5, and `slice(1)` leaves 12 and 5.
  // The first restore replaces `face` with `oldFace` and leaves the cover as it is, the second
  // replaces `cover` with `oldCover`. So the two pictures of week 40 were pushed out by different
  // restores.
  for (const file of files.slice(1)) await phone.restore(file, 1);
  await comeBackTo(40, phone);
  expect([phone.state.avatar, phone.state.songs[0]!.coverArt]).toEqual([face, cover]);
});

test.each([
  ['is gone', 1],
  ['is damaged', 2],
])('a replaced week that %s bars the way to earlier ones once at most', async (condition, tries) => {
  const { phone, file } = await playOnAfterBackup();
  const { timelineOf } = await import('../../core/saving/timeline');
  const { mogulCaptureNow } = await import('../timeline/capture');
  const { mogulConfirmRestore } = await import('../timeline/go-back');
  await settled(mogulCaptureNow());
  await phone.play(1, { ...phone.state, week: 41 });
  await phone.restore(file, 1);
  phone.session.hasChartWorld = true;
  // The restore replaced week 41, so its point comes first. The second is week 40, captured by
  // hand before.
  const [replaced, earlier] = timelineOf(1);
  if (condition === 'is gone') await phone.store.remove(replaced!.key);
  else phone.store.reads(replaced!.key).refuse();
  // Each round has to begin in week 12. If the replaced point is gone, the first try already leads
  // to week 40. If it exists but cannot be read, the first try changes nothing and the second gets
  // through.
  for (let round = 1; round <= tries; round++) {
    expect(phone.state.week).toBe(12);
    await settled(mogulConfirmRestore(earlier!.key));
  }
  expect(phone.state.week).toBe(40);
});

test('whoever was promised a way back that finds no room is asked again, and nothing has changed', async () => {
  const { phone, file } = await playOnAfterBackup();
  phone.store.writes(/^mogul_timeline/).refuse();
  (await phone.choose(file, 1))!.onRestore();
  // `onRestore` returns before the work is done. `isRestoring` stays true until it ends, and with
  // fake timers it only ends if the clock is moved on.
  while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
  const { modal } = await import('../../shell/overlays/modal');
  // A new question is open that no longer promises to keep week 40. That week goes on running,
  // because the player has not answered yet.
  expect(modal.value?.props).toMatchObject({ replaced: { week: 40, isKept: false } });
  expect(phone.state.week).toBe(40);
});

test('a career of a newer game is never kept as a week of this one', async () => {
  const phone = await openPhone();
  await phone.play(2, artist('Ada', { week: 40 }));
  await phone.play(1, artist('Ada'));
  const file = (await phone.exportSlot(1))!;
  // Only the version number changes, so the registry still lists the slot as before. The whole
  // record is compared at the end, which also rules out that it was saved again in the format of
  // this game.
  const newer = { ...(phone.store.stored('gameState_slot_2') as object), saveVersion: 99 };
  await phone.store.save('gameState_slot_2', newer);
  (await phone.choose(file, 2))!.onRestore();
  while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
  const { modal } = await import('../../shell/overlays/modal');
  expect(modal.value?.props).toMatchObject({ replaced: { week: 40, isKept: false } });
  expect(phone.store.stored('gameState_slot_2')).toEqual(newer);
});

test('whoever misses covers that could not be read is promised no way back to them', async () => {
  const { phone: before, file } = await playOnAfterBackup();
  const face = picture();
  for (const cash of [1, 2, 3]) await before.play(1, { ...before.state, avatar: face, cash });
  const store = before.store.crash();
  // Only reads of pictures fail, so the career of week 40 loads without its new face. The store is
  // healed before the question is asked, so what counts is what the running career misses and not
  // whether the store works now.
  store.reads(/gameImages|avatar/).refuse();
  const phone = await openPhone(store);
  await phone.load(1);
  store.heal();
  expect(await phone.choose(file, 1)).toMatchObject({ replaced: { week: 40, isKept: false } });
  // Nothing else changes between the two questions. If the store does not claim to know what is
  // missing, the way back is promised again.
  store.knowsWhatIsMissing = () => false;
  expect(await phone.choose(file, 1)).toMatchObject({ replaced: { week: 40, isKept: true } });
});

test('a restore goes on without room for the later week, which is only promised if there is some', async () => {
  const { phone, file } = await playOnAfterBackup();
  expect(await phone.choose(file, 1)).toMatchObject({ replaced: { week: 40, isKept: true } });
  // An answer of 1,000 is too little for week 40, so the question has to say beforehand that the
  // week won't be kept.
  phone.store.room = async () => 1_000;
  expect(await phone.choose(file, 1)).toMatchObject({ replaced: { week: 40, isKept: false } });
  phone.store.writes(/^mogul_timeline/).refuse();
  // The player has been told that the week would be lost, so the refused write is no reason to ask
  // again. The restore goes through, and its notice reports the loss.
  await phone.restore(file, 1);
  expect(phone.notice()?.message).toBe("Ada is now in slot 1. The earlier version couldn't be kept.");
  expect(phone.state.week).toBe(12);
});

test('the running career is kept, even if the store cannot read it', async () => {
  const { phone, file } = await playOnAfterBackup();
  const question = await phone.choose(file, 1);
  // The refusal begins after the question was answered with a readable store, so it hits the
  // restore itself. The notice says nothing of a lost version, and going back to week 40 shows
  // that it was kept.
  phone.store.reads('gameState_slot_1').refuse(1);
  question?.onRestore();
  while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
  expect([phone.state.week, phone.notice()?.message]).toEqual([12, 'Ada is now in slot 1.']);
  await comeBackTo(40, phone);
  expect(phone.state.week).toBe(40);
});

test('a career that cannot be read is no empty slot', async () => {
  const phone = await openPhone();
  await phone.play(2, artist('Ada', { week: 40 }));
  await phone.play(1, artist('Ada'));
  const file = (await phone.exportSlot(1))!;
  // With a number, a refusal ends after that many reads. Without one it lasts until `heal()`. A
  // single failure must not hide week 40 from the question.
  phone.store.reads('gameState_slot_2').refuse(1);
  expect(await phone.choose(file, 2)).toMatchObject({ replaced: { name: 'Ada', week: 40, isKept: true } });

  // Now no read succeeds. The question still names Ada, so the slot is not mistaken for an empty
  // one, but it can't promise to keep a career that it can't read.
  phone.store.reads('gameState_slot_2').refuse();
  const question = await phone.choose(file, 2);
  expect(question).toMatchObject({ replaced: { name: 'Ada', isKept: false } });
  phone.store.heal();
  // Three refused reads use up the tries of the restore, though the store would answer a fourth.
  // The restore still goes on, because the question had already said that nothing would be kept.
  phone.store.reads('gameState_slot_2').refuse(3);
  question?.onRestore();
  while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
  expect(phone.notice()?.message).toBe("Ada is now in slot 2. The earlier version couldn't be kept.");
});

test.each([
  ["another artist's career", 'whole'],
  ['an artist of the same name', 'a namesake'],
  ['a career that was half deleted', 'half deleted'],
  ["another artist's career that cannot be read", 'unreadable'],
])('nothing of %s stays in the slot', async (_what, condition) => {
  const phone = await openPhone();
  const noBackground = { homeBgImage: null } as Career['settings'];
  // Ada has neither an avatar nor a background, so a picture that turns up after the restore must
  // be left over from the career before.
  await phone.play(1, artist('Ada', { avatar: null, lifeMark: 'a', settings: noBackground }));
  const file = (await phone.exportSlot(1))!;
  // For a namesake the name can't tell the two careers apart, while `lifeMark` still differs.
  const name = condition === 'a namesake' ? 'Ada' : 'Bo';
  await phone.play(
    2,
    artist(name, { lifeMark: 'b', settings: { homeBgImage: picture() } as Career['settings'] }),
  );
  await phone.store.save('chartArtists_slot_2', [{ name: 'Known only to Bo' }]);
  // The question and the restore each try three times.
  if (condition === 'unreadable') phone.store.reads('gameState_slot_2').refuse(6);
  // Removes the career and its row in the registry, but not `chartArtists_slot_2`. The slot then
  // looks empty and still has something to clear away.
  if (condition === 'half deleted') {
    await phone.store.remove('gameState_slot_2');
    void phone.updateRegistry((rows) => {
      delete rows[2];
    });
  }

  await phone.restore(file, 2);
  expect(phone.state).toMatchObject({ name: 'Ada', avatar: null, settings: { homeBgImage: null } });
  expect(phone.slotRegistry()[2]?.avatar).toBeNull();
  expect(phone.store.stored('chartArtists_slot_2')).toBeNull();
});

test('a store that keeps nothing is no restore, even in the same week', async () => {
  const phone = await openPhone();
  await phone.play(1, artist('Ada'));
  const file = (await phone.exportSlot(1))!;
  // The file and the running career are both in week 12 and differ in cash, 900 against 5. A
  // restore that compared only the weeks would take the old save for its own and report success.
  await phone.play(1, { ...phone.state, cash: 5 });

  phone.store.writes('gameState_slot_1').refuse();
  await phone.restore(file, 1);
  expect(phone.notice()).toMatchObject({
    title: 'Restore Failed',
    message: 'Nothing was imported. Slot 1 is unchanged.',
  });
  phone.store.heal();
  expect(phone.state.cash).toBe(5);
  expect((await (await openPhone(phone.store)).load(1)).cash).toBe(5);
});

test('a backup that a slow store takes without saying so comes back with its own pictures', async () => {
  const phone = await openPhone();
  phone.store.writes(/gameImages|avatar/).refuse();
  await phone.play(1, artist('Ada'));
  const { avatar } = phone.state;
  const file = (await phone.exportSlot(1))!;
  await phone.play(1, { ...phone.state, week: 40, avatar: picture() });
  const { flushSaveNow } = await import('../../core/saving/save-game');
  const ask = await phone.choose(file, 1);
  await settled(flushSaveNow());
  const save = phone.store.saveSerialized;
  // The write is carried out, but during a restore its answer is turned into 'timeout'. The
  // restore has to find out by itself that week 12 has arrived, and must not put the later avatar
  // next to it.
  phone.store.saveSerialized = async (key, json) => {
    const answer = await save(key, json);
    return key === 'gameState_slot_1' && phone.session.isRestoring ? 'timeout' : answer;
  };
  ask!.onRestore();
  await vi.advanceTimersByTimeAsync(60_000);
  expect([phone.state.week, phone.state.avatar]).toEqual([12, avatar]);
});

test('a restored career that cannot be opened at once is not overwritten by the one before', async () => {
  const { phone, file } = await playOnAfterBackup();
  // The career is read back correctly, then the store stops answering.
  phone.store.reads('gameState_slot_1').delay(1, 1);
  phone.store.reads('gameState_slot_1').refuse();
  await phone.restore(file, 1);
  expect(phone.notice()?.message).toBe('Ada is saved in slot 1. Open it from the main menu.');
  phone.store.heal();
  const { flushSaveNow } = await import('../../core/saving/save-game');
  // Forces a save while the restored career is stored but not open. If week 40 were still tied to
  // slot 1, this save would write it over week 12.
  void flushSaveNow();
  await vi.advanceTimersByTimeAsync(5_000);
  expect((await phone.load(1)).week).toBe(12);
});

test('once the career is stored, trouble with the rest is a warning', async () => {
  const phone = await openPhone();
  const ada = artist('Ada');
  await phone.play(1, ada);
  const file = (await phone.exportSlot(1))!;
  // Only this record is refused, and the career itself is stored. That is why the title speaks of
  // warnings and not of a failure, and why a later phone finds Ada in slot 2 with her avatar.
  phone.store.writes('corvanta_slots_meta').refuse();
  await phone.restore(file, 2);
  expect(phone.notice()?.title).toBe('Restore Finished With Warnings');
  phone.store.heal();
  const later = await openPhone(phone.store);
  expect(later.slotRegistry()[2]?.name).toBe('Ada');
  expect((await later.load(2)).avatar).toBe(ada.avatar);
});

/**
 * The week is text on purpose: the question has to hand over the career as the file has it, with
 * `week: '7'` and not the number 7.
 */
const kept = { name: 'Ada', week: '7', date: '2031-05-09T00:00:00.000Z', songs: [{ id: 1, title: 'Oh' }] };
/**
 * Taken apart so that `{ songs, ...rest }` has the same fields as `kept` in another order.
 */
const { songs, ...rest } = kept;
const sealed = { format: 'CVT_OFFLINE_BACKUP', version: 6, state: kept, images: {} };

// The checksum of version 6 ignores the order of fields, so a reordered career still counts as
// sealed. That of version 5 does not, and the same change makes it 'reordered'. In version 4 a
// checksum that matches nothing is accepted as 'legacy', and so are a file without a format and a
// bare career.
test.each([
  ['sealed', { ...sealed, state: { songs, ...rest }, integrity: { career: backupIntegrityV2(kept) } }],
  ['sealed', { ...sealed, version: 5, integrity: { career: backupIntegrity(kept) } }],
  [
    'reordered',
    { ...sealed, version: 5, state: { songs, ...rest }, integrity: { career: backupIntegrity(kept) } },
  ],
  ['legacy', { ...sealed, version: 4, integrity: { career: 'of another time' } }],
  ['legacy', { saveVersion: 1, savedAt: 5, state: kept }],
  ['legacy', kept],
])('a career that was kept as a %s file can be restored', async (origin, file) => {
  const phone = await openPhone();
  const question = await phone.choose(JSON.stringify(file), 2);
  expect(question?.backup).toMatchObject({ origin, career: kept });
});

test('the game never refuses a career for its size that it has exported itself', async () => {
  const phone = await openPhone();
  const name = 'A'.repeat(121);
  // Goes far in several ways at once: 121 characters of name, a cash value of 1e18, 200 digits of
  // text and 500,001 pieces of news.
  const state = {
    ...kept,
    name,
    cash: 1e18,
    typed: '9'.repeat(200),
    news: Array.from({ length: 500_001 }, () => 0),
  };
  const file = { ...sealed, state, integrity: { career: backupIntegrityV2(state) } };
  expect(await phone.choose(JSON.stringify(file), 2)).not.toBeNull();
  // The same career without its wrapping and checksum is refused. Only a matching checksum gets it
  // past the limits on size.
  expect(await phone.choose(JSON.stringify(state), 2)).toBeNull();
});

test.each(['name', 'genre'])('a forged %s that would hold up each start is refused', async (field) => {
  const phone = await openPhone();
  // The checksum matches here, and the file is refused all the same. A name of 121 characters
  // passes in the test above, but a million is too much even for a sealed career.
  const state = { ...kept, [field]: 'A'.repeat(1_000_000) };
  const file = { ...sealed, state, integrity: { career: backupIntegrityV2(state) } };
  expect(await phone.choose(JSON.stringify(file), 2)).toBeNull();
});

test('a picture that the replaced artist had, too, only counts as restored if it has found room', async () => {
  // 5 characters 40,000 times make 200,000, twice the limit that the store gets further down.
  const homeBgImage = `data:image/jpeg;base64,${'large'.repeat(40_000)}`;
  const other = await openPhone();
  const [ada, bo] = ['Ada', 'Bo'].map((name) => career({ name, songs: [], week: 5 }));
  for (const { settings } of [ada!, bo!]) settings.homeBgImage = homeBgImage;
  await other.play(1, bo!);
  const file = (await other.exportSlot(1))!;
  const phone = await openPhone();
  // Ada's background is stored before the limit is set, and it equals the one in Bo's file.
  // Finding the same picture in the slot therefore doesn't prove that Bo's copy was written.
  await phone.play(1, ada!);
  phone.store.limit(100_000);
  await phone.restore(file, 1);
  expect(phone.notice()?.message).toBe('Bo is now in slot 1. Some artwork could not be restored.');
});
