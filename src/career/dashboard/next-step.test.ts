/*
 * Checks which steps nextSteps() lists for a career and in which order, and which of them advice()
 * picks once the player has ignored or opened some. Each test puts a career into the shared state
 * with useCareer() and then often changes that state directly, so the steps have to be asked for
 * again after each change. Tests that replay several rounds read advice() first, may call takeUp()
 * on it, and end the round with notePassedOver().
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { dateOfWeek } from '../../core/game-date';
import type { Career } from '../../core/record/career';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { provideFeatures } from '../../shell/features';
import { forgetMeasured } from '../levels/evaluate';
import { advice, notePassedOver, takeUp } from './advice';
import { adviceText } from './advice-text';
import { nextSteps } from './next-step';

const OLD = song({ releasedWeek: 5 });
const UNSUNG = song({ title: 'Waiting', status: 'unreleased' });
/**
 * The promotion budget is what tells this song from UNSUNG: with more than 0 it counts as made
 * known already, so makeKnown() suggests no interview or dance for it.
 */
const VAULT = { ...UNSUNG, promotionBudget: 800 };
/**
 * The qualities run from 40 to 43, so the last song is the best one. The album test further down
 * relies on that order.
 */
const FOUR = Array.from({ length: 4 }, (_, place) => song({ status: 'unreleased', quality: 40 + place }));
const PLANNED = song({ status: 'scheduled', releasedWeek: 12 });
const called = { id: 1, outlet: { name: 'Local FM' } } as never;
const pushed = (startWeek: number) => ({ postReleaseCampaigns: [{ startWeek } as never] });
/**
 * Released in week 6 and pushed from week 7. In week 9 the push is two weeks old, less than the
 * three that promotion lasts, so no 'promote' step appears for it.
 */
const KNOWN = song({ releasedWeek: 6, ...pushed(7) });
const JOB = { job: { name: 'Barista' } as never };
/**
 * The wage is compared with the weekly net income and with the savings spread over a year, and it
 * has to be higher than both. With an income of 2,000 this offer is no better and is not
 * suggested; with an income of 0 and no savings to speak of it is.
 */
const OFFER = { id: 'job', wage: 2_000, reqType: 'none', reqVal: 0, isIllegal: false } as never;
const RICH = { ...JOB, cash: 150_000 };
const signed = { label: { ...career().label, signed: true } };
/**
 * While such a break is active, nextSteps() leaves out steps whose activity it forbids. The last
 * row of the table uses it: the same career without the break would be told to record.
 */
const onBreak = {
  careerEvolution: {
    break: { active: true, type: 'long', remainingWeeks: 9 },
    fanbase: {},
    countryCampaigns: {},
    regionalCampaigns: {},
  } as never,
};

