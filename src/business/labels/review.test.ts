/*
 * Checks how a pitch to the label is paid for and dated, and how the weekly answer then falls. The
 * tests share the global state, which signed() fills with a fresh career, and a chance function
 * that weekWith() pins to one number. The usual path is signed(), then pitchItemToLabel(), then
 * weekWith() once for each week that passes. The results are read from the returned items, the
 * emails, the log and the recorded page.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { processLabelApprovals } from './answers';
import { approveSong, pitchItemToLabel } from './review';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
// The chance function outlives a test, so a pinned number would leak into whatever runs next.
afterEach(() => setChance(Math.random));

/** A song and an album with one track, both waiting for a label with this relationship to the player. */
function signed(quality: number, relationship: number, artist: Partial<Career> = {}) {
  const single = song({ id: 1, title: 'Glass Tide', status: 'unreleased', quality });
  const album = project({ id: 2, title: 'Low Water', marketing: 90_000 });
  const track = song({ id: 3, status: 'unreleased', project: 2, quality });
  const label = { ...career().label, signed: true, name: 'Harbor', relationship };
  const settings = { mogulInfiniteEnergy: false };
  // The artist's fields are spread last, so a test can replace the 25 energy or add buzz. The
  // tests rely on single and album being the very objects that the state holds, and on track being
  // at index 1.
  useCareer(
    career({ week: 10, energy: 25, songs: [single, track], projects: [album], label, settings, ...artist }),
  );
  return { single, album };
}

function weekWith(luck: number): WeeklyEventLog {
  setChance(() => luck);
  const log: WeeklyEventLog = [];
  // The week moves on before the answers are worked out, because they depend on whether
  // reviewDueWeek has been reached.
  state.week += 1;
  processLabelApprovals(log);
  return log;
}

it('waits for the ear of the label, which has heard everything after two or three weeks', () => {
  const { single, album } = signed(100, 100);
  pitchItemToLabel('song', 1);
  pitchItemToLabel('project', 2);
  // Two pitches at 10 energy each leave 5 of 25. Pitched in week 10, the song is due in week 12
  // and the album in week 13.
  expect([state.energy, single.reviewDueWeek, album.reviewDueWeek]).toEqual([5, 12, 13]);
  // A luck of 0.5 is above both early chances, 0.4 and 0.3, so each answer comes in its last week.
  // Odds of at least 150 percent then make approval certain.
  const answers = [0.5, 0.5, 0.5].map((luck) => {
    weekWith(luck);
    return [single.approvalStatus, album.approvalStatus];
  });
  expect(answers).toEqual([
    ['pending', 'pending'],
    ['approved', 'pending'],
    ['approved', 'approved'],
  ]);
  expect([single.promotionBudget, album.marketing]).toEqual([10_000, 90_000]);
  // The newest email comes first: the album was answered a week after the song.
  expect(state.emails.map(({ sender, subject }) => `${sender}: ${subject}`)).toEqual([
    'Harbor: Project Approved!',
    'Harbor A&R: Track Approved!',
  ]);
});

it('sets the hype of a song it likes, whatever it was', () => {
  const hypes = [0, 30_000].map((promotionBudget) => {
    const liked = song({ status: 'unreleased', promotionBudget });
    approveSong(liked);
    return liked.promotionBudget;
  });
  expect(hypes).toEqual([10_000, 10_000]);
});

it('also listens to a song that was only on vinyl when the label came', () => {
  const { single } = signed(100, 100);
  Object.assign(single, { status: 'vinyl-exclusive', physicalOnly: true });
  pitchItemToLabel('song', 1);
  for (const luck of [0.5, 0.5]) weekWith(luck);
  expect(single).toMatchObject({ approvalStatus: 'approved', status: 'vinyl-exclusive' });
});

/** The first random number decides whether the label answers early, the second whether it likes the song. */
test.each<
  [what: string, quality: number, relationship: number, buzz: number, luck: number, answers: string[]]
>([
  ['a song that just misses', 25, 10, 0, 0.35, ['rejected', 'pending']],
  ['the same with buzz', 25, 10, 1_001, 0.35, ['approved', 'pending']],
  ['an album that is liked for 10 points more', 15, 10, 0, 0.29, ['rejected', 'approved']],
])('%s', (_what, quality, relationship, buzz, luck, answers) => {
  // With quality 25 and relationship 10 the song's odds are 25 + 5 = 30, so a luck of 0.35 misses;
  // buzz of 1,001 lifts them to 50. In the last row the song has 15 + 5 = 20 and the album 30, and
  // 0.29 lies between them.
  const { single, album } = signed(quality, relationship, { buzz });
  pitchItemToLabel('song', 1);
  pitchItemToLabel('project', 2);
  const log = weekWith(luck);
  expect([single.approvalStatus, album.approvalStatus]).toEqual(answers);
  expect(log).toHaveLength(answers.filter((answer) => answer !== 'pending').length);
});

it('judges an album by its own songs, not by those that a compilation only lists', () => {
  const { album } = signed(15, 10);
  Object.assign(album, { type: 'Compilation', songs: [3] });
  // Index 1 is the track. It now belongs to project 99, and the compilation merely lists it. If it
  // counted, the odds would be 15 + 5 + 10 = 30 and a luck of 0.29 would approve the album.
  Object.assign(state.songs[1]!, { status: 'released', project: 99 });
  pitchItemToLabel('project', 2);
  weekWith(0.29);
  expect(album.approvalStatus).toBe('rejected');
});

it.each([
  [55, false],
  [87, false],
  [88, true],
])('calls an album with a quality of %i a masterpiece: %s', (quality, isPraised) => {
  signed(quality, 100);
  for (const each of state.songs) each.quality = quality;
  pitchItemToLabel('project', 2);
  // A luck of 0.01 is below the early chance of 0.3 and far below the odds, so the approval email
  // arrives after a single week.
  weekWith(0.01);
  const answer = state.emails.find(({ subject }) => subject === 'Project Approved!');
  expect(answer?.body.includes('masterpiece')).toBe(isPraised);
});

it('refuses the tired, and ignores what is out and players without a label', () => {
  const { single } = signed(80, 50, { energy: 9 });
  // The price is paid before the item is changed, so the song is still unpitched after this error.
  expect(() => pitchItemToLabel('song', 1)).toThrow('Need 10 Energy to pitch.');
  state.energy = 50;
  single.status = 'released';
  pitchItemToLabel('song', 1);
  state.label.signed = false;
  pitchItemToLabel('project', 2);
  // Both ignored pitches return before the payment, so they cost no energy and show no toast.
  expect([state.energy, page.toasts]).toEqual([50, []]);
});
