/*
 * Plays the rules of raids, prison weeks, courts, the shop and cell songs on the shared `state`. A
 * test puts a career in place, fixes the dice, calls an action and then reads the state or the
 * page record, which collects opened screens and toasts. Many rolls sit right at a limit, so a
 * changed comparison or chance shows up at once.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { blankCareer } from '../../core/record/career';
import type { Jail } from '../../core/record/life';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { onSummaryClosed } from '../../sim/week/end-of-week';
import { keepUnread } from '../../sim/week/unread-review';
import { mourned } from '../death/death';
import { graveyard, type PastLife } from '../death/past-life';
import { recordJailSong } from './cell-song';
import { chanceInCourt, fileAppeal, hireLawyer, resolveAppeal, stageOf } from './court';
import { COURTS } from './law.data';
import { type News, wayOn } from './news';
import {
  attemptBribePolice,
  attemptEscapePolice,
  raid,
  surrenderToPolice,
  triggerPoliceEncounter,
} from './raid';
import { advanceJailTime, mournInmate } from './sentence';
import { buyContraband, CONTRABAND } from './shop';
import { jailAction, type YardAction } from './yard';

/**
 * The type of COURTS promises no length, hence the cast. The names depend on the order of the
 * data: lowest court first.
 */
const [magistrate, appeals, supreme] = COURTS as [Court, Court, Court];
type Court = (typeof COURTS)[number];

let page: PageRecord;
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  // A new record for each test, so toasts and opened screens of an earlier one aren't counted.
  page = recordPage();
});
// The source of chance is shared by the whole module; without this, fixed rolls would leak into
// the next test.
afterEach(() => setChance(Math.random));

/** The next rolls of the dice, from 0 to 1. The last one repeats. */
function roll(...luck: number[]): void {
  // Values are used up until one is left: `roll(0.5, 0)` gives 0.5 once and then 0 for good.
  setChance(() => (luck.length > 1 ? luck.shift()! : luck[0]!));
}

/**
 * `others` is spread last, so it can replace the million in cash. Values in `jail` are laid over a
 * blank record with 20 weeks to serve.
 */
const inmate = (jail: Partial<Jail> = {}, others: Partial<Career> = {}): Career =>
  useCareer(
    career({ jail: { ...blankCareer().jail, active: true, sentence: 20, ...jail }, cash: 1e6, ...others }),
  );

describe('the police', () => {
  // Holds only the fields needed here, hence the cast. The wage of 50,000 makes the bribe 250,000.
  const job = { name: 'Getaway Driver', wage: 50_000, isIllegal: true, risk: 30 } as NonNullable<
    Career['job']
  >;
  // Leaves the dice at 0.99, so a test that needs other luck must roll after calling this, not
  // before.
  const raided = (others: Partial<Career> = {}) => {
    useCareer(career({ job, cash: 250_000, ...others }));
    roll(0.99);
    triggerPoliceEncounter(job);
  };

  // The cash is exactly the bribe, so the limit itself is enough, and a second payment couldn't go
  // unnoticed. The empty transactions show that a bribe isn't booked.
  test('take a bribe of up to five wages, once, and the review follows', () => {
    raided();
    expect(raid.value?.bribe).toBe(250_000);
    attemptBribePolice();
    attemptBribePolice();
    expect([state.cash, state.job, state.jail.active, state.transactions]).toEqual([0, null, false, []]);
    expect(page.opened.map(([screen]) => screen)).toEqual(['dashboard', 'policeRaid', 'tellFate']);
  });

  // One dollar short. The refusal must leave the raid open, so that the player can still choose
  // something else.
  test('stay at the door while the player lacks the money', () => {
    raided({ cash: 249_999 });
    expect(attemptBribePolice).toThrow(Refusal);
    expect([state.cash, raid.value === null]).toEqual([249_999, false]);
  });

  // A roll of 0.51 gets away and 0.5 is caught, so the limit itself belongs to the police. Being
  // caught this way leaves health at 80, where surrender leaves 100.
  test('lose one runner in two, and hurt the other', () => {
    raided({ energy: 30, settings: { ...career().settings, mogulInfiniteEnergy: false } });
    roll(0.51);
    attemptEscapePolice();
    expect([state.energy, state.job, state.jail.active]).toEqual([0, null, false]);
    raided();
    roll(0.5);
    attemptEscapePolice();
    expect(state).toMatchObject({ job: null, jail: { active: true, health: 80 } });
  });

  // A review is stored before the run, so that its removal can be seen. The card must then offer
  // the career itself as the way on, not the review.
  test('leave no review behind for a runner, who goes straight on', () => {
    raided({ energy: 30 });
    keepUnread({ week: state.week, date: state.date, netWorth: 0, events: [], top: null } as never);
    roll(0.51);
    attemptEscapePolice();
    expect(state.unfinished.weekReview ?? []).toEqual([]);
    const [, card] = page.opened.at(-1) as unknown as [string, News];
    expect(wayOn(card)[0]).toBe('Continue Career');
  });

  // The two rolls are the ends of what the dice can give: 0, and just under 1. They fix the ranges
  // at 10 to 49 weeks and 20,000,000 to 49,999,999 of bail. The negative buzz checks that it ends
  // at 0.
  test.each([
    [0, 10, 20_000_000],
    [1 - 1e-12, 49, 49_999_999],
  ])('hand over who surrenders (luck %d)', (luck, sentence, bail) => {
    raided({ buzz: -3 });
    roll(luck);
    surrenderToPolice();
    expect(state).toMatchObject({
      job: null,
      buzz: 0,
      jail: { active: true, sentence, bail, health: 100, history: ['Arrested for Getaway Driver.'] },
    });
  });
});

