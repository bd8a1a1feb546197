import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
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
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { getNPCProfile } from '../../world/artists/profile';
import { rebuildWorldFromPacks, resetChartWorld } from '../../world/charts/build-world';
import { lblRenewQuote, lblTermLabel } from './contracts';
import { lblRunAutonomy } from './delegation';
import { lblEnsure } from './ensure';
import { confirmFoundLabel, type Foundation, newFoundation } from './found';
import { lblQueueDecision, lblResolve } from './inbox';
import { lblUniqueMonthlyListeners } from './listeners';
import { lblRoyaltyWeek, lblWeeklyLedger, statementOf } from './money';
import { lblRushProject, lblStartProject } from './projects';
import { lastingShare, lblDebutFor, putOut } from './releases';
import { lblInvest, lblRenewContract } from './roster';
import { freshScoutList, lblSignFromShortlist, sign } from './scouting';
import { lblConfirmDissolve, lblDoWithdraw } from './settings';
import { _lblMakeStaff, lblConfirmFire, lblScoutStaff, slotOf } from './staff';
import { lblLevelOf, lblMgmt, lblPointsAvailable, lblTier } from './standing';
import { LBL_VIBES } from './tables.data';
import { processLabelEconomics } from './week';

beforeEach(() => {
  CHART_DATA.songs = [];
});
afterEach(() => setChance(Math.random));

const luck = (value: number) => setChance(() => value);

/** A career with a label. */
function owner(fields: Partial<OwnedLabel> = {}, others: Parameters<typeof career>[0] = {}): OwnedLabel {
  useCareer(
    career({
      name: 'Ida',
      week: 100,
      ...others,
      ownedLabel: { ...ownLabelDefaults(), name: 'Undertow', ...fields },
    }),
  );
  return lblEnsure()!;
}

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
  expect(ledger).toMatchObject({ over: 3_750, mkt: 1_980, pay: 10_000, tax: Math.floor(184_270 * 0.17) });
  expect(ledger.net).toBe(184_270 - ledger.tax);
  expect(label.roster[0]!.recouped).toBe(0);
});

test('whoever has paid the advance back leaves, and is paid for their records for good', () => {
  const label = owner({
    roster: [artist({ advance: 1_000, recouped: 200, split: 30 })],
    releases: [release({ weeklyStreams: 5_000_000 })],
  });
  expect(lblRoyaltyWeek(label, false)).toMatchObject({ recoup: 800, roy: 5_200, departures: [] });
  luck(0.5);
  processLabelEconomics();
  expect(label.roster).toEqual([]);
  expect(label.releases[0]!.artistSplit).toBe(30);
  expect(lblRoyaltyWeek(label, true).recoup).toBe(0);
  expect(label.feed.map(({ title }) => title)).toContain('Silt completed their deal');
});

test.each([
  [0, 'Expired'],
  [1, '1 week'],
  [51, '51 weeks'],
  [52, '1 yr'],
  [53, '1 yr 1w'],
  [104, '2 yrs'],
])('a contract with %d weeks left: %s', (weeks, text) => {
  owner();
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

test('listeners whom artists share count once', () => {
  const monthly = [100_000, 80_000, 50_000, 20_000, 10_000];
  const label = owner({ roster: monthly.map((each, place) => artist({ name: `A${place}`, monthly: each })) });
  expect(lblUniqueMonthlyListeners(label)).toBe(Math.floor(86_800 + 65_840 + 38_900 + 14_660 + 6_880));
  expect(lblUniqueMonthlyListeners({ roster: label.roster.slice(0, 1) })).toBe(100_000);
});

test('each artist has listeners of their own, as far as the label is known', () => {
  const label = owner({}, { careerLevel: 12 });
  luck(0.5);
  const pushed = (names: string, reputation: number) =>
    names.length * lblDebutFor({ ...label, reputation }, undefined, 60, 'single', [...names]);
  expect(pushed('abcd', 100)).toBeGreaterThan(pushed('ab', 100));
  expect(pushed('abcd', 0)).toBeCloseTo(pushed('ab', 0), -1);
  // More records of one artist only share what the first would have had.
  expect(pushed('aaaa', 100)).toBeCloseTo(pushed('a', 100), -1);
});

test('a label of an old game is completed once', () => {
  useCareer(
    career({
      week: 40,
      ownedLabel: {
        name: 'Undertow',
        bank: 5,
        staff: { scout: 2, plugger: 0, marketing: { level: 10 } },
      } as never,
    }),
  );
  const label = lblEnsure()!;
  expect(label.depts.anr!.hired).toMatchObject({ skill: 54, exp: 10 });
  expect(label.depts.promo!.hired).toMatchObject({ skill: 99, exp: 34 });
  expect(label.depts.dist!.hired).toBeNull();
  expect(label).toMatchObject({ bank: 5, reputation: 10, schema: 4, colorHex: '#a78bfa', inbox: [] });
  expect(label).not.toHaveProperty('staff');
  const once = JSON.stringify(label);
  expect(JSON.stringify(lblEnsure())).toBe(once);
});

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
  ['twice', {}, { ownedLabel: ownLabelDefaults() }, 'You already have a label.'],
])('no label is founded %s', (_when, plan, fields, message) => {
  useCareer(career({ careerLevel: 5, cash: 120_000_000, ...fields }));
  const { cash } = state;
  expect(() =>
    confirmFoundLabel({ ...newFoundation(), name: 'Undertow', deposit: 20_000_000, ...plan }),
  ).toThrow(message);
  expect(state.cash).toBe(cash);
});

