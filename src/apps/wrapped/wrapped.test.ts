/*
 * Follows a Wrap from the January in which it is told to the mail, the posts and the stored
 * career. Most tests put a career into the shared `state` with `useCareer`, call the function in
 * question and read the outcome back from `state`, so the career has to be set before anything
 * else runs. Fake timers stand in where a toast or a post comes later. The tables for year titles
 * and swipes need no career.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import type { Career } from '../../core/record/career';
import type { MailData } from '../../core/record/mail';
import { rehydrate } from '../../core/saving/rehydrate';
import { state } from '../../core/state';
import { dropWhatIsAbout } from '../../music/catalog/works/traces';
import { toast } from '../../shell/overlays/toast';
import type { WeeklyEventLog } from '../../sim/week/week';
import { forceWrapped, wrapUpYear } from './its-year';
import { makeWrap } from './make-wrap';
import { soundifyWrappedReleaseYear } from './release-year';
import { postWrappedToSocial } from './share';
import { cardsSwiped } from './story/story';
import { keepWrap, type WrapSnapshot, wrapInMail, wrapWith } from './wrap';
import { getArtistYearTitle } from './year-title';

beforeEach(() => {
  recordPage();
});

// `last` is the calendar year in which stories were last told, not the year they were about: 2025
// in January 2025 means that 2024 is done. A missed January is made up for later, and two missed
// ones give two stories. Without a mark, only the year just over is told, even at week 100.
test.each<[what: string, week: number, day: Date, last: number | undefined, told: number[]]>([
  ['the first January', 2, gameDay(2024, 0, 8), undefined, []],
  ['the first year', 49, gameDay(2025), 2024, [2024]],
  ['the same January again', 50, gameDay(2025, 0, 8), 2025, []],
  ['a January in jail', 55, gameDay(2025, 1, 15), 2024, [2024]],
  ['a whole January in jail, and the year after it', 97, gameDay(2026), 2024, [2024, 2025]],
  ['an old career without a mark', 100, gameDay(2026, 0, 22), undefined, [2025]],
])('after %s the right years are told', (_what, week, date, last, told) => {
  useCareer(career({ week, date, lastWrappedCalendarYear: last, forceHitCount: 3 }));
  const log: WeeklyEventLog = [];
  wrapUpYear(log);
  // The second call must add nothing: the wraps, mails, log and alerts below are counted after
  // both.
  wrapUpYear(log);
  expect(state.yearWraps.map(({ year }) => year)).toEqual(told);
  // Mails have the newest first, wraps the oldest. A year told for the first time has the year
  // itself as its id.
  expect(state.emails.map(({ type, data }) => [type, data])).toEqual(
    told.toReversed().map((year) => ['wrapped', { year, wrapId: year }]),
  );
  expect(log).toHaveLength(told.length);
  // The count is cleared whenever the mark is not the current year, even in the first January,
  // when there is no story to tell.
  expect(state.forceHitCount).toBe(last === date.getFullYear() ? 3 : 0);
  expect(state.alerts).toHaveLength(told.length);
});

// The sources are tried in turn: a release year that isn't in the future, then the date, then the
// week. Weeks are counted from the present one, here week 49 at the start of 2025, so week 48
// falls in 2024.
test.each<[what: string, work: object, year: number | null]>([
  ['its year', { releaseYear: 2024, releaseDate: 'Mar 2023' }, 2024],
  ['a year to come is wrong, so its date', { releaseYear: 2031, releaseDate: 'Mar 7, 2023' }, 2023],
  ['the last week of the old year', { releasedWeek: 48 }, 2024],
  ['the first of the new one', { releasedWeek: 49 }, 2025],
  ['nothing', { releasedWeek: 0 }, null],
])('a work says when it came out by %s', (_what, work, year) => {
  useCareer(career({ week: 49, date: gameDay(2025) }));
  expect(soundifyWrappedReleaseYear(work)).toBe(year);
});

it('tells what came out in the year, and the whole career beside it', () => {
  // From 2024, so it is missing from the lists of 2025 but counts among the three projects of the
  // career. The one entry in `topAlbums` is the live album.
  const album = project({ title: 'Low Water', type: 'Studio Album', status: 'released', releaseYear: 2024 });
  const out = { status: 'released' as const, releaseYear: 2024 };
  useCareer(
    career({
      week: 97,
      date: gameDay(2026),
      songs: [
        song({ ...out, title: 'Old', streams: 9_000_000 }),
        song({ ...out, title: 'Verse', guestFeature: true, releaseYear: 2025, streams: 7_000 }),
        song({ ...out, title: 'Gone', status: 'delisted', releaseYear: 2025, streams: 800 }),
        song({ ...out, title: 'Hit', releaseYear: 2025, streams: 1_000, chartRun: [{ week: 60, rank: 4 }] }),
        song({ title: 'Soon', status: 'unreleased', releaseYear: 2025 }),
      ],
      projects: [
        album,
        project({ type: 'EP', status: 'released', releaseYear: 2025 }),
        project({ type: 'Live Album', status: 'released', releaseYear: 2025 }),
      ],
    }),
  );
  // The career total is 9,000,000 + 7,000 + 1,000 = 9,008,000: the guest verse counts, the
  // delisted and the unreleased song don't. `scStreams` is 8% of that, 720,640.
  const wrap = makeWrap(2025);
  expect(wrap.topSongs.map(({ title }) => title)).toEqual(['Verse', 'Hit']);
  expect(wrap.topChartedSongs).toMatchObject([{ title: 'Hit', peakRank: 4 }]);
  expect([wrap.topAlbums.length, wrap.topEps.length, wrap.totalAlbums]).toEqual([1, 1, 3]);
  expect(wrap).toMatchObject({
    totalStreams: 9_008_000,
    scStreams: 720_640,
    hitCount: 1,
    peakChart: 4,
    allTimeSongs: 3,
  });
});

it('knows the films of the year', () => {
  const movies = [
    { title: 'Undertow', year: 2025 },
    { title: 'Old', year: 2024 },
  ] as never;
  useCareer(career({ week: 97, date: gameDay(2026), movies }));
  expect(makeWrap(2025).films).toEqual(['Undertow']);
});

it('stays the same, whatever happens to the songs', () => {
  const hit = song({ title: 'Hit', status: 'released', releaseYear: 2024, streams: 5 });
  useCareer(career({ week: 49, date: gameDay(2025), lastWrappedCalendarYear: 2024, songs: [hit] }));
  wrapUpYear([]);
  // A copy, because `wrapWith` returns the object in `state` itself. Without it a changed story
  // would be compared with itself and pass.
  const told = structuredClone(wrapWith(2024));
  state.songs[0]!.title = 'Renamed';
  // Clears the traces of the song by id and by title. The story has to survive this as well as the
  // new name and the loss of its mail.
  dropWhatIsAbout({ ids: new Set([String(hit.id)]), titles: new Set(['Hit']) });
  state.emails = [];
  expect(wrapWith(2024)).toEqual(told);
});

// The first and third rows lie on either side of a hundred million streams: one stream less, and
// even two hits and two awards only make a Rising Force.
test.each([
  [100_000_000, 0, 5, '👑 Legend of the Year'],
  [0, 5, 3, '🏆 Artist of the Year'],
  [99_999_999, 2, 2, '⚡ Rising Force'],
  [0, 3, 0, '💥 Hit Machine'],
  [0, 0, 0, '🎤 The Grind is Real'],
])('%i streams, %i hits and %i awards make a year: %s', (streams, hits, awards, title) => {
  expect(getArtistYearTitle(streams, hits, awards).title).toBe(title);
});

// The first telling has 500 fans and the id 2025. The second finds that id taken and gets a new
// one, so both mails still lead to their own story. The newer mail comes first, hence 90,000
// before 500.
it('is told once more whenever the player asks, and every mail keeps the story that it brought', () => {
  vi.useFakeTimers();
  recordPage();
  useCareer(career({ week: 97, date: gameDay(2026), lastWrappedCalendarYear: 2025, fans: 500 }));
  wrapUpYear([]);
  state.fans = 90_000;
  forceWrapped();
  expect(toast.value).toMatchObject({ title: 'Generating...', message: 'Creating Wrapped 2025' });
  vi.runAllTimers();
  vi.useRealTimers();
  expect(toast.value).toBeNull();
  const told = state.emails.map(({ data }) => wrapWith(wrapInMail(data as MailData['wrapped'])));
  expect(told.map((wrap) => [wrap?.year, wrap?.fans])).toEqual([
    [2025, 90_000],
    [2025, 500],
  ]);

  // Far more than are kept: the 25 latest retellings stay, and the first telling beside them makes
  // 26. It is the oldest, but `keepWrap` sets it apart before cutting, so the id 2025 still finds
  // 500 fans.
  for (let times = 0; times < 40; times++) forceWrapped();
  expect(state.yearWraps).toHaveLength(26);
  expect(wrapWith(2025)?.fans).toBe(500);
});

/**
 * The career must be in place before `makeWrap` reads it. `fields` come last so that a test can
 * replace the defaults, and the streams are set by hand to give the post a known figure, 1.5M.
 */
