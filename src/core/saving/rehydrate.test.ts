/*
 * Feeds incomplete, outdated and damaged careers to `rehydrate` and checks the career that comes
 * back. Nearly all cases go through `load`, which first sends the fields through JSON, so that
 * they arrive as a store would give them. The table covers single fields; the tests after it cover
 * works, posts, dates and the references between records. The last test breaks a whole career at
 * random and checks rules that must hold for any input.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { gameDay } from '../calendar';
import { seededChance } from '../chance';
import { storedDay } from '../game-date';
import { letterPicture, titleCover } from '../letter-picture';
import { blankCareer, type Career } from '../record/career';
import { bestPlaceOf } from '../record/chart-run';
import { noReach } from '../record/chirp';
import { makeProject } from '../record/project';
import { makeSong } from '../record/song';
import { noStreams } from '../record/streams';
import { makeTour } from '../record/tour';
import { rehydrate } from './rehydrate';

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
});

/**
 * The trip through JSON matters: a `Date` becomes ISO text, `NaN` becomes null and undefined
 * fields disappear. The name and week are only defaults, which a case can override.
 */
const stored = (fields: object) => JSON.parse(JSON.stringify({ name: 'Ida', week: 9, ...fields }));
const load = (fields: object) => rehydrate(2, stored(fields));
const song = (id: unknown, title: string) => ({ id, title });

test.each([
  ['nothing is missing from half a career', {}, { energy: 100, tourHistory: [], magazineIssues: [] }],
  [
    'empty values stay',
    { energy: 0, genre: '', reviews: [], ownedLabel: null },
    { energy: 0, genre: '', reviews: [], ownedLabel: null },
  ],
  [
    'an edition without a genre stays without one',
    { genre: 'Folk', projects: [{ id: 3, title: 'Tide (Reissue)', genre: '' }] },
    { projects: [{ id: 3, genre: '' }] },
  ],
  ['an unknown difficulty is the usual one', { difficulty: 'toString' }, { difficulty: 'normal' }],
  [
    'a cover that is none is gone',
    { songs: [{ id: 1, coverArt: [7] }] },
    { songs: [{ id: 1, coverArt: null }] },
  ],
  [
    'a cover without a readable letter is gone, too',
    { songs: [{ id: 1, coverArt: letterPicture('x', '#1a1a1a').replace('%3EX%3C', '%3E%E0%A4%3C') }] },
    { songs: [{ id: 1, coverArt: null }] },
  ],
  ['unknown fields stay', { rivalry: { with: 'Bo' } }, { rivalry: { with: 'Bo' } }],
  [
    'nested gaps are filled',
    { label: { name: 'Kite' } },
    { label: { ...blankCareer().label, name: 'Kite' } },
  ],
  [
    'no record becomes the full one',
    { tour: null, jail: 4 },
    { tour: blankCareer().tour, jail: blankCareer().jail },
  ],
  [
    'a tour of an older career has all that a new one has',
    { tour: { active: true, name: 'Dawn', schedule: [{ city: 'Oslo', performed: false }] } },
    { tour: { ...makeTour({ name: 'Dawn' }), schedule: [{ city: 'Oslo', scheduledWeek: 0 }] } },
  ],
  [
    'no list becomes the default list',
    { reviews: {}, posts: 'x' },
    { reviews: blankCareer().reviews, posts: [] },
  ],
  [
    'a broken chart is emptied alone',
    { chartHistory: { hot100: 1, top200: [null, [{ id: 2 }, 7]] } },
    { chartHistory: { hot100: [], top200: [[{ id: 2 }]], artists: [] } },
  ],
  [
    'figures are numbers',
    { cash: '12.5', fans: null, buzz: {}, skills: { vocals: '40' } },
    { cash: 12.5, fans: 0, buzz: 0, skills: { ...blankCareer().skills, vocals: 40 } },
  ],
  ['a week held as text', { week: '12' }, { week: 12 }],
  ['week nought', { week: 0 }, { week: 1 }],
  ['part of a week', { week: 2.5 }, { week: 2.5 }],
  ['a name that is none', { name: 7 }, { name: 'Player' }],
  [
    'what may be empty is empty if it holds something else',
    { job: -1, avatar: true, country: {}, activeProduction: 'film' },
    { job: null, avatar: null, country: null, activeProduction: null },
  ],
  ['a job without a name is none', { job: { wage: 900 }, ownedLabel: 3 }, { job: null, ownedLabel: null }],
  [
    'awards that were stored as texts become records',
    { date: storedDay(gameDay(2031, 5, 1)), myAwards: ['vma', 'grammy'] },
    {
      myAwards: [
        { id: 'vma', year: 2031, category: 'Legacy Achievement', title: '' },
        { id: 'grammy', year: 2031, category: 'Legacy Achievement', title: '' },
      ],
    },
  ],
  [
    'the chart world leaves the catalogue',
    { projects: [song('npc_album_3', 'A'), null, song(4, 'B')] },
    { projects: [song(4, 'B')] },
  ],
  [
    'a plain letter becomes a printed sleeve, the same on an album and its tracks',
    {
      songs: [{ id: 1, coverArt: letterPicture('U', '#1a1a1a') }],
      projects: [{ id: 2, coverArt: letterPicture('Undertow', '#1a1a1a') }],
    },
    { songs: [{ coverArt: titleCover('U') }], projects: [{ coverArt: titleCover('U') }] },
  ],
])('%s', (_case, fields, expected) => {
  // `toMatchObject` ignores fields that a case doesn't list, but lists must have the same length.
  // So `projects: [song(4, 'B')]` also proves that the other two entries are gone.
  expect(load(fields)).toMatchObject(expected);
});