test('founding moves the seed into the bank, and dissolving brings it back', () => {
  useCareer(career({ careerLevel: 5, cash: 125_400_000 }));
  confirmFoundLabel({ ...newFoundation(), name: ' Undertow ' });
  expect(state.ownedLabel).toMatchObject({
    name: 'Undertow',
    bank: 20_000_000,
    automation: { autoApprove: false },
  });
  expect(state.cash).toBe(5_400_000);
  lblDoWithdraw(state.ownedLabel!, 1e9);
  expect(state.cash).toBe(25_400_000);
  state.ownedLabel!.bank = -2_000_000;
  lblConfirmDissolve(state.ownedLabel!);
  expect([state.cash, state.ownedLabel]).toEqual([25_400_000, null]);
});

test('a second tap in a row pays for nothing', () => {
  const label = owner({ bank: 10_000_000, roster: [artist({ weeklyStreams: 1_000 })] });
  lblScoutStaff(label, 'anr', undefined);
  const { bank } = label;
  lblScoutStaff(label, 'anr', undefined);
  lblInvest(label, 'Silt');
  expect(() => lblInvest(label, 'Silt')).toThrow(Refusal);
  expect(label.bank).toBe(bank - 250_000);
  expect(label.roster[0]!.mood).toBe(82);
  expect(label.roster[0]!.weeklyStreams).toBeGreaterThan(1_100);
});

test('an artist who refuses again and again leaves the list, and offers get no better', () => {
  const label = owner({ bank: 10_000_000 });
  const { id } = lblQueueDecision({
    kind: 'shortlist',
    icon: '',
    color: '',
    title: '',
    blurb: '',
    list: [prospect],
  });
  luck(0.99);
  for (const interest of [20, 5]) lblSignFromShortlist(label, id, 'Reef', interest);
  expect([label.inbox, label.roster, label.bank]).toEqual([[], [], 10_000_000]);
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

test('leaving talks open costs neither the artist nor money, and teaches nothing', () => {
  const label = owner({ roster: [artist({ advance: 1_000_000, recouped: 800_000, contractEndWeek: 180 })] });
  const { id } = lblRenewContract(label, 'Silt')!;
  lblResolve(label, id, 'c');
  expect([label.inbox, label.roster.length, lblMgmt()]).toEqual([[], 1, 10]);
  state.week = 175;
  lblResolve(label, lblRenewContract(label, 'Silt')!.id, 'c');
  expect(label.roster).toEqual([]);
});

test('an artist who stays again and again asks for the same each time', () => {
  const silt = artist({ advance: 1_500_000, talent: 70, mood: 100 });
  const label = owner({ bank: 1e9, reputation: 30, roster: [silt] });
  luck(0);
  const fees = [1, 2, 3, 4].map(() => {
    silt.recouped = silt.advance * 0.8;
    const { id, fee } = lblRenewContract(label, 'Silt')!;
    lblResolve(label, id, 'b');
    return fee;
  });
  expect(fees).toEqual([1_650_000, 1_650_000, 1_650_000, 1_650_000]);
});

test('rivals come once a year, and what keeps an artist is earned back', () => {
  const silt = artist({ advance: 1_000_000, recouped: 400_000, legacyStreams: 9e9, signedWeek: 100 });
  const label = owner({ bank: 10_000_000, roster: [silt] });
  const weekOfLuck = () => {
    state.week += 1;
    luck(0.1);
    processLabelEconomics();
    return label.inbox.find(({ kind }) => kind === 'poach');
  };
  const offer = weekOfLuck()!;
  lblResolve(label, offer.id, 'a');
  expect(silt).toMatchObject({ advance: 1_100_000, recouped: 0 });
  expect(weekOfLuck()).toBeUndefined();
});

test('the scouts find an artist in the genre of the label, and every artist plays what the world knows them for', () => {
  for (const genre of ['Jazz', 'Afrobeats']) {
    const found = freshScoutList(owner({ genre }), { skill: 50 });
    expect(found.map((artist) => artist.genre)).toContain(genre);
    for (const { name, genre: plays } of found) expect(plays).toBe(getNPCProfile(name).genre);
  }
});

test('in the industry of a career, scouts find artists of every genre, and always the same people', () => {
  const label = owner({ bank: 10_000_000 });
  rebuildWorldFromPacks();
  const talents = new Map<string, number>();
  for (const genre of ['Hip-Hop', 'R&B', 'Latin', 'Drill']) {
    label.genre = genre;
    for (let week = 0; week < 10; week++) {
      const found = freshScoutList(label, { skill: 50 });
      expect(found.filter((artist) => artist.genre === genre).length).toBeGreaterThan(1);
      for (const { name, talent } of found) expect(talents.get(name) ?? talent).toBe(talent);
      for (const { name, talent } of found) talents.set(name, talent);
    }
  }
  const stranger = [...talents.keys()].find((name) => !FAKE_ARTISTS.includes(name))!;
  sign(label, { ...prospect, name: stranger }, {});
  expect(CHART_DATA.artists.map(({ name }) => name)).toContain(stranger);
  resetChartWorld();
});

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
  const label = owner({ heat: 99.5 }, { label: outside });
  const page = recordPage();
  processLabelEconomics();
  expect([label.heat, state.label.relationship]).toEqual([55, 68]);
  expect(page.toasts.map(({ title }) => title)).toContain('Parent Label Upset');
});