const toShare = (fields: Partial<Career> = {}): WrapSnapshot => {
  useCareer(career({ name: 'Vera Lune', week: 49, date: gameDay(2025), ghostingWeeks: 2, ...fields }));
  const wrap = { ...makeWrap(2024), totalStreams: 1_500_000 };
  keepWrap(wrap);
  return wrap;
};

it('is posted as often as the player likes, counted by the statistics, and answered by a fan', () => {
  vi.useFakeTimers();
  const wrap = toShare({ chirpBanned: true });
  postWrappedToSocial(wrap);
  // The other two posts arrive by timer. Newest first, the player's own post is therefore the last
  // of the three.
  vi.runAllTimers();
  expect(state.posts.map(({ user }) => user)).toEqual(['Stan Account', 'Chart Stats', 'Vera Lune']);
  expect(state.posts[1]!.text).toContain('Vera Lune has reached 1.5M career streams');
  expect(state.posts[2]).toMatchObject({ stats: { views: 0 }, isPlayer: true, handle: 'VeraLune' });
  expect(state.posts[2]!.text).toContain('🎵 Top Song: More music on the way\n\n');
  expect(state.ghostingWeeks).toBe(2);
  // The same wrap once more: three further posts, since sharing isn't limited to once.
  postWrappedToSocial(wrap);
  vi.runAllTimers();
  vi.useRealTimers();
  expect(state.posts).toHaveLength(6);
});

