import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer, video } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Film } from '../../core/record/film';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { renamePlayer } from '../../world/industry/rename-player';
import {
  cinemaAwardsCampaign,
  cinemaDevelopSequel,
  cinemaPremiere,
  forgetSequel,
  toContinue,
} from './after-release';
import { performAudition } from './audition';
import { attendFilmCeremony, chanceOfAward, eligibleFilms } from './awards';
import { obstacleOf, whyNone } from './calendar';
import { CIN_CASTING_WORLDS } from './casting.data';
import { trainActing } from './coaching';
import { acceptCinemaContract, isOpen, productionFor } from './contract';
import { processNetwatchRevenue, submitVideoToNetwatch, videosToLicense } from './netwatch';
import { generateOffers, keepOffers, offerChance } from './offers';
import { filmDraft, filmPrice, newFilm, productionOf, startAdvancedProduction } from './produce';
import { ensureCinema } from './record';
import { playSoundtracks, showPremiere } from './release';
import { leftForMaker, resultsOf } from './results';
import { reviewFor } from './review';
import { nextOf } from './series';
import { advanceCinemaWeek, cinemaLeaveProductionNow, loseSoundtrack } from './shoot';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
  useCareer(career({ week: 20, cash: 1e6, fans: 2e6, buzz: 500, actingSkill: 60 }));
});
afterEach(() => setChance(Math.random));

const LOGLINE = 'Two sisters inherit a lighthouse and a debt.';

function play(weeks: number): WeeklyEventLog {
  const log: WeeklyEventLog = [];
  for (let week = 0; week < weeks; week++) {
    state.week += 1;
    advanceCinemaWeek(log);
  }
  return log;
}

function produce(fields: Parameters<typeof newFilm>[0] = {}): Film {
  filmDraft.set(newFilm({ title: 'Undertow', logline: LOGLINE, budget: 100_000, ...fields }));
  startAdvancedProduction();
  play(12);
  return state.movies[0]!;
}

test.each([100_000, 2_000_000])(
  'what a film of $%d leaves its maker is what their cash has gained',
  (budget) => {
    state.cash = 5e6;
    const film = produce({ budget });
    expect(Math.abs(state.cash - 5e6 - leftForMaker(film))).toBeLessThan(2);
  },
);

