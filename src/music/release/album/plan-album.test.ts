/*
 * Tests the life of an album's release plan: setting a date, waiting, being held back, coming out,
 * dropping by surprise and being called off, together with the pre-saves that depend on it. Each
 * test puts one album with id 7 into a career at week 10, acts on it through the exported
 * functions, and reads the result from the album object, the state and the recorded page. Weeks
 * pass by a small helper that runs only the album steps. Chance is fixed at 0.5, so the pre-save
 * counts can be worked out exactly.
 */
import { afterEach, beforeEach, describe, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { Project } from '../../../core/record/project';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { eventText } from '../../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { albumPresavesCampaign } from '../../promotion/rollout/before-release';
import { cvtScheduledReleaseLabel } from '../release-date';
import {
  cancelAlbumTimer,
  dropBySurprise,
  openAlbumReleaseSetup,
  releaseScheduledProjects,
  scheduleAlbum,
  weeksFrom,
} from './plan-album';
import { albumReleaseEnablePresave, growPresaveCounts, repairPresaveListings } from './pre-saves';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});
afterEach(() => setChance(Math.random));

const toasts = (title: string) => page.toasts.filter((toast) => toast.title === title);

/**
 * The tests keep the returned album and read it after each action, so it has to be the same object
 * that the state holds. Three tracks are just enough for an EP.
 */
function withAlbum(fields: Partial<Project> = {}, artist: Partial<Career> = {}, tracks = 3): Project {
  const album = project({ id: 7, title: 'Low Water', type: 'EP', ...fields });
  const songs = Array.from({ length: tracks }, () => song({ status: 'unreleased', project: 7 }));
  useCareer(career({ week: 10, date: new Date(2021, 0, 1), projects: [album], songs, ...artist }));
  return album;
}

/** Plays the part of a week that matters for albums. */
function nextWeek(weeks = 1): string[] {
  const events: WeeklyEventLog = [];
  state.week += weeks;
  growPresaveCounts();
  releaseScheduledProjects(events);
  return events.map(eventText);
}

const signed = (): Partial<Career> => ({ label: { ...career().label, signed: true } });

it('counts seven days a week up to its date, as a single does', () => {
  const album = withAlbum();
  scheduleAlbum(7, 4);
  expect([album.releaseDate, cvtScheduledReleaseLabel(album)]).toEqual([
    'Jan 29, 2021',
    'Week 14 · Jan 29, 2021',
  ]);
});

it('comes out in its week, once', () => {
  const album = withAlbum();
  scheduleAlbum(7, 2);
  expect(album).toMatchObject({
    status: 'scheduled',
    scheduledReleaseWeek: 12,
    releasedWeek: 12,
    timerTotalWeeks: 2,
    releaseDate: 'Jan 15, 2021',
  });
  // In week 11 the album isn't due yet. It comes out in week 12, and in week 13 it is skipped
  // because it is already out.
  expect([nextWeek(), album.status]).toEqual([[], 'scheduled']);
  expect(nextWeek()).toEqual(['Released "Low Water"']);
  expect(album).toMatchObject({ status: 'released', releasedWeek: 12, scheduledReleaseWeek: null });
  expect(nextWeek()).toEqual([]);
  expect(toasts('Album Dropped! 🎉')).toHaveLength(1);
  expect(page.opened.filter(([name]) => name === 'releaseSuccessful')).toHaveLength(1);
});

it('comes out after a time in jail that took its week', () => {
  const album = withAlbum();
  scheduleAlbum(7, 2);
  // Week 12 is never visited: the jump goes from 10 to 19. A plan is due when its week is at or
  // before the current one, and the album then records the week in which it really came out.
  nextWeek(9);
  expect(album).toMatchObject({ status: 'released', releasedWeek: 19 });
});

