/*
 * Checks the news desk from the outside: a test puts a made-up career into the shared state with
 * useCareer, runs a generator and reads the stories back from state.news. The generators also look
 * things up in CHART_DATA, which all tests share, so it is emptied around each of them. Several
 * tests run the same generator twice on purpose, because a story must not appear again when
 * nothing new has happened. The last tests leave the generators aside and check how stories are
 * trimmed and which picture they get.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { trimNews } from '../../../common/news';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import type { Career } from '../../../core/record/career';
import type { ChartSong } from '../../../core/record/chart';
import type { CancelledTour, FinishedTour, TourHistoryEntry } from '../../../core/record/past-tour';
import type { PlaylistPlacement } from '../../../core/record/song-promotion';
import { makeTour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { paragraphs } from '../article';
import { toggleSaved } from '../feed';
import { artistFor, imageFor } from '../picture';
import { capturePlayerStories } from './career-reports';
import { generatePlayerStoryNews } from './player-news';
import { generateWorldNews } from './world-news';

beforeEach(() => {
  // Some tests push songs or artists into CHART_DATA. Without a fresh world, the next test could
  // find them by id or by name.
  replaceChartWorld(emptyChartWorld());
});
afterEach(() => {
  // Clears up after the last test as well, which has no later beforeEach to do it.
  replaceChartWorld(emptyChartWorld());
});

/** A chart with songs of the player (given by name) and others, starting with number 1. */
function chart(...rows: (string | Partial<ChartSong>)[]): ChartSong[] {
  // A plain string is short for a song of the player. An object describes somebody else's song,
  // unless it sets isPlayer itself.
  return rows.map((row, place) => {
    const fields = typeof row === 'string' ? { title: row, isPlayer: true } : row;
    // The fields come last so that a row can replace any default, such as the id. Ranks follow the
    // order of the arguments: chart({}, 'Air') puts a song without a title at 1 and the player's
    // “Air” at 2. The cast is needed because rows leave out fields like weeklyStreams, so a test
    // must give those it depends on.
    return { id: `row ${place}`, artist: 'Zed', rank: place + 1, lastRank: null, ...fields } as ChartSong;
  });
}

/**
 * Each argument is the Hot 100 of one week. The other two charts stay empty, so they can't add
 * stories to the ones a test expects.
 */
const charts = (...hot100: ChartSong[][]) => ({ hot100, top200: [], artists: [] });
/**
 * Reads the state anew at each call, in the order in which the stories are stored. Call it after
 * the generator, not before.
 */
const headlines = () => state.news.map(({ headline }) => headline);

// The player's songs at 1 and 3 are passed over, which leaves 2, 4 and 5 as the three best of
// others. “Six” is the fourth of them and gets no story. It comes from a chart call of its own, so
// its rank field says 1 although it stands sixth in the list.
it('reports the three best songs of others, once a week, the best of them last', () => {
  const hot100 = chart(
    'Mine',
    { id: 7, title: 'Two', weeklyStreams: 90 },
    'Mine too',
    { title: 'Four' },
    { title: 'Five' },
  );
  // The id is a string here and the number 7 in the chart row, and the two must still be matched.
  // This entry is the source of the lifetime total of 800 and the 3 downloads expected below.
  CHART_DATA.songs.push({ id: '7', streams: 800, weeklyDigitalSales: 3 } as ChartSong);
  useCareer(career({ week: 9, chartHistory: charts([...hot100, ...chart({ title: 'Six' })]) }));
  generateWorldNews();
  // The second run in the same week must add nothing, or there would be more than three ranks in
  // the list.
  generateWorldNews();
  expect(state.news.map(({ facts }) => facts?.rank)).toEqual([5, 4, 2]);
  const facts = { title: 'Two', rank: 2, weeklyStreams: 90, totalStreams: 800, digitalSales: 3 };
  expect(state.news[2]).toMatchObject({ week: 'Week 9', refType: 'npcSong', refId: 7, facts });
  // The song at #5 has no entry in CHART_DATA.songs. The fact has to be left out then, not stored
  // as 0, which would read like a real count.
  expect(state.news[0]!.facts).not.toHaveProperty('digitalSales');
  // The article is put together from the stored facts, so every number in these paragraphs can be
  // traced to the story: 90 weekly streams, 800 in total, rank 2 and 3 downloads.
  expect(paragraphs(state.news[2]!)).toEqual([
    'The latest saved Hot 100 chart places “Two” by Zed at #2.',
    'The reported release is “Two” by Zed. This article records its position and consumption at Week 9.',
    "The release recorded 90 streams in the reporting week, which brings it to a recorded lifetime total of 800. Weekly activity and lifetime totals measure different parts of a release's performance.",
    'Its recorded chart position was #2. This position comes from the saved chart results of that week rather than a forecast or an assumed future ranking.',
    'The simulation recorded 3 digital downloads during the week, counted apart from streams.',
  ]);
});