test('what was stored before a field existed is as if it had been made today', () => {
  const known = { title: 'Tide', quality: 61, genre: 'Folk', coverArt: null };
  const { songs, projects } = load({
    genre: 'Folk',
    songs: [
      { id: 1, title: 'Tide', quality: 61 },
      {
        id: 2,
        ...known,
        artist: 'Bo',
        collabs: ['Ada', null, { name: '', price: 9 }, { name: 'Cy', price: 5 }],
      },
    ],
    projects: [{ id: 3, title: 'Tide', songs: [{ id: 1 }, '2', null] }],
  });
  // The first song was stored without genre and artist and takes them from the career: 'Folk', and
  // the name 'Ida' that `stored` adds. A collaborator stored as a plain name becomes a record with
  // price 0; null and the one with an empty name are dropped.
  expect(songs).toEqual([
    makeSong({ id: 1, ...known, artist: 'Ida' }),
    makeSong({
      id: 2,
      ...known,
      artist: 'Bo',
      collabs: [
        { name: 'Ada', price: 0 },
        { name: 'Cy', price: 5 },
      ],
    }),
  ]);
  expect(songs[1]).toMatchObject({ genres: ['Folk'], artistCredit: 'Bo feat. Ada, Cy' });
  // Tracks may be stored as records or as bare ids, and become ids. The text '2' stays text, which
  // is why the list needs a cast.
  expect(projects).toEqual([
    makeProject({
      id: 3,
      title: 'Tide',
      type: 'Album',
      genre: 'Folk',
      coverArt: null,
      songs: [1, '2'] as number[],
    }),
  ]);
});

test('figures of songs, projects and posts are numbers, whatever was stored', () => {
  // `NaN` reaches `rehydrate` as null, since `load` goes through JSON.
  const platStreams = { spotify: '7', apple: null, tidal: Number.NaN };
  const { songs, projects, posts } = load({
    songs: [
      { id: 1, streams: '1200', earnings: null, destinyFactor: 'x', weeklyStreams: 40, platStreams },
      {
        id: 2,
        regionalWeekly: { US: '5', DE: null },
        peakRank: '3',
        teaserCount: {},
        rank: '9',
        chartRun: 4,
        status: 'released',
        weeklyStreams: 9,
        prevWeeklyStreams: 8,
      },
    ],
    projects: [{ id: 3, status: 'released', releasedWeek: 4, releaseWeek: '6', presaveCount: '80' }],
    posts: [{ id: 4, stats: { likes: '12', views: null } }, { id: 5 }],
  });
  // Not every fallback is 0: an unreadable `destinyFactor` becomes 1, as 0 would wipe out whatever
  // it multiplies. A missing `prevWeeklyStreams` takes this week's 40.
  expect(songs[0]).toMatchObject({ streams: 1200, earnings: 0, destinyFactor: 1, prevWeeklyStreams: 40 });
  expect(songs[0]?.platStreams).toEqual({ ...noStreams(), spotify: 7 });
  // `recentWeeks` wasn't stored. It is made from the previous week's 8 and this week's 9, in that
  // order.
  expect(songs[1]).toMatchObject({
    regionalWeekly: { US: 5, DE: 0 },
    peakRank: 3,
    rank: 9,
    chartRun: [],
    recentWeeks: [8, 9],
  });
  // The field may be left out or be 0; both count as no teasers.
  expect(songs[1]?.teaserCount ?? 0).toBe(0);
  // Where the two release weeks disagree, `releaseWeek` wins: '6' replaces the 4.
  expect(projects[0]).toMatchObject({ releasedWeek: 6, presaveCount: 80, albumStatus: 'Released' });
  expect(posts.map(({ stats }) => stats)).toEqual([{ ...noReach(), likes: 12 }, noReach()]);
});

