/*
 * Plays ceremonies through and checks what they leave behind: cash, fans, buzz, trophies,
 * nominations, posts and the stored lists. Before each test a career with two nominations is set
 * up, chance is fixed and the timers are faked, so the outcome is known beforehand.
 * `expectOneWinAndOneLoss` holds the result that this career must reach whether the night is lived
 * through, skipped, cut off or held in January. The other tests change the nominations, the date
 * or the chance to reach cases around it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Nomination } from '../../../core/record/stage';
import { state } from '../../../core/state';
import { afterViewChange, switchView } from '../../../shell/router/switch-view';
import { noticeLeftReview } from '../../../sim/week/end-of-week';
import { keepUnread } from '../../../sim/week/unread-review';
import { getAwardTotals } from '../award-history';
import { AWARD_SHOWS } from '../award-shows.data';
import { SHOWS_OF_THE_YEAR } from '../calendar';
import { settleSeason } from '../open-show';
import { workOf } from '../pieces/face';
import { hasAttended } from '../record';
import { generateNominations, seasonOf, winnerOf } from '../season-lists';
import {
  _awardNightGo,
  _awardNightNext,
  _awardNightReveal,
  _showNominees,
  _skipEntireCeremony,
  _skipThisCategory,
  isNightAhead,
  leaveNight,
  skipToOwn,
  startImmersiveCeremony,
} from './ceremony';
import { triggerAwardCeremonyEvent } from './invitation';
import { nightHere } from './night';
import { resumeNight } from './show-night';
import { skipCeremony } from './stay-away';

const YEAR = 2031;
/**
 * The first show in the data has to be the one with the id `grammy`, because the nominations and
 * assertions below use that id directly.
 */
const gramophones = AWARD_SHOWS[0]!;
const COUNT = gramophones.categories.length;

/**
 * Builds a nomination for the first show. `quality` doubles as `workId`, so `nominated('roty',
 * 95)` belongs to the song with the id 95. `catId` must be a category of that show, or reading its
 * name throws.
 */
const nominated = (catId: string, quality: number, fields: Partial<Nomination> = {}): Nomination => ({
  key: `grammy_${catId}_${YEAR}`,
  awardId: 'grammy',
  catId,
  catName: gramophones.categories.find(({ id }) => id === catId)!.name,
  year: YEAR,
  status: 'nominated',
  submitted: true,
  isPlayer: true,
  title: `Song for ${catId}`,
  quality,
  img: null,
  workId: quality,
  workType: 'song',
  ...fields,
});

let page: PageRecord;
beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
  setChance(() => 0.5);
  useCareer(
    career({
      name: 'Ida Marlow',
      date: new Date(YEAR, 11, 23),
      week: 400,
      cash: 1_000,
      buzz: 100,
      fans: 5_000,
      songs: [
        song({ id: 95, title: 'Undertow', quality: 95, streams: 1e9, peakRank: 1, releasedWeek: 390 }),
        song({ id: 5, title: 'Late Bus', quality: 5, streams: 10, releasedWeek: 390 }),
      ],
      // With average luck, the first entry wins and the second doesn't.
      activeNominations: [nominated('roty', 95), nominated('soty', 5)],
    }),
  );
});
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

/**
 * Reads the lists anew at each call, since starting a ceremony seats other nominees. They follow
 * the order of the categories, so an index here matches `currentIdx`.
 */
const lists = () => gramophones.categories.map(({ id }) => seasonOf(gramophones, YEAR)[id]!);

function expectOneWinAndOneLoss(): void {
  // Measured from the setup, the night brings 50,000 in cash and 200 fans. Buzz starts at 100 and
  // gains 30 once and 10 for every other category, so skipped categories must not lose their
  // share.
  expect(state).toMatchObject({ cash: 51_000, fans: 5_200, buzz: 100 + 30 + 10 * (COUNT - 1) });
  expect(state.transactions).toEqual([]);
  expect(state.myAwards).toEqual([
    expect.objectContaining({
      id: 'grammy',
      year: YEAR,
      category: 'Record of the Year',
      title: 'Song for roty',
    }),
  ]);
  expect(state.activeNominations).toEqual([]);
  // Both nominations still count in the totals, although `activeNominations` has been emptied by
  // now.
  expect(getAwardTotals()).toMatchObject({ wins: 1, nominations: 2 });
  // One winner in each list shows that no category was left open or decided twice.
  for (const list of lists()) expect(list.filter(({ winner }) => winner)).toHaveLength(1);
  expect(lists().filter((list) => winnerOf(list)!.isPlayer)).toHaveLength(1);
  // The recap has to be the newest post, so it must come after the posts about wins and after the
  // speech.
  expect(state.posts[0]!.text).toBe(
    `The Gramophones ${YEAR} RECAP: Ida Marlow wins 1x tonight. A night music will never forget.`,
  );
}