// The last column is the complete list in its order, so one step too many fails a row just like a
// missing one. Several rows sit on a limit: 100,000 fans are exactly enough to hide local radio
// requests, and two songs with a budget are enough for a star with 200,000 fans, which is why the
// third, unsung one brings no 'promote'.
test.each<[what: string, songs: Song[], fields: Partial<Career>, steps: string[]]>([
  ['without money or music, work', [], { availableJobs: [OFFER] }, ['work']],
  ['but no work that is not to be had', [], {}, []],
  ['the first money is for a song', [], { cash: 5_000, availableJobs: [OFFER] }, ['record', 'work']],
  ['four weeks after the last release the vault is opened', [OLD, VAULT], JOB, ['release']],
  [
    'after two singles songs wait for their EP',
    [OLD, song({ releasedWeek: 1 }), VAULT],
    { ...JOB, cash: 9_999, careerLevel: 1 },
    ['record'],
  ],
  [
    'who misses a hit needs listeners, not fans',
    [OLD, song({ releasedWeek: 1 }), UNSUNG],
    { ...JOB, careerLevel: 2, fans: 40_000 },
    ['dance'],
  ],
  [
    'a known artist makes a song known before it is out',
    [OLD, song({ releasedWeek: 1 }), UNSUNG],
    JOB,
    ['promote', 'release'],
  ],
  [
    'whoever has a better job than the music looks for none',
    [KNOWN],
    { availableJobs: [OFFER], weeklyFinancials: { music: 2_000, netIncome: 2_000 } as never },
    [],
  ],
  [
    'whoever pays an advance back with all of it does',
    [KNOWN],
    { availableJobs: [OFFER], weeklyFinancials: { music: 2_000, netIncome: 0 } as never },
    ['work'],
  ],
  [
    'a star does not look for work while there is money for a song',
    [KNOWN],
    { fans: 100_000, cash: 9_999, availableJobs: [OFFER] },
    ['record'],
  ],
  ['what is planned is made known, and nothing comes out beside it', [OLD, VAULT, PLANNED], JOB, ['promote']],
  ['four songs are an EP', FOUR, RICH, ['make album', 'release', 'win fans']],
  ['who cannot pay for an EP brings out a song', FOUR, { ...JOB, cash: 9_999 }, ['release']],
  [
    'free things come before a bought campaign',
    [KNOWN],
    { ...RICH, ...calls() },
    ['interview request', 'record', 'win fans'],
  ],
  ['nor is a star sent to local radio', [KNOWN], { ...RICH, ...calls(), fans: 100_000 }, ['record']],
  ['fans that money cannot find are not spoken of', [KNOWN, VAULT], { ...JOB, cash: 9_999 }, ['record']],
  [
    'nor are they where they would cost the hits of the next level',
    [KNOWN, VAULT],
    { ...RICH, careerLevel: 2, fans: 30_000 },
    ['record'],
  ],
  ['a label hears a song first', [VAULT], { ...JOB, ...signed }, ['pitch']],
  [
    'and is not sent a whole vault at once',
    [VAULT, ...FOUR.map((each) => ({ ...each, approvalStatus: 'pending' as const }))],
    { ...JOB, ...signed },
    [],
  ],
  ['and is not asked twice', [{ ...VAULT, approvalStatus: 'pending' }], { ...JOB, ...signed }, []],
  [
    'nor given up after a no',
    [{ ...VAULT, approvalStatus: 'rejected' }],
    { ...JOB, ...signed },
    ['answer label'],
  ],
  [
    'two interviews speak for all songs of a star',
    [OLD, song({ releasedWeek: 1 }), VAULT, VAULT, UNSUNG],
    { ...JOB, fans: 200_000, cash: 9_999 },
    ['release', 'record'],
  ],
  [
    'two new songs are enough for a week',
    [KNOWN, { ...VAULT, createdWeek: 9 }, { ...VAULT, createdWeek: 9 }],
    { ...JOB, cash: 9_999 },
    [],
  ],
  ['a guest has not agreed yet', [{ ...VAULT, mateApprovalStatus: 'pending' }], JOB, []],
  [
    'who is tired records nothing',
    [KNOWN],
    { ...JOB, cash: 9_999, energy: 5, settings: { mogulInfiniteEnergy: false } },
    [],
  ],
  ['nor does who is on a break', [KNOWN], { ...JOB, cash: 9_999, ...onBreak }, []],
])('what a week is good for: %s', (_what, songs, fields, steps) => {
  // The row's fields are spread last, so a row could also replace the week or the songs.
  useCareer(career({ week: 9, songs, ...fields }));
  expect([...nextSteps()].map(({ what }) => what)).toEqual(steps);
});

/**
 * The table above calls this while the file is still being loaded, which works because function
 * declarations are hoisted. A const arrow function in this place would throw there.
 */
function calls(): Partial<Career> {
  return { interviews: { requests: [called], scheduled: [], archive: [] } };
}

test('after two EPs songs are saved for an album, unless that takes too long', () => {
  // All eight have a promotion budget, so no song has to be made known first.
  const vault = Array.from({ length: 8 }, (_, place) =>
    song({ status: 'unreleased', quality: 40 + place, promotionBudget: 800 }),
  );
  const singles = [song({ releasedWeek: 1 }), song({ releasedWeek: 2 })];
  useCareer(career({ careerLevel: 3, ...RICH }));
  state.projects = [2, 5].map((releasedWeek) => project({ type: 'EP', status: 'released', releasedWeek }));
  // Replaces the week and the songs but keeps the projects and the cash, so the calls below differ
  // only in their two arguments and in what is set between them. Steps about anything but new
  // music are filtered out.
  const saidWith = (songs: number, week: number) => {
    Object.assign(state, { week, songs: [...vault.slice(0, songs), ...singles] });
    return [...nextSteps()].filter(({ what }) => ['make album', 'release', 'record'].includes(what));
  };
  // The second EP came out in week 5. In week 12 five songs are still being saved and another
  // recording is suggested, while eight are enough for a studio album. One week later the same
  // five are offered as an EP.
  expect(saidWith(5, 12)).toMatchObject([{ what: 'record' }]);
  expect(saidWith(8, 12)).toMatchObject([{ what: 'make album', album: { albumType: 'Studio Album' } }]);
  expect(saidWith(5, 13)).toMatchObject([{ what: 'make album', album: { albumType: 'EP' } }]);
  // Two songs are worth more with a third one, as long as there is money for it.
  expect(saidWith(2, 15)).toMatchObject([{ what: 'record' }]);
  // Down from 150,000. The two songs and the week stay the same, but now a release is listed
  // before the recording.
  state.cash = 9_000;
  expect(saidWith(2, 15)).toMatchObject([{ what: 'release' }, { what: 'record' }]);
});

