import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../../testing/careers';
import { openPhone, type Phone, settled } from '../../../testing/phone';

let phone: Phone;
let saving: typeof import('../../core/saving/save-game');
let vault: Awaited<ReturnType<typeof importVault>>;

const importVault = async () => ({
  ...(await import('../../core/saving/timeline')),
  ...(await import('./capture')),
  ...(await import('./go-back')),
  ...(await import('../../music/catalog/works/purge')),
});

beforeEach(async () => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  await open();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

async function open(...songs: ReturnType<typeof song>[]) {
  phone = await openPhone();
  await phone.play(1, career({ name: 'Bo Lind', week: 13, songs }));
  phone.session.hasChartWorld = true;
  saving = await import('../../core/saving/save-game');
  vault = await importVault();
  // Careers keep new pictures until they have been saved twice more.
  for (let more = 0; more < 3; more++) {
    phone.state.cash += 1;
    await settled(saving.flushSaveNow());
    await vi.advanceTimersByTimeAsync(3_000);
  }
}

const cover = (size: number, sign = 'x') => `data:image/jpeg;base64,${sign.repeat(size)}`;
const playOn = async (milliseconds: number) => {
  phone.state.week += 1;
  saving.saveGame();
  await vi.advanceTimersByTimeAsync(milliseconds);
};
const keep = (week: number) => {
  const figures = { week, cash: 0, fans: 0, songs: 1, savedAt: Date.now(), size: 4_000 };
  const key = `mogul_timeline_1_${week}_0`;
  const point = { key, ...figures, date: '', label: '', bookmarked: false } as const;
  return vault.keepPoint(1, point, JSON.stringify('x'.repeat(3_998)));
};

test.each<[what: string, songs: ReturnType<typeof song>[], addPicture: () => Promise<void>]>([
  [
    // The keys song:1 and song:10 belong to the same record.
    'that shares its record with another',
    [song({ id: 10, coverArt: cover(60_000, 'm') })],
    async () => {
      phone.state.songs.push(song({ id: 1, coverArt: cover(90_000) }));
      await playOn(5_000);
    },
  ],
  [
    'that replaces a stored one',
    [song({ id: 1, coverArt: cover(5_000, 'o') })],
    async () => {
      phone.state.songs[0]!.coverArt = cover(50_000);
      await playOn(5_000);
    },
  ],
  [
    'while the store is still at it',
    [],
    async () => {
      phone.store.writes(/gameImages/).delay(4_000);
      phone.state.songs = [song({ id: 1, coverArt: cover(50_000) })];
      await playOn(2_500);
    },
  ],
  [
    'that waits because another has found no room',
    [],
    async () => {
      phone.state.songs = [song({ id: 2, coverArt: cover(90_000, 'a') })];
      await playOn(5_000);
      phone.state.songs.push(song({ id: 1, coverArt: cover(60_000) }));
      await playOn(10_000);
    },
  ],
])('past weeks stay when the player deletes a picture without room %s', async (_what, songs, addPicture) => {
  await open(...songs);
  for (let week = 1; week < 13; week++) await keep(week);
  phone.store.limit(40_000);
  await addPicture();
  vault.purgeSongsFromCareer([1, 2]);
  for (let more = 0; more < 8; more++) {
    await playOn(20_000);
    await keep(phone.state.week);
  }
  expect(vault.timelineOf(1)).toHaveLength(20);
});

test.each<[what: string, growth: number, large: number, small: number]>([
  ['that had no room, once there is some again', 40_000, 0, 90_000],
  ['that was never tried, because a larger one had none', 150_000, 400_000, 30_000],
])('past weeks keep a deleted cover %s', async (_what, growth, large, small) => {
  phone.store.limit(growth);
  phone.store.writes(/gameImages/).delay(3_000);
  if (large) {
    phone.state.songs = [song({ id: 2, coverArt: cover(large, 'a') })];
    await playOn(2_500);
  }
  phone.state.songs.push(song({ id: 3, coverArt: cover(small) }));
  await playOn(5_000);
  await settled(vault.mogulCaptureNow());
  const { week } = phone.state;
  if (!large) phone.store.heal();
  await playOn(5_000);
  vault.purgeSongsFromCareer([3]);
  await playOn(90_000);
  phone.store.heal();
  await playOn(90_000);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1).find((point) => point.week === week)!.key));
  expect(phone.state.songs.at(-1)).toMatchObject({ id: 3, coverArt: cover(small) });
});

test('a cover that only past weeks show comes back although the game is killed before it is stored', async () => {
  phone.store.writes(/gameImages/).refuse();
  phone.state.songs = [song({ id: 2, coverArt: cover(2_000) })];
  await playOn(4_000);
  await settled(vault.mogulCaptureNow());
  const { week } = phone.state;
  vault.purgeSongsFromCareer([2]);
  await playOn(4_000);
  await settled(vault.mogulConfirmRestore(vault.timelineOf(1).find((point) => point.week === week)!.key));
  expect(await (await openPhone(phone.store.crash())).load(1)).toMatchObject({
    week,
    songs: [{ coverArt: cover(2_000) }],
  });
});