describe('a week inside', () => {
  // A roll of 0.5 brings no event, so this is the plain cost of a week: 5 health and one week of
  // the sentence. Fans and cash must stay as they were.
  test('moves only the calendar, the sentence and the health', () => {
    const date = new Date(2030, 0, 22, 12);
    inmate({}, { week: 4, date, fans: 900, cash: 7 });
    roll(0.5);
    advanceJailTime();
    expect(state).toMatchObject({ week: 5, fans: 900, cash: 7, jail: { sentence: 19, health: 95 } });
    expect(state.date.getDate()).toBe(29);
  });

  // Each change includes the ordinary week. The ambush costs 20 health on top of 5, giving 75.
  // Respect takes off a second week, 20 to 18. A found shiv adds two weeks while one is served, so
  // 20 becomes 21, and both shivs are gone.
  test.each<[what: string, jail: Partial<Jail>, luck: number, then: Partial<Jail>]>([
    ['an ambush', { rep: 29 }, 0.149, { health: 75, sentence: 19 }],
    ['respect', { rep: 71 }, 0.149, { health: 95, sentence: 18 }],
    ['a found shiv', { rep: 50, shivs: 2 }, 0.049, { shivs: 0, sentence: 21 }],
    ['nothing', { rep: 50, shivs: 2 }, 0.05, { shivs: 2, sentence: 19 }],
  ])('may bring %s', (_what, jail, luck, then) => {
    inmate(jail);
    roll(luck);
    advanceJailTime();
    expect(state.jail).toMatchObject(then);
  });

  // The order of the notices matters: events of the week come first and the result of the inmate's
  // own action last. In the riot the first roll, 0.5, loses it, and the second, 0, brings the kind
  // guards.
  test.each<[what: string, jail: Partial<Jail>, luck: number[], begins: () => void, notices: string[]]>([
    [
      'a quiet week with an ambush',
      { rep: 20 },
      [0],
      () => advanceJailTime(),
      ['Ambushed!: Jumped in your sleep. -20 HP'],
    ],
    [
      'a workout with an ambush',
      { rep: 20 },
      [0],
      () => jailAction('workout'),
      ['Ambushed!: Jumped in your sleep. -20 HP', 'Hit the weights: Hit the weights. +15 Health.'],
    ],
    [
      'a lost riot with kind guards',
      { rep: 80 },
      [0.5, 0],
      () => jailAction('riot'),
      [
        'Respect: Guards knocked a week off your sentence.',
        'Riot quelled by SWAT: Riot quelled by SWAT. +20 Weeks, -40 Health.',
      ],
    ],
  ])('tells all of %s, and last what the inmate did', (_what, jail, luck, begins, notices) => {
    inmate(jail);
    roll(...luck);
    begins();
    expect(page.toasts.map(({ title, message }) => `${title}: ${message}`)).toEqual(notices);
  });

  // At 5 health `mournInmate` does nothing yet; the week then takes the last 5. The dice change
  // before the dead career is opened again, and still the graveyard must hold a single entry for
  // Ida with the first cause.
  test('stays the last one of somebody who died inside, also when their career is opened again', () => {
    inmate({ health: 5 }, { name: 'Ida' });
    roll(0.5);
    mournInmate();
    expect(mourned.value).toBeNull();
    advanceJailTime();
    const [{ cause }] = graveyard() as [PastLife];
    const dead = { ...state };
    useCareer(career());
    useCareer(dead);
    roll(0);
    mournInmate();
    expect(mourned.value?.name).toBe('Ida');
    expect(graveyard().filter(({ name }) => name === 'Ida')).toMatchObject([{ cause }]);
  });

  // The week costs 5 health, so 6 leaves 1 and the inmate goes free, without a toast for the quiet
  // week. With 5 nothing is left, and death comes before release although the sentence is over
  // too.
  test('ends the sentence with the last one, or the life if it is too much', () => {
    inmate({ sentence: 1, health: 6 });
    roll(0.5);
    advanceJailTime('Served a quiet week.');
    expect(state.jail).toMatchObject({ active: false, sentence: 0, health: 1 });
    expect(page.toasts).toEqual([]);
    inmate({ sentence: 1, health: 5 });
    advanceJailTime();
    expect([state.jail.active, mourned.value?.name]).toEqual([true, state.name]);
  });

  // The card of the escape is kept as unread until its way on is taken. Only that call starts what
  // was waiting and clears the card.
  test('of freedom begins with what waited outside', () => {
    const begins = vi.fn();
    onSummaryClosed.set([['an award night', begins]]);
    inmate({ rep: 50 });
    roll(0);
    jailAction('riot');
    const [, card] = page.opened.at(-1) as unknown as [string, News];
    expect(state.unreadCards).toHaveLength(1);
    wayOn(card)[1]();
    expect(begins).toHaveBeenCalledOnce();
    expect(state.unreadCards).toEqual([]);
  });

  // Changes include the week's 5 health: a workout gives 60 + 15 - 5 = 70. A fight is won at 0.499
  // and lost at 0.5, but one shiv wins it even at 0.899 and is used up. A lost riot makes 20 weeks
  // into 20 + 20 - 1 = 39.
  test.each<[action: YardAction, jail: Partial<Jail>, luck: number, then: Partial<Jail>]>([
    ['workout', { health: 60 }, 0.5, { health: 70, rep: 22 }],
    ['work', { health: 60 }, 0.5, { health: 50 }],
    ['fight', { rep: 40 }, 0.499, { rep: 60, health: 95 }],
    ['fight', { rep: 40 }, 0.5, { rep: 30, health: 65 }],
    ['fight', { rep: 40, shivs: 1 }, 0.899, { rep: 60, shivs: 0 }],
    ['riot', { rep: 50 }, 0.5, { sentence: 39, health: 55 }],
  ])('can be filled with a %s', (action, jail, luck, then) => {
    inmate(jail);
    roll(luck);
    jailAction(action);
    expect(state.jail).toMatchObject(then);
  });

  // The first riot sets the inmate free, so `active` is set back by hand before the second.
  test('every riot that succeeds brings 10,000 buzz and takes no week', () => {
    const { week } = inmate({ rep: 50 }, { buzz: 100 });
    roll(0.39);
    jailAction('riot');
    expect(state).toMatchObject({ week, buzz: 10_100, jail: { active: false } });
    state.jail.active = true;
    jailAction('riot');
    expect(state.buzz).toBe(20_100);
  });
});

