/*
 * Checks the rules of the player's own label against worked numbers: its weekly money, contracts,
 * staff, desk, releases and the way an old save is completed. Most tests build a career with
 * `owner`, fix the luck where a result depends on it, call one action and compare the label or the
 * state afterwards. The label lives in the shared state, so a test has to set up its career before
 * it calls anything that reads from there.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import {
  type LabelRelease,
  type OwnedLabel,
  ownLabelDefaults,
  type RosterArtist,
  type ShortlistProspect,
} from '../../core/record/own-label';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { MASTER_GENRES } from '../../data/genres';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { FAKE_ARTISTS, foundArtistPool, resetArtistPool } from '../../world/artists/pool';
import { npcReachTier } from '../../world/artists/reach-tier';
import { lblTermLabel } from './contracts';
import { lblRunAutonomy } from './delegation';
import { lblEnsure } from './ensure';
import { confirmFoundLabel, type Foundation, newFoundation } from './found';
import { lblQueueDecision, lblResolve } from './inbox';
import { lblRoyaltyWeek, lblWeeklyLedger } from './money';
import { _lblStmt, lblMoney, lblNum } from './money-text';
import { lblArtistsForSoundify, lblUniqueMonthlyListeners } from './pages';
import { lblRushProject, lblStartProject } from './projects';
import { lblDebutFor, playRelease, putOut } from './releases';
import { lblInvest, lblRenewContract } from './roster';
import { freshScoutList, lblSignFromShortlist } from './scouting';
import { lblConfirmDissolve, lblDoWithdraw } from './settings';
import { _lblMakeStaff, lblConfirmFire, lblScoutStaff, slotOf } from './staff';
import { lblLevelOf, lblPointsAvailable, lblTier } from './standing';
import { processLabelEconomics } from './week';

// The artist pool and the charts outlive a test. Without this, a pool founded with a single name
// or a song left in the charts would change the tests that follow.
beforeEach(() => {
  resetArtistPool();
  CHART_DATA.songs = [];
});
afterEach(() => setChance(Math.random));

/**
 * Every draw gives the same value, so a test can force an outcome: a low value makes the extension
 * below succeed, and 0.99 makes an offer fail.
 */
const luck = (value: number) => setChance(() => value);

/** A career with a label. */
function owner(fields: Partial<OwnedLabel> = {}, others: Parameters<typeof career>[0] = {}): OwnedLabel {
  // Week 100 is the base for the dates in this file, such as contracts that end in week 105 or
  // 152. Fields given for the label replace the defaults whole and aren't merged with them.
  useCareer(
    career({
      name: 'Ida',
      week: 100,
      ...others,
      ownedLabel: { ...ownLabelDefaults(), name: 'Undertow', ...fields },
    }),
  );
  // Returns the label that is in the state, so what an action changes there can be read from this
  // object.
  return lblEnsure()!;
}

/**
 * The cast lets a test leave out fields that it doesn't use. `release` below carries the same
 * artist name, because royalties are matched to the roster by name.
 */
const artist = (fields: Partial<RosterArtist> = {}): RosterArtist =>
  ({
    name: 'Silt',
    img: '',
    genre: 'Pop',
    talent: 60,
    split: 20,
    advance: 0,
    recouped: 0,
    mood: 70,
    signedWeek: 90,
    ...fields,
  }) as RosterArtist;

const release = (fields: Partial<LabelRelease> = {}): LabelRelease =>
  ({
    id: 'p1',
    title: 'Low Tide',
    artistName: 'Silt',
    format: 'single',
    formatName: 'Single',
    tracks: 1,
    quality: 60,
    week: 99,
    debutStreams: 100_000,
    weeklyStreams: 100_000,
    trackList: [],
    ...fields,
  }) as LabelRelease;

const card = { icon: '', color: '', title: '', blurb: '' };

const prospect: ShortlistProspect = {
  name: 'Reef',
  talent: 50,
  buzz: 1_000,
  genre: 'Pop',
  img: '',
  advance: 1,
  split: 18,
  years: 3,
  interest: 20,
};