test('a night is lived through from the first envelope to the last', () => {
  startImmersiveCeremony(gramophones);
  _awardNightGo();
  for (let place = 0; place < COUNT; place++) {
    const list = lists()[place]!;
    // The player is up for the first two categories. These hold 5 nominees with the player in the
    // middle, at index 2, and the others hold 4 without the player.
    expect(list).toHaveLength(place < 2 ? 5 : 4);
    expect(list.findIndex(({ isPlayer }) => isPlayer)).toBe(place < 2 ? 2 : -1);
    if (gramophones.categories[place]!.type !== 'artist') {
      expect(new Set(list.map(workOf)).size).toBe(list.length);
    }
    _showNominees();
    _awardNightReveal();
    // Several taps open only one envelope.
    _awardNightReveal();
    // Going on must do nothing while the envelope is being opened. After 4,900 ms the page is
    // still `envelope`, and 100 ms later the result is there.
    _awardNightNext();
    vi.advanceTimersByTime(4_900);
    expect(state.awardNight).toMatchObject({ page: 'envelope', currentIdx: place });
    vi.advanceTimersByTime(100);
    expect(state.awardNight!.page).toBe('result');
    // Only the speech after the win becomes a post, without its outer spaces. The second one
    // follows a loss and must not appear.
    _awardNightNext(place === 0 ? '  Thank you, Mum.  ' : place === 1 ? 'I deserved this.' : '');
  }
  expectOneWinAndOneLoss();
  expect(state.posts.filter(({ isPlayer }) => isPlayer).map(({ text }) => text)).toEqual(['Thank you, Mum.']);
  expect(leaveNight()).toBe(true);
  // Once the player has left, the same night is no longer ahead and can't be started again.
  expect([isNightAhead(gramophones), startImmersiveCeremony(gramophones)]).toEqual([false, false]);
});

test('whoever skips it has the same of it', () => {
  startImmersiveCeremony(gramophones);
  _skipEntireCeremony();
  // The second call finds a night that is already decided and must not hand out anything twice.
  _skipEntireCeremony();
  expectOneWinAndOneLoss();
  expect(page.toasts).toEqual([]);
});

test('a night that had to wait until January belongs to the year before', () => {
  // The date is 7 January 2032, while `calledTo` names 2031. The trophy and the recap are expected
  // to carry 2031.
  Object.assign(state, { date: new Date(YEAR + 1, 0, 7), calledTo: { showId: 'grammy', year: YEAR } });
  startImmersiveCeremony(gramophones);
  _skipEntireCeremony();
  expectOneWinAndOneLoss();
});

test.each(['intro', 'category', 'nominees', 'envelope', 'finale'] as const)(
  'a night that the phone has cut off at the page "%s" goes on there, and loses nothing',
  (last) => {
    startImmersiveCeremony(gramophones);
    if (last !== 'intro') _awardNightGo();
    if (last === 'nominees' || last === 'envelope') _showNominees();
    if (last === 'envelope') _awardNightReveal();
    if (last === 'finale') _skipEntireCeremony();
    // The clone acts as a saved and reloaded career. It shares no object with the old state, so
    // resuming can't depend on references kept from before.
    useCareer(structuredClone(state));
    resumeNight();
    expect(nightHere()!.night.page).toBe(last);
    if (last === 'envelope') {
      vi.advanceTimersByTime(5_000);
      expect(nightHere()!.night.page).toBe('result');
    }
    // From whichever page the night went on, skipping the rest must lead to the same result. At
    // the finale there is nothing left to add.
    _skipEntireCeremony();
    expectOneWinAndOneLoss();
  },
);

test("the week's review still waits for whoever leaves a night that the phone has cut off", () => {
  keepUnread({ week: state.week, date: state.date, netWorth: 0, events: [], top: null } as never);
  startImmersiveCeremony(gramophones);
  useCareer(structuredClone(state));
  afterViewChange.set([['the review may be over', noticeLeftReview]]);
  switchView('summary');
  resumeNight();
  switchView('world');
  vi.advanceTimersByTime(10);
  // Forgets the pages opened on the way here, so that the check below sees just what leaving for
  // the dashboard opens.
  page.opened.length = 0;
  switchView('dashboard');
  vi.advanceTimersByTime(10);
  expect(page.opened).toEqual([['summary']]);
});

test('an artist who has outgrown a category is no longer among its nominees', () => {
  state.activeNominations = [nominated('bna', 90, { workType: 'artist' })];
  // The songs of the setup are from week 390. This one is from week 10, so by week 400 the career
  // is too long for the category.
  state.songs.push(song({ releasedWeek: 10 }));
  startImmersiveCeremony(gramophones);
  expect(
    lists()
      .flat()
      .some(({ isPlayer }) => isPlayer),
  ).toBe(false);
});