test('a career of an older version gets what its films lack', () => {
  const films = [{}, {}, { year: 2019, role: 'Lead Actor', isHit: true, profit: -5 }];
  const activeProduction = { title: 'Old', pay: 900, weeks: 4 };
  useCareer(rehydrate(CURRENT_VERSION, { name: 'Ida', movies: films, actingSkill: 150, activeProduction }));
  ensureCinema();
  expect(state.movies[2]).toMatchObject({
    id: 'legacy-film-2-2019',
    ...{ criticScore: 76, audienceScore: 81, roleType: 'lead', distribution: 'theatrical', profit: -5 },
  });
  expect([state.actingSkill, state.cinemaCareer.version]).toEqual([100, 2]);
  expect(state.activeProduction).toMatchObject({ salary: 900, weeksDone: 0, roleType: 'supporting' });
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

test('the roles of a week stay the same, and newcomers are offered little', () => {
  const offers = keepOffers();
  trainActing();
  expect(trainActing).toThrow('this week');
  expect(generateOffers()).toBe(offers);
  expect(offers.map(({ id }) => id)).toEqual(Array.from({ length: 10 }, (_, place) => `aud-20-${place}`));
  const paid = (fans: number) => {
    Object.assign(state, { week: 30, fans });
    state.cinemaCareer.offers = [];
    return generateOffers().reduce((sum, { baseSalary }) => sum + baseSalary, 0);
  };
  expect(paid(2e6) / paid(100)).toBeCloseTo(1 / 0.03, 0);
  useCareer(career({ actingSkill: 10 }));
  const chances = Object.fromEntries(generateOffers().map((offer) => [offer.roleType, offerChance(offer)]));
  expect({ cameo: 33, supporting: 27, voice: 24, musical: 20, lead: 16 }).toMatchObject(chances);
});

test('no film casts twice in a week, and none that the player has made', () => {
  const { title } = generateOffers()[0]!;
  state.movies = [{ ...produce(), title }];
  while (state.week < 120) {
    state.week += 1;
    const titles = generateOffers().map((offer) => offer.title);
    expect(new Set(titles).size, titles.join()).toBe(titles.length);
    expect(titles).not.toContain(title);
  }
});

test('an actor who has made every film is offered sequels and new seasons, never the same film again', () => {
  const all = CIN_CASTING_WORLDS.flatMap(({ entries }) => entries);
  const made = { ...produce(), sequelNumber: 1, franchiseId: null };
  // The first one was made twice, and has a sequel.
  state.movies = [...all, all[0]!, { ...all[0]!, title: `${all[0]!.title} II` }].map(
    ({ title, type }, place) => ({
      ...made,
      id: `film-${place}`,
      title,
      format: type,
      sequelNumber: title.endsWith(' II') ? 2 : 1,
    }),
  );
  const known = new Set(state.movies.map(({ title }) => title));
  while (state.week < 120) {
    state.week += 1;
    const titles = generateOffers().map((offer) => offer.title);
    for (const { title, type } of generateOffers()) expect(type === 'Series').toBe(/Season \d/.test(title));
    expect(new Set(titles).size, titles.join()).toBe(titles.length);
    expect(titles.filter((title) => known.has(title))).toEqual([]);
  }
});

test('there are ten roles even if every film of a section is taken', () => {
  const made = { ...produce(), franchiseId: null };
  const titles = [
    'Farthest Harbor: The Return II',
    'Sister Thunder',
    'The Copper Comet',
    'Last Table · Season 3',
    'Farthest Harbor: The Return',
    'Factory Road: The Daughters',
    "Don't Open: The Cellar",
  ];
  state.movies = titles.map((title, place) => ({
    ...made,
    id: `film-${place}`,
    title,
    format: title.includes('Season') ? 'Series' : 'Film',
    sequelNumber: title.endsWith(' II') ? 2 : 1,
  }));
  state.activeProduction = { ...productionOf(newFilm({})), title: 'The Ace Job: Lisbon' };
  Object.assign(state, { week: 56, actingSkill: 10 });
  expect(generateOffers()).toHaveLength(10);
});

test('an audition leads to one contract, and the calendar is asked again before it is signed', () => {
  setChance(() => 0);
  const [offer] = keepOffers();
  const { weeks, id } = offer!;
  const single = song({ title: 'Moss', status: 'scheduled', scheduledReleaseWeek: 20 + weeks });
  state.songs = [single];
  expect(() => performAudition(id)).toThrow('Clear your current commitment first.');
  expect(obstacleOf(offer!)).toBe(`“Moss” releases during filming. You're free in ${weeks} weeks`);
  expect(whyNone(generateOffers().filter((each) => each.weeks >= weeks))).toContain('releasing “Moss”');
  single.scheduledReleaseWeek = 21 + weeks;
  expect([performAudition(id), performAudition(id)]).toEqual(['offer', null]);
  expect(generateOffers().filter(isOpen)).toEqual([offer]);
  single.scheduledReleaseWeek = 21;
  expect(() => acceptCinemaContract(id, 'salary')).toThrow('Clear your current commitment first.');
  state.songs = [];
  acceptCinemaContract(id, 'salary');
  expect(state.activeProduction).toMatchObject({
    weeks,
    backend: 0,
    salary: Math.round(1.2 * offer!.baseSalary),
  });
  cinemaLeaveProductionNow();
  acceptCinemaContract(id, 'salary');
  expect([state.activeProduction, generateOffers().filter(isOpen)]).toEqual([null, []]);

  const other = generateOffers()[1]!;
  expect(performAudition(other.id)).toBe('offer');
  expect(play(2).map(({ parts }) => parts.at(-1))).toEqual([', so someone else got the part.']);
});

test('a role pays its salary and a part of the profit, less for the agent', () => {
  const [offer] = keepOffers();
  const { pay, worldwide, budget } = resultsOf(productionFor(offer!, 'balanced'));
  const { backend, salary } = productionFor(offer!, 'balanced');
  expect(pay / (salary + ((worldwide - budget) * backend) / 100)).toBeCloseTo(0.85);
  expect(resultsOf(productionFor({ ...offer!, baseSalary: 100_000 }, 'salary')).pay).toBe(102_000);
});

test('a film of the player is shot, comes out, earns on Netwatch, and can go on', () => {
  const hit = song({ title: 'Salt', streams: 4_000 });
  state.songs = [hit];
  filmDraft.set(newFilm({ title: 'Undertow', logline: LOGLINE, budget: 100_000, soundtrackSongId: hit.id }));
  const { cash } = filmPrice(filmDraft.value!);
  startAdvancedProduction();
  startAdvancedProduction();
  expect(state.cash).toBe(1e6 - cash);
  const log = play(7);
  expect(log.at(-1)?.parts.join('')).toContain('week 7 of 8 on set');
  expect(state.movies).toEqual([]);
  play(1);
  const [film] = state.movies;
  expect(film).toMatchObject({
    title: 'Undertow',
    budget: 1e6,
    backendPercent: 10,
    soundtrackStreams: 1_000,
  });
  expect(state.cash).toBe(1e6 - cash + film!.playerPay);
  processNetwatchRevenue();
  expect(state.netwatchLibrary).toMatchObject([{ movieId: film!.id, profitShare: 10 }]);
  const reloaded = rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(state)));
  expect([reloaded.netwatchLibrary, reloaded.movies]).toEqual([state.netwatchLibrary, state.movies]);
  for (let week = 0; week < 20; week++) playSoundtracks();
  expect(hit.streams).toBe(5_000);
  const again = newFilm({ title: 'Undertow II', soundtrackSongId: hit.id });
  expect(productionOf(again).soundtrackSongId, 'each song is in one film').toBeNull();
  renamePlayer('Vera');
  expect([film!.director, state.cinemaCareer.relationships.directors]).toEqual(['Vera', {}]);

  // The phone may close the game before the player has read how the film went, and while they read it.
  useCareer(reloaded);
  showPremiere();
  expect(page.opened.at(-1)).toEqual(['filmResults', { id: film!.id }]);
  expect(state.unreadCards).toMatchObject([{ screen: 'filmResults', props: { id: film!.id } }]);
});