// Each row has a label, the career fields that matter and the full list of headlines expected.
// _storyFlags remembers the best value already told, and only a better one makes news: 900,000
// followers after 1,000,000 give nothing, and neither does #2 after a peak of 2, while #2 after 3
// is a new peak. In the last row no flag is set, but a song with a chart run from week 3 is enough
// to rule out a debut.
it.each<[what: string, fields: Partial<Career>, told: string[]]>([
  ['a tier that is just reached', { chirpFollowers: 10_000 }, ['Vera Lune Crosses 10.0K Followers on Chirp']],
  ['none below the first', { chirpFollowers: 9_999 }, []],
  ['no fall', { chirpFollowers: 900_000, _storyFlags: { follow: 1_000_000 } }, []],
  ['listeners guessed by the fans', { fans: 500_000 }, ['Vera Lune Hits 100.0K Monthly Listeners']],
  ['the first entry', { chartHistory: charts(chart({}, 'Air')) }, ['"Air" Debuts at #2 on the Hot 100']],
  [
    'a better place',
    { chartHistory: charts(chart({}, 'Air')), _storyFlags: { hot100peak: 3 } },
    ['"Air" Peaks at #2 on the Hot 100'],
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
  // Runs again with the same career to show that the first run has noted what it told.
  generatePlayerStoryNews();
  // Compares the whole list, so a milestone set off by the default career would fail the test too.
  expect(headlines()).toEqual(told);
});

// Unlike a milestone, a surge isn't told once and for all: it may be told again in a later week,
// but only once within a week.
it('tells of the song that surges most, in every week in which it does', () => {
  const surge = (weeklyStreams: number, prevWeeklyStreams: number) =>
    song({ weeklyStreams, prevWeeklyStreams });
  // The third song wins, going from 1 to 3 million, which is three times as much. The first has
  // the most streams but grows only from 8 to 9 million, and the second doubles. The last one has
  // no streams in the week before, so there is nothing to measure its growth against, and it must
  // not win.
  const songs = [surge(9e6, 8e6), surge(2e6, 1e6), surge(3e6, 1e6), surge(9e5, 0)];
  useCareer(career({ week: 20, songs }));
  generatePlayerStoryNews();
  generatePlayerStoryNews();
  expect(state.news.map(({ refId }) => refId)).toEqual([songs[2]!.id]);
  // Only the week changes, not the streams, so the second story can come from nothing but the new
  // week.
  state.week = 21;
  generatePlayerStoryNews();
  expect(headlines()).toEqual(Array(2).fill(`"${songs[2]!.title}" Is Going Viral on Chirp`));
});

// Most things that should be told stand next to a twin that should not: a draft video, an
// unreleased song, a playlist place still pending. The exact list below fails if one of the twins
// slips through.
it('reports every event of the career once, and nothing that has not happened', () => {
  const placement = (fields: Partial<PlaylistPlacement>) => fields as PlaylistPlacement;
  // Kofi Brandt is named both in collabs and in collabArtist, and that must still make a single
  // story. Of the two playlists only `hits` counts for now, because `soul` is waiting for its
  // release.
  const single = song({
    title: 'Air',
    playlists: ['hits', 'soul'],
    playlistPlacements: { hits: placement({ addedWeek: 4 }), soul: placement({ pendingRelease: true }) },
    collabs: [{ name: 'Kofi Brandt', price: 1 }],
    collabArtist: { name: 'Kofi Brandt' },
  });
  const video = { id: 1, title: 'Air (Video)', views: 1_200, cover: 'air.jpg' };
  // Two past tours share the name “Dawn” and the year 2025, one finished and one cancelled. Both
  // need their own story, so name and year alone can't decide whether a tour has been reported.
  useCareer(
    career({
      songs: [
        single,
        song({ guestFeature: true, collabArtist: { name: 'Zed Lumo' } }),
        song({ status: 'unreleased', collabs: [{ name: 'Nobody', price: 1 }] }),
      ],
      videos: [video, { ...video, id: 2, status: 'draft' }] as never,
      merch: [{ id: 3, name: 'Hoodie', status: 'preorder', price: 40 }] as never,
      tour: makeTour({ name: 'Night Bus', phase: 'on_road', schedule: [{}, {}] as never }),
      tourHistory: [
        { name: 'Dawn', year: 2025, cities: 1, earnings: 2_000 } as FinishedTour,
        { name: 'Dawn', year: 2025, cities: 0, cancelled: true } as CancelledTour,
      ],
    }),
  );
  // The result tells whether anything new was written. It is true here, false on the repeat below,
  // and true again once the second playlist place is released.
  expect(capturePlayerStories()).toBe(true);
  // Reversed, because the list reads in the opposite order to state.news: the video comes first
  // here and last there.
  expect(headlines().reverse()).toEqual([
    'Vera Lune: “Air (Video)” joins the video catalogue',
    'Vera Lune: Hoodie in the merch store',
    '“Air” is on Soundify Hits',
    'Vera Lune teams up with Kofi Brandt on “Air”',
    `Vera Lune teams up with Zed Lumo on “${state.songs[1]!.title}”`,
    'Vera Lune: Night Bus is active',
    'Vera Lune: Dawn wraps up',
    'Vera Lune: Dawn ends early',
  ]);
  // Second from the end of state.news is the second headline above, the one about the Hoodie. The
  // text has to follow the status of the item, which can be ordered but isn't out yet.
  expect(state.news.at(-2)!.body).toContain('lists Hoodie for preorder at $40.');
  expect(capturePlayerStories()).toBe(false);
  // Changes the song in place, and the desk has to notice. Nothing else is different from the run
  // before, so a true result can only come from this placement.
  single.playlistPlacements.soul!.pendingRelease = false;
  expect(capturePlayerStories()).toBe(true);
});

it('counts the shows of a tour that were played, not those that were called off', () => {
  // One show was played and two were cancelled, while `cities` says 3. The story must report 1, so
  // the schedule goes before the number of cities when there is one.
  const schedule = [{ performed: true }, { status: 'cancelled' }, { status: 'cancelled' }] as never;
  const past = {
    name: 'Dawn',
    year: 2025,
    earnings: 2_000,
    cities: 3,
    schedule,
  } as Partial<TourHistoryEntry>;
  useCareer(career({ tourHistory: [past as TourHistoryEntry] }));
  capturePlayerStories();
  expect(state.news[0]?.facts).toEqual({ tour: 'Dawn', shows: 1, revenue: 2_000 });
});

// The limit passed to trimNews applies to stories that aren't saved; a saved one is kept on top of
// it.
it('a saved story outlives every cut', () => {
  useCareer(
    career({ news: [1, 2, 3].map((week) => ({ headline: `No. ${week}`, body: '', week: `Week ${week}` })) }),
  );
  toggleSaved(state.news[2]!);
  // With room for one, the first story stays because it is at the front, and the third because it
  // is saved. Only the second goes.
  trimNews(1);
  expect(headlines()).toEqual(['No. 1', 'No. 3']);
  // “No. 3” is now second in the list. Toggling it again takes the mark away, and the next cut
  // removes it like any other story.
  toggleSaved(state.news[1]!);
  trimNews(1);
  expect(headlines()).toEqual(['No. 1']);
});

it('finds the artist by name before it looks for names in the headline', () => {
  // These names are picked to get in each other's way: “Air” is also the song title in the
  // headline, and “Zed” is the beginning of “Zed Lumo”.
  const artists = ['Air', 'Zed', 'Zed Lumo'].map((name) => ({ name, pic: `${name}.jpg` }));
  CHART_DATA.artists.push(...(artists as never[]));
  useCareer(career({ avatar: 'me.jpg' }));
  const story = { body: '', week: 'Week 1', headline: 'Zed Lumo: “Air” reaches #1 this week' };
  // The story's own artist field comes first. The headline alone would point to Zed Lumo.
  expect(artistFor({ ...story, artist: 'Zed' })?.name).toBe('Zed');
  // The player has renamed this artist since.
  expect(imageFor({ ...story, artist: 'Lumo' }).source).toBe('Zed Lumo.jpg');
  // For a story about the player the avatar is used, even though the headline names artists who
  // have pictures.
  expect(imageFor({ ...story, isPlayer: true })).toEqual({ source: 'me.jpg', isCover: false });
  // A cover goes before the avatar, and isCover tells the two kinds of picture apart.
  expect(imageFor({ ...story, isPlayer: true, coverArt: 'c.jpg' })).toEqual({
    source: 'c.jpg',
    isCover: true,
  });
});
