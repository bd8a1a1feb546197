/*
 * Plays whole festival nights, and single parts of them, on a made-up career with chance and the
 * chart fixed. `begin` builds the career, books the player and opens the night; `skipTo` then
 * moves the stored night to the part under test, so the parts before it need not be played. The
 * checks read the shared `state` and the `page` record of opened pages and toasts. Both are
 * shared, so a test that needs a career sets up its own first.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import { replaceChartWorld } from '../../../core/chart-world';
import { dateOfWeek } from '../../../core/game-date';
import { splitStateForSave } from '../../../core/images/take-pictures-out';
import type { ChartArtist } from '../../../core/record/chart';
import { rehydrate } from '../../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../../core/slots/envelope';
import { replaceState, state } from '../../../core/state';
import { fesById } from '../catalogue.data';
import type { FestivalEntry, FestivalNight, FestivalSlot } from '../record';
import { fesNightRide, fesNightRides } from './arrival';
import { fesNightEncounter, sceneNow } from './backstage';
import { FES_ENCOUNTERS } from './encounters.data';
import { beginDueNight, fesNight, fesNightOpen, fesPendingNight } from './night';
import { fesNightNoShow } from './no-show';
import { fesNightFinish, fesNightTier } from './outcome';
import { fesNightPlay } from './set';
import { fesNightConfirmSet, fesNightPickProject, fesNightToggleSong } from './setlist';
import { actToWatch, fesNightSiteChoice, fesRunningOrder, neighboursIn } from './site';

/** Glastonberry takes place in week 24 of the game year. */
const WEEK = 24;
const FID = 'glasto';
let page: PageRecord;

/**
 * Streams fall from 8,000 at place 0 to 1,000 at place 7, so the order by streams is the order of
 * the array.
 */
const hits = Array.from({ length: 8 }, (_, place) => song({ streams: 1_000 * (8 - place), peakRank: 1 }));

/**
 * The status and the year are what `fesPendingNight` looks for: an entry of another year, or one
 * already performed, isn't due. `fields` come last and can override both.
 */
function booked(slot: FestivalSlot, fields: Partial<FestivalEntry> = {}): FestivalEntry {
  return {
    fid: FID,
    year: 2030,
    status: 'awaiting_night',
    openedWeek: 15,
    odds: 50,
    slot,
    result: null,
    ...fields,
  };
}

/**
 * `fields` replace whole values, so `settings: {}` drops the energy setting below instead of
 * merging with it. The songs are copied because `fesNightFinish` writes streams into the song
 * objects, and `hits` must keep its numbers for later tests.
 */
function begin(slot: FestivalSlot = 'Undercard', fields = {}) {
  useCareer(
    career({
      week: WEEK,
      date: dateOfWeek(WEEK, 2030),
      songs: hits.map((each) => ({ ...each })),
      energy: 100,
      settings: { mogulInfiniteEnergy: false },
      ...fields,
    }),
  );
  // The booking has to be there before the night is opened. Otherwise `fesNightOpen` shows a toast
  // and no night begins.
  state.fes.entries = [booked(slot)];
  fesNightOpen(FID);
}

/** Jumps to this part of the night without changing the score. */
const skipTo = (step: FestivalNight['step'], fields: Partial<FestivalNight> = {}) =>
  Object.assign(state.fes.night!, { step, ...fields });

const latest = () => state.fes.night!.log.at(-1)!;

beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
  const artists = Array.from({ length: 40 }, (_, place) => ({ name: `Act ${place}`, pic: '', tier: 'mid' }));
  replaceChartWorld({ songs: [], albums: [], artists: artists as ChartArtist[] });
});
// Fake timers from one test would otherwise still be in force in the next.
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

