/*
 * Tests which shelves the landing page offers, in what order their cards come and where they lead,
 * and how a card is found by search. Each landing test sets up a career first, because landing
 * reads the shared state and chart data at the moment it is called.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import { isFound, landing } from './shelves';

/**
 * Builds the landing page anew on each call. The result is undefined if no shelf has the title, as
 * with optional shelves that have nothing to show.
 */
const shelf = (title: string) => {
  const { shelves, lastShelves } = landing();
  return [...shelves, ...lastShelves].find((each) => each.title === title)?.cards;
};

it('has something on offer before anybody has released anything', () => {
  useCareer(career());
  // The chart data is shared between tests, so it is emptied explicitly.
  replaceChartWorld(emptyChartWorld());
  const { shelves, lastShelves } = landing();
  // Shelves that depend on the player's own works are missing here, while the others appear even
  // with no cards.
  expect([...shelves, ...lastShelves].map(({ title, cards }) => [title, cards.length])).toEqual([
    ["It's new music Friday", 1],
    ['Made for you', 16],
    ['Popular artists', 0],
    ['More like your favorites', 0],
    ["Today's biggest hits", 0],
    ['Fresh new music', 3],
    ['Weekly hits', 0],
    ['Popular songs', 0],
  ]);
});

it('announces the next six releases, the soonest first', () => {
  const later = (scheduledReleaseWeek: number) => song({ status: 'scheduled', scheduledReleaseWeek });
  useCareer(
    career({
      week: 10,
      songs: [later(11), later(10), later(9), later(12), later(13), later(14), later(15)],
      projects: [
        project({ scheduledReleaseWeek: 11 }),
        project({ scheduledReleaseWeek: 10, presaveEnabled: true }),
      ],
    }),
  );
  // Nine works go in. The one for week 9 is already past in week 10, and those for weeks 14 and 15
  // fall behind the limit of six. Within a week the album precedes the single, and only albums
  // need presaves enabled for the live badge.
  expect(shelf('Pre-orders & pre-saves')?.map(({ line, badge }) => [line, badge])).toEqual([
    ['Album · Releasing this week', 'PRE-SAVE LIVE'],
    ['Single · Releasing this week', 'PRE-SAVE LIVE'],
    ['Album · Releases in 1 week', 'COMING SOON'],
    ['Single · Releases in 1 week', 'PRE-SAVE LIVE'],
    ['Single · Releases in 2 weeks', 'PRE-SAVE LIVE'],
    ['Single · Releases in 3 weeks', 'PRE-SAVE LIVE'],
  ]);
});

it('recommends the last five albums, the last one first', () => {
  const released = (releasedWeek: number) =>
    project({ title: `Of week ${releasedWeek}`, status: 'released', releasedWeek });
  // The order of the list counts, not the week of release: the last five are 1, 9, 3, 5 and 2,
  // which are then reversed. The first, of week 7, drops out.
  useCareer(career({ week: 20, projects: [7, 1, 9, 3, 5, 2].map(released) }));
  expect(shelf('Your album picks')?.map(({ title }) => title)).toEqual([
    'Of week 2',
    'Of week 5',
    'Of week 3',
    'Of week 9',
    'Of week 1',
  ]);
});

it("leads to the player's songs, and to the artists of all others", () => {
  // The artist name differs from the player's current one on purpose of the check: the song must
  // still open its own page.
  const mine = song({ artist: 'An Old Name feat. Zed', weeklyStreams: 5 });
  useCareer(career({ songs: [mine] }));
  CHART_DATA.songs = [
    {
      id: 'npc_song_7',
      title: 'Theirs',
      artist: "Dee 'Echo'",
      cover: null,
      weeklyStreams: 9,
      streams: 9,
    } as never,
  ];
  // The song with 9 weekly streams precedes the one with 5. The quotes in the artist's name must
  // arrive unchanged in the destination.
  expect(shelf('Weekly hits')?.map(({ to }) => to)).toEqual([
    ['artist', { name: "Dee 'Echo'" }],
    ['song', { id: mine.id }],
  ]);
  // Leaves no chart songs behind for the tests that follow.
  CHART_DATA.songs = [];
});

it.each([
  ['  ', true],
  [' POP ', true],
  ['live', true],
  ['rock', false],
])('finds a card by "%s": %s', (query, found) => {
  // "live" occurs only in the badge, and " POP " matches after trimming and without regard to
  // case.
  const card = { title: 'K-Pop Nights', line: 'Single', badge: 'PRE-SAVE LIVE', to: ['search', {}] } as const;
  expect(isFound(card, query)).toBe(found);
});