test('a hit that is on no album sells the next one', () => {
  const hit = song({ releasedWeek: 1, streams: 12_000_000 });
  useCareer(career({ week: 9, songs: [...FOUR, hit, song({ releasedWeek: 2, streams: 90_000 })], ...RICH }));
  const made = [...nextSteps()].find((step) => step.what === 'make album');
  // The unreleased songs come with the best quality first, 43 down to 40, and the released hit is
  // added at the end. The other released song, with 90,000 streams, is not taken along.
  expect(made?.album.songs).toEqual([...FOUR.map(({ id }) => id).reverse(), hit.id]);
  // The text counts the four unreleased songs only, although the album has five.
  expect(made && adviceText(made).why).toMatch(/^You have 4 unreleased songs/);
});

test('the press hears of a finished album, and it comes out before another is made', () => {
  // Four songs are free for another album and four copies already belong to project 7. The copies
  // get ids of their own, 500 higher, so that the two groups can't be mixed up.
  useCareer(
    career({
      week: 9,
      songs: [...FOUR, ...FOUR.map((each) => ({ ...each, id: each.id + 500, project: 7 }))],
      ...RICH,
    }),
  );
  state.projects = [project({ id: 7, type: 'EP' })];
  const soon = ['press run', 'release album'].map((what) => ({ what, album: { id: 7 } }));
  // Only the first two places matter here; what follows them may change without failing the test.
  // After one press run the release moves to the front.
  expect([...nextSteps()].slice(0, 2)).toMatchObject(soon);
  state.projects[0]!.pressRunCount = 1;
  expect([...nextSteps()][0]).toMatchObject(soon[1]!);
});

test.each<[Project['approvalStatus'], string[]]>([
  ['none', ['pitch album', 'pitch']],
  ['rejected', ['pitch album', 'pitch']],
  // While the label is deciding about an album, no other one is suggested.
  ['pending', ['pitch']],
  ['approved', ['release album', 'make album', 'pitch']],
])('a signed artist whose finished album is %s', (approvalStatus, steps) => {
  // Each group of songs feeds one kind of step: the approved ones can become a new album, the
  // copies fill the finished one, and VAULT, which the label has not heard, explains the 'pitch'
  // in every row.
  const cleared = FOUR.map((each) => ({ ...each, approvalStatus: 'approved' as const }));
  const onAlbum = FOUR.map((each) => ({ ...each, id: each.id + 500, project: 7 }));
  useCareer(career({ week: 9, songs: [VAULT, ...cleared, ...onAlbum], ...RICH, ...signed }));
  state.projects = [project({ id: 7, type: 'EP', approvalStatus })];
  const said = [...nextSteps()].map(({ what }) => what);
  // An album that was turned down is pitched just like one that was never sent. Only an approved
  // one can be released, and only then is the next one suggested.
  expect(said.filter((what) => /album|pitch/.test(what))).toEqual(steps);
});

test('advice that was passed over gives way for months; one that was taken up stays', () => {
  useCareer(career({ week: 9, songs: [KNOWN, OLD, VAULT], ...RICH, ...calls() }));
  // The advice has to be read before notePassedOver(), which may change what comes next. The 21
  // rounds are made up of four kinds of advice in threes, two silences of four rounds and one more
  // empty round: 12 + 8 + 1.
  const said = Array.from({ length: 21 }, () => {
    const what = advice()?.what;
    notePassedOver();
    return what;
  });
  // Those who follow nothing are left alone for a month each time.
  const silence = Array.from({ length: 4 });
  // No advice reads as undefined through the optional chaining, and that is also what the empty
  // places of the silence hold.
  expect(said).toEqual([
    ...three('interview request'),
    ...three('record'),
    ...silence,
    ...three('win fans'),
    ...silence,
    ...three('interview request'),
    undefined,
  ]);
});

