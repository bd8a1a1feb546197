/*
 * Plays the cinema through its public functions on a made-up career and checks the shared state
 * afterwards. Each test starts from the same career in week 20 with chance fixed at 0.5, and
 * changes only what it is about. Films get made the way a player makes them: a draft is set,
 * production starts, and weeks are played until the film is in the list of movies. The tests also
 * pin the exact limits and rates of the rules, so a change of balance in the game shows up here as
 * a failure.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer, video } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Film } from '../../core/record/film';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import {
  cinemaAwardsCampaign,
  cinemaDevelopSequel,
  cinemaPremiere,
  cinemaRerelease,
  forgetSequel,
} from './after-release';
import { performAudition, trainActing } from './audition';
import { attendFilmCeremony, chanceOfAward, eligibleFilms } from './awards';
import { productionConflicts } from './calendar';
import { acceptCinemaContract, isOpen, productionFor } from './contract';
import { processNetwatchRevenue, submitVideoToNetwatch, videosToLicense } from './netwatch';
import { generateOffers, offerChance } from './offers';
import { filmDraft, newFilm, startAdvancedProduction } from './produce';
import { ensureCinema } from './record';
import { showPremiere } from './release';
import { resultsOf, reviewFor } from './results';
import { CIN_REVIEW_LINES } from './reviews.data';
import { CIN_ROLES } from './roles.data';
import { advanceCinemaWeek, cinemaLeaveProductionNow, loseSoundtrack } from './shoot';

let page: PageRecord;
// Chance is fixed before the career is put in place, so nothing a test does depends on luck unless
// it sets its own.
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
  useCareer(career({ week: 20, cash: 1e6, fans: 2e6, buzz: 500, actingSkill: 60 }));
});
// The source of chance is shared by the whole module, so a fixed one would leak into whatever runs
// next.
afterEach(() => setChance(Math.random));

const LOGLINE = 'Two sisters inherit a lighthouse and a debt.';
/**
 * Passes each check of the studio with the smallest budget allowed, so a test can spoil one field
 * and know which rule refused it.
 */
const FILM = { title: 'Undertow', logline: LOGLINE, budget: 10_000, poster: chartCover(3) };

/**
 * Moves the clock first and then runs the cinema's weekly step alone. Other weekly work, such as
 * the revenue of Netwatch, has to be called by the test itself.
 */
function play(weeks: number): void {
  for (let week = 0; week < weeks; week++) {
    state.week += 1;
    advanceCinemaWeek();
  }
}

/**
 * Makes a film from start to release and returns it. An own film with these fields takes 8 weeks,
 * so 12 are enough, and new films go to the front of the list, which is why the first one is the
 * right one even after several calls.
 */
function produce(fields: Parameters<typeof newFilm>[0] = {}): Film {
  filmDraft.set(newFilm({ ...FILM, ...fields }));
  startAdvancedProduction();
  play(12);
  return state.movies[0]!;
}

test('a career of an older version gets what its films lack', () => {
  // The two empty films put the third at index 2, which shows that a made-up id consists of the
  // place in the list and the year.
  const films = [{}, {}, { year: 2019, role: 'Lead Actor', isHit: true, profit: -5 }];
  const activeProduction = { title: 'Old', pay: 900, weeks: 4 };
  useCareer(rehydrate(CURRENT_VERSION, { name: 'Ida', movies: films, actingSkill: 150, activeProduction }));
  ensureCinema();
  // Only gaps are filled: the scores, role type and distribution are added, while the stored loss
  // of 5 stays as it was.
  expect(state.movies[2]).toMatchObject({
    id: 'legacy-film-2-2019',
    ...{ criticScore: 76, audienceScore: 81, roleType: 'lead', distribution: 'theatrical', profit: -5 },
  });
  expect([state.actingSkill, state.cinemaCareer.version]).toEqual([100, 2]);
  // The old pay of 900 becomes the salary, and a production that names no role counts as a
  // supporting one.
  expect(state.activeProduction).toMatchObject({ salary: 900, weeksDone: 0, roleType: 'supporting' });
  // Zero counts as not set and gives the starting skill of 10. A negative number is raised to the
  // minimum of 1, and text that is no number ends there too.
  for (const [stored, skill] of [
    [0, 10],
    [-5, 1],
    ['much', 1],
  ] as const) {
    state.actingSkill = stored as number;
    ensureCinema();
    expect(state.actingSkill, String(stored)).toBe(skill);
  }
});

