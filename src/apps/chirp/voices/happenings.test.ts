/*
 * Checks which events of a week are found from the chart history and from the player's career. The
 * tests work through the shared `state`: a fresh career is set up first, then `print` adds weekly
 * charts or a test sets songs, films and concerts directly, and only then are the finders called.
 * Charts have to be printed from the oldest to the newest, because each one is ranked against
 * those already stored. The expectations cover events that must appear, events that must stay
 * away, and in places their order.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import type { ChartAlbum, ChartSong } from '../../../core/record/chart';
import { makeTour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { findLastWeekStats, ranked } from '../../../world/charts/standing';
import { chartHappenings } from './chart-happenings';
import { playerHappenings } from './player-happenings';

/**
 * `print` compares artists with this name to mark rows as the player's, so it must equal the name
 * of the career set up below.
 */
const ME = 'Vera Lune';

// The tests change the shared state, so each starts from a new career. Week 30 is the base for the
// release weeks further down: 29 is last week. With 50,000 fans the player is above the 25,000 at
// which posts about a small crowd end, so that event doesn't slip into the exact lists expected
// below.
beforeEach(() => {
  useCareer(career({ name: ME, week: 30, fans: 50_000 }));
});

/** Prints a chart. "Halo by Ada 90" is a song with 90 million streams this week. */
function print(...entries: string[]): void {
  const { hot100, top200 } = state.chartHistory;
  const rows = entries.map((entry) => {
    // The last number is split off as the streams, and the greedy first group lets the title
    // contain brackets or further words: "Low (feat. Vera Lune) by Vera Lune 7" gives the title
    // "Low (feat. Vera Lune)", the artist "Vera Lune" and 7. An entry in another form has no
    // match, and the destructuring throws.
    const [, title, artist, streams] = entry.match(/^(.+) by (.+) ([\d.]+)$/)!;
    const chartScore = Number(streams) * 1e6;
    // The title serves as id, so the same title in a later week is the same song, whoever the
    // artist is. This has to run before the new chart is stored, or the current week would be
    // counted twice.
    const earlier = hot100.flatMap((chart) => chart.filter(({ id }) => id === title));
    // The sum starts with this week's streams and adds those of the earlier charts: a song with 9
    // and then 5 million has 14 million in the second week. A peak of 101 lies just outside the
    // 100 places, so any real rank is better.
    const figures = {
      chartScore,
      weeklyStreams: chartScore,
      streams: earlier.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, chartScore),
      peakRank: 101,
      weeksOnChart: 0,
    };
    // Ranks stay null here, as an entry only gives streams. The places that the tests expect come
    // from `ranked`.
    const row = {
      id: title,
      title,
      artist,
      isPlayer: artist === ME,
      cover: null,
      rank: null,
      lastRank: null,
    };
    return { ...row, ...figures } as ChartSong;
  });
  // `ranked` finishes before `push` stores its result, so the last chart in the history is still
  // last week's while the earlier figures are looked up.
  hot100.push(ranked(rows, 100, ({ id }) => findLastWeekStats(hot100, id!)));
  // The same album leads every week, and the two histories grow together. This keeps changes at
  // the top of the album chart out of tests that expect an exact list of events.
  top200.push([{ id: 'album', title: 'Album', artist: 'Nobody', rank: 1, weeksOnChart: 9 } as ChartAlbum]);
}

/** Songs that fill the chart and don't move. */
const others = (count: number, from = 1): string[] =>
  Array.from({ length: count }, (_, place) => `Filler ${from + place} by Filler ${from + place} 1`);