describe('the courts', () => {
  // Filing with the second court first costs nothing. The magistrate's chance is 40 + 10 = 50, so
  // 49.9 wins and takes a quarter off 40 weeks. The appeals court has 25 + 10 = 35, and a roll of
  // exactly 35 loses. Its two fees of 25,000 bring the cash from 995,000 to 945,000.
  test('hear an inmate in order, again and again, and keep their fees', () => {
    inmate({ sentence: 40 });
    fileAppeal(appeals);
    expect(state.cash).toBe(1e6);
    fileAppeal(magistrate);
    roll(0.499);
    resolveAppeal(magistrate, 'remorse');
    expect([state.cash, state.jail.sentence]).toEqual([995_000, 30]);
    expect(COURTS.map((court) => stageOf(court, state.jail))).toEqual(['CLEARED', 'READY', 'LOCKED']);
    roll(0.35);
    for (let time = 0; time < 2; time++) {
      fileAppeal(appeals);
      expect(resolveAppeal(appeals, 'remorse')?.title).toContain('Denied');
    }
    expect([state.cash, state.jail.sentence]).toEqual([945_000, 30]);
  });

  // The second filing finds the hearing already open and returns before paying.
  test('wait for an inmate whose game was closed during the hearing, without another fee', () => {
    inmate();
    fileAppeal(magistrate);
    fileAppeal(magistrate);
    expect(state.cash).toBe(995_000);
  });

  // The chance is 10 + 10 = 20 percent, so a roll of 10 wins.
  test('pardon whoever wins the last one', () => {
    inmate({ appealsLevel: 2 });
    roll(0.1);
    resolveAppeal(supreme, 'remorse');
    expect(state.jail).toMatchObject({ active: false, sentence: 0 });
  });

  // The second hiring of the same lawyer is free. The magistrate then gives 40 + 45 + 10 = 95. The
  // public defender can be taken even in debt. A bribe at the supreme court is 10 - 40 = -30, and
  // 10 + 30 = 40 once the net worth is above ten million.
  test('listen to lawyers, and to money where there is a lot', () => {
    inmate({}, { cash: 600_000 });
    hireLawyer('elite');
    hireLawyer('elite');
    expect(state.cash).toBe(100_000);
    expect(chanceInCourt(magistrate, 'remorse')).toBe(95);
    state.cash = -5;
    hireLawyer('public');
    expect([state.cash, chanceInCourt(supreme, 'bribe')]).toEqual([-5, -30]);
    state.netWorth = 10_000_001;
    expect(chanceInCourt(supreme, 'bribe')).toBe(40);
  });
});