test('advice that was opened and left steps back at once; what was done brings the next of its kind', () => {
  useCareer(career({ week: 9, songs: [KNOWN, OLD, VAULT], ...RICH, ...calls() }));
  // Nothing in the state changes between opening the advice and the end of the round, so it gives
  // way after one round instead of three.
  takeUp(advice()!);
  notePassedOver();
  expect(advice()?.what).toBe('record');
  takeUp(advice()!);
  // The new song is what shows that the recording was done, so 'record' may follow 'record'. Its
  // budget keeps it from bringing a 'promote' step of its own.
  state.songs.push(song({ status: 'unreleased', promotionBudget: 800 }));
  notePassedOver();
  expect(advice()?.what).toBe('record');
});

test('whoever opens advice always gets the next, also if nothing is ever done about it', () => {
  useCareer(career({ week: 9, songs: [KNOWN, OLD], ...RICH, ...calls() }));
  // Each round is a week here, from week 9 to week 15. A round without advice would skip takeUp(),
  // but the expected list has none.
  const said = Array.from({ length: 7 }, () => {
    const step = advice();
    if (step) takeUp(step);
    notePassedOver();
    state.week += 1;
    return step?.what;
  });
  const all = ['interview request', 'record', 'win fans'];
  // The last two weeks are too quiet for anything but new music.
  expect(said).toEqual([...all, ...all.slice(0, 2), 'record', 'record']);
});

test('an interview that was accepted is advised, also if its request was opened and left before', () => {
  useCareer(career({ week: 9, songs: [KNOWN], ...RICH, ...calls() }));
  takeUp(advice()!);
  notePassedOver();
  state.week += 1;
  expect(advice()?.what).not.toBe('interview request');
  // The same call moves from the requests to the scheduled interviews. That makes it a step of
  // another kind, 'interview', so having left the request does not hold it back.
  state.interviews = { requests: [], scheduled: [called], archive: [] };
  expect(advice()?.what).toBe('interview');
});

test('whoever owes a label records hears of them, whatever else there is to do', () => {
  const songs = [song({ releasedWeek: 6, ...pushed(7) })];
  const passedOver = { record: 5, 'win fans': 5 };
  // The two entries in passedOver keep advice() silent even though a request is waiting. Signing
  // is the only change before the second check.
  useCareer(career({ week: 10, songs, passedOver, ...RICH, ...calls() }));
  expect(advice()).toBeNull();
  Object.assign(state, signed);
  expect(advice()?.what).toBe('record');
});

test('whoever left a song that the label refused hears of other music', () => {
  const refused = { ...VAULT, approvalStatus: 'rejected' as const };
  useCareer(career({ week: 10, songs: [KNOWN, refused], ...RICH, ...signed }));
  expect(advice()?.what).toBe('answer label');
  // The refused song stays as it is, so a week later the advice moves on to a recording instead of
  // repeating itself.
  takeUp(advice()!);
  notePassedOver();
  state.week += 1;
  expect(advice()?.what).toBe('record');
});

test('after a long silence new music is advised again', () => {
  const passedOver = { record: 9, 'win fans': 9 };
  useCareer(career({ week: 12, songs: [OLD], passedOver, ...RICH }));
  expect(advice()).toBeNull();
  // The limit lies between these two weeks, seven and eight weeks after OLD came out.
  state.week = 13;
  expect(advice()?.what).toBe('record');
});

test('after a break the comeback comes first, because it only helps the music that follows', () => {
  const past = { fanbase: {}, countryCampaigns: {}, regionalCampaigns: {}, break: { active: false } };
  const careerEvolution = { ...past, comebackReady: true } as never;
  useCareer(career({ week: 20, songs: [OLD, VAULT], careerEvolution, ...RICH, ...calls() }));
  expect(advice()?.what).toBe('comeback');
  // Songs and money are unchanged, so the release was available all along and merely stood behind
  // the comeback.
  state.careerEvolution!.comebackReady = false;
  expect(advice()?.what).toBe('release');
});