test('others sit in the hall than were on the list, each with a new work', () => {
  // A fixed 0.5 would repeat the same draw. A seeded chance varies from draw to draw, yet gives
  // the same sequence in every run.
  setChance(seededChance(7));
  generateNominations(gramophones, YEAR);
  const announced = lists().flat();
  startImmersiveCeremony(gramophones);
  const seated = lists().flat();
  expect(seated.filter((nominee) => announced.includes(nominee))).toEqual([]);
  const [first] = lists()[0]!;
  expect(first!.title).toBe(`"${workOf(first!)}" — ${first!.artist}`);
  // A rival without a score falls back to 0 and fails the check, so each of them needs one from 65
  // to 94.
  for (const { isPlayer, score = 0 } of seated) {
    if (!isPlayer) expect(score >= 65 && score <= 94).toBe(true);
  }
});

test('a show that the player skips decides nothing', () => {
  state.buzz = -5;
  // The rejected entry has to disappear with the rest but must not be counted: the totals below
  // show 2 nominations, not 3.
  state.activeNominations.push(nominated('aoty', 50, { status: 'rejected' }));
  skipCeremony(gramophones);
  const rest = { cash: 1_000, fans: 5_000, myAwards: [], activeNominations: [], awardSeason: {} };
  expect(state).toMatchObject({ buzz: 0, ...rest });
  expect(getAwardTotals()).toMatchObject({ wins: 0, nominations: 2 });
  // Staying away marks the night as attended too, although no winner is stored and `awardSeason`
  // stays empty.
  expect(hasAttended('grammy', YEAR)).toBe(true);
  expect(state.posts.map(({ text }) => text)).toEqual([
    expect.stringMatching(
      /^Congratulations to .+ for taking home the big award tonight! .* #TheGramophones$/,
    ),
  ]);
});

test('a break keeps the player away', () => {
  state.careerEvolution = { break: { active: true, type: 'short', remainingWeeks: 3 } } as never;
  // The error has to come before anything is recorded, so the night still counts as not attended.
  expect(() => startImmersiveCeremony(gramophones)).toThrow('This action unlocks in 3 weeks.');
  expect(hasAttended('grammy', YEAR)).toBe(false);
});

test('a win that only the trophies remember stands in the lists of its season', () => {
  const show = AWARD_SHOWS.find(({ id }) => id === 'vma')!;
  state.myAwards = [
    { id: 'vma', uniqueId: 1, year: YEAR, category: 'Song of the Year', title: 'Undertow', img: null },
  ];
  settleSeason(show);
  // The trophy knows its category by name, while the season keeps its list under the id `soty_v`.
  expect(winnerOf(seasonOf(show, YEAR).soty_v)).toMatchObject({ isPlayer: true, title: 'Undertow' });
});

test('whoever looks away until it is about them again misses nothing of their own', () => {
  state.activeNominations = [nominated('soty', 95), nominated('bpop', 95, { workType: 'project' })];
  startImmersiveCeremony(gramophones);
  _awardNightGo();
  skipToOwn();
  expect(state.awardNight!.currentIdx).toBe(1);
  // A second tap must not skip anything else.
  skipToOwn();
  expect(state.awardNight).toMatchObject({ page: 'category', currentIdx: 1 });
  _skipThisCategory();
  skipToOwn();
  // The player is up for the categories at 1 and 5. The jump from there passes 2, 3 and 4 and must
  // still decide them, so the lists from 0 to 4 have winners: 5 in all.
  expect(state.awardNight!.currentIdx).toBe(5);
  expect(lists().filter((list) => winnerOf(list))).toHaveLength(5);
});

test('whoever is not nominated is told so on every night of the year', () => {
  state.activeNominations = [];
  for (const show of SHOWS_OF_THE_YEAR) {
    // Counts four event weeks to a month. Week 8 gives month index 1 and day 7 * 3 + 2 = 23, and
    // week 48 gives 23 December, the date of the setup.
    state.date = new Date(YEAR, Math.floor((show.eventWeek - 1) / 4), 7 * ((show.eventWeek - 1) % 4) + 2);
    // The second turn meets the key that the first one stored in `invitedTo`, so each show still
    // gets one card, one post and one story.
    for (let turn = 0; turn < 2; turn++) triggerAwardCeremonyEvent(show);
    expect(hasAttended(show.id, YEAR)).toBe(false);
  }
  const shows = SHOWS_OF_THE_YEAR.map(({ id }) => ({ showId: id }));
  expect(state.unreadCards.map(({ props }) => props)).toEqual(shows);
  expect(state.posts.filter(({ text }) => text.startsWith('Congratulations to'))).toHaveLength(6);
  expect(state.news.filter(({ headline }) => headline.endsWith('Tonight!'))).toHaveLength(6);
});