test('the roles of a week stay the same, and pay by their table, whoever the artist is', () => {
  const offers = generateOffers();
  trainActing();
  trainActing();
  // Compares identity and not just content: the same array comes back within a week, even though
  // the training in between changed the player's skill.
  expect(generateOffers()).toBe(offers);
  expect(offers.map(({ id }) => id)).toEqual(Array.from({ length: 10 }, (_, place) => `aud-20-${place}`));
  // Without fans the pay must still stay within the table's range, so fame cannot be part of the
  // salary.
  state.fans = 0;
  for (state.week = 21; state.week < 60; state.week++) {
    for (const { baseSalary, roleType, budget, section, poster, synopsis } of generateOffers()) {
      // The offered salary divided by the one in the table for that role type. For a table salary
      // of 100,000 the offer may lie between 75,000 and 160,000.
      const factor = baseSalary / CIN_ROLES[roleType].salary;
      expect(factor >= 0.75 && factor <= 1.6, `${roleType} ${baseSalary}`).toBe(true);
      expect(budget >= 1.5e6 && budget <= 79.5e6).toBe(true);
      // The player has made no film here, so there is nothing to offer a sequel of.
      expect(section).not.toBe('Franchise Sequels');
      // The article must suit the word after it: A before a consonant, An before a vowel.
      expect(synopsis).toMatch(/^(A [^aeiou]|An [aeiou])/);
      // The pattern admits the numbers 1 to 30 and nothing else, without a leading zero.
      expect(poster).toMatch(/charts\/charts\(([1-9]|[12]\d|30)\)\.jpg$/);
    }
  }
  useCareer(career({ actingSkill: 10 }));
  // One chance for each role type. If a type is offered twice, the later offer's chance stands.
  const chances = Object.fromEntries(generateOffers().map((offer) => [offer.roleType, offerChance(offer)]));
  // The full table is on the left and the week's chances are the expectation, so a role type that
  // happens not to be offered this week does not fail the test.
  expect({ cameo: 33, supporting: 27, voice: 24, musical: 20, lead: 16 }).toMatchObject(chances);
});

test('a sequel of a film has the next number, and is a series if one was drawn', () => {
  // The title and number make it a third entry, and the missing franchise id shows that offers can
  // link to the film by its own id.
  state.movies = [{ ...produce(), title: 'Undertow III', sequelNumber: 3, franchiseId: null }];
  const sequels = [];
  // Eighty weeks are looked at because a single week need not hold a sequel, and both kinds have
  // to turn up.
  for (state.week = 40; state.week < 120; state.week++) {
    sequels.push(...generateOffers().filter(({ section }) => section === 'Franchise Sequels'));
  }
  // Sets drop the repeats and leave the distinct titles. They also fail on an empty list, which
  // the check with every() further down would let pass.
  expect(new Set(sequels.map(({ title }) => title))).toEqual(new Set(['Undertow IV']));
  expect(new Set(sequels.map(({ type }) => type))).toEqual(new Set(['Film', 'Series']));
  expect(sequels.every(({ sequelOf }) => sequelOf === state.movies[0]!.id)).toBe(true);
});

