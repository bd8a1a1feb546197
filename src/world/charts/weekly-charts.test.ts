/*
 * Runs the weekly charts on small careers and checks what is printed and what the player's
 * releases remember of it. Some tests call the generator of a single chart with a world of their
 * own, which isolates one rule. Others go through `updateCharts` for a new week, or
 * `ensureChartsReady` for a player who opens the charts between two weeks. Random draws come from
 * a seed, so limits and repeated runs can be compared.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA, emptyChartWorld } from '../../core/chart-world';
import type { ChartAlbum, ChartSong, ReachTier } from '../../core/record/chart';
import { bestPlaceOf } from '../../core/record/chart-run';
import { state } from '../../core/state';
import { renamePlayer } from '../industry/rename-player';
import { generateTop200 } from './album-chart';
import { generateArtist100 } from './artist-100';
import { resetChartWorld } from './build-world';
import { generateHot100 } from './hot-100';
import { cvtReleaseChartFacts, recallOwnRanks } from './release-standing';
import { ensureChartsReady, updateCharts } from './weekly-charts';

beforeEach(() => {
  setChance(seededChance(11));
  useCareer(career({ week: 30 }));
  // `CHART_DATA` is shared by the tests, so songs and artists left from the one before would
  // otherwise compete here.
  resetChartWorld();
});
// Puts the usual random source back, so the seed doesn't reach beyond a test.
afterEach(() => setChance(Math.random));

/**
 * A row with neutral figures. A test overrides the ones that its rule depends on.
 */
const npcSong = (fields: Partial<ChartSong>): ChartSong => ({
  id: 'npc_song_1',
  title: 'Theirs',
  artist: 'Somebody',
  cover: null,
  weeklyStreams: 0,
  streams: 0,
  chartScore: 0,
  weeksOnChart: 40,
  peakRank: 1,
  lastRank: null,
  rank: null,
  ...fields,
});

describe('Hot 100', () => {
  // Makes one chart from a world that holds just these songs, so no other industry songs are
  // carried over into the result.
  const songsAfter = (...songs: ChartSong[]) => generateHot100(state, { ...emptyChartWorld(), songs });

  // The limits leave room for the random draw. At 10 weeks a superstar's song is lifted from 9.5
  // million to more than 15.3 million, while at 30 weeks it already loses streams.
  it.each<[tier: ReachTier, weeks: number, streams: number, low: number, high: number]>([
    ['superstar', 10, 9_500_000, 15_300_000, 20_700_000],
    ['superstar', 30, 9_500_000, 8_600_000, 9_300_000],
    ['indie', 40, 1_000_000, 766_000, 814_000],
  ])('a %s song of %i weeks with %i streams goes on', (tier, weeksOnChart, weeklyStreams, low, high) => {
    setChance(seededChance(2));
    const { songs } = songsAfter(npcSong({ tier, weeksOnChart, weeklyStreams }));
    // The result can also hold debuts that were invented for this week, so the song is looked up
    // by its id.
    const [after] = songs.filter(({ id }) => id === 'npc_song_1');
    expect(after!.weeklyStreams).toBeGreaterThan(low);
    expect(after!.weeklyStreams).toBeLessThan(high);
  });

  it('has a new song by whoever came out on the same day as the player', () => {
    const rivalOf = (releasedWeek: number, rivalDropped: string) => song({ releasedWeek, rivalDropped });
    // The career is in week 30. The rival of the song from week 29 gets a debut now, while week 28
    // is too long ago and week 30 too early.
    state.songs = [rivalOf(29, 'Ada Brook'), rivalOf(28, 'Cy Wolfe'), rivalOf(30, 'Bo Lane')];
    const artists = songsAfter().chart.map(({ artist }) => artist);
    expect(artists).toContain('Ada Brook');
    expect(artists).not.toContain('Cy Wolfe');
    expect(artists).not.toContain('Bo Lane');
  });

  it("takes the player's songs that are played enough for their age", () => {
    // Up to an age of 20 weeks, 30,000 weekly streams are enough. At 21 weeks, which is a release
    // in week 9, it takes 200,000.
    const cases: [weeklyStreams: number, releasedWeek: number][] = [
      [30_000, 30],
      [29_999, 30],
      [30_000, 10],
      [199_999, 9],
      [200_000, 9],
    ];
    state.songs = cases.map(([weeklyStreams, releasedWeek]) => song({ weeklyStreams, releasedWeek }));
    state.songs.push(song({ weeklyStreams: 9e6, status: 'unreleased' }));
    const mine = songsAfter().chart.filter(({ isPlayer }) => isPlayer);
    // The places in `cases`, strongest first. The two songs with 30,000 streams are tied and keep
    // their order.
    expect(mine.map(({ id }) => state.songs.findIndex((song) => song.id === id))).toEqual([4, 0, 2]);
  });

  it("tells the songs of the player's label apart", () => {
    // Without an id, a row is known by its label marks. The second and third songs share album 7,
    // so only the title tells them apart.
    const label = (title: string, weeklyStreams: number, mark: object) =>
      npcSong({ id: undefined, title, weeklyStreams, labelOwned: true, ...mark });
    CHART_DATA.songs = [
      label('First', 900e6, { labelRelId: 1 }),
      label('Second', 500e6, { labelAlbumId: 7 }),
      label('Third', 250e6, { labelAlbumId: 7 }),
    ];
    const { chart, songs } = generateHot100(state, CHART_DATA);
    // The last rank and the weeks are looked up in the stored history, so the first chart has to
    // be in it before the next one is made.
    state.chartHistory.hot100.push(chart);
    const next = generateHot100(state, { ...CHART_DATA, songs }).chart;
    expect(
      next.slice(0, 3).map(({ title, lastRank, weeksOnChart }) => [title, lastRank, weeksOnChart]),
    ).toEqual([
      ['First', 1, 2],
      ['Second', 2, 2],
      ['Third', 3, 2],
    ]);
  });
});

