import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { trimNews } from '../../../common/news';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import type { Career } from '../../../core/record/career';
import type { ChartSong } from '../../../core/record/chart';
import { ownLabelDefaults } from '../../../core/record/own-label';
import type { CancelledTour, FinishedTour } from '../../../core/record/past-tour';
import type { PlaylistPlacement } from '../../../core/record/song-promotion';
import { makeTour, type Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { paragraphs } from '../article';
import { toggleSaved } from '../feed';
import { artistFor, imageFor } from '../picture';
import { capturePlayerStories } from './career-reports';
import { momentOf } from './chart-occasion';
import type { ChartOccasion } from './chart-stories.data';
import { generatePlayerStoryNews } from './player-news';
import { generateWorldNews } from './world-news';

beforeEach(() => {
  replaceChartWorld(emptyChartWorld());
});
afterEach(() => {
  replaceChartWorld(emptyChartWorld());
});

/** A chart with songs of the player (given by name) and others, starting with number 1. */
function chart(...rows: (string | Partial<ChartSong>)[]): ChartSong[] {
  return rows.map((row, place) => {
    const fields = typeof row === 'string' ? { title: row, isPlayer: true } : row;
    return { id: `row ${place}`, artist: 'Zed', rank: place + 1, lastRank: null, ...fields } as ChartSong;
  });
}

const charts = (...hot100: ChartSong[][]) => ({ hot100, top200: [], artists: [] });
const mine = (lastRank: number) => ({ title: 'Air', isPlayer: true, lastRank });
const other = (lastRank: number) => ({ title: 'Sea', lastRank });
const headlines = () => state.news.map(({ headline }) => headline);

it('reports the three best songs of others, once a week, the best of them last', () => {
  const hot100 = chart(
    'Mine',
    { id: 7, title: 'Two', weeklyStreams: 90 },
    'Mine too',
    { title: 'Four' },
    { title: 'Five' },
  );
  CHART_DATA.songs.push({ id: '7', streams: 800, weeklyDigitalSales: 3 } as ChartSong);
  useCareer(career({ week: 9, chartHistory: charts([...hot100, ...chart({ title: 'Six' })]) }));
  generateWorldNews();
  generateWorldNews();
  expect(state.news.map(({ facts }) => facts?.rank)).toEqual([5, 4, 2]);
  const facts = { title: 'Two', rank: 2, weeklyStreams: 90, totalStreams: 800, digitalSales: 3 };
  expect(state.news[2]).toMatchObject({ week: 'Week 9', refType: 'npcSong', refId: 7, facts });
  expect(state.news[0]!.facts).not.toHaveProperty('digitalSales');
});

/** The song's rank in each week, 0 for off the chart, and the other song in the story. */
it.each<[occasion: ChartOccasion, ranks: number[], rival: string, fields?: Partial<ChartSong>]>([
  ['stands', [2], 'Row 1'],
  ['opensOnTop', [0, 1], 'Row 1'],
  ['climbsToTop', [0, 2, 1], 'Row 1'],
  ['backOnTop', [1, 3, 1], 'Row 1'],
  ['secondWeek', [2, 1, 1], 'Row 2'],
  ['holdsTop', [2, 1, 1, 1], 'Row 2'],
  ['longLead', [2, 1, 1, 1, 1, 1], 'Row 2'],
  // The song was number 1 for longer than the stored charts go back.
  ['leadsOn', [1, 1], 'Row 2', { weeksOnChart: 30 }],
  ['losesTop', [1, 3], 'Row 1'],
  ['slips', [2, 3], 'Row 2'],
  ['holdsSecond', [2, 2], 'Row 1'],
  ['holds', [3, 3], 'Row 2'],
  ['arrives', [0, 3], 'Row 2'],
  ['climbs', [4, 3], 'Row 2'],
  ['returns', [2, 0, 3], 'Row 2', { streams: 900 }],
])('"%s" is said of a song that stood at %j', (occasion, ranks, rival, fields) => {
  const charts = ranks.map((place) =>
    [1, 2, 3, 4].map((rank) => {
      const lastRank = ranks.at(-2) || null;
      const song = {
        id: 'song',
        artist: 'Ada',
        lastRank,
        weeksOnChart: ranks.length,
        weeklyStreams: 9,
        streams: 9,
        ...fields,
      };
      return {
        id: rank,
        title: `Row ${rank}`,
        artist: `${rank}`,
        rank,
        ...(rank === place && song),
      } as ChartSong;
    }),
  );
  const [chart, ...before] = charts.reverse();
  const row = chart!.find(({ id }) => id === 'song')!;
  expect(momentOf(row, chart!, before)).toMatchObject({ occasion, rival: { title: rival } });
  // Other stories are told if both songs are by the same artist.
  for (const each of charts.flat()) each.artist = 'Zed';
  const own = ['ownSuccessor', 'firstAndSecond', 'besideOwnSong', 'stands'];
  expect(own).toContain(momentOf(row, chart!, before).occasion);
});

it.each<[what: string, fields: Partial<Career>, told: string[]]>([
  ['a tier that is just reached', { chirpFollowers: 10_000 }, ['Vera Lune passes 10,000 followers on Chirp']],
  ['none below the first', { chirpFollowers: 9_999 }, []],
  ['no fall', { chirpFollowers: 900_000, _storyFlags: { follow: 1_000_000 } }, []],
  ['listeners guessed by the fans', { fans: 500_000 }, ['Vera Lune has passed 100,000 monthly listeners']],
  [
    'the first entry',
    { chartHistory: charts(chart({}, 'Air')) },
    ['Vera Lune is on the Hot 100, and high up'],
  ],
  [
    'a better place',
    { chartHistory: charts(chart({}, 'Air')), _storyFlags: { hot100peak: 3 } },
    ['Vera Lune has never been this high'],
  ],
  [
    'who was passed',
    { chartHistory: charts(chart(other(1), mine(4), other(2))), _storyFlags: { hot100peak: 1 } },
    ['Vera Lune passed Zed'],
  ],
  [
    'who came past',
    { chartHistory: charts(chart(other(4), mine(1))), _storyFlags: { hot100peak: 1 } },
    ['Zed passed Vera Lune'],
  ],
  [
    'another number one',
    {
      chartHistory: charts(chart('Sun', {}), chart({ ...mine(0), weeklyStreams: 9, streams: 9 }, 'Sun')),
      _storyFlags: { hot100peak: 1 },
    },
    ['Vera Lune replaces Vera Lune at No. 1'],
  ],
  ['no equal one', { chartHistory: charts(chart({}, 'Air')), _storyFlags: { hot100peak: 2 } }, []],
  [
    'no debut of somebody who was there before',
    { chartHistory: charts(chart({}, 'Air')), songs: [song({ chartRun: [{ week: 3, rank: 1 }] })] },
    [],
  ],
])('announces %s', (_what, fields, told) => {
  useCareer(career({ week: 20, ...fields }));
  generatePlayerStoryNews();
  generatePlayerStoryNews();
  expect(headlines()).toEqual(told);
});

it('tells of the song that surges most, in every week in which it does', () => {
  const surge = (weeklyStreams: number, prevWeeklyStreams: number) =>
    song({ weeklyStreams, prevWeeklyStreams });
  const songs = [surge(9e6, 8e6), surge(2e6, 1e6), surge(3e6, 1e6), surge(9e5, 0)];
  useCareer(career({ week: 20, songs }));
  generatePlayerStoryNews();
  generatePlayerStoryNews();
  expect(state.news.map(({ refId }) => refId)).toEqual([songs[2]!.id]);
  state.week = 21;
  generatePlayerStoryNews();
  expect(new Set(headlines()).size).toBe(2);
});

it('reports every event of the career once, and nothing that has not happened', () => {
  const placement = (fields: Partial<PlaylistPlacement>) => fields as PlaylistPlacement;
  const single = song({
    title: 'Air',
    playlists: ['hits', 'soul'],
    playlistPlacements: { hits: placement({ addedWeek: 4 }), soul: placement({ pendingRelease: true }) },
    collabs: [{ name: 'Kofi Brandt', price: 1 }],
    collabArtist: { name: 'Kofi Brandt' },
  });
  const video = { id: 1, title: 'Air (Video)', views: 1_200, cover: 'air.jpg' };
  useCareer(
    career({
      songs: [
        single,
        song({ guestFeature: true, collabArtist: { name: 'Zed Lumo' } }),
        song({ status: 'unreleased', collabs: [{ name: 'Nobody', price: 1 }] }),
      ],
      videos: [video, { ...video, id: 2, status: 'draft' }] as never,
      movies: [{ id: 'film-1', title: 'Dusk', criticScore: 71, boxOffice: 0 }] as never,
      merch: [{ id: 3, name: 'Hoodie', status: 'preorder', price: 40 }] as never,
      investments: [{ id: 4, name: 'Sour & Sons' }] as never,
      tour: makeTour({ name: 'Night Bus', phase: 'on_road', schedule: [{}, {}] as never }),
      tourHistory: [
        { name: 'Dawn', year: 2025, cities: 1, earnings: 2_000 } as FinishedTour,
        { name: 'Dawn', year: 2025, cities: 0, cancelled: true } as CancelledTour,
      ],
    }),
  );
  expect(capturePlayerStories()).toBe(true);
  expect(headlines().reverse()).toEqual([
    'Vera Lune has a new video: “Air (Video)”',
    'From the stage to the screen',
    'Vera Lune sells something new: Hoodie',
    'Vera Lune owns something without a chorus',
    '“Air” is on Soundify Hits',
    'Vera Lune and Kofi Brandt share “Air”',
    'Vera Lune turns up on a song by Zed Lumo',
    'Vera Lune is on the road: Night Bus',
    'Vera Lune comes home: Dawn is over',
    'Vera Lune calls off Dawn',
  ]);
  expect(state.news.at(-3)!.body).toContain('for preorder at $40');
  expect(capturePlayerStories()).toBe(false);
  single.playlistPlacements.soul!.pendingRelease = false;
  expect(capturePlayerStories()).toBe(true);
});

it.each<[string, Partial<Tour> | null, Partial<FinishedTour> | null, string]>([
  [
    'a tour on sale is announced',
    { phase: 'selling', schedule: [{}, {}] as never },
    null,
    '2 stops are on sale.',
  ],
  [
    'a tour is told with the shows that were played, not with those that were called off',
    null,
    { cities: 3, schedule: [{ performed: true }, { status: 'cancelled' }, { status: 'cancelled' }] as never },
    '1 stop, $2.0K, and a lot of laundry.',
  ],
  [
    'a tour without a single show never took place',
    null,
    { cities: 1, schedule: [{ status: 'cancelled' }] as never },
    'Not one show was played.',
  ],
])('%s', (_, tour, past, body) => {
  const tourHistory = past ? [{ name: 'Dawn', year: 2025, earnings: 2_000, ...past } as FinishedTour] : [];
  useCareer(career({ tourHistory, ...(tour && { tour: makeTour({ name: 'Night Bus', ...tour }) }) }));
  capturePlayerStories();
  expect(state.news[0]?.body).toContain(body);
});

it('a saved story outlives every cut', () => {
  useCareer(
    career({ news: [1, 2, 3].map((week) => ({ headline: `No. ${week}`, body: '', week: `Week ${week}` })) }),
  );
  toggleSaved(state.news[2]!);
  trimNews(1);
  expect(headlines()).toEqual(['No. 1', 'No. 3']);
  toggleSaved(state.news[1]!);
  trimNews(1);
  expect(headlines()).toEqual(['No. 1']);
});

it('finds the artist by name before it looks for names in the headline', () => {
  const artists = ['Air', 'Zed', 'Zed Lumo'].map((name) => ({ name, pic: `${name}.jpg` }));
  CHART_DATA.artists.push(...(artists as never[]));
  useCareer(career({ avatar: 'me.jpg' }));
  const story = { body: '', week: 'Week 1', headline: 'Zed Lumo: “Air” reaches #1 this week' };
  expect(artistFor({ ...story, artist: 'Zed' })?.name).toBe('Zed');
  // The player has renamed this artist since.
  expect(imageFor({ ...story, artist: 'Lumo' }).source).toBe('Zed Lumo.jpg');
  expect(imageFor({ ...story, isPlayer: true })).toEqual({ source: 'me.jpg', isCover: false });
  expect(imageFor({ ...story, isPlayer: true, coverArt: 'c.jpg' })).toEqual({
    source: 'c.jpg',
    isCover: true,
  });
});

it('tells of each hit by an artist whom the player has signed once, and again at number 1', () => {
  // Songs of the label have no id of their own.
  const signed = (rank: number, title = 'Silt') => [
    { ...chart({ title, artist: 'Odette' })[0]!, id: undefined, labelRelId: title, rank },
  ];
  const ownedLabel = { ...ownLabelDefaults(), name: 'Undertow' };
  useCareer(career({ week: 9, name: 'Nova', ownedLabel, chartHistory: charts(signed(41)) }));
  for (const rank of [41, 12, 9, 1, 3]) {
    state.chartHistory = charts(signed(rank));
    generatePlayerStoryNews();
  }
  // The first story told of the label itself.
  expect(state.news.map(({ facts }) => facts?.rank)).toEqual([1, 12, undefined]);
  expect(state.news[0]).toMatchObject({ isPlayer: true, artist: 'Odette' });
  expect(paragraphs(state.news[0]!)[1]).toBe('“Silt” by Odette, Week 9.');
  for (const rank of [30, 1]) {
    state.chartHistory = charts(signed(rank, 'Reef'));
    generatePlayerStoryNews();
  }
  expect(state.news.slice(0, 2).map(({ facts }) => [facts?.title, facts?.rank])).toEqual([
    ['Reef', 1],
    ['Reef', 30],
  ]);
});