// 50M streams bring $200,000, and Silt's 20% of that is $40,000. Silt owes $500,000, so the label
// keeps all of it and pays out nothing.
test('a week adds up from the streams to the bank', () => {
  const label = owner({
    roster: [artist({ advance: 500_000 }), artist({ name: 'Reef' })],
    releases: [release({ debutStreams: 60_000_000, weeklyStreams: 50_000_000 })],
  });
  label.upgrades.marketing = 2;
  slotOf(label, 'finance').hired = { ..._lblMakeStaff('finance', 50), salary: 10_000 };
  const ledger = lblWeeklyLedger(label);
  expect(ledger).toMatchObject({
    gross: 200_000,
    contractualRoy: 40_000,
    recoup: 40_000,
    roy: 0,
    share: 200_000,
  });
  // A finance skill of 50 saves 25% of the overhead, so 2 × 2,500 becomes 3,750. It saves 17.5% of
  // the marketing, so 2 × 1,200 becomes 1,980. With 10,000 in wages that leaves a profit of
  // 184,270.
  expect(ledger).toMatchObject({ over: 3_750, mkt: 1_980, pay: 10_000, tax: Math.floor(184_270 * 0.17) });
  expect(ledger.net).toBe(184_270 - ledger.tax);
  // Reading the ledger must not pay back any of the advance, or opening a screen would change the
  // debt.
  expect(label.roster[0]!.recouped).toBe(0);
});

test('whoever has paid the advance back leaves, and is paid for their records for good', () => {
  const label = owner({
    roster: [artist({ advance: 1_000, recouped: 200, split: 30 })],
    releases: [release({ weeklyStreams: 5_000_000 })],
  });
  // 5M streams bring $20,000, of which 30% is $6,000. The $800 still owed is withheld and $5,200
  // is paid out. With `false` nobody leaves yet; the label's own week below does that.
  expect(lblRoyaltyWeek(label, false)).toMatchObject({ recoup: 800, roy: 5_200, departures: [] });
  luck(0.5);
  processLabelEconomics();
  expect(label.roster).toEqual([]);
  // The release had no split of its own. It has to get the artist's 30 when they leave, because
  // royalties for someone off the roster are read from the release and would otherwise fall back
  // to 20.
  expect(label.releases[0]!.artistSplit).toBe(30);
  expect(lblRoyaltyWeek(label, true).recoup).toBe(0);
  expect(label.feed.map(({ title }) => title)).toContain('Silt completed their deal');
});

test.each([
  [0, 'Expired'],
  [1, '1 wk'],
  [51, '51 wks'],
  [52, '1 yr'],
  [53, '1 yr 1w'],
  [104, '2 yrs'],
])('a contract with %d weeks left: %s', (weeks, text) => {
  owner();
  // The career is in week 100, so the end week is 100 plus the weeks that are left.
  expect(lblTermLabel({ contractEndWeek: 100 + weeks })).toBe(text);
});

test('levels and tiers begin exactly at their mark', () => {
  expect([239, 240, 1e6].map(lblLevelOf)).toEqual([1, 2, 60]);
  expect([11.9, 12, 100].map((reputation) => lblTier(reputation).name)).toEqual([
    'Underground',
    'Boutique',
    'Empire',
  ]);
  expect(lblPointsAvailable(owner({ xp: 240, pointsSpent: 6 }))).toBe(0);
});

// Listeners are 4.2 times the week's streams: 923,730 gives 3,879,666. The stored `monthly` and
// `listeners` are set to other values on purpose, to show that they aren't used here.
test("the label's pages work out listeners from the streams of the week", () => {
  const roster = [artist({ weeklyStreams: 923_730, monthly: 1_108_476 })];
  const label = owner({ roster }, { listeners: 500_000, songs: [song({ weeklyStreams: 1_000_000 })] });
  const listeners = () => lblArtistsForSoundify(label).map(({ name, monthly }) => [name, monthly]);
  expect(listeners()).toEqual([
    ['Ida', 4_200_000],
    ['Silt', 3_879_666],
  ]);
  // Hiding the player's own music takes Ida off the list and leaves Silt.
  label.showOwnMusic = false;
  expect(listeners()).toHaveLength(1);
});

test('listeners whom artists share count once', () => {
  const monthly = [100_000, 80_000, 50_000, 20_000, 10_000];
  const label = owner({ roster: monthly.map((each, place) => artist({ name: `A${place}`, monthly: each })) });
  // The fifth artist adds 0.012 to everyone's overlap. The first therefore loses 13.2% and counts
  // 86,800, the second loses 17.7% and counts 65,840, and so on down to 6,880.
  expect(lblUniqueMonthlyListeners(label)).toBe(Math.floor(86_800 + 65_840 + 38_900 + 14_660 + 6_880));
  // An artist alone loses just the basic 12%, as there is no crowd.
  expect(lblUniqueMonthlyListeners({ roster: label.roster.slice(0, 1) })).toBe(88_000);
});