it("a song's standing follows it on and off the chart", () => {
  const hit = song({ weeklyStreams: 900e6, releasedWeek: 29 });
  state.songs = [hit];
  // Plays one week with the given streams and returns the song's standing after its charts are
  // printed.
  const week = (number: number, weeklyStreams: number) => {
    Object.assign(state, { week: number });
    hit.weeklyStreams = weeklyStreams;
    updateCharts();
    return [hit.rank, hit.lastRank, hit.peakRank, hit.weeksOnChart];
  };
  expect(week(30, 900e6)).toEqual([1, null, 1, 1]);
  const [second] = week(31, 30e6);
  expect([hit.lastRank, hit.peakRank, hit.weeksOnChart]).toEqual([1, 1, 2]);
  // Off the chart the rank is null, but the last rank, peak and weeks stay as the final charted
  // week left them.
  expect(week(32, 0)).toEqual([null, 1, 1, 2]);
  // A new run begins, with a peak of its own. The song's best place stays the same, also in the chart.
  const [back, ...run] = week(33, 30e6);
  expect(back).toBeGreaterThan(1);
  // The chart of week 32 has no row for the song, so there is no last rank to continue from and
  // the peak is the rank of its return.
  expect(run).toEqual([null, back, 1]);
  const row = () => state.chartHistory.hot100.at(-1)!.find(({ isPlayer }) => isPlayer)!;
  expect([hit, row()].map((each) => bestPlaceOf(each))).toEqual([1, 1]);

  // The song gains streams after the chart was made, but before the player looks.
  hit.weeklyStreams = 800e6;
  // Ranks the chart of week 33 again without adding a week, so the last rank and the week count
  // stay as printed.
  ensureChartsReady();
  expect([hit.rank, hit.currentRank, hit.lastRank, hit.weeksOnChart]).toEqual([1, 1, null, 1]);
  // Week 33 appears once, with its new rank in place of the old one. Week 32 is missing because
  // the song wasn't on that chart.
  expect(hit.chartRun).toEqual([
    { week: 30, rank: 1 },
    { week: 31, rank: second },
    { week: 33, rank: 1 },
  ]);
  // Ranking again must leave neither gaps nor shared places.
  expect(state.chartHistory.hot100.at(-1)!.map(({ rank }) => rank)).toEqual(
    Array.from({ length: 100 }, (_, place) => place + 1),
  );
  expect(hit.hitNumberOne).toBe(true);
});

