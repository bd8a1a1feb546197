/*
 * Follows a record deal from the first offer through the talks, the signature, the weekly events
 * and the obligations to its renewal, its end or its breach. Each test puts a whole career into
 * the shared state, calls the real functions and reads the state, the letters or the opened pages
 * afterwards. Chance and timers are replaced before each test and restored after it, so a result
 * depends only on the career and the draws that a test sets.
 */
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { LabelDeal } from '../../core/record/business';
import type { Career } from '../../core/record/career';
import type { MusicVideo } from '../../core/record/catalogue';
import { state } from '../../core/state';
import { LABELS } from '../../data/labels.data';
import { isCover } from '../../data/pictures';
import { shareIncome } from '../../sim/week/label-and-tax';
import { playersShareOf } from '../../sim/week/songs/revenue';
import { newWeek } from '../../sim/week/week';
import { acceptLabelAdvance, furtherAdvance } from './advance';
import { CONTRACT_DETAILS } from './contract-clauses.data';
import {
  buyBackMasters,
  collaborationsAhead,
  demandBetterRoyalty,
  leaveLabel,
  mastersPrice,
  royaltyPrice,
  signTerminationContract,
  terminationFee,
} from './legal';
import { formerOwners } from './masters';
import { askForAdvance, askForRoyalty, concede, moodAt } from './negotiate';
import { _getLabelObligationCount, obligations, songToFilm } from './obligations';
import { incomingOffers, labelWith, openingOffer, tempDeal } from './offer';
import {
  leaveAfterContract,
  leaveMeeting,
  openMeeting,
  renewalOffer,
  renewContract,
  risesAsUsual,
  triggerContractRenewalMeeting,
} from './renewal';
import { signContract } from './sign';
import { _processWeeklyLabelEvents } from './week-events';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  // A signature is completed by timers, so tests that sign have to run them before they look at
  // the result.
  vi.useFakeTimers();
  // Each draw gives the middle value unless a test sets its own draws.
  setChance(() => 0.5);
});
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

/**
 * The opening offer under the current state, so a career with the wanted buzz and genre has to be
 * in use first.
 */
const offerOf = (labelId: string) => openingOffer(labelWith(labelId)!);

/**
 * Puts a signed career into use, by default in week 20 with a contract from week 10. The deal is
 * spread last and wins over these defaults. A label inside the other fields would be lost, because
 * the one built here replaces it.
 */
function signed(deal: Partial<LabelDeal> = {}, fields: Partial<Career> = {}): void {
  const label = { ...career().label, signed: true, id: 'basement', name: 'Spare Room', tier: 1 };
  useCareer(career({ week: 20, ...fields, label: { ...label, signedWeek: 10, ...deal } }));
}

describe('an offer', () => {
  // 199 and 200 lie on both sides of the buzz at which the first label calls.
  test.each([
    [199, 0],
    [200, 1],
    [3_000, 3],
    [200_000, 20],
  ])('with %i buzz %i labels call, the greatest first', (buzz, count) => {
    useCareer(career({ buzz }));
    const tiers = incomingOffers().map(({ tier }) => tier);
    expect(tiers).toHaveLength(count);
    // Sorting changes an array in place, so a copy is sorted. Otherwise the list would be compared
    // with itself.
    expect(tiers).toEqual([...tiers].sort((one, other) => other - one));
  });

  // The last row repeats the third from the end of the genres with another spelling: Hip Hop must
  // pay the same as Hip-Hop.
  test.each([
    ['basement', 1_000, 'Country', 125_000],
    ['kpop_wave', 20_000, 'Country', 4_400_000],
    ['universal_empire', 200_000, 'Pop', 400_000_000],
    ['defiant', 80_000, 'Hip-Hop', 100_000_000],
    ['afro_empire', 4_000, 'Afro-Pop', 1_200_000],
    ['defiant', 80_000, 'Hip Hop', 100_000_000],
  ])('%s pays an artist with %i buzz in %s $%i', (id, buzz, genre, advance) => {
    useCareer(career({ buzz, genre }));
    // An untouched offer is its own reference for later demands, and its mood begins at 0.
    expect(offerOf(id)).toMatchObject({ advance, baseAdvanceRef: advance, moodScore: 0 });
  });

  it('asks for videos, too', () => {
    useCareer(career({ buzz: 500 }));
    expect(offerOf('basement')).toMatchObject({ albums: 1, singles: 3, eps: 1, videos: 4 });
    // No album is owed here, so the count of 2 comes from the videos.
    signed({ videosObligation: 2, albumsLeft: 0 });
    expect(_getLabelObligationCount()).toBe(2);
  });

  it('has a contract for every label', () => {
    // Comparing arrays checks the order as well, so a new label needs its contract at the same
    // place in the table.
    expect(LABELS.map(({ id }) => id)).toEqual(Object.keys(CONTRACT_DETAILS));
  });
});