test('music of older careers knows the best place that it ever had', () => {
  const { songs, projects } = load({
    songs: [
      { id: 1, peakRank: 60, earlierRun: '30:7,9', chartRun: [{ week: 80, rank: 60 }] },
      { id: 2, peakRank: 53, hitNumberOne: true, chartRun: [{ week: 80, rank: 53 }] },
      { id: 3, peakRank: 12 },
    ],
    projects: [{ id: 4, peakRank: 180, chartRun: [{ week: 8, rank: 150 }] }, { id: 5 }],
  });
  // The best place can come from any of the sources. The first song has 60 as its peak but a 7 in
  // its earlier run, the second has `hitNumberOne` against a 53, and the third has only its peak.
  expect(songs.map((song) => bestPlaceOf(song))).toEqual([7, 1, 12]);
  expect(projects.map((album) => bestPlaceOf(album, 200))).toEqual([150, null]);
});

test("a figure that only some works have, and can't be read, is as good as missing", () => {
  const { songs, projects } = load({
    songs: [{ id: 1, royaltySplit: 'half', trackNumber: null, leakDebutFactor: '0.8', currentRank: 'top' }],
    projects: [{ id: 2, marketingBoost: {}, parentId: 'an id' }],
  });
  expect(songs[0]).toMatchObject({ leakDebutFactor: 0.8, currentRank: null });
  expect(projects[0]).toMatchObject({ parentId: 'an id' });
  const figures = ['royaltySplit', 'trackNumber', 'marketingBoost'];
  // `in` also finds a key that holds undefined, so the unreadable figures must be absent
  // altogether.
  expect(figures.filter((field) => field in { ...songs[0], ...projects[0] })).toEqual([]);
});

test('what a post carries can be shown, or is gone', () => {
  const { posts } = load({
    posts: [
      { id: 1, isPoll: true, pollData: { options: ['Yes', 2], votes: ['7'] }, postImg: {} },
      {
        id: 2,
        pollData: 'soon',
        quotedPost: { user: 'Ida', text: null },
        chartSnapshot: [null, { title: 'A' }],
        chirpComments: [{ id: 3, text: 'Hi', replies: [{ text: 4 }] }, 'Me too'],
      },
    ],
  });
  // Votes are matched to the options: the one stored vote becomes 7, and the second option, which
  // had none, gets 0.
  expect(posts[0]).toMatchObject({ pollData: { options: ['Yes', '2'], votes: [7, 0] }, postImg: null });
  expect(posts[1]).toMatchObject({ quotedPost: { user: 'Ida', text: '' }, chartSnapshot: [{ title: 'A' }] });
  expect(posts[1]?.pollData).toBeUndefined();
  // The expected list has one entry, so the comment that was bare text is dropped, while the
  // number in the reply is turned into text.
  expect(posts[1]?.chirpComments).toMatchObject([{ handle: '', likes: 0, replies: [{ text: '4' }] }]);
});

test('the game date is the stored day, else where a release puts it, else now', () => {
  const today = gameDay(2030, 11, 31);
  // The clock stands still, so that a date that falls back to now can be compared to the
  // millisecond.
  vi.useFakeTimers({ now: today });
  const day = gameDay(2031, 4, 22);
  // Three stored forms of one day: ISO text, which JSON makes of the `Date`, then milliseconds,
  // then the form that `storedDay` writes.
  for (const date of [day, day.getTime(), storedDay(day)]) expect(load({ date }).date).toEqual(day);
  for (const date of ['soon', null]) expect(load({ date }).date).toEqual(today);
  const songs = [song(1, 'Waiting'), { ...song(2, 'Out'), releasedWeek: 50, releaseYear: 78 }];
  const recovered = load({ date: null, week: 103, songs }).date;
  // Week 103 is 53 weeks after the release in week 50 of year 78, which leads into year 79. The
  // year must really be 79: the `Date` constructor reads years from 0 to 99 as 1900 and later.
  expect([recovered.getFullYear(), recovered.getMonth(), recovered.getDate()]).toEqual([79, 1, 15]);
  expect(load({}).date).toEqual(blankCareer().date);
  vi.useRealTimers();
});

test('ids become unique without breaking what refers to them', () => {
  const career = load({
    songs: [song(1, 'First'), song(1, 'Second'), song(1, 'First'), song(null, 'Third'), song('1', 'Fourth')],
    videos: [
      { id: 1, songId: 1, songTitle: 'Second' },
      { id: 2, songId: 77, songTitle: 'Second' },
      { id: 3, songId: 77, songTitle: 'Nobody' },
      { id: 4, songTitle: 'Second' },
    ],
  });
  // The third entry repeats both id and title of the first and is dropped. The same id with
  // another title is a different song and stays.
  expect(career.songs.map(({ title }) => title)).toEqual(['First', 'Second', 'Third', 'Fourth']);
  expect(career.songs[0]?.id).toBe(1);
  // Ids are compared as text, so 1 and '1' would clash.
  expect(new Set(career.songs.map(({ id }) => String(id))).size).toBe(4);
  // An id that a song has is kept, even if the title names another song. The title decides only
  // for an unknown id such as 77; if no song has that title either, 77 stays. A video without an
  // id doesn't get one.
  expect(career.videos.map(({ songId }) => songId)).toEqual([1, career.songs[1]?.id, 77, undefined]);
});