it('opening a chart replaces a thin one and leaves a full one alone', () => {
  ensureChartsReady();
  // The second call finds charts of this week and must not print another set.
  ensureChartsReady();
  const { hot100, top200, artists } = state.chartHistory;
  expect([hot100.length, top200.length, artists.length]).toEqual([1, 1, 1]);
  const full = top200[0];
  ensureChartsReady();
  // Compares the object itself, so a chart rebuilt with equal rows would fail here.
  expect(top200[0]).toBe(full);

  // With 19 rows the artist chart counts as too thin. It is replaced by one with 100 rows, and no
  // second week is added to any history.
  artists[0]!.length = 19;
  ensureChartsReady();
  expect([hot100.length, top200.length, artists.length, artists[0]!.length]).toEqual([1, 1, 1, 100]);
  const ids = CHART_DATA.songs.map(({ id }) => id);
  // Charts were made more than once here, and still no two songs may share an id.
  expect(new Set(ids).size).toBe(ids.length);
});

it('the first songs and artists of a career have no week before', () => {
  Object.assign(state, { week: 1, songs: [song({ weeklyStreams: 900e6, releasedWeek: 1 })] });
  updateCharts();
  const { hot100, artists } = state.chartHistory;
  for (const row of [...hot100[0]!, ...artists[0]!]) {
    // No chart comes before week 1, so rivals as well as the player begin their run here, with
    // this rank as their peak.
    expect(row).toMatchObject({ lastRank: null, weeksOnChart: 1, peakRank: row.rank });
  }
});

describe('album chart', () => {
  // Each pair of limits lies 10% below and above a middle value. A debut is around 97,500 units
  // and a second chart around 15,000, so the debut brings 82,500 more, which is also the middle
  // for an album without songs of its own.
  it.each([
    { album: 'in the week of its release', age: 0, low: 87_750, high: 107_250 },
    { album: 'three weeks later', age: 3, low: 9_000, high: 11_000 },
    { album: 'before its songs have streams', age: 0, songs: [0, 0], low: 0, high: 0 },
    { album: 'with its first streams, a week later', age: 1, low: 87_750, high: 107_250 },
    { album: 'when that chart is printed again', age: 1, ran: [30], low: 87_750, high: 107_250 },
    { album: 'a week later, on its second chart', age: 1, ran: [29], low: 13_500, high: 16_500 },
    { album: 'of songs from other albums', age: 0, songs: [], low: 74_250, high: 90_750 },
  ])("counts the player's album $album", ({ age, songs = [1e6, 3e6], ran = [], low, high }) => {
    // The weeks in which the album has already charted. Week 30 is the current one, so printing it
    // again still counts as the debut, while week 29 makes this the second chart.
    const chartRun = ran.map((week) => ({ week, rank: 9 }));
    const album = project({ status: 'released', releaseWeek: 30 - age, chartRun });
    Object.assign(state, { fans: 100_000, buzz: 200, projects: [album] });
    state.songs = songs.map((weeklyStreams) => song({ project: album.id, weeklyStreams }));
    const { chart } = generateTop200(state, emptyChartWorld());
    // An album that isn't on the chart counts as 0 units, which the case without streams expects.
    const units = chart.find(({ isPlayer }) => isPlayer)?.units ?? 0;
    expect(units).toBeGreaterThanOrEqual(low);
    expect(units).toBeLessThanOrEqual(high);
  });

  it('an album of the industry keeps its floor while it is new, and its standing for life', () => {
    const album = (age: number): ChartAlbum => ({
      id: `npc_album_${age}`,
      title: 'Theirs',
      artist: 'Somebody',
      cover: null,
      tier: 'superstar',
      weeklyUnits: 20_000,
      releaseWeek: 30 - age,
      chartScore: 0,
      rank: 150,
      lastRank: 140,
      peakRank: 1,
      weeksOnChart: 9,
    });
    const { chart } = generateTop200(state, {
      ...emptyChartWorld(),
      albums: [album(5), album(15), album(30)],
    });
    const rows = [5, 15, 30].map((age) => chart.find(({ id }) => id === `npc_album_${age}`)!);
    // At 5 weeks the floor lifts 20,000 units to 78,000, and at 15 weeks to 40% of that. At 30
    // weeks no floor helps, and the units fall to within 500 of 19,000.
    expect(rows.map(({ units }) => units)).toEqual([78_000, 31_200, expect.closeTo(19_000, -3)]);
    // The album's own figures go on: its rank of 150 becomes the last rank, and 9 weeks become 10.
    expect(rows[0]).toMatchObject({ lastRank: 150, peakRank: 1, weeksOnChart: 10 });
  });
});