test('whoever has plans of their own still hears what is on tonight', () => {
  const passedOver = { interview: 5, 'win fans': 5 };
  useCareer(career({ week: 48, date: dateOfWeek(48, 2030), songs: [OLD], passedOver }));
  expect(advice()).toBeNull();
  // The game date belongs to week 48 of 2030 and the nomination to the same year. It is the only
  // change, and it gets through although the passed over entries had silenced everything before.
  state.activeNominations = [{ awardId: 'grammy', year: 2030, status: 'nominated' } as never];
  expect(advice()?.what).toBe('award night');
});

test('and of the one gig that their next level waits for, as often as it takes', () => {
  const gig = { call: '', advice: { name: 'Play a gig', why: '', go() {} } };
  // Reads the level when it is called, so the invitation would vanish by itself at another level.
  // The festivals invite without any condition.
  const invites = () => (state.careerLevel === 1 ? gig : undefined);
  const festivals = { draw: () => null, invites: () => gig };
  provideFeatures([{ views: { concert: { draw: () => null, invites }, festivals } }]);
  const known = { songs: [{ ...KNOWN, earnings: 6_000 }], fans: 12_000, buzz: 0 };
  useCareer(career({ week: 9, careerLevel: 1, passedOver: { interview: 5, gig: 5 }, ...known }));
  expect(advice()).toBeNull();
  state.buzz = 500;
  forgetMeasured();
  expect(advice()?.what).toBe('gig');
  notePassedOver();
  expect(advice()?.what).toBe('gig');
  // Whoever follows advice hears of more, but not of festivals first.
  takeUp(advice()!);
  notePassedOver();
  state.week += 1;
  // The festivals' 'apply' stands before 'gig' in nextSteps(), so this also shows that advice()
  // does not simply take the first step of the list.
  expect(advice()?.what).toBe('gig');
});

test('while the press wins fans for less, it is named instead of a campaign', () => {
  const said = () => [...nextSteps()].map(({ what }) => what);
  useCareer(career({ week: 9, songs: [KNOWN], ...RICH }));
  expect(said()).toContain('win fans');
  state.songs.push(...FOUR.map((each) => ({ ...each, id: each.id + 500, project: 7 })));
  state.projects = [project({ id: 7, type: 'EP' })];
  // A press run can be listed twice: early, before the release of its album, and near the end,
  // where it competes with a campaign. Only the last match tells which of the two was chosen to
  // win fans.
  const fansBy = () =>
    said()
      .filter((what) => what === 'win fans' || what === 'press run')
      .at(-1);
  expect(fansBy()).toBe('press run');
  // After a few runs, the press has little more to say.
  state.projects[0]!.pressRunCount = 5;
  expect(fansBy()).toBe('win fans');
});

test('a place that first helps now is named for one week, and never again', () => {
  const invitation = { call: '', advice: { name: 'Let your money work', why: '', go() {} } };
  const invites = () => (state.cash === 2_000_000 ? invitation : undefined);
  provideFeatures([{ views: { bank: { draw: () => null, invites } } }]);
  useCareer(career({ week: 9, songs: [KNOWN], ...JOB, cash: 2_000_000 }));
  // The invitation depends on the exact cash, which stays the same, so the place disappears only
  // because it has been named. It is remembered in placesNamed, and passedOver stays empty.
  expect(advice()?.what).toBe('bank');
  notePassedOver();
  expect([...nextSteps()].map(({ what }) => what)).not.toContain('bank');
  expect(state.passedOver).toEqual({});
});

test('a tip says what it takes, unless energy is unlimited', () => {
  useCareer(career({ week: 9, songs: [OLD, song({ releasedWeek: 1 }), UNSUNG], ...JOB, energy: 100 }));
  // Built anew on each call, because the text depends on a setting that changes between the two
  // checks.
  const why = () => adviceText([...nextSteps()].find(({ what }) => what === 'promote')!).why;
  expect(why()).not.toContain('NRG');
  state.settings.mogulInfiniteEnergy = false;
  expect(why()).toMatch(/It takes 40 NRG\.$/);
});