it('is held back until the label has heard it, and says so once', () => {
  // The plan is written straight into the album, because scheduling it would ask for the clearance
  // first.
  const album = withAlbum({ scheduledReleaseWeek: 11, status: 'scheduled' }, signed());
  nextWeek();
  nextWeek();
  // Each failed try moves the plan to the following week: from 11 to 12, then to 13. The message
  // appears once, because the album remembers that the player was warned.
  expect(album).toMatchObject({ status: 'scheduled', scheduledReleaseWeek: 13, releasedWeek: 13 });
  expect(toasts('Release Held')).toEqual([
    { title: 'Release Held', message: '"Low Water" needs: label approval.', kind: 'error' },
  ]);
  album.approvalStatus = 'approved';
  nextWeek();
  expect(album.status).toBe('released');
});

it('is tried again every week while an artist on it is silent', () => {
  const album = withAlbum({ mateApprovalStatus: 'pending', mateApprovalName: 'Ada' });
  scheduleAlbum(7, 1);
  nextWeek();
  nextWeek();
  // A silent artist isn't among the things checked beforehand, so the refusal comes from the
  // release itself. That path keeps no memory of a warning and tells the player every week.
  expect(toasts('Awaiting Approval')).toHaveLength(2);
  expect(album).toMatchObject({ status: 'scheduled', scheduledReleaseWeek: 13 });
});

describe('a surprise', () => {
  it('that is refused leaves the plan as it was', () => {
    const album = withAlbum({ mateApprovalStatus: 'rejected' });
    scheduleAlbum(7, 5);
    const before = JSON.stringify(album);
    expect(() => dropBySurprise(7)).toThrow(Refusal);
    // A spread keeps each key in its place, so the texts can be compared. The list of songs is set
    // back to empty, as it was in the snapshot, and doesn't count as a change.
    expect(JSON.stringify({ ...album, songs: [] })).toBe(before);
  });

  it('ends the plan and its campaign', () => {
    const album = withAlbum({}, { cash: 5_000 });
    scheduleAlbum(7, 5);
    albumReleaseEnablePresave(7);
    dropBySurprise(7);
    expect(album).toMatchObject({ status: 'released', scheduledReleaseWeek: null, presaveEnabled: false });
    expect(toasts('Surprise Drop Live!')).toHaveLength(1);
  });
});

test('nothing of all this touches an album that is out', () => {
  const album = withAlbum({ status: 'released', releasedWeek: 4 }, { cash: 9_000 });
  const before = JSON.stringify(album);
  for (const act of [openAlbumReleaseSetup, dropBySurprise, albumReleaseEnablePresave]) {
    expect(() => act(7)).toThrow(expect.objectContaining({ title: 'Already Released' }));
  }
  expect(() => scheduleAlbum(7, 4)).toThrow(Refusal);
  // Cancelling doesn't refuse as the others do. It returns quietly when the album can't come out
  // any more.
  cancelAlbumTimer(7);
  growPresaveCounts();
  expect(JSON.stringify(album)).toBe(before);
});

test('a signed player needs the word of the label first', () => {
  withAlbum({ approvalStatus: 'pending' }, signed());
  for (const act of [() => dropBySurprise(7), () => scheduleAlbum(7, 4)]) {
    expect(act).toThrow(expect.objectContaining({ title: 'Approval Required' }));
  }
});

// An empty text and 0 both fall back to 4, while -5 is a real number and is raised to 1. Fractions
// are cut off, and 52 is the upper limit.
test.each([
  ['', 4],
  ['0', 4],
  ['-5', 1],
  ['2.9', 2],
  ['60', 52],
])('"%s" weeks are %i', (typed, weeks) => {
  expect(weeksFrom(typed)).toBe(weeks);
});

test('an album that is too short is not prepared', () => {
  withAlbum({}, {}, 2);
  expect(() => openAlbumReleaseSetup(7)).toThrow('Add at least 3 tracks first.');
  expect(page.opened).toEqual([]);
});