it("nobody else's debut has the title of one of the player's works, released or not", () => {
  const debuts = () => {
    // Both runs start from the same seed, so the second would draw the same titles again if the
    // player's works didn't rule them out.
    setChance(seededChance(3));
    const charts = [generateHot100(state, emptyChartWorld()), generateTop200(state, emptyChartWorld())];
    return charts.map(({ chart }) => chart.map(({ title }) => title));
  };
  const [songs, albums] = debuts();
  state.songs = songs!.map((title) => song({ title, status: 'unreleased' }));
  state.projects = albums!.map((title) => project({ title }));
  const taken = [...songs!, ...albums!];
  // Makes sure that there were titles to avoid, or the empty list expected below would prove
  // nothing.
  expect(taken.length).toBeGreaterThan(4);
  expect(
    debuts()
      .flat()
      .filter((title) => taken.includes(title)),
  ).toEqual([]);
});

it('the Artist 100 counts streams, and fans and buzz up to a limit', () => {
  const scoreOf = (weeklyStreams: number, fans: number, buzz: number) => {
    Object.assign(state, { fans, buzz, songs: [song({ weeklyStreams })] });
    return generateArtist100(state, emptyChartWorld()).chart[0]?.chartScore;
  };
  // 500,000 fans and 1,000 buzz add 80,000 to the streams. In the next case 300 million fans add
  // 12 million.
  expect(scoreOf(2_000_000, 500_000, 1_000)).toBe(2_080_000);
  expect(scoreOf(2_000_000, 300_000_000, 0)).toBe(14_000_000);
  // Fans and buzz alone don't bring the player onto the chart, so there is no first row to read.
  expect(scoreOf(0, 300_000_000, 1_000)).toBeUndefined();
});

it('the chart life of a release outlives the printed charts', () => {
  state.week = 20;
  // Six printed charts without a row for the song. What is known of it must come from its own
  // record.
  state.chartHistory.hot100 = Array.from({ length: 6 }, () => []);
  const run = [3, 4, 5].map((week) => ({ week, rank: 60 - week }));
  // The run has three weeks and the counter says 2. The larger number is reported.
  const old = song({ chartRun: run, peakRank: 55, weeksOnChart: 2 });
  const never = { charted: false, peak: null, weeks: 0, debutRank: null, currentRank: null, weeklyRanks: [] };
  expect(cvtReleaseChartFacts(old)).toEqual({
    charted: true,
    peak: 55,
    weeks: 3,
    debutRank: 57,
    currentRank: null,
    weeklyRanks: run,
  });
  // Without a run the weeks can't be listed, but the stored peak and week count still show that
  // the song charted.
  expect(cvtReleaseChartFacts(song({ peakRank: 12, weeksOnChart: 5 }))).toEqual({
    ...never,
    charted: true,
    peak: 12,
    weeks: 5,
  });
  // Place 101 lies outside the Hot 100, so it counts as never charted. On the Top 200 it is a real
  // place.
  expect(cvtReleaseChartFacts(song({ peakRank: 101 }))).toEqual(never);
  expect(cvtReleaseChartFacts(project({ peakRank: 101 }), 'top200').peak).toBe(101);

  const row = npcSong({ id: old.id, isPlayer: true, rank: 9 });
  state.chartHistory.hot100[5] = [row];
  // The newest stored chart is also week 20 and has the song at 9. Both describe one week, so the
  // total is 4 and not 5.
  old.chartRun!.push({ week: 20, rank: 40 });
  expect(cvtReleaseChartFacts(old)).toMatchObject({ currentRank: 9, weeks: 4 });
});