describe('the talks', () => {
  beforeEach(() => useCareer(career({ buzz: 1_000 })));

  it('begin anew with everything that the artist gives up or takes back', () => {
    const first = offerOf('basement');
    // These two demands are made only to show that they are dropped: neither the 300,000 nor the
    // 55 is left after the concessions below.
    const pushed = askForRoyalty(askForAdvance(first, 300_000), 55);
    const given = concede(concede(pushed, 'masters', true), '360', true);
    expect(given).toMatchObject({ advance: 1_250_000, royalty: 45, moodScore: 1, dealType: '360 Deal' });
    const heard = concede(given, 'control', true);
    // Conceding control lifts the royalty from 45 to 53, and these 8 points add 8/30 to the mood
    // of 1.
    expect([heard.royalty, heard.moodScore]).toEqual([53, 1 + 8 / 30]);
    const back = concede(concede(concede(heard, 'masters', false), '360', false), 'control', false);
    // Taking everything back restores the terms of the first offer, but not its mood, which stays
    // at 1.
    expect(back).toEqual({ ...first, moodScore: 1 });
  });

  // The rows sit on the lower edge of each mood: 1 is already Interested, while 0.99 is still
  // Eager to Sign.
  test.each([
    [0.99, 'Eager to Sign'],
    [1, 'Interested'],
    [1.5, 'Hesitant'],
    [2.2, 'Offended'],
    [2.8, 'Will Walk'],
  ])('at a greed of %f the other side is %s', (greed, mood) => {
    // The opening advance is 125,000, so a greed of 1.5 means asking for 187,500.
    const offer = askForAdvance(offerOf('basement'), greed * 125_000);
    expect(moodAt(offer.moodScore).name).toBe(mood);
  });

  it('never leave the range of the sliders', () => {
    const offer = offerOf('basement');
    // Infinity falls to the lowest advance, 0.3 times the opening 125,000. A huge but finite
    // demand stops at the highest, 3 times as much.
    expect(askForAdvance(offer, Number.POSITIVE_INFINITY).advance).toBe(37_500);
    expect(askForAdvance(offer, 1e12).advance).toBe(375_000);
    expect(askForRoyalty(offer, -5).royalty).toBe(8);
  });
});