it('is played from the gates to the morning after, with a reload in the middle', () => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  begin('Main Stage');
  expect(fesPendingNight()).toBe(FID);
  fesNightRide('_shuttle');
  fesNightSiteChoice('walk');
  // The scene is read before and after a trip through the save format. If loading chose it anew, a
  // reload would give the player another scene.
  const scene = sceneNow(fesNight()!);
  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  replaceState(rehydrate(CURRENT_VERSION, stored));
  expect(sceneNow(fesNight()!)).toEqual(scene);

  for (let met = 0; met < 2; met++) fesNightEncounter(sceneNow(fesNight()!).encounter.id, 0);
  expect(state.fes.night!.setlist).toEqual([]);
  for (const place of [1, 0]) fesNightToggleSong(hits[place]!.id);
  fesNightConfirmSet();
  fesNightPlay('straight');
  // The opening score is 28 plus at most 14 for the player's pull, here 30 in all. As `writeDown`
  // adds the same value to the score and the log, the rest must equal the sum of the log.
  const { score, rewards, log } = state.fes.night!;
  expect(log.map(({ t }) => t)).toEqual(['Arrival', 'On site', 'Backstage', 'Backstage', 'The set']);
  // The player has eight hits, which are worth 30 points.
  expect(score).toBe(30 + log.reduce((sum, { v }) => sum + v, 0));
  const { fans } = state;
  // The second call finds no night in the `result` part, because the first one set it to null. So
  // the fans are added once.
  fesNightFinish();
  fesNightFinish();

  const tier = fesNightTier(score);
  expect(state.fans).toBe(fans + rewards!.fans);
  expect(state.fes.night).toBeNull();
  expect(state.fes.entries[0]).toMatchObject({ result: tier.id, score, ride: 'Artist shuttle', guest: null });
  expect(state.fes.entries[0]!.played).toEqual([hits[0]!.title, hits[1]!.title]);
  expect(state.fes.news[0]).toMatchObject({ kind: 'night', fid: FID });
  expect(page.opened.at(-1)).toEqual(['fesOpenDetail', { id: FID }]);
});

it.each<
  [
    what: string,
    worth: number,
    slot: FestivalSlot,
    songs: number,
    peak: number,
    energy: number,
    style: 'straight' | 'crowd',
  ]
>([
  ['four hits on the undercard', 24, 'Undercard', 4, 1, 100, 'straight'],
  ['seven for a headliner who works the crowd', 28, 'Headline', 7, 3, 90, 'crowd'],
  ['a short set of songs from the middle of the chart', 6, 'Main Stage', 3, 40, 70, 'straight'],
  ['songs that nobody knows, on tired legs', -8, 'Main Stage', 5, 101, 49, 'straight'],
  ['nothing planned, and nothing left', -32, 'Headline', 0, 1, 20, 'straight'],
])('%s', (_what, worth, slot, songs, peak, energy, style) => {
  begin(slot, { songs: hits.map((each) => ({ ...each, peakRank: peak })) });
  skipTo('set', { setlist: hits.slice(0, songs).map(({ id }) => id) });
  Object.assign(state, { energy, buzz: 10 });
  fesNightPlay(style);
  expect(latest().v).toBe(worth);
  // Playing costs 35 energy but stops at zero: 100 leaves 65, while 20 leaves 0 and not −15.
  // Working the crowd adds 5 buzz.
  expect(state).toMatchObject({ energy: Math.max(0, energy - 35), buzz: style === 'crowd' ? 15 : 10 });
});

it('leaves unlimited energy unlimited', () => {
  begin('Undercard', { energy: 999_999_999, settings: {} });
  skipTo('site');
  fesNightSiteChoice('rest');
  skipTo('set');
  fesNightPlay('straight');
  expect(state.energy).toBe(999_999_999);
});

it('plays a project for what its songs carry, and gives them the streams', () => {
  begin('Undercard');
  const album = project({ status: 'released' });
  state.projects = [album];
  for (const track of state.songs.slice(0, 2)) track.project = album.id;
  skipTo('setlist');
  // A single song is picked first, to prove that choosing a project empties the setlist.
  fesNightToggleSong(state.songs[4]!.id);
  fesNightPickProject(album.id);
  expect(state.fes.night).toMatchObject({ project: String(album.id), setlist: [] });
  fesNightConfirmSet();
  fesNightPlay('straight');
  expect(latest().v).toBe(13 + 4 + 4 + 3);
  // This moves only the verdict, as 80 is in the tier that starts at 78. The rewards stored when
  // the set was played stay, since `rewardsOf` prefers them to a new calculation.
  skipTo('result', { score: 80 });
  const before = state.songs.map(({ streams }) => streams);
  fesNightFinish();
  // The streams are shared among the tracks of the project, so places 0 and 1 rise and the other
  // six stay as they were.
  expect(state.songs.map(({ streams }, place) => streams > before[place]!)).toEqual(
    state.songs.map((_, place) => place < 2),
  );
  expect(state.fes.entries[0]!.played).toEqual([album.title]);
});