it('is found in the mails of an older career, and kept', () => {
  useCareer(career());
  const told = { year: 2022, artistName: 'Vera', topSongs: 'lost' };
  // The first and third mails agree in year and week, so they share one story. Week 80 is another
  // story of the same year and needs an id of its own. The last mail has no artist name, so its
  // year is returned as the id.
  const mails = [{ ...told, week: 49 }, { ...told, week: 80 }, { ...told, week: 49 }, { year: 2022 }];
  const ids = mails.map(wrapInMail);
  expect([ids[0], ids[2], ids[3]]).toEqual([2022, 2022, 2022]);
  // The text in place of `topSongs` has become an empty list, and the missing total is 0.
  expect(state.yearWraps).toMatchObject([
    { id: 2022, week: 49, topSongs: [], totalStreams: 0 },
    { id: ids[1], week: 80 },
  ]);
});

it('holds no more than it shows, also in careers that stored full copies', () => {
  const hit = song({ title: 'Hit', status: 'released', releaseYear: 2024, streams: 5 });
  useCareer(career({ week: 49, date: gameDay(2025), songs: [hit] }));
  const told = makeWrap(2024);
  expect(told.topSongs).toEqual([
    { id: hit.id, title: 'Hit', coverArt: hit.coverArt, streams: 5, collabs: [] },
  ]);
  // Puts the full song back where only a few fields belong, as a list entry and as a leader. The
  // cover is set to show that a field which is kept survives the loading.
  const whole = { ...told, topSongs: [{ ...hit, coverArt: 'a.jpg' }], topSoundifySong: hit };
  const stored = rehydrate(2, JSON.parse(JSON.stringify(career({ yearWraps: [whole] }))));
  expect(stored.yearWraps).toEqual([{ ...told, topSongs: [{ ...told.topSongs[0], coverArt: 'a.jpg' }] }]);
});

// Exactly 55 pixels still rest, 56 turn. Left is negative and leads forward. `toBe` tells 0 from
// -0, so a resting finger must give a plain 0.
test.each([
  [55, 0],
  [-55, 0],
  [56, -1],
  [-56, 1],
])('a finger that moves %i pixels turns %i cards', (dx, cards) => {
  expect(cardsSwiped(dx)).toBe(cards);
});
