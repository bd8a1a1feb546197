/*
 * Plays 96 weeks of a career with seeded chance and holds the news of each week against the chart
 * that the week produced. Before a week is played, a song may be released, so that the charts and
 * the stories have something to tell. Afterwards, truth checks the recorded facts of a story and
 * invented checks the figures and titles in its text, both against state.chartHistory. The test
 * also remembers when it last met a wording, and limits the share of lines that return within the
 * memory of the readers.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest';
import { recordPage, song, useCareer } from '../../../testing/careers';
import { richCareer } from '../../../testing/showcase';
import { isRecorded } from '../../common/news';
import { chance, seededChance, setChance, whole } from '../../core/chance';
import type { ChartSong } from '../../core/record/chart';
import type { NewsItem } from '../../core/record/press';
import { state } from '../../core/state';
import { SOUNDIFY_PLAYLISTS } from '../../data/soundify-playlists.data';
import { processNextWeek } from '../../sim/week/play-week';
import { rebuildWorldFromPacks } from '../../world/charts/build-world';
import { initChartData } from '../../world/charts/seed';
import { updateCharts } from '../../world/charts/weekly-charts';
import { paragraphs } from './article';
import '../../wiring/charts';
import '../../wiring/week';

const WEEKS = 96;
/** How many weeks readers remember a text. */
const MEMORY = 20;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  // Seeded before the world is built, because the draws made there would otherwise differ from run
  // to run.
  setChance(seededChance(5));
  // A career level at which a hit can reach the chart.
  useCareer({ ...richCareer(), careerLevel: 8, chartHistory: { hot100: [], top200: [], artists: [] } });
  rebuildWorldFromPacks();
  initChartData();
  updateCharts();
});
// The seeded generator must not outlive these tests, so chance is handed to Math.random at the
// end.
afterAll(() => setChance(Math.random));

/** Releases songs that become hits and fade, some with guests, some on playlists. */
function release(): void {
  // Three calls in four end here, which leaves about 24 releases in 96 weeks.
  if (chance(0.75)) return;
  const debutStreams = whole(100_000, 90_000_000);
  const collabs = chance(0.5) ? [{ name: 'Kofi Brandt', price: 0 }] : [];
  // Every playlist is drawn for itself, so a song can be on none or on several.
  const playlists = SOUNDIFY_PLAYLISTS.filter(() => chance(0.2)).map(({ id }) => id);
  // The song is dated with the week as it stands before processNextWeek runs.
  state.songs.unshift(
    song({
      releasedWeek: state.week,
      pendingDebut: true,
      hasDigital: true,
      debutStreams,
      collabs,
      playlists,
    }),
  );
}

/**
 * A story with a refId is matched by the id of the row. One without can only mean the player's own
 * song, found by its title. Without a chart or a matching row, the result is undefined.
 */
const rowOf = (chart: readonly ChartSong[] | undefined, { refId, facts }: NewsItem) =>
  chart?.find((row) => (refId ? row.id === refId : row.isPlayer && row.title === facts?.title));

/** The correct chart facts for a story. */
function truth(story: NewsItem): Record<string, unknown> {
  // The story's own facts are spread in first and then overwritten, so facts that aren't looked up
  // here are compared with themselves and pass. If the song has no row on the latest chart, its
  // rank becomes undefined and a story that names a rank fails.
  const now = rowOf(state.chartHistory.hot100.at(-1), story);
  return {
    isPlayer: now?.isPlayer,
    facts: {
      ...story.facts,
      title: now?.title,
      rank: now?.rank,
      ...(story.source === 'Chart Report' && { weeklyStreams: now?.weeklyStreams }),
    },
  };
}

