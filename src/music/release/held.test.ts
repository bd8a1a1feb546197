/*
 * Checks that a release held back on its date is reported once, keeps its plan and comes out when
 * nothing holds it any more. Each test starts from the same two held works and moves through the
 * weeks with a shortened week that runs the real release steps.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { state } from '../../core/state';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { releaseScheduledProjects } from './album/plan-album';
import { tellOfHeldReleases } from './held';
import { releaseScheduledSingles } from './plan-single';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  replaceChartWorld(emptyChartWorld());
});

/** A single waits for a guest, and an EP had a release date when the artist signed with the label Harbor. */
function signedTooEarly() {
  // The career starts in week 10, so the first nextWeek reaches this date.
  const dated = { status: 'scheduled', releasedWeek: 11, scheduledReleaseWeek: 11 } as const;
  const single = song({ id: 7, title: 'Glass Tide', ...dated, mateApprovalStatus: 'pending' });
  const album = project({ id: 9, title: 'Low Water', type: 'EP', ...dated });
  const tracks = [1, 2, 3].map((id) => song({ id, status: 'unreleased', project: 9 }));
  useCareer(career({ week: 10, songs: [single, ...tracks], projects: [album] }));
  Object.assign(state.label, { signed: true, name: 'Harbor' });
  return { single, album };
}

/**
 * The order matters: the releases are tried before the label decides, and the news come last. A
 * yes in labelDecides is therefore too late for this week's release but in time to stop the news.
 */
function nextWeek(labelDecides = () => {}): WeeklyEventLog {
  const events: WeeklyEventLog = [];
  state.week += 1;
  releaseScheduledSingles(events);
  releaseScheduledProjects(events);
  labelDecides();
  tellOfHeldReleases(events);
  return events;
}

it('is news once, however long it lasts, and the news lead to it', () => {
  signedTooEarly();
  const events = nextWeek();
  expect(events.map(eventText)).toEqual([
    "“Glass Tide” couldn't be released: it's still waiting for your collaborator.",
    "“Low Water” couldn't be released: Harbor hasn't heard it.",
  ]);
  for (const { leadsTo } of events) leadsTo?.();
  expect(page.opened).toEqual([
    ['showSongDetails', { id: 7 }],
    ['showProjectDetails', { id: 9 }],
  ]);
  // holdBack keeps heldSince at 11 as long as the work was also held the week before, and
  // tellOfHeldReleases speaks only in the week of heldSince. From week 12 on it has nothing to
  // say.
  expect(Array.from({ length: 50 }, () => nextWeek()).flat()).toEqual([]);
  expect(page.toasts.filter(({ title }) => title === 'Release Held')).toHaveLength(1);
});

it('is no news once everybody has said yes in the same week, and comes out in the next', () => {
  const { single, album } = signedTooEarly();
  const approve = () => {
    single.mateApprovalStatus = album.approvalStatus = 'approved';
  };
  // Both works are held in week 11, but whatHolds finds no reason by the time the news are
  // written.
  expect(nextWeek(approve)).toEqual([]);
  nextWeek();
  expect([single, album].map(({ status, releasedWeek }) => [status, releasedWeek])).toEqual([
    ['released', 12],
    ['released', 12],
  ]);
});

it('is tried again after the label has said no', () => {
  const { album } = signedTooEarly();
  Object.assign(album, { approvalStatus: 'rejected', presaveEnabled: true, presaveCount: 700 });
  // The single is held as well and adds its own line, so this looks for one line among several.
  expect(nextWeek().map(eventText)).toContain("“Low Water” couldn't be released: Harbor has turned it down.");
  // The date has moved from week 11 to 12, and the pre-saves are kept.
  expect(album).toMatchObject({ status: 'scheduled', scheduledReleaseWeek: 12, presaveCount: 700 });
});
