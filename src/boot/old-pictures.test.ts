/*
 * Plays a career on a simulated phone, opens a second phone on what the first one's store gives
 * back after a crash, and checks which cover pictures are still there. Both tests start from
 * begin(), whose helpers work on one shared state: a test changes it, saves, plays a week so that
 * a past week holds the old covers too, then changes the covers and saves again.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../testing/careers';
import { openPhone, settled } from '../../testing/phone';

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
 * One letter makes one picture. picture('a') gives the same text each time, so two songs can share
 * a cover, while picture('b') differs from it.
 */
const picture = (c: string) => `data:image/jpeg;base64,${c.repeat(4000)}`;

async function begin() {
  const phone = await openPhone();
  await phone.play(1, career({ name: 'Bo', week: 5 }));
  phone.session.hasChartWorld = true;
  const { flushSaveNow } = await import('../core/saving/save-game');
  const { mogulCaptureTimelineSnapshot } = await import('./timeline/capture');
  const { copyCareer } = await import('../core/career-copy');
  const save = async () => {
    await settled(flushSaveNow());
    await vi.advanceTimersByTimeAsync(20_000);
  };
  const playWeek = async () => {
    // The snapshot comes before the week goes up. From week 5, it holds week 5 with its covers,
    // and the save after it is of week 6.
    mogulCaptureTimelineSnapshot(copyCareer());
    phone.state.week += 1;
    await save();
  };
  return { phone, state: phone.state, save, playWeek };
}

test('the next song and tour do not get the covers of the last ones, which only a past week still shows, nor does a backup', async () => {
  const { phone, state, save, playWeek } = await begin();
  const { keepDraft, dropDraft } = await import('../music/studio/draft');
  const { freshSession } = await import('../music/studio/new-session');
  const { newPlan } = await import('../live/tours/draft/draft');
  keepDraft({ ...freshSession(), title: 'First', cover: picture('a') });
  state.tourDraft = { ...newPlan(), title: 'First', cover: picture('b') };
  await save();
  await playWeek();
  dropDraft();
  state.tourDraft = null;
  await save();
  keepDraft({ ...freshSession(), title: 'Second' });
  state.tourDraft = { ...newPlan(), title: 'Second' };
  await save();
  const later = await openPhone(phone.store.crash());
  await later.load(1);
  const expectNoCovers = () => {
    const { songCreationDraft: draft, tourDraft: tour } = later.state;
    expect([draft?.title, draft?.cover, tour?.title, tour?.cover]).toEqual(['Second', null, 'Second', null]);
  };
  expectNoCovers();
  await later.restore((await later.exportSlot(1))!, 1);
  expectNoCovers();
});

test('songs that share a cover keep it if the next one finds no room', async () => {
  const { phone, state, save, playWeek } = await begin();
  state.songs = [1, 2].map((id) => song({ id, coverArt: picture('a') }));
  await save();
  await playWeek();
  phone.store.fill(60_000);
  // Both songs now share one new cover of about 404,000 characters, far more than the 60,000
  // passed to fill(). The old cover must survive for both songs, not just for one.
  for (const each of state.songs) each.coverArt = `${picture('b')}${'b'.repeat(400_000)}`;
  await save();
  const { songs } = await (await openPhone(phone.store.crash())).load(1);
  expect(songs.map(({ coverArt }) => coverArt)).toEqual([picture('a'), picture('a')]);
});