test('an audition leads to one contract, and the calendar is asked again before it is signed', () => {
  // The lowest roll makes the audition succeed.
  setChance(() => 0);
  const [offer] = generateOffers();
  const { weeks, id } = offer!;
  // Filming starts in the week after signing, so from week 20 a production of 4 weeks fills weeks
  // 21 to 24. A song due in week 20 + weeks falls into the last of them.
  const single = song({ title: 'Moss', status: 'scheduled', scheduledReleaseWeek: 20 + weeks });
  state.songs = [single];
  expect(productionConflicts(offer!)).toEqual(['“Moss” releases during filming']);
  expect(() => performAudition(id)).toThrow('Clear your current commitment first.');
  // One week later is the first week after filming, so the same song is no longer in the way.
  single.scheduledReleaseWeek = 21 + weeks;
  // The second reading for the same role returns null and leaves the result of the first alone.
  expect([performAudition(id), performAudition(id)]).toEqual(['offer', null]);
  expect(generateOffers().filter(isOpen)).toEqual([offer]);
  // Puts the song into the first week of filming after the role was won, so only the check at
  // signing can catch it.
  single.scheduledReleaseWeek = 21;
  expect(() => acceptCinemaContract(id, 'salary')).toThrow('Clear your current commitment first.');
  state.songs = [];
  acceptCinemaContract(id, 'salary');
  expect(state.activeProduction).toMatchObject({ weeks, salary: Math.round(1.2 * offer!.baseSalary) });
  cinemaLeaveProductionNow();
  // Leaving the production does not make the role open again: the offer stays signed, and a second
  // signing does nothing.
  acceptCinemaContract(id, 'salary');
  expect([state.activeProduction, generateOffers().filter(isOpen)]).toEqual([null, []]);

  // The other roles of the week can still be read for.
  const other = generateOffers()[1]!;
  expect(performAudition(other.id)).toBe('offer');
});

// The salary is the package's part of an offer of 100,000, for example 1.2 times that for the
// guaranteed one.
test.each([
  ['salary', 120_000, 0, 'Standard', false],
  ['balanced', 100_000, 1.5, 'Featured', true],
  ['backend', 55_000, 4, 'Top Billing', true],
] as const)(
  'the terms of the package "%s" are the same for each role',
  (pack, salary, backend, billing, sequelOption) => {
    for (const offer of generateOffers()) {
      const production = productionFor({ ...offer, baseSalary: 100_000 }, pack);
      expect(production).toMatchObject({ salary, pay: salary, backend, billing, sequelOption });
      const { pay, worldwide, budget } = resultsOf(production);
      // A film that loses money gives a share of 0, never a negative one. With a profit of
      // 10,000,000 the balanced package adds 1.5%, or 150,000, to the salary of 100,000, and 85%
      // of the sum is 212,500.
      const share = Math.max(0, Math.round(((worldwide - budget) * backend) / 100));
      // The agent keeps 15%.
      expect(pay).toBe(Math.round((salary + share) * 0.85));
    }
  },
);

test('a film of the player is shot, comes out, pays its whole gross, and lifts its song at once', () => {
  const hit = song({ title: 'Salt', streams: 4_000, weeklyStreams: 100 });
  state.songs = [hit];
  // Exactly the price of the film, so the cash must be 0 until the release.
  state.cash = 10_000;
  filmDraft.set(newFilm({ ...FILM, soundtrackSongId: hit.id }));
  startAdvancedProduction();
  // A second start while a film is being shot does nothing. It neither complains about the empty
  // account nor begins another film.
  expect(() => startAdvancedProduction()).not.toThrow();
  expect(state.activeProduction).toMatchObject({
    weeks: 8,
    backend: 100,
    productionQuality: 69,
    productionValue: 69,
  });
  // One week short of the 8, when nothing may have been paid or released yet.
  play(7);
  expect([state.cash, state.movies]).toEqual([0, []]);
  play(1);
  const [film] = state.movies;
  // The player paid 10,000, but the film's budget is 1,000,000, and its profit is counted against
  // that larger sum.
  expect(film).toMatchObject({
    title: 'Undertow',
    budget: 1e6,
    backendPercent: 100,
    profit: film!.boxOffice - 1e6,
  });
  // The player receives the whole box office. The budget lowers the reported profit but is not
  // taken off the payment.
  expect([state.cash, film!.playerPay]).toEqual([film!.boxOffice, film!.boxOffice]);
  // The lift grows with the root of the gross. A box office of 4,000,000 gives 2,000 × 2,500 =
  // 5,000,000 streams at once, and 38% of that, 1,900,000, on the weekly figure.
  const lift = Math.round(Math.sqrt(film!.boxOffice) * 2_500);
  expect([hit.streams, hit.weeklyStreams]).toEqual([4_000 + lift, 100 + Math.round(lift * 0.38)]);
  expect(film!.fanGain).toBe(Math.round(Math.sqrt(film!.boxOffice) * 42 * 1.42));
  const { directors, studios } = state.cinemaCareer.relationships;
  // Own films are booked under the studio name Independent, which has its own relationship like
  // the others.
  expect([directors[film!.director], studios.Independent].every((known) => known! >= 3)).toBe(true);
  processNetwatchRevenue();
  expect(state.netwatchLibrary).toMatchObject([{ movieId: film!.id, profitShare: 100 }]);
  // The library's first payment comes on top of the box office, in full for an own film.
  expect(state.cash).toBe(film!.boxOffice + state.netwatchLibrary[0]!.weeklyRevenue);
  // Goes through JSON as a stored career does, so a field that does not survive saving, or that
  // loading changes, shows up here.
  const reloaded = rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(state)));
  expect([reloaded.netwatchLibrary, reloaded.movies]).toEqual([state.netwatchLibrary, state.movies]);

  // The phone may close the game before the player has read how the film went, and while they read it.
  useCareer(reloaded);
  showPremiere();
  expect(page.opened.at(-1)).toEqual(['filmResults', { id: film!.id }]);
  // Opening the results does not use up the card. It stays in the saved state and can bring the
  // player back to the page.
  expect(state.unreadCards).toMatchObject([{ screen: 'filmResults', props: { id: film!.id } }]);
});