// Staff in an old save can be a bare level or an object with one. Level 2 for `scout` becomes a
// head of A&R with a skill of 54, while a department without an old level stays empty.
test('a label of an old game is completed once', () => {
  useCareer(
    career({
      week: 40,
      ownedLabel: {
        name: 'Undertow',
        bank: 5,
        staff: { scout: 2, plugger: 0, marketing: { level: 10 } },
        roster: [{ name: 'Silt', signedWeek: 1 }],
      } as never,
    }),
  );
  const label = lblEnsure()!;
  expect(label.depts.anr!.hired).toMatchObject({ skill: 54, exp: 10 });
  expect(label.depts.promo!.hired).toMatchObject({ skill: 99, exp: 34 });
  expect(label.depts.dist!.hired).toBeNull();
  expect(label).toMatchObject({ bank: 5, reputation: 10, schema: 4, colorHex: '#a78bfa', inbox: [] });
  expect(label).not.toHaveProperty('staff');
  // Silt signed in week 1 and it is week 40. The contract that is filled in must not run out
  // within the next few weeks.
  expect(label.roster[0]!.contractEndWeek).toBeGreaterThanOrEqual(52);
  // Completing a label again must change nothing, not even the order of its fields, since the two
  // texts are compared.
  const once = JSON.stringify(label);
  expect(JSON.stringify(lblEnsure())).toBe(once);
});

// Each row spoils a plan that would otherwise just pass: level 5, and a deposit of exactly the
// $20M left after the fee. The row with too large a deposit has no name either, which fixes the
// order of the checks: money comes before the name.
test.each<[string, Partial<Foundation>, Partial<typeof state>, string]>([
  ['at a lower level', {}, { careerLevel: 4 }, 'Career Level 6 required.'],
  ['without the fee', {}, { cash: 99_999_999 }, 'You need $100M to found a label.'],
  [
    'with too much for the bank',
    { name: '', deposit: 21_000_000 },
    {},
    'Seed capital exceeds your remaining cash.',
  ],
  ['without a name', { name: ' U ' }, {}, 'Give your label a name first.'],
])('no label is founded %s', (_when, plan, fields, message) => {
  useCareer(career({ careerLevel: 5, cash: 120_000_000, ...fields }));
  const { cash } = state;
  expect(() =>
    confirmFoundLabel({ ...newFoundation(), name: 'Undertow', deposit: 20_000_000, ...plan }),
  ).toThrow(message);
  // A refusal has to come before the payment, so the cash is untouched.
  expect(state.cash).toBe(cash);
});

test('founding moves the seed into the bank, and dissolving brings it back', () => {
  useCareer(career({ careerLevel: 5, cash: 125_400_000 }));
  confirmFoundLabel({ ...newFoundation(), name: ' Undertow ' });
  expect(state.ownedLabel).toMatchObject({
    name: 'Undertow',
    bank: 5_000_000,
    automation: { autoApprove: true },
  });
  // $125.4M less the $100M fee and the $5M seed leaves $20.4M, with no transaction on record.
  expect([state.cash, state.transactions.length]).toEqual([20_400_000, 0]);
  // Asks for far more than the bank holds and gets the $5M that is there.
  lblDoWithdraw(state.ownedLabel!, 1e9);
  expect(state.cash).toBe(25_400_000);
  // The player doesn't pay the label's debts: dissolving it $2M below zero leaves their cash as it
  // was.
  state.ownedLabel!.bank = -2_000_000;
  lblConfirmDissolve(state.ownedLabel!);
  expect([state.cash, state.ownedLabel]).toEqual([25_400_000, null]);
});

test('a second tap in a row pays for nothing', () => {
  const label = owner({ bank: 10_000_000, roster: [artist({ weeklyStreams: 1_000 })] });
  lblScoutStaff(label, 'anr', undefined);
  const { bank } = label;
  // The first call has already brought candidates for this department, so the second must not
  // charge for a new search.
  lblScoutStaff(label, 'anr', undefined);
  expect(label.bank).toBe(bank);
  // A campaign can be paid as often as the bank allows.
  for (let times = 0; times < 2; times++) lblInvest(label, 'Silt');
  // Each campaign costs $250,000 and lifts the mood by 12, here from 70 to 94.
  expect(label.bank).toBe(bank - 500_000);
  expect(label.roster[0]!.mood).toBe(94);
  expect(label.roster[0]!.weeklyStreams).toBeGreaterThan(1_300);
});