test('a philosophy keeps what it promises', () => {
  const under = (vibe: string) => {
    const label = owner({ vibe });
    luck(0.5);
    return {
      advance: freshScoutList(label, { skill: 50 })[0]!.advance,
      stays: lblRenewQuote(artist(), label).standardOdds,
      reach: lastingShare(label, 4),
    };
  };
  const [underground, commercial, prestige, hits] = LBL_VIBES.map(({ id }) => under(id));
  // Cheap deals and loyal artists; fast streams, expensive advances and a fickle roster.
  expect(underground!.advance).toBeLessThan(prestige!.advance);
  expect(underground!.stays).toBeGreaterThan(prestige!.stays);
  expect(commercial!.advance).toBeGreaterThan(prestige!.advance);
  expect(commercial!.stays).toBeLessThan(prestige!.stays);
  expect(commercial!.reach).toBeGreaterThan(underground!.reach);
  // Maximum revenue, and revenue that lags.
  expect(hits!.reach).toBeGreaterThan(commercial!.reach);
  expect(prestige!.reach).toBeLessThan(underground!.reach);
});

test('a rushed record suffers', () => {
  const label = owner({ bank: 300_000, roster: [artist({ workEthic: 60, perfectionism: 0 })] });
  luck(0.5);
  lblStartProject(label, 'Silt', 'single');
  expect(() => lblStartProject(label, 'Silt', 'single')).toThrow(Refusal);
  lblRushProject(label, label.projects[0]!.id);
  expect([label.bank, label.projects[0]!.quality, label.roster[0]!.mood]).toEqual([0, 15, 58]);
});

test('a release enters the charts under its own name and leaves them with the label', () => {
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
  const { trackList, weeklyStreams } = putOut(label, project);
  const [entry] = CHART_DATA.songs;
  expect(entry).toMatchObject({
    title: trackList[0]!.title,
    artist: 'Silt',
    labelName: 'Undertow',
    labelRelId: 'p7',
  });
  expect(entry!.weeklyStreams).toBeLessThan(weeklyStreams);
  expect(label.projects).toEqual([]);
});

test('severance is paid even by an empty bank', () => {
  const label = owner();
  slotOf(label, 'pr').hired = { ..._lblMakeStaff('pr'), id: 's1', salary: 1_000 };
  lblConfirmFire(label, 'pr', 's1');
  expect([label.bank, label.depts.pr!.hired]).toEqual([-4_000, null]);
});

test('the label has one week for each week of the career', () => {
  const label = owner({ releases: [release()] }, { songs: [song()], projects: [project()] });
  luck(0.5);
  processLabelEconomics();
  processLabelEconomics();
  expect(label.history).toHaveLength(1);
  // A record that comes out now counts in the next week.
  label.releases.push(release({ id: 'p2', weeklyStreams: 9e6 }));
  expect(statementOf(label).net).toBe(label.history[0]!.net);
});