describe('a signature', () => {
  it('counts once, pays the advance, and brings label mates', () => {
    useCareer(career({ buzz: 70_000, genre: 'Rock', cash: 5, week: 9 }));
    tempDeal.set(concede(offerOf('interscope_alt'), 'masters', true));
    signContract();
    // The second call comes before the timers have run. It must neither throw nor pay again: 5 +
    // 350,000,000 is the advance paid once.
    signContract();
    vi.runAllTimers();
    expect(state.cash).toBe(350_000_005);
    expect(state.label).toMatchObject({
      signed: true,
      royaltyRate: 18,
      cashAdvance: 350_000_000,
      albumsLeft: 2,
      singlesObligation: 2,
      signedWeek: 9,
      ownsMasters: false,
      relationship: 50,
    });
    // Both sizes are accepted, so the test does not hang on the exact draw.
    expect([4, 5]).toContain(state.label.mates.length);
    for (const { buzz, img } of state.label.mates) {
      expect(buzz >= 400 && buzz < 2_800).toBe(true);
      expect(isCover(img)).toBe(true);
    }
    expect(state.posts[0]?.text).toBe('Just signed with Sleeptown Records. New chapter starts now.');
    // Now that the contract stands, a further call is refused aloud instead of being passed over.
    expect(signContract).toThrow('You are already signed to Sleeptown Records.');
  });

  it('is worth nothing under terms that drive the label away', () => {
    useCareer(career({ buzz: 1_000 }));
    // 2.8 times the opening advance is where the mood turns to Will Walk, so the signature leads
    // to a rejection and no money.
    tempDeal.set(askForAdvance(offerOf('basement'), 2.8 * 125_000));
    signContract();
    vi.runAllTimers();
    expect([state.label.signed, state.cash, page.opened]).toEqual([
      false,
      career().cash,
      [['_showLabelRejection', { labelId: 'basement' }]],
    ]);
  });
});

describe('in a week', () => {
  // Plays one week with 1,000 streams and returns the subject of the first letter, or an empty
  // text, with the streams that are left. The draws are used up in the given order, and 0 follows
  // once they run out.
  const subjectsAt = (luck: readonly number[], deal: Partial<LabelDeal>, fields: Partial<Career> = {}) => {
    // A copy is used up, so the list of the caller stays whole.
    const draws = [...luck];
    setChance(() => draws.shift() ?? 0);
    signed({ weeksSigned: 4, albumsLeft: 2, ownsMasters: true, ...deal }, { buzz: 8_000, ...fields });
    const streams = _processWeeklyLabelEvents(1_000);
    return [state.emails[0]?.subject ?? '', streams];
  };

  // The first draw decides whether something happens: 0.2 still does, 0.2001 does not. The second
  // picks the event from those that fit the relationship. At 25, the reminder and the suspension
  // meet between 3.9/9 and 4.1/9, and the suspension leaves 600 of 1,000 streams. Before the
  // fourth week nothing comes, whatever is drawn.
  test.each<[what: string, luck: number[], deal: Partial<LabelDeal>, subject: string, streams: number]>([
    ['nothing happens at first', [0, 0], { weeksSigned: 3, relationship: 80 }, '', 1_000],
    ['nothing happens mostly', [0.2001], { relationship: 80 }, '', 1_000],
    [
      'an artist in favour is a priority',
      [0.2, 0],
      { relationship: 80 },
      'You are a priority this quarter',
      1_000,
    ],
    [
      'others get a budget',
      [0, 0.99],
      { relationship: 60 },
      'Promo budget allocated to your campaign',
      1_000,
    ],
    [
      'a shelved one is reminded',
      [0, 3.9 / 9],
      { relationship: 25 },
      'Reminder: Album delivery obligation',
      1_000,
    ],
    ['and held back', [0, 4.1 / 9], { relationship: 25 }, 'Your release schedule has been suspended', 600],
    ['nobody asks for anything', [0, 0], { relationship: 47 }, '', 1_000],
  ])('%s', (_what, luck, deal, subject, streams) => {
    expect(subjectsAt(luck, deal)).toEqual([subject, streams]);
  });

  it('an audit takes its part of what there is', () => {
    subjectsAt([0, 0], { relationship: 47, dealType: '360 Deal' }, { cash: 10_000 });
    // The audit takes 300 of 10,000, which is 3 percent. The same part of 33 would be 0.99, less
    // than a whole dollar, and then no letter comes.
    expect(state.cash).toBe(9_700);
    expect(subjectsAt([0, 0], { relationship: 47, dealType: '360 Deal' }, { cash: 33 })[0]).toBe('');
  });

  test.each([
    [0, 0],
    [1_000, 2_000_000],
  ])('with %i buzz a sync fee brings $%i', (buzz, share) => {
    const deal = { relationship: 51, ownsMasters: false };
    // Without a released song there is nothing to license, so the same draws bring no letter.
    expect(subjectsAt([0, 0], deal, { cash: 0, buzz })[0]).toBe('');
    subjectsAt([0, 0], deal, { cash: 0, buzz, songs: [song({ status: 'released' })] });
    // At 0 buzz the letter still comes, although the fee is 0.
    expect([state.cash, state.emails[0]?.subject]).toEqual([
      share,
      'Sync licensing opportunity — your catalog',
    ]);
  });
});