it('takes fans from whoever fails, and no streams come of it', () => {
  begin('Headline', { fans: 2_000_000, buzz: 500 });
  // Starting from 0 with no songs and little energy keeps the score under 32, where the lowest
  // tier applies. Its share of −0.1 costs fans, while streams are cut off at zero and can't go
  // negative.
  skipTo('set', { score: 0 });
  state.energy = 10;
  fesNightPlay('straight');
  state.fes.standing[FID] = -3;
  fesNightFinish();
  expect(state.fes.entries[0]).toMatchObject({ status: 'flopped', result: 'disaster' });
  expect(state.fans).toBeLessThan(2_000_000);
  expect(state.songs.map(({ streams }) => streams)).toEqual(hits.map(({ streams }) => streams));
  // The lowest tier takes 2, which would give −5. The expected −4 shows that the standing has a
  // floor.
  expect(state.fes.standing[FID]).toBe(-4);
  expect(state.posts).toHaveLength(3);
});

it('shows nobody a scene again that they met in their last three nights', () => {
  const met: string[] = [];
  begin();
  // The entry and the night are replaced in each round, but `lastEnc` is kept, because it carries
  // the memory from one night to the next.
  for (let night = 0; night < 40; night++) {
    state.week += 1;
    state.fes.entries = [booked('Undercard')];
    state.fes.night = null;
    fesNightOpen(FID);
    skipTo('site');
    fesNightSiteChoice('rest');
    for (let each = 0; each < 2; each++) {
      const { id } = sceneNow(fesNight()!).encounter;
      // Six ids are three nights of two scenes. For the second scene of a night, the six include
      // the first one of that same night, so it can't come up twice in one evening.
      expect(met.slice(-6)).not.toContain(id);
      fesNightEncounter(id, each);
      // The second half of a double tap must not answer anything.
      fesNightEncounter(id, 2);
      met.push(id);
    }
    expect(state.fes.night).toMatchObject({ step: 'setlist', enc: 2 });
  }
  expect(state.fes.lastEnc).toEqual(met.slice(-6));
  // Seven scenes in rotation would already satisfy the check above. Asking for more than 12 proves
  // that the choice uses more of the list.
  expect(new Set(met).size).toBeGreaterThan(12);
});

it('has scenes in which one answer is right, and acts only where somebody is drawn', () => {
  expect(FES_ENCOUNTERS).toHaveLength(18);
  const values = FES_ENCOUNTERS.map(({ o }) => o.map(({ v }) => v));
  expect(values.flat().reduce((sum, worth) => sum + worth, 0)).toBe(68);
  expect(values.every((each) => Math.max(...each) >= 4 && Math.min(...each) <= 1)).toBe(true);
  // The comparison is strict, so a tie for the best value doesn't count. In the other three scenes
  // a later answer is at least as good as the first.
  expect(values.filter(([first, ...others]) => first! > Math.max(...others))).toHaveLength(15);
  const named = FES_ENCOUNTERS.filter(({ t }) => t.includes('@'));
  expect(named).toHaveLength(8);
  expect(named.every(({ s }) => s.includes('@'))).toBe(true);
});

it.each([
  [100_000, 1],
  [145_000, 2],
  [350_000, 4],
  [1_200_000, 7],
  [3_500_000, 9],
  [10_000_000, 12],
])('a car of $%i makes %i of a scene', (price, flex) => {
  begin('Undercard', {
    assets: [{ id: 'v1', name: 'Car', price, upkeep: 0, img: '', type: 'vehicle', boughtAt: 1 }],
  });
  expect(fesNightRides().map((ride) => ride.flex)).toEqual([flex, 0]);
  // The player is a little famous, so the car counts.
  fesNightRide('v1');
  // The points stop at 6: the car of $1,200,000 has a flex of 7 but brings 6, while the one of
  // $350,000 brings its full 4.
  expect(latest().v).toBe(Math.min(flex, 6));
});