// The two purchases cost 1,000 together and aren't booked as transactions. The second can't lift
// health above 100.
test('ramen is sold to anybody, and never makes healthier than healthy', () => {
  const [ramen] = CONTRABAND;
  inmate({ health: 90 });
  const { cash } = state;
  buyContraband(ramen!);
  buyContraband(ramen!);
  expect([state.jail.health, state.cash, state.transactions]).toEqual([100, cash - 1_000, []]);
});

// With the same dice and vocals, quality rises from 40 to 85 through the equipment alone, and a
// fourth song fits into the week. New songs stand first. The empty objects only make sure that
// there are exactly four.
test('a cell song is as good as the equipment, which also limits the songs of a week', () => {
  inmate({}, { buzz: 0, week: 9, skills: { ...career().skills, vocals: 100 } });
  roll(0.99);
  expect(() => recordJailSong('  ')).toThrow(Refusal);
  for (const title of ['Free Me', 'Still Here', 'One More']) recordJailSong(title);
  expect(() => recordJailSong('Too Many')).toThrow('You can only record 3 tracks this week');
  for (const id of ['phone2', 'phone2', 'phone3']) buyContraband(CONTRABAND.find((item) => item.id === id)!);
  recordJailSong('Studio Air');
  expect(state.songs).toMatchObject([
    { title: 'Studio Air', quality: 85, isJailTrack: true, status: 'unreleased' },
    { title: 'One More', quality: 40, type: 'original', producer: 'Cell Block Acoustics' },
    {},
    {},
  ]);
  expect([state.buzz, state.cash]).toEqual([80, 880_000]);
});