it('weeks in prison, in which no charts come out, belong to no chart', () => {
  const hit = song({ weeklyStreams: 900e6, releasedWeek: 29 });
  state.songs = [hit];
  const weeksCharted = () => cvtReleaseChartFacts(hit).weeklyRanks.map(({ week }) => week);
  updateCharts();
  state.week = 31;
  updateCharts();
  // Time jumps by 20 weeks with no charts printed. Opening them must note the rank under week 31,
  // to which the newest chart belongs, and not under week 51.
  state.week = 51;
  ensureChartsReady();
  expect(weeksCharted()).toEqual([30, 31]);
  state.week = 52;
  updateCharts();
  expect(weeksCharted()).toEqual([30, 31, 52]);
});

it("the player's places on the Artist 100 outlive the charts that are cut", () => {
  state.songs = [song({ weeklyStreams: 9e9 })];
  for (const week of [31, 32, 33]) {
    state.week = week;
    updateCharts();
  }
  // Drops the chart of week 31, as happens to old charts when the history gets too long. The run
  // kept in the state must still have that week.
  state.chartHistory.artists.shift();
  const places = [31, 32, 33].map((week) => ({ week, rank: 1 }));
  expect(state.artistChartRun).toEqual(places);

  // An empty run is what `recallOwnRanks` needs, as it leaves a filled one alone. It can restore
  // weeks 32 and 33, but not the week whose chart is gone.
  state.artistChartRun = [];
  recallOwnRanks();
  expect(state.artistChartRun).toEqual(places.slice(1));
});

it("the player's rows have the stage name, whoever shares the record", () => {
  const theirs = { guestFeature: true, artist: 'Regie', mainArtist: 'Regie' };
  state.projects = [project({ id: 7, status: 'released', participatingArtists: [state.name, 'Ida'] })];
  state.songs = [{}, theirs].map((fields) => song({ project: 7, weeklyStreams: 90_000_000, ...fields }));
  updateCharts();
  // Collects the names on the player's rows from the three histories. Artist rows keep theirs in
  // `name`, so it is copied to `artist` first.
  const names = () =>
    [
      ...[...state.chartHistory.hot100, ...state.chartHistory.top200].flat(),
      ...state.chartHistory.artists.flat().map((row) => ({ ...row, artist: row.name })),
    ].flatMap(({ artist, isPlayer }) => (isPlayer ? artist : []));
  // Two songs, one album and one artist row make four.
  expect(names()).toEqual(Array(4).fill(state.name));
  renamePlayer('Zora');
  expect(names()).toEqual(Array(4).fill('Zora'));
  // A rebrand leaves what is printed as it is, also if another song comes to the chart this week.
  state.name = 'Nova';
  // Strong enough to enter the chart when it is ranked again, which makes the fifth row.
  state.songs.push(song({ weeklyStreams: 800_000_000 }));
  // Older versions printed a guest feature by its main artist.
  state.chartHistory.hot100.at(-1)!.find(({ isPlayer }) => isPlayer)!.artist = 'Regie';
  ensureChartsReady();
  // The new song takes the printed name as well, and the row that said Regie is put right,
  // although the state already says Nova.
  expect(names()).toEqual(Array(5).fill('Zora'));
});