test('a card about an artist who has gone costs nothing', () => {
  const label = owner({ bank: 10_000_000 });
  const { id } = lblQueueDecision({
    kind: 'poach',
    artist: 'Silt',
    fee: 500_000,
    icon: '',
    color: '',
    title: '',
    blurb: '',
  });
  lblResolve(label, id, 'a');
  expect([label.bank, label.inbox]).toEqual([10_000_000, []]);
});

// The bank decides how far the artist's wish is cut down, from album to EP to single. $300,000 is
// just enough for a single, and with a dollar less nothing begins.
test.each([
  [10_000_000, 'album', 3_500_000],
  [1_000_000, 'ep', 900_000],
  [300_000, 'single', 300_000],
  [299_999, undefined, 0],
])('with $%i, an artist who wants to make an album begins with: %s', (bank, format, cost) => {
  const label = owner({ bank, roster: [artist({ workEthic: 60, perfectionism: 0 })] });
  state.week += 2;
  luck(0.95);
  lblRunAutonomy(label);
  expect([label.projects[0]?.format, bank - label.bank]).toEqual([format, cost]);
  // The feed speaks of sessions on hold just when the money didn't stretch to any format.
  expect(label.feed.some(({ title }) => title === 'Sessions on hold')).toBe(!format);
});

test.each([
  ['signs the best one on the list', 55, 70_000, ['Reef']],
  ['signs nobody if the best one is not keen', 54, 70_000, []],
  ['signs nobody whom the bank cannot pay', 55, 69_999, []],
])('the head of A&R %s', (_what, interest, bank, signed) => {
  const label = owner({ bank });
  slotOf(label, 'anr').hired = _lblMakeStaff('anr', 50);
  Object.assign(label.automation, { autoSign: true, autoRelease: false });
  // Reef has the most talent and is the one the head goes for. Moss is keen and costs a dollar,
  // yet isn't signed instead when Reef falls through. An interest of 55 is enough and 54 is not,
  // and the advance may empty the bank.
  const list = [
    { ...prospect, name: 'Moss', talent: 60, interest: 60 },
    { ...prospect, talent: 90, interest, advance: 70_000 },
  ];
  lblQueueDecision({ kind: 'shortlist', icon: '', color: '', title: '', blurb: '', list });
  lblRunAutonomy(label);
  expect(label.roster.map(({ name }) => name)).toEqual(signed);
});

test('the player hears that their other label found out about the side business', () => {
  const outside = { ...career().label, signed: true, name: 'Rotunda', relationship: 80, trust: 80 };
  // Heat starts so close to 100 that a single week brings the matter out. It then drops to 55, and
  // the relationship with the other label falls by 12.
  const label = owner({ heat: 99.5 }, { label: outside });
  const page = recordPage();
  processLabelEconomics();
  expect([label.heat, state.label.relationship]).toEqual([55, 68]);
  expect(page.toasts.map(({ title }) => title)).toContain('Parent Label Upset');
});

test('a reporter asks no more when the other label is gone', () => {
  const label = owner({ heat: 90 });
  for (const kind of ['heat', 'budget'] as const)
    lblQueueDecision({ kind, icon: '', color: '', title: '', blurb: '' });
  processLabelEconomics();
  // The reporter's card is taken off the desk although heat is still high. The budget card shows
  // that the rest of the desk is left alone.
  expect(label.inbox.map(({ kind }) => kind)).toEqual(['budget']);
});

test('a rushed record suffers', () => {
  // The bank holds exactly the price of a single, so it is empty once the record is begun. Rushing
  // is paid for in quality and in 12 points of mood, not in money.
  const label = owner({ bank: 300_000, roster: [artist({ workEthic: 60, perfectionism: 0 })] });
  luck(0.5);
  lblStartProject(label, 'Silt', 'single');
  expect(() => lblStartProject(label, 'Silt', 'single')).toThrow(Refusal);
  lblRushProject(label, label.projects[0]!.id);
  expect([label.bank, label.projects[0]!.quality, label.roster[0]!.mood]).toEqual([0, 15, 58]);
});