// Each case lists its charts from the oldest week to the newest, then the event and the words it
// should carry; `undefined` means that the event must not be found. In the climb, thirteen songs
// start with 1 million each, so the printed order decides and A is 13th. A week later only Filler
// 1 has more streams, A is 2nd, and 13 − 2 gives 11 places.
it.each<[what: string, weeks: string[][], occasion: string, words: object | undefined]>([
  [
    'a new leader',
    [
      ['A by Ada 9', 'B by Bo 8'],
      ['C by Cy 9', 'A by Ada 5'],
    ],
    'takesTop',
    { artist: 'Cy', rival: 'Ada' },
  ],
  [
    'who had to go',
    [
      ['A by Ada 9', 'B by Bo 8'],
      ['C by Cy 9', 'A by Ada 5'],
    ],
    'losesTop',
    { artist: 'Ada', rival: 'Cy' },
  ],
  [
    'a return',
    [['A by Ada 9'], ['B by Bo 9', 'A by Ada 8'], ['A by Ada 9', 'B by Bo 2']],
    'backOnTop',
    { artist: 'Ada' },
  ],
  [
    'an own successor',
    [['A by Ada 9'], ['Z by Ada 9', 'A by Ada 8']],
    'ownSuccessor',
    { title: 'Z', rivalTitle: 'A' },
  ],
  ['a lead', [['B by Bo 9'], ['A by Ada 9'], ['A by Ada 9']], 'holdsTop', { title: 'A', weeks: 2 }],
  ['a lead of three', [['A by Ada 9'], ['A by Ada 9'], ['A by Ada 9']], 'holdsTop', { weeks: 3 }],
  [
    'a lead that is no news',
    [['A by Ada 9'], ['A by Ada 9'], ['A by Ada 9'], ['A by Ada 9']],
    'holdsTop',
    undefined,
  ],
  [
    'a close race',
    [['A by Ada 9.1', 'B by Bo 9']],
    'closeRace',
    { artist: 'Bo', rival: 'Ada', gap: '100.0K' },
  ],
  ['a race that is decided', [['A by Ada 9', 'B by Bo 8']], 'closeRace', undefined],
  ['an entry', [['A by Ada 9'], ['A by Ada 9', 'B by Bo 8', 'C by Cy 7']], 'entry', { title: 'B', rank: 2 }],
  [
    "the player's entry first",
    [['A by Ada 9'], ['A by Ada 9', 'B by Bo 8', `C by ${ME} 7`]],
    'entry',
    { title: 'C', rank: 3 },
  ],
  [
    'a return',
    [['A by Ada 9', 'B by Bo 8'], ['A by Ada 9'], ['A by Ada 9', 'B by Bo 8']],
    'returns',
    { title: 'B', rank: 2 },
  ],
  [
    'no entry in a return',
    [['A by Ada 9', 'B by Bo 8'], ['A by Ada 9'], ['A by Ada 9', 'B by Bo 8']],
    'entry',
    undefined,
  ],
  [
    'no short stay of a song that had its time',
    [['A by Ada 9', 'B by Bo 8'], ['A by Ada 9'], ['A by Ada 9', 'B by Bo 8'], ['A by Ada 9']],
    'shortStay',
    undefined,
  ],
  [
    'a climb',
    [
      [...others(12), 'A by Ada 1'],
      ['Filler 1 by Filler 1 3', 'A by Ada 2', ...others(11, 2)],
    ],
    'climb',
    { from: 13, rank: 2, places: 11 },
  ],
  [
    'a fall',
    [
      ['A by Ada 9', ...others(12)],
      [...others(12), 'A by Ada 1'],
    ],
    'fall',
    { from: 1, rank: 13, places: 12 },
  ],
  ['a short stay', [['A by Ada 9', 'B by Bo 8'], ['A by Ada 9']], 'shortStay', { title: 'B', rank: 2 }],
  [
    "the end of the player's run",
    [['A by Ada 9', `B by ${ME} 8`], ['A by Ada 9', `B by ${ME} 8`], ['A by Ada 9']],
    'farewell',
    { title: 'B', weeks: 2 },
  ],
  [
    'many songs of one artist',
    [
      ['A by Ada 9', 'B by Ada 8'],
      ['A by Ada 9', 'B by Ada 8', 'C by Ada 7'],
    ],
    'crowd',
    { artist: 'Ada', count: 3 },
  ],
  [
    'as many as last week',
    [
      ['A by Ada 9', 'B by Ada 8', 'C by Ada 7'],
      ['A by Ada 9', 'B by Ada 8', 'C by Ada 7'],
    ],
    'crowd',
    undefined,
  ],
  ["the player's first million", [[`A by ${ME} 1.2`]], 'milestone', { streams: '1 million' }],
])('sees %s', (_what, weeks, occasion, words) => {
  for (const week of weeks) print(...week);
  // `find` takes the first event of this kind, so the order counts too: the player's entry at 3
  // has to come before Bo's at 2.
  const found = chartHappenings().find((each) => each.occasion === occasion);
  // Only the listed words are compared, so an event may carry more. An event that is missing
  // altogether fails here as well.
  if (words) expect(found?.words).toMatchObject(words);
  else expect(found).toBeUndefined();
});

// With 1.2 million streams the song passes its first million, which is news in the table above.
// Here either the 2 million fans outnumber the plays, or nine songs already have 4 million each
// while the fans stay at the usual 50,000.
it.each([
  ['more fans than plays', 2_000_000, 1],
  ['many songs that did it before', 50_000, 9],
])('does not celebrate the million of an artist with %s', (_what, fans, songs) => {
  state.fans = fans;
  state.songs = Array.from({ length: songs }, () => song({ streams: 4_000_000 }));
  print(`A by ${ME} 1.2`);
  expect(chartHappenings().filter(({ occasion }) => occasion === 'milestone')).toEqual([]);
});

it('a remaster is not welcomed as a new song', () => {
  // The review falls in the current week, 30, which would make this a new song if it weren't a
  // remaster. Its title equals its id because `print` uses the title as the id of the row.
  state.songs = [song({ id: 7, title: '7', isRemasteredTrack: true, firstReviewsWeek: 30 })];
  // A chart without the song comes first, so that its appearance in the next one looks like an
  // entry.
  print('A by Ada 9');
  print('A by Ada 9', `7 by ${ME} 8`);
  // Both finders are asked, since the chart could report an entry and the career a new song.
  const said = [...chartHappenings(), ...playerHappenings()].map(({ occasion }) => occasion);
  expect(said).not.toContain('entry');
  expect(said).not.toContain('newSong');
});