it('plays the day in the order of the poster', () => {
  const orderFor = (slot: FestivalSlot) => {
    begin(slot);
    return fesRunningOrder(fesById(FID)!, 2030);
  };
  const first = orderFor('Headline');
  expect([first.length, first[0]]).toEqual([9, expect.objectContaining({ time: '13:00', isPlayer: true })]);
  expect(neighboursIn(first)).toBe(`${first[1]!.name} follows. ${first[8]!.name} closes the night.`);
  expect(actToWatch(fesNight()!)).toBeDefined();
  const last = orderFor('Undercard');
  expect(last[8]).toMatchObject({ time: '00:15', isPlayer: true });
  expect(neighboursIn(last)).toBe(`${last[7]!.name} is on before you. You close the night.`);
  // With no artists in the chart, the player is the only act, so there is no neighbour to name and
  // nobody to watch.
  replaceChartWorld({ songs: [], albums: [], artists: [] });
  const alone = fesRunningOrder(fesById(FID)!, 2030);
  expect(alone.map(({ time }) => time)).toEqual(['00:15']);
  expect(neighboursIn(alone)).toBe('You close the night.');
  expect(actToWatch(fesNight()!)).toBeUndefined();
});

it('remembers who did not show up, and lets nobody walk off the stage', () => {
  begin('Undercard', { fans: 100, buzz: 40 });
  state.fes.standing[FID] = 2;
  skipTo('set');
  // In the `set` part `whyStay` gives a reason, so this call returns before it changes anything.
  // From `site` it goes through, and the standing drops by 3, from 2 to −1.
  fesNightNoShow();
  expect(state.fes.night).not.toBeNull();
  skipTo('site');
  fesNightNoShow();
  expect(state.fes).toMatchObject({
    night: null,
    standing: { [FID]: -1 },
    entries: [{ status: 'flopped', result: 'no-show', score: 0 }],
  });
  expect(state).toMatchObject({ fans: 100, buzz: 40 });
  expect(state.posts).toHaveLength(3);
});

it('begins again after the next review, but goes on when the set was played or the year has turned', () => {
  vi.useFakeTimers();
  const closeSummary = () => {
    beginDueNight();
    vi.advanceTimersByTime(260);
  };
  begin('Headline', { buzz: 40 });
  skipTo('site');
  fesNightSiteChoice('walk');
  closeSummary();
  expect(state.fes.night).toMatchObject({ step: 'arrival', log: [] });
  // Starting again replaces the night with its score and log, but the 6 buzz from the walk stay
  // with the career.
  expect(state.buzz).toBe(46);

  skipTo('set');
  fesNightPlay('straight');
  // This has to be a copy, since comparing the stored night with itself would prove nothing.
  const played = structuredClone(state.fes.night!);
  closeSummary();
  expect(state.fes.night).toEqual(played);
  // No festival expects the player any more, so nothing could begin again.
  Object.assign(state, { week: 49, date: dateOfWeek(49, 2030) });
  closeSummary();
  expect(state.fes.night).toEqual(played);
  expect(page.toasts).toEqual([]);
  fesNightFinish();
  // The entry no longer awaits a night, so `fesPendingNight` returns null and no timer is set.
  // Opening the night directly gives the toast below.
  closeSummary();
  expect(state.fes.night).toBeNull();
  fesNightOpen(FID);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Not yet', message: 'You are not on this bill.' });
});

it('begins after the review, also in the week of an award show', () => {
  vi.useFakeTimers();
  // `begin` is fixed to week 24, so this test builds its own career for a festival in another
  // week.
  useCareer(career({ week: 48, date: dateOfWeek(48, 2030) }));
  state.fes.entries = [booked('Headline', { fid: 'nye' })];
  beginDueNight();
  vi.advanceTimersByTime(260);
  expect(state.fes.night?.fid).toBe('nye');
});