describe('what is owed', () => {
  // The contract began in week 10. Only the first song counts as a single: the others came out in
  // week 9, are a remix or a version of another song, or lack the approval. Of the projects, only
  // the released EP counts as an EP.
  it('counts what the label had approved and what came out in this cycle', () => {
    const out = { approvalStatus: 'approved', releasedWeek: 10 } as const;
    const songs = [
      song(out),
      song({ ...out, releasedWeek: 9 }),
      song({ ...out, isRemix: true }),
      song({ ...out, originalId: 4 }),
      song({ releasedWeek: 12 }),
    ];
    const released = { status: 'released', releasedWeek: 12 } as const;
    const projects = [
      project({ ...released, type: 'EP' }),
      project({ ...released, type: 'Concept Album' }),
      project({ type: 'EP' }),
    ];
    signed({ albumsTotal: 3, albumsLeft: 1, singlesObligation: 3, epsObligation: 2 }, { songs, projects });
    // Each pair is what is done and what is left, for albums, singles and EPs: 3 albums with 1
    // left make 2 done, and 1 of 3 singles leaves 2. What is left adds up to the 4 below.
    expect(obligations().map(({ done, left }) => [done, left])).toEqual([
      [2, 1],
      [1, 2],
      [1, 1],
    ]);
    expect(_getLabelObligationCount()).toBe(4);
  });

  it('asks for a music video for a song that is out and has none', () => {
    const filmed = song();
    const plain = song();
    signed({}, { songs: [song({ status: 'unreleased' }), song({ isFeature: true }), filmed, plain] });
    // Only the two fields that matter are filled in, hence the cast.
    state.videos = [{ songId: filmed.id, videoType: 'music_video' } as MusicVideo];
    expect(songToFilm()?.id).toBe(plain.id);
    // The last song is the one without a video. Once it is gone, a song that already has one is
    // chosen again rather than none.
    state.songs.pop();
    expect(songToFilm()?.id).toBe(filmed.id);
  });

  it('begins afresh with a renewal, with what came out that very week', () => {
    // One song came out when the old contract began and one in the week of the renewal. The new
    // cycle starts in week 20, so only the second still counts.
    const songs = [10, 20].map((releasedWeek) => song({ approvalStatus: 'approved', releasedWeek }));
    const owed = { albumsLeft: 0, singlesObligation: 1, tier: 3, id: 'neon', relationship: 100, trust: 100 };
    signed({ signedWeek: 10, ...owed }, { week: 20, songs });
    triggerContractRenewalMeeting();
    renewContract();
    expect(obligations().find(({ what }) => what === 'singles')?.done).toBe(1);
  });
});