/** Finds ranks, weeks and names in a text that are on neither of the last two charts. */
function invented(story: NewsItem, leads: readonly unknown[]): string[] {
  // Latest chart first. After a single chart, before stays undefined, which does no harm in the
  // lists below.
  const charts = state.chartHistory.hot100.slice(-2).reverse();
  const [now, before] = charts.map((chart) => rowOf(chart, story));
  const text = `${story.headline} ${story.body}`;
  // Counts the weeks in a row that this song has led up to now. With the leads a, b, b, b, the
  // last other id is at index 0, so b gets 4 - 1 - 0 = 3. A song that isn't leading gets 0, and
  // one that has led from the start gets every week, since findLastIndex then returns -1.
  const led = leads.length - 1 - leads.findLastIndex((id) => id !== now?.id);
  // The ranks 1 and 2 are accepted for any song. Titles may come from any row of the two charts,
  // as a story can mention other songs too.
  const known = {
    places: ['1', '2', now?.rank, before?.rank].map(String),
    weeks: [led, now?.weeksOnChart].map(String),
    titles: charts.flatMap((chart) => chart.map(({ title }) => title)),
  };
  // Returns the first captured group of each match as text, which is why the known values are
  // turned into strings as well.
  const said = (pattern: RegExp) => [...text.matchAll(pattern)].map(([, found]) => String(found));
  // An empty list means that nothing was made up. If the song is at 4 after being at 9, a text
  // with “#7” returns 7.
  return [
    ...said(/#(\d+)/g).filter((place) => !known.places.includes(place)),
    ...said(/(\d+)[ -]weeks?|week (\d+)/g).filter((weeks) => !['undefined', ...known.weeks].includes(weeks)),
    ...said(/“([^”]+)”/g).filter((title) => !known.titles.includes(title)),
  ];
}

/** The text without names and figures, which change in every story. */
const wording = (text: string): string =>
  text.replaceAll(state.name, '…').replace(/“[^”]*”|"[^"]*"|\$?\d[\d.]*[KMB]?/g, '…');

test('two years of news: every figure stands in the chart of its week, and hardly a line comes back', () => {
  const said = new Map<string, number>();
  const sources = new Set<string>();
  const leads: unknown[] = [];
  let [lines, known] = [0, 0];
  for (let played = 0; played < WEEKS; played++) {
    release();
    // Stops the test at once if a week can't be played, instead of checking the same week again.
    expect(processNextWeek()).toBe(true);
    const { week } = state;
    // Must come before the stories are checked, because invented counts back from the end of this
    // list and expects the leader of the current week there.
    leads.push(state.chartHistory.hot100.at(-1)?.[0]?.id);
    for (const story of state.news.filter((each) => isRecorded(each) && each.week === `Week ${week}`)) {
      sources.add(String(story.source));
      // Finds braces, brackets and bars left over from a text template, and values that were
      // missing when the text was filled in.
      expect([story.headline, ...paragraphs(story)].join(' ')).not.toMatch(/[{}[\]|]|undefined|NaN/);
      if (story.facts?.rank) expect(story).toMatchObject(truth(story));
      if (story.source === 'Chart Report') expect(invented(story, leads), story.body).toEqual([]);
      // Headline and body count as separate lines, so one story adds two.
      for (const text of [story.headline, story.body]) {
        const words = wording(text.replaceAll(String(story.artist), '…'));
        lines += 1;
        // A wording not met before gets -20 as its week, so the gap is at least 20 and it doesn't
        // count. One that returns after 19 weeks counts, one after 20 doesn't.
        if (week - (said.get(words) ?? -MEMORY) < MEMORY) known += 1;
        // Stored after the comparison; the other way round, every gap would be 0.
        said.set(words, week);
      }
    }
  }
  // Usually 2 to 6 %, depending on chance.
  expect(known / lines).toBeLessThan(0.08);
  // Makes sure that stories of all these sources were checked.
  const chartNews = ['Chart Report', 'Hot 100', 'Chirp Trends', 'Playlist Report', 'Collaboration Report'];
  expect([...sources]).toEqual(expect.arrayContaining(chartNews));
});