test('a film loses a song that was scrapped, and nothing else', () => {
  const single = song();
  state.songs = [single];
  filmDraft.set(
    newFilm({ title: 'Undertow', logline: LOGLINE, budget: 10_000, soundtrackSongId: single.id }),
  );
  startAdvancedProduction();
  loseSoundtrack({ ids: new Set([String(single.id)]) });
  state.songs = [];
  play(8);
  expect(state.movies).toMatchObject([{ title: 'Undertow', soundtrackSongId: null, soundtrackImpact: 0 }]);
});

test.each([
  [{ title: ' ' }, 'Name the production.'],
  [{ logline: `  ${'a'.repeat(19)}  ` }, 'at least 20 characters'],
  [{ budget: 9_999 }, 'The minimum production budget is $10,000.'],
  [{ budget: 2_000_001 }, 'You have the fans for a film of up to $2.0M.'],
  [{ budget: 1_000_001 }, 'Budget and marketing cost'],
])('no film begins with %o', (fields, refusal) => {
  filmDraft.set(newFilm({ title: 'Undertow', logline: LOGLINE, budget: 10_000, ...fields }));
  expect(startAdvancedProduction).toThrow(refusal);
  expect([state.cash, state.activeProduction]).toEqual([1e6, null]);
});

test('no film begins on tour', () => {
  state.tour.active = true;
  filmDraft.set(newFilm({ title: 'Undertow', logline: LOGLINE, budget: 10_000 }));
  expect(startAdvancedProduction).toThrow("You're on tour");
  expect([state.cash, state.activeProduction]).toEqual([1e6, null]);
});