it('tells a guest verse the right way round', () => {
  state.songs = [song({ id: 7, title: `Low (feat. ${ME})`, artist: 'Ada', guestFeature: true })];
  print('A by Bo 9');
  print('A by Bo 9', `Low (feat. ${ME}) by ${ME} 7`);
  // `print` marks a row as the player's only under the player's own name. The row is printed that
  // way and then given Ada as artist and the id of the song, which leaves `isPlayer` set on a song
  // that belongs to Ada. It is at index 1 because 7 million streams put it second.
  Object.assign(state.chartHistory.hot100.at(-1)![1]!, { id: 7, artist: 'Ada' });
  const entry = chartHappenings().find(({ occasion }) => occasion === 'entry');
  expect(entry).toMatchObject({ isPlayer: false, words: { artist: 'Ada', title: `Low (feat. ${ME})` } });
});

// Five charts with the same leader give a reign. Dropping the oldest and printing another leaves
// five again, but the song now leads from the first stored chart on, and its true start can't be
// counted any more.
it('counts no weeks at the top of which the first is forgotten', () => {
  for (let week = 0; week < 5; week++) print('A by Ada 9');
  expect(chartHappenings()).toMatchObject([{ occasion: 'holdsTop', stage: 'reigns' }]);
  state.chartHistory.hot100.shift();
  print('A by Ada 9');
  expect(chartHappenings().filter(({ occasion }) => occasion === 'holdsTop')).toEqual([]);
});

it('reproaches nobody with a silence that they spent in prison', () => {
  // Released in week 12, the song is 18 weeks old in week 30. That is at least 12 and divisible by
  // 6, so without the prison term a silence would be reported.
  state.songs = [song({ releasedWeek: 12 })];
  // The term starts in week 17 and lasts 12 weeks; 17 + 12 + 1 is 30, so this is the first week of
  // freedom. One week earlier or later, the event wouldn't be found.
  state.prisonTerms = [{ job: 'Scammer', year: 2024, week: state.week - 13, served: 12 }];
  expect(playerHappenings()).toMatchObject([{ occasion: 'free', words: { weeks: 12 } }]);
});

it('sees what the player did this week, and not what came out earlier', () => {
  const debut = { officialDebutWeek: 29, officialDebutStreams: 41_200 };
  // Only "New" is reviewed this week. "Old" had its review in week 21, and the guest verse has the
  // right weeks but is left out because it isn't the player's own song.
  state.songs = [
    song({ title: 'Old', releasedWeek: 20, firstReviewsWeek: 21 }),
    song({ title: 'New', releasedWeek: 29, firstReviewsWeek: 30, rivalDropped: 'Ada', ...debut }),
    song({ title: 'Theirs (feat. Vera Lune)', releasedWeek: 29, firstReviewsWeek: 30, guestFeature: true }),
  ];
  state.projects = [project({ title: 'Shore', status: 'released', releasedWeek: 29 })];
  // The whole list is compared, so this also fixes the order: the album, the shared release day,
  // the song, then its first-week figure, 41,200 shortened to 41.2K.
  expect(playerHappenings().map(({ occasion, words }) => [occasion, words.title, words.streams])).toEqual([
    ['newAlbum', 'Shore', undefined],
    ['sameDay', 'New', undefined],
    ['newSong', 'New', undefined],
    ['opening', 'New', '41.2K'],
  ]);
  // The news of week 30 has expired by now. The latest own release was in week 29, and 47 − 29
  // gives 18 weeks, a multiple of 6, so the silence is reported.
  state.week = 47;
  expect(playerHappenings()).toMatchObject([{ occasion: 'silence', words: { weeks: 18 } }]);

  const stop = { venue: 'The Anchor', ledger: {} };
  // Last week is 46, so only Lagos qualifies: Kiel was a week earlier, and Lyon has neither a week
  // nor a ledger. With a single candidate, the random pick has a fixed result.
  const schedule = [
    { ...stop, city: 'Kiel', showWeek: 45 },
    { ...stop, city: 'Lagos', showWeek: 46 },
    { ...stop, city: 'Lyon', ledger: undefined },
  ];
  state.tour = makeTour({ schedule: schedule as never });
  state.movies = [{ title: 'Dusk', releasedWeek: 46 }] as never;
  // The silence of 18 weeks is still reported after these two, so only the start of the list is
  // compared.
  expect(playerHappenings().slice(0, 2)).toMatchObject([
    { occasion: 'newFilm', words: { title: 'Dusk' } },
    { occasion: 'show', words: { city: 'Lagos', venue: 'The Anchor' } },
  ]);
});