// The shared contract has no album left, a royalty of 22 and an advance of 9,000 of which 1 is
// earned back.
describe('a fulfilled contract', () => {
  const fulfilled = (deal: Partial<LabelDeal>) =>
    signed({ albumsLeft: 0, tier: 3, id: 'neon', royaltyRate: 22, cashAdvance: 9_000, recouped: 1, ...deal });

  // An offer takes enough relationship and trust, and more of both improves it. The better offers
  // add 5 points, from 22 to 27, but stop at 100. With 50,000 of revenue the advance doubles from
  // 225,000 to 450,000.
  test.each<[deal: Partial<LabelDeal>, offer: ReturnType<typeof renewalOffer>]>([
    [{ relationship: 50, trust: 50 }, null],
    [{ relationship: 0 }, null],
    [{ relationship: 60, trust: 50 }, { offerType: 'standard' }],
    [
      { relationship: 100, trust: 100 },
      { offerType: 'improved', newRoyalty: 27, newAdvance: 225_000 },
    ],
    [
      { relationship: 100, trust: 100, revenueGenerated: 50_000, royaltyRate: 70 },
      { offerType: 'premium', newRoyalty: 75, newAdvance: 450_000 },
    ],
    [
      { relationship: 100, trust: 100, royaltyRate: 100 },
      { offerType: 'improved', newRoyalty: 100, newAdvance: 225_000 },
    ],
  ])('with %o', (deal, offer) => {
    fulfilled(deal);
    expect(renewalOffer()).toEqual(offer);
  });

  it.each([
    [22, true],
    [67, false],
    [100, false],
  ])('from a royalty of %i %%, the usual rise is promised: %s', (royaltyRate, isPromised) => {
    fulfilled({ relationship: 100, trust: 100, royaltyRate });
    expect(risesAsUsual(renewalOffer()!)).toBe(isPromised);
  });

  it('is renewed once the player has said yes', () => {
    fulfilled({ relationship: 100, trust: 100, weeksSigned: 30 });
    const { cash } = state;
    // No meeting has been held yet, so this call must change nothing, and the contract keeps its
    // 30 weeks.
    renewContract();
    expect(state.label.weeksSigned).toBe(30);
    triggerContractRenewalMeeting();
    expect(triggerContractRenewalMeeting).toThrow('already completed');
    renewContract();
    // The offer is used up by the first renewal, so the second pays nothing: the cash grows by
    // 225,000 once.
    renewContract();
    expect(state.cash).toBe(cash + 225_000);
    // The new advance replaces the old one instead of adding to it. The 1 that was earned back
    // moves to keptByLabel, and recouped starts again at 0.
    expect(state.label).toMatchObject({
      albumsLeft: 3,
      singlesObligation: 4,
      epsObligation: 2,
      signedWeek: 20,
      weeksSigned: 0,
      royaltyRate: 27,
      cashAdvance: 225_000,
      keptByLabel: 1,
      recouped: 0,
      priority: 50,
      renewalMeetingDone: false,
    });
  });

  it('waits with its offer while the phone has ended the game', () => {
    fulfilled({ relationship: 100, trust: 100 });
    triggerContractRenewalMeeting();
    // Writing the state to text and reading it back stands for a restart. JSON turns dates into
    // strings, so they are made into dates again. The offer has to survive this as part of the
    // saved career.
    useCareer(JSON.parse(JSON.stringify(state), (key, value) => (key === 'date' ? new Date(value) : value)));
    expect([['renewalMeeting', openMeeting()]]).toEqual(page.opened);
    renewContract();
    expect(state.label).toMatchObject({ royaltyRate: 27, cashAdvance: 225_000 });
    // The stored offer goes away with the renewal, or the meeting would still count as open.
    expect(state.label).not.toHaveProperty('renewalOffer');
  });

  it('goes on as it was once the player has left the meeting', () => {
    fulfilled({ relationship: 60, trust: 100, weeksSigned: 30 });
    triggerContractRenewalMeeting();
    // Leaving discards the offer, so the renewal after it has nothing to accept.
    leaveMeeting();
    renewContract();
    expect([state.label.weeksSigned, openMeeting()]).toEqual([30, null]);
  });

  it('can be left, with what it never earned back', () => {
    fulfilled({ albumsLeft: 1 });
    // While an album is owed, this call does nothing and throws nothing, unlike leaveLabel.
    leaveAfterContract();
    expect(state.label.signed).toBe(true);
    state.label.albumsLeft = 0;
    leaveAfterContract();
    // The label is that of a new career again, so the 8,999 not earned back are no longer owed.
    expect(state.label).toEqual(career().label);
  });
});