test('no amount that somebody types pays the player', () => {
  const draft = newFilm({ title: 'Undertow', logline: LOGLINE, marketing: -1e6, budget: 10_000 });
  expect(filmPrice(draft).cash).toBe(10_000);
  state.buzz = -10;
  expect(Object.values(resultsOf(productionOf(draft))).every(Number.isFinite)).toBe(true);
});

test('a series is numbered by its films, whichever is continued', () => {
  const first = produce();
  for (const title of ['Undertow II', 'Undertow III', 'Undertow IV', 'Undertow 5']) {
    const source = toContinue(first.franchiseId!)!;
    cinemaDevelopSequel(source.id);
    const { title: suggested } = state.cinemaCareer.pendingSequel!;
    expect(suggested).toBe(title);
    produce({ title: suggested });
  }
  expect(nextOf(first)).toEqual({ title: 'Undertow 6', place: 6 });
  expect(state.cinemaCareer.pendingSequel).toBeNull();
});

test('each thing is done once for a film, and its awards are handed out once', () => {
  const film = produce();
  const { fans, boxOffice } = { ...state, ...film };
  cinemaPremiere(film.id);
  cinemaPremiere(film.id);
  expect([state.fans, film.boxOffice]).toEqual([fans + 300, Math.round(boxOffice * 1.025)]);
  Object.assign(film, { criticScore: 68, actingPerformance: 60 });
  const before = chanceOfAward(film);
  cinemaAwardsCampaign(film.id);
  expect(chanceOfAward(film) - before).toBeCloseTo(0.42 * 8);
  setChance(() => 0);
  expect([attendFilmCeremony(), attendFilmCeremony()]).toEqual([
    [{ id: film.id, title: film.title, won: true }],
    [],
  ]);
  film.awardsCampaign = false;
  expect(() => cinemaAwardsCampaign(film.id)).toThrow('handed out');
});

test('films of years ago are no longer shortlisted', () => {
  const film = produce();
  Object.assign(film, { criticScore: 90 });
  const year = state.date.getFullYear();
  const isListed = (later: number) => {
    state.date = new Date(year + later, 5, 1);
    return eligibleFilms().length > 0;
  };
  expect([0, 1, 2, 15].map(isListed)).toEqual([true, true, false, false]);
});

test('critics repeat themselves late, and only say what is true of a film', () => {
  const film = produce();
  Object.assign(film, { isOwnProduction: false, genre: 'Comedy', roleType: 'voice', format: 'Series' });
  state.movies = [];
  const said = Array.from({ length: 12 }, (_, place) => {
    const soundtrackTitle = `Song ${place}`;
    const review = reviewFor({ ...film, soundtrackTitle, criticScore: 60 });
    state.movies.unshift({ ...film, soundtrackTitle, id: `film-${place}`, review });
    return review.replace(soundtrackTitle, 'the song');
  });
  const different = new Set(said).size;
  expect(different).toBeGreaterThanOrEqual(8);
  // The first line returns when all others have been used.
  expect(said.indexOf(said[different]!)).toBe(0);
  expect(said.join(' ')).not.toMatch(/explosions|minutes shorter|paid for it|sequel|\{/);
});

test('a sequel that was only looked at leaves no title', () => {
  const film = produce();
  cinemaDevelopSequel(film.id);
  filmDraft.set(newFilm({ title: state.cinemaCareer.pendingSequel!.title }));
  forgetSequel();
  expect(filmDraft.value?.title).toBe('');
});

test('Netwatch answers for the career that asked, and looks at each video once at a time', () => {
  vi.useFakeTimers();
  const clips = [video({ views: 2e6 }), video({ views: 2e6 })];
  state.videos = clips;
  submitVideoToNetwatch(clips[0]!.id);
  expect(videosToLicense()).toEqual([clips[1]]);
  useCareer(career());
  vi.advanceTimersByTime(5_000);
  expect([state.netwatchLibrary, page.opened]).toEqual([[], []]);
  state.videos = clips;
  submitVideoToNetwatch(clips[0]!.id);
  vi.advanceTimersByTime(5_000);
  expect(state.netwatchLibrary).toMatchObject([{ title: clips[0]!.title, profitShare: 50 }]);
  vi.useRealTimers();
});