test('who needs a number one reads what that takes, and what the song would open with', () => {
  useCareer(career({ week: 40, careerLevel: 8, fans: 3_000_000, songs: [OLD, VAULT], cash: 9_000 }));
  // The places run from 90,000,000 streams down to 89,999,901, and the first one gives the 90.0M
  // in the text. What the song itself would open with is only checked for its form, a number
  // ending in K or M.
  const chart = Array.from({ length: 100 }, (_, place) => ({ weeklyStreams: 90_000_000 - place }));
  state.chartHistory.hot100 = [chart as never];
  const step = [...nextSteps()].find(({ what }) => what === 'release');
  expect(adviceText(step!).why).toMatch(
    /needs a number one\. That takes about 90\.0M streams a week\. This song would open with about \S+[KM]\.$/,
  );
});

test('nor does a tour that waits for them stay unsaid, until they have ignored it', () => {
  // A tour that is not active returns false here, and then no 'tour' step is made.
  provideFeatures([
    { views: { touring: { draw: () => null, calls: () => state.tour.active && 'Tonight: London' } } },
  ]);
  const passedOver = { interview: 5, 'win fans': 5 };
  useCareer(career({ week: 9, songs: [KNOWN], passedOver }));
  state.tour.active = true;
  const said = Array.from({ length: 4 }, () => {
    const what = advice()?.what;
    notePassedOver();
    return what;
  });
  expect(said).toEqual([...three('tour'), undefined]);
});

test('whoever played one of two nights is reminded of the other a week later', () => {
  const calls = () => state.tour.active && 'Tonight';
  provideFeatures([{ views: { touring: { draw: () => null, calls } } }]);
  useCareer(career({ week: 9, songs: [KNOWN], ...RICH }));
  const stop = (id: string) => ({ id, city: id, venue: '', maxCapacity: 9, scheduledWeek: 9 }) as never;
  // Both nights are due in week 9, and the first one in the schedule that is still due gives the
  // step its date. Once Perth is played, Sydney takes its place. Without the date, the second
  // night would look like the advice that was just opened.
  Object.assign(state.tour, { active: true, schedule: [stop('Perth'), stop('Sydney')] });
  takeUp(advice()!);
  Object.assign(state.tour.schedule![0]!, { performed: true });
  notePassedOver();
  state.week += 1;
  expect(advice()).toMatchObject({ what: 'tour', date: 'Sydney' });
});

/**
 * Tests further up use this too. That works because their bodies run only after the whole file has
 * been loaded.
 */
const three = (what: string) => [what, what, what];

test('until the first song is out there is nothing else to say', () => {
  useCareer(career({ cash: 5_000, ...JOB }));
  // Nine ignored rounds would silence other advice; the first recording is exempt.
  for (let week = 0; week < 9; week++) notePassedOver();
  expect(advice()?.what).toBe('record');
});

test('whoever saves for the first song is told to spend the money on nothing else', () => {
  const lesson = { call: 'Train', advice: { name: 'Train a skill', why: '', go() {} } };
  const offer = { draw: () => null, invites: () => lesson };
  // All three places invite at any time, so what is missing from the lists below was held back by
  // the order of steps and not by the place. Without a song of their own, the player never gets as
  // far as these offers.
  provideFeatures([{ views: { skills: offer, merch: offer, festivals: offer } }]);
  useCareer(career({ cash: 4_000, ...JOB }));
  expect(advice()).toBeNull();
  state.cash = 9_000;
  expect([...nextSteps()].map(({ what }) => what)).toEqual(['record']);
  // The cash is the same 4,000 as at the start, and one released song is enough to bring all three
  // offers, in the order of nextSteps().
  useCareer(career({ cash: 4_000, ...JOB, songs: [KNOWN] }));
  expect([...nextSteps()].map(({ what }) => what)).toEqual(['apply', 'first product', 'train']);
});

test('a part in a film that the player has won comes before music that can wait', () => {
  let isWon = true;
  const advice = { name: 'Sign', why: '', go: () => {} };
  const calls = () => isWon && 'Contract waits';
  provideFeatures([
    { views: { 'cinema-hub': { draw: () => null, calls, invites: () => ({ call: '', advice }) } } },
  ]);
  const first = () => [...nextSteps()][0]?.what;
  useCareer(career({ week: 9, songs: [OLD, VAULT], ...JOB }));
  expect(first()).toBe('film contract');
  // The invitation itself remains, but without a waiting contract it counts as an audition,
  // 'role', which comes after the release.
  isWon = false;
  expect(first()).toBe('release');
});