describe('pre-saves', () => {
  it('need a date, and money once', () => {
    const album = withAlbum({}, { cash: 4_000, fans: 100_000 });
    expect(() => albumReleaseEnablePresave(7)).toThrow(
      expect.objectContaining({ title: 'Schedule It First' }),
    );
    scheduleAlbum(7, 6);
    albumReleaseEnablePresave(7);
    albumReleaseEnablePresave(7);
    // The opening count is 100,000 fans times 0.02, plus 2,500 from the fixed chance, which makes
    // 4,500. The second call finds the campaign paid for and neither charges nor counts again.
    expect(album).toMatchObject({ presaveCount: 4_500, promoHype: 10_000, marketing: 10_000 });
    expect([state.cash, state.transactions.length, state.posts.length]).toEqual([1_000, 1, 1]);

    // Cancelling also forgets the payment, so a new date needs a new campaign, and the remaining
    // $1,000 doesn't cover it.
    cancelAlbumTimer(7);
    scheduleAlbum(7, 6);
    expect(() => albumReleaseEnablePresave(7)).toThrow('You need $3.0K to launch the pre-save campaign.');
  });

  it('come faster towards the release, and stop in its week', () => {
    const album = withAlbum({}, { cash: 3_000, fans: 1_000_000, buzz: 2_000 });
    scheduleAlbum(7, 6);
    albumReleaseEnablePresave(7);
    // 3,000 from the fans, 200 from the buzz and 1,000 from the fixed chance.
    const steady = 4_200;
    // The week moves on before the growth, so the weeks left are 5, 4, 3, 2, 1 and 0. With 4 left,
    // 4,200 times 1.3 gives 5,460.
    const growth = [1, 1.3, 1.3, 1.8, 1.8, 0].map((urgency) => Math.floor(steady * urgency));
    for (const expected of growth) {
      const before = album.presaveCount;
      state.week += 1;
      growPresaveCounts();
      expect(album.presaveCount - before).toBe(expected);
    }
  });

  it('are converted once', () => {
    const album = withAlbum({ presaveCount: 10_000 }, { buzz: 0, cash: 0 });
    dropBySurprise(7);
    const { itunesBuys } = album;
    const { buzz } = state;
    // Setting the status back by hand lets the album be released again. The sales must stay at
    // 1,150, and the buzz measured is what the second release adds.
    album.status = 'unreleased';
    dropBySurprise(7);
    expect([itunesBuys, album.itunesBuys, state.buzz - buzz]).toEqual([1_150, 1_150, 1]);
  });

  it('grow without a date until somebody looks, and go on with the date, because they are paid for', () => {
    const album = withAlbum({}, { cash: 6_000 });
    albumPresavesCampaign(7);
    const first = album.presaveCount;
    nextWeek();
    const saved = album.presaveCount;
    expect(saved).toBeGreaterThan(first);
    const { cash } = state;
    openAlbumReleaseSetup(7);
    // It was paid for.
    albumPresavesCampaign(7);
    nextWeek();
    expect(album).toMatchObject({ presaveEnabled: false, presaveCount: saved });

    // Imitates a campaign switched on elsewhere without a date. The repair has to switch it off,
    // but the start week stays, and by that the later scheduling knows it was paid for.
    album.promoSettings.presaves = true;
    repairPresaveListings();
    expect(album.promoSettings.presaves).toBe(false);
    scheduleAlbum(7, 6);
    expect(album).toMatchObject({ presaveEnabled: true, status: 'scheduled', presaveCount: saved });
    albumReleaseEnablePresave(7);
    expect(state.cash).toBe(cash);
  });
});

it('goes back into the vault when its date is given up', () => {
  const album = withAlbum({ releaseStrategy: 'standard', albumSocialDemand: 40 }, { cash: 3_000 });
  scheduleAlbum(7, 6);
  albumReleaseEnablePresave(7);
  cancelAlbumTimer(7);
  // The second call finds neither a status nor a week to cancel, so there is one message.
  cancelAlbumTimer(7);
  expect(album).toMatchObject({
    status: 'unreleased',
    scheduledReleaseWeek: null,
    releasedWeek: null,
    releaseDate: null,
    timerTotalWeeks: null,
    releaseStrategy: { scheduleType: 'none', weeksOut: 0 },
    presaveCount: 0,
    presaveEnabled: false,
    albumSocialDemand: 40,
  });
  expect(toasts('Release Cancelled')).toHaveLength(1);
  // Long after the old date, nothing is released and no pre-saves come in, because both the week
  // and the campaign are gone.
  nextWeek(20);
  expect(album).toMatchObject({ status: 'unreleased', presaveCount: 0 });
});