test('a film loses a song that was scrapped, and nothing else', () => {
  const single = song();
  state.songs = [single];
  filmDraft.set(newFilm({ ...FILM, soundtrackSongId: single.id }));
  startAdvancedProduction();
  // Ids are handed over as strings. This has to happen while the film is still being shot, because
  // the soundtrack is worked out at the release.
  loseSoundtrack({ ids: new Set([String(single.id)]) });
  state.songs = [];
  play(8);
  expect(state.movies).toMatchObject([{ title: 'Undertow', soundtrackSongId: null, soundtrackImpact: 0 }]);
});

// Each row breaks one rule at its edge. The logline has 23 characters with its spaces but 19
// without them, and the last row costs 1,000,001 against a cash of 1,000,000.
test.each([
  [{ title: ' ' }, 'Name the production.'],
  [{ logline: `  ${'a'.repeat(19)}  ` }, 'at least 20 characters'],
  [{ poster: '' }, 'Add and crop the film artwork first.'],
  [{ budget: 9_999 }, 'The minimum production budget is $10,000.'],
  [{ budget: 1_000_000, marketing: 1 }, 'Budget and marketing cost'],
])('no film begins with %o', (fields, refusal) => {
  filmDraft.set(newFilm({ ...FILM, ...fields }));
  expect(startAdvancedProduction).toThrow(refusal);
  // A refused film must cost nothing, so the checks come before the payment.
  expect([state.cash, state.activeProduction]).toEqual([1e6, null]);
});

// Entries two to four carry Roman numerals, and from the fifth on the number is written in digits.
test.each([
  ['Undertow', 1, 'Undertow II', 2],
  ['Undertow II', 2, 'Undertow III', 3],
  ['Undertow IV', 4, 'Undertow 5', 5],
  ['Undertow 5', 5, 'Undertow 5 6', 6],
])('%s, entry %d, is followed by %s', (title, sequelNumber, next, place) => {
  // Changes the film inside the career and not a copy, so the sequel is developed from the new
  // title and number.
  const film = Object.assign(produce(), { title, sequelNumber });
  cinemaDevelopSequel(film.id);
  expect(state.cinemaCareer.pendingSequel).toMatchObject({ title: next, sequelNumber: place });
  filmDraft.set(newFilm({ title: next }));
  forgetSequel();
  // The draft still carried the title suggested for the sequel, and giving up the sequel clears
  // it.
  expect(filmDraft.value?.title).toBe('');
  cinemaDevelopSequel(film.id);
  // The link comes from the pending sequel and not from the title, so a film with quite another
  // name still joins the franchise.
  expect(produce({ title: 'Another Name' })).toMatchObject({
    sequelOf: film.id,
    franchiseId: film.franchiseId,
    sequelNumber: place,
  });
  // Used up by the production, so the next film does not become a sequel by accident.
  expect(state.cinemaCareer.pendingSequel).toBeNull();
});