test('a release enters the charts under its own name', () => {
  const label = owner({ roster: [artist()] });
  luck(0.5);
  const project = {
    id: 'p7',
    artistName: 'Silt',
    artistImg: '',
    format: 'ep',
    formatName: 'EP',
    icon: '',
    title: 'Ebb',
    tracks: 4,
    stage: 'ready',
    progress: 100,
    work: 100,
    cover: 'c',
    quality: 70,
  } as const;
  label.projects = [project];
  const { weeklyStreams } = putOut(label, project);
  // `labelRelId` carries the project's id into the charts and ties the song there to the label's
  // release.
  const about = { title: 'Ebb', artist: 'Silt', labelName: 'Undertow', labelRelId: 'p7', weeklyStreams };
  expect(CHART_DATA.songs).toMatchObject([about]);
  // If the charts drop it, it competes again.
  CHART_DATA.songs = [];
  processLabelEconomics();
  expect(CHART_DATA.songs).toHaveLength(1);
  expect(label.projects).toEqual([]);
});

test('severance is paid even by an empty bank', () => {
  const label = owner();
  slotOf(label, 'pr').hired = { ..._lblMakeStaff('pr'), id: 's1', salary: 1_000 };
  lblConfirmFire(label, 'pr', 's1');
  // Severance is four weeks of salary. It may take the bank below zero, unlike the spending on
  // cards, which stops when the money is short.
  expect([label.bank, label.depts.pr!.hired]).toEqual([-4_000, null]);
});

test.each([
  [1_200_000, '$1.20M', '1.20M'],
  [100_000_000, '$100M', '100M'],
  [1_500, '$1.5K', '1.5K'],
  [165_000, '$165K', '165K'],
  [999_999, '$1000K', '1000K'],
  [-1_500, '-$1.5K', '-1500'],
  [0, '$0', '0'],
])('the label writes %d as %s and %s', (n, money, count) => {
  expect([lblMoney(n), lblNum(n)]).toEqual([money, count]);
});

test('a statement is written out, and leaves out the cents of billions', () => {
  expect([79_453, -200_000.4, 2e9].map(_lblStmt)).toEqual(['$79,453.00', '$200,000.00', '$2,000,000,000']);
});

test('a new label opens small, and what an artist pulls adds to its push', () => {
  const label = owner({}, { careerLevel: 5 });
  luck(0.5);
  const world = getLevelCeilings().streamPerSong;
  const debut = lblDebutFor(label, undefined, 60, 'single');
  // The last argument asks for a match to within 50 streams, not to the digit.
  expect(debut).toBeCloseTo(world * 0.00012 * (1.28181 * 1.02) ** 2 * (0.45 + 60 / 55) * 1.025, -2);
  expect(debut).toBeGreaterThan(4_600);
  expect(debut).toBeLessThan(4_800);
  expect(lblDebutFor(label, { weeklyStreams: 1e6 }, 60, 'single')).toBeGreaterThan(20 * debut);
  // Even an absurd following can't lift a debut to 85% of what the world allows per song at this
  // level.
  expect(lblDebutFor(label, { weeklyStreams: 1e15 }, 60, 'single')).toBeLessThan(world * 0.85);
});

test('offers cost nothing when they are refused, and interest stops falling at 5', () => {
  const label = owner({ bank: 10_000_000 });
  const { id, list } = lblQueueDecision({ ...card, kind: 'shortlist', list: [{ ...prospect }] });
  luck(0.99);
  // The first refusal brings the interest from 20 down to 5, and the second leaves it there. The
  // card stays on the desk and no advance is paid.
  for (const interest of [20, 5]) lblSignFromShortlist(label, id, 'Reef', interest);
  expect([list[0]!.interest, label.inbox.length, label.bank]).toEqual([5, 1, 10_000_000]);
});

test.each([
  [29.9, 3],
  [30, 4],
  [90, 6],
])('a head of A&R of skill %d finds %d artists whom nobody has signed', (skill, found) => {
  const known = FAKE_ARTISTS.find((name) => npcReachTier(name) === 'indie')!;
  // The roster has the name in capitals, so whoever is already signed must be recognised whatever
  // the case of the letters.
  const label = owner({ roster: [artist({ name: known.toUpperCase() })] });
  luck(0);
  const list = freshScoutList(label, { skill });
  expect(list).toHaveLength(found);
  for (const { name, genre, advance, talent, buzz } of list) {
    expect(name).not.toBe(known);
    expect(MASTER_GENRES).toContain(genre);
    // A talent of 50 and a buzz of 1,000 would ask for 400,000 + 1,100,000 + 6,000, which is
    // $1,506,000.
    expect(advance).toBe(400_000 + 22_000 * talent + 6 * buzz);
  }
});

