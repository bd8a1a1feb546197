/*
 * Plays careers on a simulated phone and checks that past weeks are kept, can be returned to and
 * let go of their pictures at the right time. A test opens a phone, starts a career with play(),
 * and captures weeks by hand, then goes back with mogulConfirmRestore. The phone's store can be
 * told to delay or refuse matching reads and writes, and store.crash() hands what was stored to a
 * newly opened phone. Time is faked, so nothing timed happens until a test advances the clock or
 * waits through settled().
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, song } from '../../../testing/careers';
import { openPhone, type Phone, settled } from '../../../testing/phone';
import { imageRecords } from '../../core/images/stored-pictures';
import type { TimelinePoint } from '../../core/saving/timeline';

/**
 * Tests append a word or number to this to get distinct pictures. It is therefore a prefix of the
 * others, which matters wherever stored text is searched for it.
 */
const PICTURE = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(60)}`;
/**
 * A function, so that each career starts from its own songs array and song objects; the tests
 * change careers in place.
 */
const artist = () => ({ name: 'Ida Vale', week: 1, cash: 900, songs: [song({ id: 1, coverArt: PICTURE })] });

// The fake clock has to be in place before a phone is opened, so that timers started by the game
// run on it.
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
 * Imports the modules only once a phone is open and merges their exports into one object. A test
 * that goes on using the vault after reopening the phone calls this again and replaces both its
 * phone and its vault.
 */
async function withVault(phone: Phone) {
  phone.session.hasChartWorld = true;
  const { question } = await import('../../shell/overlays/question');
  return {
    phone,
    ...(await import('./capture')),
    ...(await import('./go-back')),
    ...(await import('../../core/saving/timeline')),
    ...(await import('../../core/saving/remove-career')),
    ...(await import('../../core/career-copy')),
    ...(await import('../../core/saving/save-game')),
    question,
  };
}

/** Ida in week 4, with the three weeks before it in the vault. */
async function afterThreeWeeks() {
  // Ends in week 4 with 900 + 3 × 1,000 = 3,900 in cash and four songs, the newest first. Many
  // tests below count on these numbers.
  const phone = await openPhone();
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  for (let week = 1; week < 4; week++) {
    // copyCareer() has to run before the changes below, as they alter phone.state itself. The copy
    // for week 1 thus holds 900 and one song.
    vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
    // The week goes on before the copy is stored.
    phone.state.cash += 1_000;
    phone.state.week += 1;
    // Each new song gets a cover of its own, so a cover restored to the wrong song shows up in a
    // comparison.
    phone.state.songs.unshift(song({ id: 10 + week, coverArt: `${PICTURE}${week}` }));
    // Gives the captured week time to be stored before the next one is captured.
    await vi.advanceTimersByTimeAsync(12_000);
  }
  expect(await settled(vault.flushSaveNow())).toBe(true);
  return vault;
}

/**
 * Finds the weeks whose copies are really in the store, whatever the list says. Only keys that
 * were requested on this phone are seen, and a removed copy reads as null and drops out. The week
 * is the fourth part of the key: mogul_timeline_1_4_0 gives 4.
 */
const keysIn = ({ phone }: { phone: Phone }) =>
  [...new Set(phone.store.requests.map(({ key }) => key))]
    .filter((key) => key.startsWith('mogul_timeline') && phone.store.stored(key) !== null)
    .map((key) => Number(key.split('_')[3]));
const weeksOf = (points: readonly TimelinePoint[]) => points.map(({ week }) => week);

test('each week is kept as the player left it, and the career returns to one of them whole', async () => {
  const vault = await afterThreeWeeks();
  const { phone, timelineOf } = vault;
  // Latest first, and each with the values it had at its capture: week 1 has 900, not the 1,900
  // that the cash was raised to right afterwards.
  expect(timelineOf(1).map(({ week, cash, songs }) => [week, cash, songs])).toEqual([
    [3, 2_900, 3],
    [2, 1_900, 2],
    [1, 900, 1],
  ]);
  const [, second] = timelineOf(1);
  // A stored week has just these two fields at its top level, unlike an exported slot, which has
  // its images beside them.
  expect(Object.keys(phone.store.stored(second!.key) as object)).toEqual(['saveVersion', 'state']);

  // Going back takes two calls: this one only asks the question, and mogulConfirmRestore does the
  // work. From week 4 to week 2 the loss is 4 − 2 weeks, 3,900 − 1,900 in cash and 4 − 2 songs.
  await settled(vault.mogulRestoreSnapshot(second!.key));
  expect(vault.question.value?.message).toBe(
    'Ida Vale loses 2 weeks, $2.0K and 2 songs. All other protected weeks are removed.',
  );
  await settled(vault.mogulConfirmRestore(second!.key));
  expect(phone.state).toMatchObject({ name: 'Ida Vale', week: 2, cash: 1_900, mogulLastRewindWeek: 2 });
  expect(phone.state.songs.map(({ coverArt }) => coverArt)).toEqual([`${PICTURE}1`, PICTURE]);
  // Only the chosen week remains, both on the list and in the store. Week 1 goes too, although it
  // is earlier than the one returned to.
  expect([weeksOf(timelineOf(1)), keysIn(vault)]).toEqual([[2], [2]]);

  // Reopening from the store proves that the return was saved with its covers, and did not just
  // change the career in memory.
  await vi.advanceTimersByTimeAsync(20_000);
  const later = await openPhone(phone.store.crash());
  expect(await later.load(1)).toMatchObject({ week: 2, cash: 1_900 });
  expect(later.state.songs.map(({ coverArt }) => coverArt)).toEqual([`${PICTURE}1`, PICTURE]);
});

test('scheduled videos have their own thumbnails again, also one that has come out or been deleted since', async () => {
  const phone = await openPhone();
  const titles = ['Red', 'Green', 'Blue'];
  // Each video's picture differs from its song's cover, so falling back to the song's cover would
  // fail the test.
  const shot = (title: string) => `${PICTURE}${title}`;
  // Places 0, 1 and 2 are due in weeks 2, 4 and 6.
  const planned = (title: string, place: number) => ({
    ...{ id: 70 + place, songId: place + 1, title, type: 'lyric', quality: 'High', desc: '' },
    ...{ monetization: true, premiere: false, adBudget: 0, scheduledWeek: 2 + 2 * place, cover: shot(title) },
  });
  const songs = titles.map((title, place) => song({ id: place + 1, title, coverArt: PICTURE }));
  await phone.play(1, career({ name: 'Ida Vale', week: 2, songs, scheduledVideos: titles.map(planned) }));
  const vault = await withVault(phone);
  await settled(vault.mogulCaptureNow());

  const { publishVideos } = await import('../../apps/vidtube/making/publish');
  const { newWeek } = await import('../../sim/week/week');
  // In week 4, Red and Green are due and come out, while Blue stays scheduled for week 6.
  phone.state.week = 4;
  publishVideos(newWeek());
  expect(phone.state.videos.map(({ cover }) => cover)).toEqual([shot('Green'), shot('Red')]);
  // Deletes Green, which came out last and stands first. From here Red's thumbnail is found on a
  // published video, Green's nowhere in the current career, and Blue's still on its scheduled
  // video.
  phone.state.videos.shift();

  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  expect(phone.state.scheduledVideos.map(({ cover }) => cover)).toEqual(titles.map(shot));
});

test('songs and albums that were deleted come back with their covers, and the pictures go when no week needs them', async () => {
  // One cover belongs to a single song, the other to two songs and their album, so both a sole and
  // a shared use are covered.
  const [alone, shared] = [`${PICTURE}alone`, `${PICTURE}shared`];
  const songs = [song({ id: 1, coverArt: PICTURE }), song({ id: 2, coverArt: alone })];
  songs.push(...[3, 4].map((id) => song({ id, coverArt: shared, project: 9 })));
  let phone = await openPhone();
  await phone.play(1, career({ ...artist(), songs, projects: [project({ id: 9, coverArt: shared })] }));
  let vault = await withVault(phone);
  await settled(vault.mogulCaptureNow());
  // Deletes the album and songs 2 to 4, moves on a week and reopens the phone from its store. It
  // assigns phone and vault anew, so code after it works with the reopened game.
  const removeAll = async () => {
    await vi.advanceTimersByTimeAsync(1_000);
    const { purgeSongsFromCareer, removeProjects } = await import('../../music/catalog/works/purge');
    removeProjects(phone.state.projects);
    purgeSongsFromCareer([2, 3, 4]);
    phone.state.week += 1;
    expect(await settled(vault.flushSaveNow())).toBe(true);
    // The list of what may go later outlives the page.
    phone = await openPhone(phone.store.crash());
    await phone.load(1);
    vault = await withVault(phone);
    expect(await settled(vault.flushSaveNow())).toBe(true);
  };
  await removeAll();
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  const covers = phone.state.songs.map(({ coverArt }) => coverArt);
  // Songs 1 to 4 in order, then the album: the shared cover is back in each of its three places.
  expect([...covers, phone.state.projects[0]?.coverArt]).toEqual([PICTURE, alone, shared, shared, shared]);

  await removeAll();
  // A function, because phone may be another one by the time it is called. It joins the image
  // records of slot 1 into one text to search.
  const stored = () => JSON.stringify(imageRecords(1).map(phone.store.stored));
  // The quotes around each picture matter: PICTURE is the beginning of the other two, so without
  // them it would be found inside those as well. The career no longer shows two of the three, but
  // the kept week 1 still does.
  expect([PICTURE, alone, shared].map((each) => stored().includes(`"${each}"`))).toEqual([true, true, true]);
  // Opens another slot first, so that slot 1 is exported while it is not being played.
  await phone.play(2, career({ name: 'Bo Lind' }));
  const { images } = JSON.parse((await phone.exportSlot(1))!);
  // The export carries only the picture that the career itself shows, not those held for its past
  // weeks.
  expect(Object.values(images)).toEqual([PICTURE]);
  await phone.load(1);

  // Week 2 is captured after the deletion and needs only PICTURE. Keeping it alone drops week 1,
  // the last one to need the other two covers, and the next save may then remove them.
  await settled(vault.mogulCaptureNow());
  await settled(vault.keepOnly(1, vault.timelineOf(1)[0]!.key));
  expect(await settled(vault.flushSaveNow())).toBe(true);
  expect([PICTURE, alone, shared].map((each) => stored().includes(`"${each}"`))).toEqual([
    true,
    false,
    false,
  ]);
});

const ONE = `${PICTURE}1`;
const TWO = `${PICTURE}two`;
const ALBUM = `${PICTURE}album`;
const REDESIGNED = `${PICTURE}redesigned`;

// Each song's cover changes twice: its own in week 1, the album's in week 2 and the redesigned one
// in week 3. Each case returns to one of the first two.
test.each([
  ['their own covers', 1, [ONE, TWO]],
  ["the album's first cover", 2, [ALBUM, ALBUM]],
])('songs have %s again, and the others go when no week shows them', async (_what, week, covers) => {
  const songs = [song({ id: 1, coverArt: ONE }), song({ id: 2, coverArt: TWO })];
  let phone = await openPhone();
  await phone.play(1, career({ ...artist(), songs }));
  let vault = await withVault(phone);
  // Keeps the current week, moves on and reopens the phone, so every later step starts from what
  // was stored and not from what was still in memory.
  const playWeek = async () => {
    vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
    phone.state.week += 1;
    expect(await settled(vault.flushSaveNow())).toBe(true);
    await vi.advanceTimersByTimeAsync(20_000);
    phone = await openPhone(phone.store.crash());
    await phone.load(1);
    vault = await withVault(phone);
  };
  await playWeek();
  phone.state.projects = [project({ id: 9, coverArt: ALBUM })];
  for (const each of phone.state.songs) Object.assign(each, { project: 9, coverArt: ALBUM });
  await playWeek();
  for (const each of [...phone.state.songs, ...phone.state.projects]) each.coverArt = REDESIGNED;
  await playWeek();

  const expectCovers = () => expect(phone.state.songs.map(({ coverArt }) => coverArt)).toEqual(covers);
  // Finds the point by its week and not by its place on the list, since the two cases go back to
  // different weeks.
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1).find((point) => point.week === week)!.key));
  expectCovers();
  // One more week and a reopening after the return: the covers must outlast the step that brought
  // them back.
  await playWeek();
  expectCovers();
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(5_000);
  const stored = JSON.stringify(imageRecords(1).map(phone.store.stored));
  const left = [ONE, TWO, ALBUM, REDESIGNED].filter((cover) => stored.includes(`"${cover}"`));
  // The album's cover is expected twice on the songs but is one picture, so the Set reduces the
  // pair to a single entry.
  expect(left).toEqual([...new Set(covers)]);
});

test('a cover that comes back needs no more room than it had', async () => {
  // Each cover has 60,000 characters on top of PICTURE, more than the 40,000 passed to fill()
  // below.
  const [old, redesigned] = ['old', 'new'].map((name) => `${PICTURE}${name.repeat(20_000)}`);
  let phone = await openPhone();
  await phone.play(1, career({ ...artist(), songs: [song({ coverArt: old! })] }));
  const vault = await withVault(phone);
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  phone.state.week += 1;
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);
  // From here only the kept week 1 needs the old cover.
  phone.state.songs[0]!.coverArt = redesigned!;
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);

  phone.store.fill(40_000);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  await vi.advanceTimersByTimeAsync(20_000);
  // Reads the career back from the store, as a cover that was only in memory would prove nothing
  // about room.
  phone = await openPhone(phone.store.crash());
  expect((await phone.load(1)).songs[0]!.coverArt).toBe(old);
});

test('a cover stays for past weeks if its song is deleted while the cover is still being written', async () => {
  const phone = await openPhone();
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  const { purgeSongsFromCareer } = await import('../../music/catalog/works/purge');
  // The song is deleted after two seconds, while writing a picture takes three, so the deletion
  // meets a cover that is still on its way.
  phone.store.writes(/gameImages/).delay(3_000);
  phone.state.songs.push(song({ id: 2, coverArt: `${PICTURE}alone` }));
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  phone.state.week += 1;
  vault.saveGame();
  await vi.advanceTimersByTimeAsync(2_000);
  purgeSongsFromCareer([2]);
  vault.saveGame();
  await vi.advanceTimersByTimeAsync(40_000);
  phone.store.heal();
  // The list runs from the latest week to the earliest, so at(-1) is week 1, the one captured with
  // both songs.
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1).at(-1)!.key));
  expect(phone.state.songs.map(({ coverArt }) => coverArt)).toEqual([PICTURE, `${PICTURE}alone`]);
});

test('a cover stays for the first protected week if its song is deleted while that is still being written', async () => {
  const phone = await openPhone();
  await phone.play(1, career({ ...artist(), songs: [song({ coverArt: `${PICTURE}alone` })] }));
  const vault = await withVault(phone);
  expect(await settled(vault.flushSaveNow())).toBe(true);
  phone.store.writes(/^mogul/).delay(1_500);
  // Not awaited: the capture takes at least 1,500 ms, and the song has to vanish 100 ms into it.
  // No earlier week is there to hold on to the cover meanwhile.
  const kept = vault.mogulCaptureNow();
  await vi.advanceTimersByTimeAsync(100);
  phone.state.songs = [];
  // Runs beside the unfinished capture. This save no longer shows the cover, and must not cause
  // its removal.
  void vault.flushSaveNow();
  await settled(kept);
  phone.state.week += 1;
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  expect(phone.state.songs[0]!.coverArt).toBe(`${PICTURE}alone`);
});

test('a cover stays for a week on its way if the same week of the career before is stored first', async () => {
  const phone = await openPhone();
  const songs = [song({ coverArt: `${PICTURE}alone` })];
  await phone.play(2, career({ name: 'Bo Lind', songs }));
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  const { openCareer } = await import('../switch-career');
  // With three seconds for each write, the first career's week is stored while the second's is
  // still waiting. The check for [1, 0] below confirms that this moment was reached.
  phone.store.writes(/^mogul/).delay(3_000);
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  await settled(openCareer(2));
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  await vi.advanceTimersByTimeAsync(3_000);
  expect([1, 2].map((slot) => vault.timelineOf(slot).length)).toEqual([1, 0]);
  // The cover's only song goes while the copy that needs it is still on its way. The week just
  // stored belongs to slot 1 and must not be taken for this one.
  Object.assign(phone.state, { week: 2, songs: [] });
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(2)[0]!.key));
  expect(phone.state.songs[0]!.coverArt).toBe(`${PICTURE}alone`);
});

test('a cover stays for past weeks if its song is deleted while the store cannot be read', async () => {
  const before = await openPhone();
  const songs = [...artist().songs, song({ id: 2, coverArt: `${PICTURE}alone` })];
  await before.play(1, career({ ...artist(), songs }));
  const vaultBefore = await withVault(before);
  await settled(vaultBefore.mogulCaptureNow());
  // A career brings new pictures along until it has been saved a few more times.
  for (let save = 0; save < 3; save++) {
    // A small change, so that each of the three saves has something new in it.
    before.state.cash += 1;
    await settled(vaultBefore.flushSaveNow());
    await vi.advanceTimersByTimeAsync(5_000);
  }

  const store = before.store.crash();
  // Pictures cannot be read while the career loads, but can be again afterwards. The game thus
  // deletes the song without having seen the stored pictures.
  store.reads(/gameImages/).refuse();
  const phone = await openPhone(store);
  await phone.load(1);
  store.heal();
  const vault = await withVault(phone);
  const { purgeSongsFromCareer } = await import('../../music/catalog/works/purge');
  purgeSongsFromCareer([2]);
  phone.state.week += 1;
  await settled(vault.flushSaveNow());
  await vi.advanceTimersByTimeAsync(10_000);
  // The stored records are searched directly, as the past week can only get its cover back if the
  // picture is still there.
  expect(JSON.stringify(imageRecords(1).map(store.stored))).toContain('alone');
});

test('if the past week cannot be stored, the player stays where they are and keeps every way back', async () => {
  const vault = await afterThreeWeeks();
  const { phone, timelineOf } = vault;
  // Index 2 is week 1, the earliest of the three.
  const { key } = timelineOf(1)[2]!;
  const { triggerDeathSequence } = await import('../../life/death/death');
  triggerDeathSequence();
  // Today's career is stored, and then the device is full.
  phone.store.writes(/^gameState/).delay(1, 1);
  phone.store.writes(/^gameState/).refuse(3);
  await settled(vault.mogulConfirmRestore(key));
  // The player is still in week 4 with three ways back, and is told so by a notice.
  expect([phone.state.week, weeksOf(timelineOf(1)), phone.notice()?.title]).toEqual([
    4,
    [3, 2, 1],
    'Still Here',
  ]);
  // The grave is removed only with a successful return, so it stays here.
  expect(phone.appState.graveyard).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(20_000);
  expect((phone.store.stored('gameState_slot_1') as { state: object }).state).toMatchObject({ week: 4 });

  // If the copy itself cannot be read, the first step already fails with an error, and the week
  // stays on the list for another try.
  phone.store.reads(key).refuse();
  await expect(settled(vault.mogulRestoreSnapshot(key))).rejects.toThrow('could not be loaded');
  expect(weeksOf(timelineOf(1))).toEqual([3, 2, 1]);
});

test('a way back that fails brings no picture back that had been removed before', async () => {
  const phone = await openPhone();
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  phone.state.settings.homeBgImage = `${PICTURE}sky`;
  // The first round keeps week 1 with the sky picture and then removes it; the second keeps week 2
  // without it. The career ends in week 3.
  for (const week of [2, 3]) {
    expect(await settled(vault.flushSaveNow())).toBe(true);
    await settled(vault.mogulCaptureNow());
    Object.assign(phone.state, { week });
    phone.state.settings.homeBgImage = null;
  }
  // Latest first, so the names match the weeks: second is week 2 and first is week 1.
  const [second, first] = vault.timelineOf(1);
  phone.store.writes(/^gameState/).delay(1, 1);
  phone.store.writes(/^gameState/).refuse(3);
  await settled(vault.mogulConfirmRestore(first!.key));
  expect([phone.state.week, phone.notice()?.title]).toEqual([3, 'Still Here']);
  phone.store.heal();
  // The failed return was to the week with the picture. Week 2 had none, so a trace left by that
  // attempt would show up here.
  await settled(vault.mogulConfirmRestore(second!.key));
  expect([phone.state.week, phone.state.settings.homeBgImage]).toEqual([2, null]);
});

// Each number is a moment at which the game is cut off during the return. They lie close together
// at the start and further apart later.
test.each([0, 1, 2, 3, 5, 8, 13, 21, 34, 55, 89])(
  'killed after %i more answers of the store, the game opens in the one week or in the other',
  async (answers) => {
    const vault = await afterThreeWeeks();
    const { phone, timelineOf } = vault;
    const { triggerDeathSequence } = await import('../../life/death/death');
    triggerDeathSequence();
    expect(await settled(vault.flushSaveNow())).toBe(true);
    const { key } = timelineOf(1)[2]!;
    // Counts from here, so requests made while setting up do not use up the answers.
    const before = phone.store.requests.length;
    void vault.mogulConfirmRestore(key);
    // Advances one millisecond at a time to stop close to the wanted request. The limit of 5,000
    // ends the loop when the return needs fewer requests than that.
    for (let ms = 0; ms < 5_000 && phone.store.requests.length < before + answers; ms++)
      await vi.advanceTimersByTimeAsync(1);

    const after = await openPhone(phone.store.crash());
    const { week, songs, cash } = await after.load(1);
    // Week, songs and cash must belong together: week 1 with 3,900 in cash would be a mixture of
    // both careers and fails.
    expect([
      [4, 4, 3_900],
      [1, 1, 900],
    ]).toContainEqual([week, songs.length, cash]);
    // Every cover has to be a real picture again, whichever career was opened.
    for (const { coverArt } of songs) expect(coverArt).toMatch(/^data:/);
    if (week === 1) expect(after.appState.graveyard).toEqual([]);
    const again = await withVault(after);
    // Whether or not the return was completed, week 1 is still on the list, and no week is listed
    // without its copy.
    const kept = again.timelineOf(1);
    expect(weeksOf(kept)).toContain(1);
    for (const point of kept) expect(after.store.stored(point.key), `week ${point.week}`).not.toBeNull();
  },
);

test('on a full phone, the week that the player chose is not lost to the save before the way back', async () => {
  const vault = await afterThreeWeeks();
  const { phone } = vault;
  phone.store.limit(0);
  // Makes the current career longer than its stored copy, so saving it before the return needs
  // additional room.
  phone.state.songs.unshift(song({ id: 99 }));
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1).at(-1)!.key));
  expect(phone.state.week).toBe(1);
});

test('nor is the cover that a backup has replaced since', async () => {
  const phone = await openPhone();
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  const older = `${PICTURE}older`;
  // Nothing else in this test captures a week, so the point used below comes from this call. It
  // has to hold the career with its present cover, before the older one takes its place.
  await settled(vault.keepReplaced(1, {} as never, { 'song:1': older }));
  phone.state.songs[0]!.coverArt = older;
  await settled(vault.flushSaveNow());
  await vi.advanceTimersByTimeAsync(20_000);
  phone.store.limit(0);
  phone.state.week += 1;
  phone.state.songs.unshift(song({ id: 99 }));
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  expect(phone.state.songs.map(({ coverArt }) => coverArt)).toEqual([PICTURE]);
});

test('whoever goes back to a week before their death has no grave', async () => {
  let phone = await openPhone();
  await phone.play(1, career(artist()));
  let vault = await withVault(phone);
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  phone.state.week += 1;
  // Stores the captured week now, so that it is in the vault before the death.
  await settled(vault.storeWaitingWeeks());
  const { triggerDeathSequence } = await import('../../life/death/death');
  triggerDeathSequence();
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);
  // They may have closed the game before.
  phone = await openPhone(phone.store.crash());
  await phone.load(1);
  vault = await withVault(phone);
  expect(phone.appState.graveyard).toHaveLength(1);
  // The career is no longer quite as it was saved at the death, and its grave must still go with
  // the return.
  phone.state.songs[0]!.streams += 500;
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  expect([phone.state.week, phone.appState.graveyard]).toEqual([1, []]);
});

test('artists who change their name before their first song can still go back', async () => {
  const phone = await openPhone();
  await phone.play(1, career({ name: 'Ida Vale', lifeMark: 'a', week: 3 }));
  const vault = await withVault(phone);
  await settled(vault.mogulCaptureNow());
  // The name changes while lifeMark stays the same, so a different name alone must not stop the
  // week from being offered.
  phone.state.name = 'Nova';
  await settled(vault.mogulRestoreSnapshot(vault.timelineOf(1)[0]!.key));
  expect(vault.question.value?.title).toBe('Back to week 3?');
});

test('a career that goes back has the money of that week, wherever the way back is cut off', async () => {
  // Repeats the whole story with the cut one request later each time, until the return finishes
  // before it. That complete run is checked as well, because the break comes last.
  for (let answers = 0; ; answers++) {
    const phone = await openPhone();
    await phone.play(2, career({ name: 'Bo Lind', lifeMark: 'b', cash: 0 }));
    await phone.play(1, career({ ...artist(), lifeMark: 'a', cash: 3_000 }));
    const vault = await withVault(phone);
    await settled(vault.mogulCaptureNow());
    // Sending 8,000 of 10,000 leaves 2,000 in week 2, while the kept week 1 has 3,000.
    Object.assign(phone.state, { week: 2, cash: 10_000 });
    const { executeTransfer } = await import('../../tools/member/wires/send');
    await settled(executeTransfer(2, 8_000));

    const { key } = vault.timelineOf(1)[0]!;
    // Asked before the requests are counted, so the cuts fall only within the return itself.
    await settled(vault.mogulRestoreSnapshot(key));
    const before = phone.store.requests.length;
    let isOver = false;
    void vault.mogulConfirmRestore(key).then(() => {
      isOver = true;
    });
    for (let ms = 0; ms < 5_000 && !isOver && phone.store.requests.length < before + answers; ms++)
      await vi.advanceTimersByTimeAsync(1);

    const after = await openPhone(phone.store.crash());
    const { checkPendingTransfers } = await import('../../tools/member/wires/wires');
    // Transferred money is credited by checkPendingTransfers, so the cash is read only after that.
    const open = async (slot: number) => {
      const { week } = await after.load(slot);
      await settled(checkPendingTransfers());
      return [week, after.state.cash];
    };
    expect([
      [1, 3_000],
      [2, 2_000],
    ]).toContainEqual(await open(1));
    // The other career gets its 8,000 exactly once, wherever the return was cut off.
    expect(await open(2)).toEqual([1, 8_000]);
    if (isOver) break;
  }
});

test('money from another career stays with who goes back to a week of an older game', async () => {
  const phone = await openPhone();
  await phone.play(1, career({ ...artist(), cash: 500 }));
  const vault = await withVault(phone);
  await settled(vault.mogulCaptureNow());
  // The week was kept before this lifeMark was set, so the copy and the current career differ in
  // it.
  Object.assign(phone.state, { lifeMark: 'a', week: 2 });
  expect(await settled(vault.flushSaveNow())).toBe(true);
  await phone.play(2, career({ name: 'Bo Lind', lifeMark: 'b', cash: 3_000 }));
  const { executeTransfer } = await import('../../tools/member/wires/send');
  const { checkPendingTransfers } = await import('../../tools/member/wires/wires');
  await settled(executeTransfer(1, 3_000));
  await phone.load(1);
  await settled(checkPendingTransfers());
  expect(phone.state.cash).toBe(3_500);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1)[0]!.key));
  await settled(checkPendingTransfers());
  // The 500 of week 1 plus the 3,000 received afterwards. Losing the transfer would give 500, and
  // crediting it twice 6,500.
  expect([phone.state.week, phone.state.cash]).toEqual([1, 3_500]);
});

test('after an older backup, later weeks are no earlier ones', async () => {
  const { phone } = await afterThreeWeeks();
  const { timeline } = await import('./feature');
  const [tool] = timeline.tools as unknown as { line: () => string }[];
  // line() is asked again after the career has changed, and has to follow the present state, as no
  // week is captured or removed in between.
  const line = () => String(tool!.line());
  expect(line()).toBe('You can go back to 3 earlier weeks.');
  Object.assign(phone.state, { ...artist(), week: 2 });
  expect(line()).toBe('Your latest weeks are kept here.');
});

test('a week is on the list only if it was stored', async () => {
  const vault = await afterThreeWeeks();
  const { phone, timelineOf } = vault;
  // One refused write is made good by another attempt, so week 4 is still kept.
  phone.store.writes(/^mogul/).refuse(1);
  await settled(vault.mogulCaptureNow());
  expect(weeksOf(timelineOf(1))).toEqual([4, 3, 2, 1]);

  phone.state.week = 5;
  // Two refusals are too many: the player is told, and week 5 appears neither on the list nor in
  // the store.
  phone.store.writes(/^mogul/).refuse(2);
  await settled(vault.mogulCaptureNow());
  expect(phone.toasts.slice(-2)).toEqual(['Week Protected', 'Not Protected']);
  expect([weeksOf(timelineOf(1)), keysIn(vault)]).toEqual([
    [4, 3, 2, 1],
    [1, 2, 3, 4],
  ]);
});

test('who races through the weeks of a long career keeps them all, also if the phone closes it at once', async () => {
  const vault = await afterThreeWeeks();
  const { phone, timelineOf } = vault;
  // A hundred songs make each copy long, and only 100 ms pass between captures, so weeks are
  // captured faster than in the helper above.
  phone.state.songs = Array.from({ length: 100 }, (_, id) => song({ id }));
  for (let week = 4; week < 10; week++) {
    phone.state.week = week;
    vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
    await vi.advanceTimersByTimeAsync(100);
  }
  await vi.advanceTimersByTimeAsync(30_000);
  expect(weeksOf(timelineOf(1))).toEqual([9, 8, 7, 6, 5, 4, 3, 2, 1]);

  phone.state.week = 10;
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  // Asks for the waiting week to be stored now rather than waiting for its turn, as when the game
  // is about to close.
  await settled(vault.storeWaitingWeeks());
  expect(weeksOf(timelineOf(1))[0]).toBe(10);
});

test('a week is kept if another career is opened right after it', async () => {
  const phone = await openPhone();
  await phone.play(2, career({ name: 'Bo Lind' }));
  await phone.play(1, career(artist()));
  const vault = await withVault(phone);
  vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  const { openCareer } = await import('../switch-career');
  // The copy of slot 1 is still waiting when slot 2 becomes the open career. It must be stored
  // under the slot it came from.
  await settled(openCareer(2));
  expect(phone.state.name).toBe('Bo Lind');
  await vi.advanceTimersByTimeAsync(1_000);
  expect(weeksOf(vault.timelineOf(1))).toEqual([1]);
});

test('past weeks are written one after another, and the career before them', async () => {
  const vault = await afterThreeWeeks();
  const { phone } = vault;
  phone.state.songs = Array.from({ length: 100 }, (_, id) => song({ id }));
  // Cuts a key down to its kind, slot and week: mogul_timeline_1_4_0 becomes mogul_timeline_1_4.
  // Other keys do not match and are left out of the list below.
  const careers = /^(gameState_slot|mogul_timeline)_\d+(_\d+)?/;
  phone.store.writes(careers).delay(1_000);
  // Empties the record of requests in place, so only what follows is examined.
  phone.store.requests.length = 0;
  for (phone.state.week = 4; phone.state.week < 10; phone.state.week++) {
    vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
  }
  void vault.flushSaveNow();
  const written = () => phone.store.requests.flatMap(({ key }) => careers.exec(key)?.[0] ?? []);
  // Every write takes a second. After 0.9 seconds only the career has been requested, after 1.9
  // the first week and after 2.9 the second, so no two run side by side.
  await vi.advanceTimersByTimeAsync(900);
  expect(written()).toEqual(['gameState_slot_1']);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(written()).toEqual(['gameState_slot_1', 'mogul_timeline_1_4']);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(written().slice(2)).toEqual(['mogul_timeline_1_5']);
});

test('52 weeks stay, or fewer if they are long, and none of another artist', async () => {
  const vault = await afterThreeWeeks();
  const { keepPoint, timelineOf, phone } = vault;
  // Borrows the latest point for its other values and puts in its own key, week and a text of the
  // given length.
  const keep = (week: number, size: number) =>
    keepPoint(1, { ...timelineOf(1)[0]!, key: `mogul_timeline_1_${week}_0`, week }, 'x'.repeat(size));
  for (let week = 4; week < 60; week++) await settled(keep(week, 1_000));
  // Weeks 1 to 59 are 59 in number; keeping the last 52 leaves 8 to 59.
  expect([timelineOf(1).length, weeksOf(timelineOf(1)).at(-1)]).toEqual([52, 8]);
  for (let week = 60; week < 80; week++) await settled(keep(week, 9_000_000));
  await vi.advanceTimersByTimeAsync(1_000);
  // Length limits the list as well: eleven of these weeks make 99 million characters, and a
  // twelfth would make 108 million.
  expect(weeksOf(timelineOf(1)).filter((week) => week >= 60)).toHaveLength(11);
  // sort() without a comparison orders numbers as text, which does no harm here because both sides
  // are sorted alike.
  expect(keysIn(vault).sort()).toEqual(weeksOf(timelineOf(1)).sort());

  const { slotClearing } = await import('../../core/slots/career-store');
  // A copy that is just being written belongs to the career that goes.
  const late = keep(80, 1_000);
  // Clears the slot while week 80 is still being written. That write has to report false and leave
  // nothing behind.
  vault.clearSlotLeftovers(1);
  expect(await settled(late)).toBe(false);
  await settled(Promise.resolve(slotClearing(1)));
  await vi.advanceTimersByTimeAsync(1_000);
  expect([timelineOf(1), keysIn(vault)]).toEqual([[], []]);
  // Clearing the slot's past weeks leaves the career in memory as it is.
  expect(phone.state.week).toBe(4);
});

// The two song counts try short and long copies, as the length could affect how quickly the
// waiting weeks are stored.
test.each([1, 130])('after a race through 60 weeks with %i songs, the last 52 are there', async (count) => {
  const phone = await openPhone();
  const songs = Array.from({ length: count }, (_, place) => song({ id: place + 1 }));
  await phone.play(1, career({ ...artist(), songs }));
  const vault = await withVault(phone);
  for (; phone.state.week <= 60; phone.state.week += 1) {
    vault.mogulCaptureTimelineSnapshot(vault.copyCareer());
    await vi.advanceTimersByTimeAsync(50);
  }
  await settled(vault.storeWaitingWeeks());
  // Counts down from 60 to 9, which makes 52 weeks.
  const weeks = Array.from({ length: 52 }, (_, place) => 60 - place);
  expect(weeksOf(vault.timelineOf(1)).sort((one, other) => other - one)).toEqual(weeks);
});