test('each thing is done once for a film, and its awards are handed out once', () => {
  const film = produce({ distribution: 'theatrical' });
  // Notes the fans and the box office before the premiere, since both objects change in place.
  const { fans, boxOffice } = { ...state, ...film };
  cinemaPremiere(film.id);
  cinemaPremiere(film.id);
  // Two calls but one effect: 300 fans and 2.5% more box office.
  expect([state.fans, film.boxOffice]).toEqual([fans + 300, Math.round(boxOffice * 1.025)]);
  // A film for theaters alone has no place in the library until its re-release makes it hybrid.
  expect(state.netwatchLibrary).toEqual([]);
  cinemaRerelease(film.id);
  expect([film.distribution, state.netwatchLibrary.length]).toEqual(['hybrid', 1]);
  // A critics' score of 67 with a performance of 75 is not enough to be eligible. The steps after
  // this go on with 68.
  Object.assign(film, { criticScore: 67, actingPerformance: 75 });
  expect(eligibleFilms()).toEqual([]);
  film.criticScore = 68;
  const before = chanceOfAward(film);
  cinemaAwardsCampaign(film.id);
  // The campaign adds 8 points to the forecast. The comparison allows for rounding in the
  // fractions.
  expect(chanceOfAward(film) - before).toBeCloseTo(8);
  // Films compete however long ago they came out, and win 0.42 times as often as the forecast says.
  state.date = new Date(state.date.getFullYear() + 15, 5, 1);
  // Rolls just under the winning limit. A forecast of 50 wins below 0.21, and this gives 0.2099.
  setChance(() => (0.42 * chanceOfAward(film) - 0.01) / 100);
  expect([attendFilmCeremony(), attendFilmCeremony()]).toEqual([
    [{ id: film.id, title: film.title, won: true }],
    [],
  ]);
  // Clears the mark of the campaign, so the refusal can come only from the awards having been
  // handed out already.
  film.awardsCampaign = false;
  expect(() => cinemaAwardsCampaign(film.id)).toThrow('handed out');
});

test('critics have three lines for each kind of film', () => {
  // The scores on both sides of each limit: low ends at 57, mid runs from 58 to 77, and high
  // starts at 78.
  for (const [score, kind] of [
    [57, 'low'],
    [58, 'mid'],
    [77, 'mid'],
    [78, 'high'],
  ] as const) {
    // These three rolls pick the first, second and third line of a list of three, so the order is
    // checked as well.
    const said = [0, 0.5, 0.99].map((luck) => {
      setChance(() => luck);
      return reviewFor(score);
    });
    expect(said).toEqual(CIN_REVIEW_LINES[kind]);
  }
});

test('a perfect actor can still train', () => {
  state.actingSkill = 100;
  trainActing();
  // The skill stays at its limit of 100, yet the session still counts as 20 experience.
  expect([state.actingSkill, state.cinemaCareer.actingXP]).toEqual([100, 20]);
});

test('Netwatch answers for the career that asked, and looks at each video once at a time', () => {
  // Has to come before the first submission, so that the wait for an answer runs on the test's
  // clock.
  vi.useFakeTimers();
  const clips = [video({ views: 2e6 }), video({ views: 2e6 })];
  state.videos = clips;
  submitVideoToNetwatch(clips[0]!.id);
  // A video under consideration leaves the list at once, which keeps it from being offered twice.
  expect(videosToLicense()).toEqual([clips[1]]);
  // The career changes while the answer is still on its way. The answer must then touch neither
  // the new library nor the screen.
  useCareer(career());
  vi.advanceTimersByTime(5_000);
  expect([state.netwatchLibrary, page.opened]).toEqual([[], []]);
  state.videos = clips;
  // The new career may submit the same video, because the earlier request belonged to the other
  // one.
  submitVideoToNetwatch(clips[0]!.id);
  // The answer comes even if the video was deleted meanwhile.
  state.videos = [];
  vi.advanceTimersByTime(5_000);
  expect(state.netwatchLibrary).toMatchObject([{ title: clips[0]!.title, profitShare: 50 }]);
  vi.useRealTimers();
});