test.each([
  ['Kenzie Blocks', 'Pop'],
  ['Efua Sunrise', 'Afro-Pop'],
  ['Tycoon Reese', 'Hip-Hop'],
])('a scout brings %s for %s', (wanted, genre) => {
  // With one name in the pool the list can hold no more than that one, although a skill of 0 would
  // otherwise find more.
  foundArtistPool([wanted]);
  expect(freshScoutList(owner(), { skill: 0 })).toMatchObject([{ name: wanted, genre }]);
});

test('an extension costs what the first advance says, and leaves the advance as it is', () => {
  // The contract ends 52 weeks from now, so talks are allowed. The new term moves the end further
  // away, and the second request below is refused for that reason.
  const silt = artist({ advance: 1_500_000, recouped: 700_000, talent: 70, mood: 60, contractEndWeek: 152 });
  const label = owner({ bank: 1e9, reputation: 30, roster: [silt] });
  luck(0);
  const decision = lblRenewContract(label, 'Silt')!;
  expect(decision).toMatchObject({ fee: 1_650_000, feeB: 3_052_500, odds: 42, oddsB: 76 });
  lblResolve(label, decision.id, 'b');
  expect(label.bank).toBe(1e9 - 3_052_500);
  // Answer 'b' adds 5 to the split. The old advance and what has been paid back stay, so an
  // extension neither clears the debt nor adds to it.
  expect(silt).toMatchObject({ advance: 1_500_000, recouped: 700_000, split: 25, mood: 82, renewals: 1 });
  expect(() => lblRenewContract(label, 'Silt')).toThrow('will not talk terms until the final year');
});

// The two cards fail in different ways. The extension throws before its card is cleared, while the
// rival's offer returns its bad news and is used up. At the end the extension is the one card
// left, and Silt is still on the roster with an unchanged mood.
test('an extension that the bank cannot pay stays on the desk, and an offer that it cannot match is gone', () => {
  const silt = artist({ contractEndWeek: 105, mood: 50 });
  const label = owner({ bank: 100, roster: [silt] });
  const { id } = lblRenewContract(label, 'Silt')!;
  expect(() => lblResolve(label, id, 'a')).toThrow('cannot cover that extension');
  expect(label.inbox).toHaveLength(1);
  const offer = lblQueueDecision({ ...card, kind: 'poach', artist: 'Silt', fee: 500_000 });
  lblResolve(label, offer.id, 'a');
  expect([label.inbox.length, label.bank, silt.mood, label.roster.length]).toEqual([1, 100, 50, 1]);
});

test("a rival's offer on a card from an older career is matched for half the advance", () => {
  const label = owner({ bank: 1_000_000, roster: [artist({ advance: 900_000 })] });
  // The card has no fee, so it is worked out from the artist: half of $900,000 is $450,000, which
  // leaves $550,000.
  lblResolve(label, lblQueueDecision({ ...card, kind: 'poach', artist: 'Silt' }).id, 'a');
  expect([label.bank, label.roster.length]).toEqual([550_000, 1]);
});

test('a single has played as often as its only track', () => {
  const label = owner();
  // The two counts start apart, 700 and 900, so the test fails if the week's plays are merely
  // added to both.
  const single = release({ trackList: [{ title: 'Tide', streams: 700 }], totalStreams: 900 });
  playRelease(label, single);
  expect(single.trackList[0]!.streams).toBe(single.totalStreams);
});

test('half a year before the end the feed says so once, and in the last weeks a card comes', () => {
  // An end in week 127 puts the notice in week 101, with 26 weeks left, and the card in week 119,
  // with 8 left.
  const label = owner({ roster: [artist({ contractYears: 3, contractEndWeek: 127 })] });
  luck(0.99);
  const told: number[] = [];
  for (let week = 101; week <= 119; week++) {
    state.week = week;
    processLabelEconomics();
    // Old entries stay in the feed, so an entry counts just in the week that it was written.
    if (label.feed.some((entry) => entry.week === week && entry.title.endsWith('is running out')))
      told.push(week);
    expect(label.inbox.some(({ kind }) => kind === 'expiry')).toBe(week === 119);
  }
  expect(told).toEqual([101]);
  expect(label.inbox.at(-1)!.body).toContain('comes off a 3-year deal in 8 weeks. Their camp is listening');
});