describe('whoever leaves in peace', () => {
  it('keeps all masters, and the answers of the label', () => {
    const songs = [
      song({ releasedWeek: 15, labelCollab: true }),
      song({ status: 'unreleased', approvalStatus: 'pending', reviewDueWeek: 21 }),
    ];
    // The masters belong to the label during the contract, yet both songs bring the full share of
    // 1 after a peaceful end.
    signed({ ownsMasters: false, albumsLeft: 0 }, { songs });
    leaveLabel();
    expect(state.songs.map(playersShareOf)).toEqual([1, 1]);
    expect(formerOwners()).toEqual([]);
    expect(state.songs[1]).toMatchObject({ approvalStatus: 'pending', reviewDueWeek: 21 });
  });

  it('is paid for a number one by each new label', () => {
    useCareer(career({ buzz: 1_000, cash: 0, songs: [song({ peakRank: 1 })] }));
    const signAndLeave = (): number => {
      // The advance is set to 0, so all the cash comes from the bonus of 250,000 that each
      // contract pays once.
      tempDeal.set({ ...offerOf('basement'), advance: 0 });
      signContract();
      vi.runAllTimers();
      shareIncome(newWeek());
      state.label.albumsLeft = 0;
      leaveLabel();
      return state.cash;
    };
    expect([signAndLeave(), signAndLeave()]).toEqual([250_000, 500_000]);
  });
});

