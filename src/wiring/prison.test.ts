/*
 * Checks how the career behaves while `advanceJailTime` plays the weeks instead of the usual week.
 * Some things go on inside: the calendar, award juries and the end of a suspension. Others wait or
 * stand still: releases, the tour, the player's own label, a break and the cash. Each test puts an
 * artist in prison, serves some weeks and compares the state with what it was or should be.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../testing/careers';
import { richCareer } from '../../testing/showcase';
import { tourOf } from '../../testing/showcase/tour';
import { cvtConfirmCareerBreak } from '../career/evolution/breaks/break';
import { dateOfNextWeek, gameDay } from '../core/calendar';
import { daysSoFar, firstYear, weekOfEntry } from '../core/past-weeks';
import { ownLabelDefaults } from '../core/record/own-label';
import { state } from '../core/state';
import { advanceJailTime } from '../life/jail/sentence';
import { cvtScheduledReleaseLabel, dayInWeeks } from '../music/release/release-date';
import { growFans } from '../sim/week/audience';
import { newWeek } from '../sim/week/week';
import './week';

// Eight times, the artist lives 30 to 37 weeks outside and then 49 inside. With the first day,
// that makes 1 + 268 + 392 = 661 dates, which the game has to work out again from the present date
// and the prison terms.
test('every week of the past keeps its date, however long the artist was in prison', () => {
  // The health is so high that 392 weeks inside can't use it up.
  const jail = { ...career().jail, active: true, health: 1e9, rep: 50 };
  useCareer(career({ date: gameDay(2024) }));
  // A set, because the first year has to be the same whenever it is asked for: one wrong answer in
  // any week would add a second entry.
  const told = new Set<number>();
  const lived = [state.date.toDateString()];
  for (let term = 0; term < 8; term++) {
    for (let week = 0; week < 30 + term; week++) {
      state.week += 1;
      state.date = dateOfNextWeek(state.date, state.week);
      lived.push(state.date.toDateString());
      told.add(firstYear());
    }
    Object.assign(state, { jail: { ...jail, sentence: 90 } });
    // The term is entered with nothing served, as the dates of the past are derived from these
    // entries.
    state.prisonTerms.push({ week: state.week, served: 0 });
    for (let week = 0; week < 49; week++) {
      advanceJailTime();
      lived.push(state.date.toDateString());
      told.add(firstYear());
    }
  }
  expect([...told]).toEqual([2024]);
  expect(daysSoFar().map((day) => day.toDateString())).toEqual(lived);
  // Counts back from today: 0 weeks ago is the last date lived and 660 weeks ago the first, hence
  // the reversed list.
  expect([...lived.keys()].map((ago) => dayInWeeks(-ago).toDateString())).toEqual([...lived].reverse());
  // The last sentence took 49 weeks.
  expect([0, 1].map(weekOfEntry)).toEqual([state.week - 49, state.week - 50]);
});

// The single of week 82 and the album of week 83 fall into the sentence, so both move to the week
// after the release from prison. The single of week 99 keeps its week, and the song without a date
// gets none.
test('what was to come out in prison comes out in the first week outside, and says so', () => {
  const jail = { ...career().jail, active: true, sentence: 9, health: 100, rep: 50 };
  const dated = (week: number) =>
    ({ status: 'scheduled', scheduledReleaseWeek: week, releasedWeek: week }) as const;
  useCareer(
    career({
      week: 80,
      date: gameDay(2025, 7, 22),
      jail,
      songs: [song(dated(82)), song(dated(99)), song({ status: 'unreleased' })],
      projects: [project(dated(83))],
    }),
  );
  while (state.jail.active) advanceJailTime();
  const works = [...state.songs, ...state.projects];
  // Weeks are counted from the day of freedom, so 1 means next week. The `&&` lets a missing date
  // through as undefined instead of NaN.
  expect(works.map((work) => work.scheduledReleaseWeek && work.scheduledReleaseWeek - state.week)).toEqual([
    1,
    99 - state.week,
    undefined,
    1,
  ]);
  expect(cvtScheduledReleaseLabel(works[0]!)).toBe(`Week ${state.week + 1} · ${works[0]!.releaseDate}`);
});

// The first three weeks bring the nomination and its email, the next five the decision. The artist
// wins nothing, but the nomination stays and goes down in the history as one.
test('a jury decides about an entry while the artist is in prison, and the nomination remains one', () => {
  const jail = { ...career().jail, active: true, sentence: 20, health: 100, rep: 50 };
  const hit = song({ releasedWeek: 420, quality: 95, streams: 3e8, peakRank: 1, releaseYear: 2031 });
  const entry = {
    awardId: 'grammy',
    catId: 'roty',
    catName: 'Record of the Year',
    workId: hit.id,
    year: 2031,
  };
  const activeNominations = [{ ...entry, key: 'k', status: 'pending', submitted: true, isPlayer: true }];
  const date = gameDay(2031, 10, 15);
  useCareer(career({ week: 427, date, jail, songs: [hit], activeNominations } as never));
  for (let week = 1; week <= 3; week++) advanceJailTime();
  expect(state.activeNominations[0]?.status).toBe('nominated');
  expect(state.emails[0]?.subject).toContain('Nomination Confirmed');
  for (let week = 1; week <= 5; week++) advanceJailTime();
  expect([state.activeNominations.length, state.myAwards]).toEqual([1, []]);
  expect(state.awardHistory).toMatchObject([{ category: 'Record of the Year', result: 'nominated' }]);
});

// Banned in week 79 for 3 weeks, the artist is free in week 82. The first week inside leads to 81,
// which is still too early, and the second to 82.
test('a suspension from Chirp also ends in prison, when its weeks are over', () => {
  const jail = { ...career().jail, active: true, sentence: 20, health: 100, rep: 50 };
  useCareer(career({ week: 80, jail, chirpBanned: true, chirpBanWeek: 79, chirpBanDuration: 3 }));
  advanceJailTime();
  expect(state.chirpBanned).toBe(true);
  advanceJailTime();
  expect(state.chirpBanned).toBe(false);
});

test('fans bring no more friends after a time in prison than before it', () => {
  const jail = { ...career().jail, active: true, sentence: 20, health: 100, rep: 50 };
  const songs = [song({ releasedWeek: 78 })];
  useCareer(career({ week: 80, careerLevel: 5, listeners: 2e6, jail, songs, _fanCatchupDone: true }));
  // Fans, streams and the fan ceiling are set to the same values for each measurement. Only what
  // prison left in the career can then change the growth.
  const newFans = () => {
    state.fans = 400_000;
    const week = newWeek();
    growFans({
      ...week,
      totalWeeklyStreams: 2e6,
      releasedSongsCount: 1,
      _ceil: { ...week._ceil, fansHard: 9e6 },
    });
    return state.fans - 400_000;
  };
  const before = newFans();
  for (let week = 1; week <= 10; week++) advanceJailTime();
  expect(newFans()).toBe(before);
});

test('nothing else of the career moves in prison, and dates stay in their weeks', () => {
  const jail = { ...career().jail, active: true, sentence: 20, health: 100, rep: 50 };
  const free = richCareer();
  const socialNight = { eventId: 'met_gala', stage: 'carpet' } as const;
  const ownedLabel = { ...ownLabelDefaults(), lastWeek: free.week };
  // Ten weeks inside are more than the cooldown of 2, so a countdown that went on in prison would
  // show.
  const tour = { ...tourOf(free, { phase: 'on_road', played: 4 }), cooldown: 2 };
  useCareer({ ...free, jail, socialNight, ownedLabel, tour });
  cvtConfirmCareerBreak('short', 'private');
  // Without the clone, `before` would share its objects with the state, and changes within them
  // would go unnoticed.
  const standing = () => {
    const { ownedLabel, tour, management, careerEvolution, cash, socialNight } = state;
    return structuredClone({
      ownedLabel,
      tour,
      management,
      pause: careerEvolution?.break,
      cash,
      socialNight,
    });
  };
  const before = standing();
  for (let served = 1; served <= 10; served++) advanceJailTime();
  expect(standing()).toEqual(before);
});