test('of two songs with one title the later is the one a lost review belongs to', () => {
  const career = load({
    songs: [song(1, 'Twice'), song(2, 'Twice')],
    reviews: [{ songId: 9, songTitle: 'Twice' }],
  });
  expect(career.reviews[0]?.songId).toBe(2);
});

test("an album's reviews stay its own when one of its songs has the same title", () => {
  const { fanReviews } = load({
    songs: [song(1, 'Twice')],
    projects: [song(9, 'Twice')],
    fanReviews: [{ songId: 9, songTitle: 'Twice', isAlbum: true }],
  });
  // For an album's review the id refers to `projects`, so it isn't lost, although no song has the
  // id 9.
  expect(fanReviews[0]?.songId).toBe(9);
});

test('whatever lies in the store becomes a career that can be played and saved', () => {
  // The fixed seed gives the same careers in each run, so a failure can be repeated.
  const next = seededChance(20_240_101);
  // These are JSON texts because some values exist only that way: 1e999 is parsed as Infinity, and
  // `__proto__` as an ordinary field. An object whose `toString` is a number throws as soon as it
  // is turned into text.
  const junk = [
    'null',
    '0',
    '-3',
    '1e999',
    '""',
    '"12"',
    '"npc_1"',
    'true',
    '[]',
    '[null,[]]',
    '{}',
    '{"id":{"toString":1}}',
    '{"toString":1,"valueOf":2}',
    '{"__proto__":{"cash":1}}',
  ];
  const mangled = (value: unknown): string => {
    if (next() < 0.12) return junk[Math.floor(next() * junk.length)]!;
    if (Array.isArray(value)) return `[${value.map(mangled).join()}]`;
    if (typeof value !== 'object' || value === null) return JSON.stringify(value);
    const fields = Object.entries(value).filter(() => next() > 0.05);
    // Each object gets a `__proto__` field, whose value is mangled too and so gets one of its own.
    // Only the 0.12 chance of junk ends this chain, after about eight draws on average. Without it
    // the recursion would never stop.
    return `{${[...fields, ['__proto__', { songs: 1 }]].map(([field, inner]) => `${JSON.stringify(field)}:${mangled(inner)}`).join()}}`;
  };
  // Repeated songs and a video with an unknown song id are included, so that the repair of ids and
  // references is at work as well.
  const whole = stored({
    ...blankCareer(),
    songs: [song(1, 'A'), song(2, 'B'), song(2, 'B'), song(3, 'C')],
    projects: [song(1, 'P'), song(2, 'Q')],
    videos: [{ id: 1, songId: 8, songTitle: 'C' }],
    posts: [{ id: 1 }, { id: 2 }],
  });
  const shape = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

  const blank = Object.entries(blankCareer());
  const asStored = (career: Career) => JSON.stringify({ ...career, date: storedDay(career.date) });

  for (let round = 0; round < 300; round++) {
    const career = rehydrate(Math.floor(next() * 4), JSON.parse(mangled(whole)));
    // Collects the names of fields with the wrong kind of value, so that a failure shows which
    // they are. Fields that are null or a boolean in a blank career aren't checked here.
    const wrong = blank.filter(([field, fallback]) => {
      const value = career[field as keyof typeof career];
      const isFree = fallback === null || typeof fallback === 'boolean';
      return typeof fallback === 'number'
        ? !Number.isFinite(value)
        : !isFree && shape(value) !== shape(fallback);
    });
    expect(wrong).toEqual([]);
    expect(career.week).toBeGreaterThanOrEqual(1);
    expect(career.date.getTime()).not.toBeNaN();
    for (const list of [career.songs, career.projects, career.videos, career.merch]) {
      expect(new Set(list.map(({ id }) => String(id))).size).toBe(list.length);
    }
    // A repaired career must pass unchanged the second time.
    const text = asStored(career);
    // Comparing texts also catches a changed field order, or an id that is drawn anew on each
    // load.
    expect(asStored(rehydrate(2, JSON.parse(text)))).toBe(text);
  }
  // Copying a stored `__proto__` carelessly could write `cash` into the prototype that all plain
  // objects share. A fresh object would then have it.
  expect(({} as { cash?: number }).cash).toBeUndefined();
});