describe('a running contract', () => {
  // The first row is the contract of the next test, which holds 159,999 and so lacks a single
  // dollar.
  test.each<[deal: Partial<LabelDeal>, total: number]>([
    [{ tier: 1, albumsLeft: 1 }, 160_000],
    [{ tier: 2, cashAdvance: 200_000, recouped: 200_000 }, 480_000],
    [{ tier: 2, cashAdvance: 100_000, albumsLeft: 4 }, 400_000],
  ])('with %o costs $%i to break', (deal, total) => {
    signed(deal);
    expect(terminationFee().total).toBe(total);
  });

  it('is broken for money, fans and what was made with label mates', () => {
    const songs = [
      song({ id: 1, labelCollab: true, approvalStatus: 'approved', releasedWeek: 10 }),
      song({ id: 2, labelCollab: true, status: 'unreleased' }),
      song({ id: 3, status: 'unreleased', project: 7 }),
      song({ id: 4, releasedWeek: 19 }),
      song({ id: 5, releasedWeek: 9 }),
    ];
    const projects = [project({ id: 7, labelCollab: true })];
    signed({ albumsLeft: 1, ownsMasters: false }, { songs, projects, fans: 101, cash: 159_999 });
    expect(signTerminationContract).toThrow('You need $160.0K to terminate.');
    // Only what is still to come counts, so song 1, which is already out, is not in the list.
    expect(collaborationsAhead().map(({ id }) => id)).toEqual([7, 2]);
    state.cash += 1;
    signTerminationContract();
    expect([state.cash, state.fans, state.label.signed, state.projects]).toEqual([0, 92, false, []]);
    // Song 2 is gone with the project, and song 3 stays but loses its album. Song 1 was approved,
    // made with a label mate and released under the contract, so its rights are lost. Songs 4 and
    // 5 stay with the player.
    expect(state.songs.map(({ id, rightsLost, project: album }) => [id, rightsLost, album])).toEqual([
      [1, true, null],
      [3, undefined, null],
      [4, undefined, null],
      [5, undefined, null],
    ]);
    expect(state.emails[0]?.sender).toBe('Legal — Spare Room');
  });

  it('can be followed by another with any label at once, even after it was broken', () => {
    signed({ name: LABELS[0]!.name }, { buzz: 1e6, cash: 1e9 });
    signTerminationContract();
    // The buzz is set again so that the offers do not depend on what the breach did to it.
    state.buzz = 1e6;
    expect(incomingOffers()).toEqual(LABELS);
  });

  it('names the label of recordings that were lost in an older career', () => {
    useCareer(career({ songs: [song({ rightsLost: true, releaseLabelName: 'Spare Room' })] }));
    expect(formerOwners()).toEqual([['Spare Room', 1]]);
  });

  it('gives the masters back for their price', () => {
    signed({ ownsMasters: false }, { buzz: 100, cash: 900_001 });
    const price = mastersPrice();
    // The price was agreed at a buzz of 100. A later fall must not change it: 900,001 less 900,000
    // leaves 1, and the second call takes nothing.
    state.buzz = 0;
    buyBackMasters(price);
    buyBackMasters(price);
    expect([state.cash, state.label.ownsMasters]).toEqual([1, true]);
  });

  it('asks as much for rights as the artist is talked about', () => {
    signed({ tier: 3 }, { buzz: 100_000 });
    // The price of the masters fits 4,000 per point of buzz and 500,000 per tier, here 400,000,000
    // + 1,500,000. The 900,000 of the test above fits it, too.
    expect([mastersPrice().cash, royaltyPrice().cash]).toEqual([401_500_000, 200_000_000]);
  });

  it('pays a better royalty to whom it needs, up to a limit', () => {
    // One point of buzz is missing, while the relationship is just enough.
    signed({ relationship: 70, royaltyRate: 66 }, { buzz: 49_999, cash: 300_000_000 });
    expect(() => demandBetterRoyalty(royaltyPrice())).toThrow('50K buzz and 70+ relationship');
    state.buzz = 50_000;
    demandBetterRoyalty(royaltyPrice());
    // The royalty rises from 66 only to the limit of 70. The demand costs 100,000,000 and 15
    // points of relationship.
    expect([state.cash, state.label]).toMatchObject([
      200_000_000,
      { royaltyRate: 70, relationship: 55, trust: 40 },
    ]);
    // The relationship is now 55 and too low as well, but the limit is what the refusal names, and
    // nothing is charged.
    expect(() => demandBetterRoyalty(royaltyPrice())).toThrow("You're at 70%.");
    expect(state.cash).toBe(200_000_000);
  });

  // Tier 1 allows 2,000 at full trust. Trust 50 gives 1,000, just enough, and 45 gives 900, too
  // little. A buzz of 20,000 adds a fifth, which makes 1,080.
  test.each<[tier: number, trust: number, buzz: number, answer: number | string]>([
    [1, 50, 0, 1_000],
    [1, 45, 0, 'Your streams do not justify an advance right now.'],
    [1, 45, 20_000, 1_080],
    [5, 39.9, 0, 'Label trust is too low to request cash.'],
  ])('lends: tier %i, trust %f, buzz %i', (tier, trust, buzz, answer) => {
    signed({ tier, trust }, { buzz });
    if (typeof answer === 'string') expect(furtherAdvance).toThrow(answer);
    else expect(furtherAdvance()).toBe(answer);
  });

  it('lends only to whom it trusts, and trusts them less', () => {
    signed({ tier: 3, cashAdvance: 1_000 }, { cash: 0 });
    acceptLabelAdvance();
    // Tier 3 at a trust of 50 pays half of 25,000. The 12,500 join the 1,000 already owed, and
    // trust falls by 28 to 22, below the 40 that the next advance needs.
    expect([state.cash, state.label]).toMatchObject([
      12_500,
      { cashAdvance: 13_500, trust: 22, relationship: 30 },
    ]);
    expect(acceptLabelAdvance).toThrow('too low');
  });

  it('can be left when no album is owed', () => {
    signed({ albumsLeft: 1 });
    // Here the refusal is spoken, and the contract stays in force until no album is left.
    expect(leaveLabel).toThrow('You owe them albums!');
    state.label.albumsLeft = 0;
    leaveLabel();
    expect(state.label.signed).toBe(false);
  });
});
