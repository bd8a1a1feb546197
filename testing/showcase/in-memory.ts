/*
 * Prepares the weekly summary and a running interview from a finished career. Streams are added up
 * over the released songs, revenue comes from the latest weekly report, and both are split by
 * fixed shares into the rows on display. The first released song decides whether there is anything
 * to tell: without one, the income and event lists stay empty and the changes are zero. The
 * interview is started after the summary has been set.
 */
import { startInterview } from '../../src/career/interviews/interview';
import { open } from '../../src/core/page';
import type { Career } from '../../src/core/record/career';
import { weekSummary } from '../../src/sim/week/end-of-week';

/** What the game keeps in memory beside the career: the results of the last week, and the interview that is running. */
export function remember({ week, date, songs, ...career }: Career): void {
  const released = songs.filter(({ status }) => status === 'released');
  // The first released song in list order, not the one with the most streams. It is undefined when
  // nothing has been released.
  const [top] = released;
  const streams = released.reduce((sum, song) => sum + song.weeklyStreams, 0);
  // The shares add up to one, so the rows together give the total again: 1,000 streams become 500,
  // 300 and 200.
  const byService = (total: number) => [
    { label: 'Soundify', amount: total * 0.5, colour: '#1db954' },
    { label: 'Tunix', amount: total * 0.3, colour: '#fc3c44' },
    { label: 'Tixdal', amount: total * 0.2, colour: '#00ffff' },
  ];
  // A career without any weekly report yet counts as having earned nothing.
  const revenue = career.weeklyReportHistory.at(-1)?.revenue ?? 0;
  weekSummary.set({
    // The first review is shown in week 2, for week 1.
    week: Math.max(2, week),
    date,
    netWorth: career.netWorth || career.cash,
    revenue,
    income: top
      ? [
          { label: 'Streaming', amount: revenue * 0.7, colour: '#4ade80' },
          { label: 'Merch', amount: revenue * 0.15, colour: '#a78bfa' },
          { label: 'Job', amount: revenue * 0.1, colour: '#60a5fa' },
          { label: 'Social', amount: revenue * 0.05, colour: '#f59e0b' },
        ]
      : [],
    streams,
    fansDiff: top ? 8_100 : 0,
    buzzDiff: top ? -120 : 0,
    fans: career.fans,
    listeners: career.listeners,
    services: byService(streams),
    lifetimeServices: byService(released.reduce((sum, song) => sum + song.streams, 0)),
    followers: [
      { label: 'Chirp', amount: career.chirpFollowers, colour: '#1d9bf0' },
      { label: 'Instapic', amount: career.instapicFollowers, colour: '#e1306c' },
    ],
    top: top ? { ...top, isAllTimeFirst: true } : null,
    events: top
      ? [
          {
            kind: 'hype',
            parts: ['💿 ', { bold: top.title }, ' is now Certified'],
          },
          { kind: 'hype', parts: [{ bold: top.title }, ' climbs to No. 7 on the Hot 100'] },
          {
            kind: 'hype',
            parts: [
              'You are nominated 3 times at ',
              { bold: 'The Gramophones' },
              '. The night is in 5 weeks.',
            ],
            // Wrapped in a function, so that the page opens when the event is followed and not
            // while this list is being built.
            leadsTo: () => open('openAwardDetail', { showId: 'grammy' }),
          },
          { kind: 'info', parts: ['Royalties from 9 countries arrived'] },
          { kind: 'severe', strong: true, parts: ['REPO: Lost Lake House due to debt.'] },
          { kind: 'cost', parts: ['Manager Salary: -$3.2M'] },
        ]
      : [],
  });
  // Only the first appointment is used, and an empty schedule skips the interview altogether.
  const [appointment] = career.interviews.scheduled;
  // Starting an interview takes it off the schedule, so another one is added.
  if (appointment && startInterview(appointment.id)) {
    // The copy gets the next id, so appointment 3 returns as 4. Although career is a new object
    // here, its interviews are still those of the career passed in, so this push changes the
    // caller's schedule.
    career.interviews.scheduled.push({ ...appointment, id: appointment.id + 1 });
  }
}
