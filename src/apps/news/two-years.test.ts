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
const MONTH = 4;

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  setChance(seededChance(5));
  // High enough for a hit to reach the chart.
  useCareer({ ...richCareer(), careerLevel: 8, chartHistory: { hot100: [], top200: [], artists: [] } });
  rebuildWorldFromPacks();
  initChartData();
  updateCharts();
});
afterAll(() => setChance(Math.random));

/** Hits that come and go, with guests, and on playlists. */
function release(): void {
  if (chance(0.75)) return;
  const debutStreams = whole(100_000, 90_000_000);
  const collabs = chance(0.5) ? [{ name: 'Kofi Brandt', price: 0 }] : [];
  const playlists = SOUNDIFY_PLAYLISTS.filter(() => chance(0.2)).map(({ id }) => id);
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

const rowOf = (chart: readonly ChartSong[] | undefined, { refId, facts }: NewsItem) =>
  chart?.find((row) => (refId ? row.id === refId : row.isPlayer && row.title === facts?.title));

/** What the story says of the chart, as it would have to be. */
function truth(story: NewsItem): Record<string, unknown> {
  const [now, before] = [
    rowOf(state.chartHistory.hot100.at(-1), story),
    rowOf(state.chartHistory.hot100.at(-2), story),
  ];
  const climbed = (before?.rank ?? 101) - Number(now?.rank);
  const verb = climbed > 0 ? /reaches|is back at|Debuts|Peaks/ : climbed < 0 ? /slips to/ : /holds/;
  return {
    headline: story.isPlayer ? expect.stringMatching(/Debuts|Peaks/) : expect.stringMatching(verb),
    isPlayer: now?.isPlayer,
    facts: {
      ...story.facts,
      title: now?.title,
      rank: now?.rank,
      ...(story.source === 'Chart Report' && { weeklyStreams: now?.weeklyStreams }),
    },
  };
}

/** The words alone, without the names and figures that change anyway. */
const wording = (text: string): string =>
  text.replaceAll(state.name, '…').replace(/“[^”]*”|"[^"]*"|\$?\d[\d.]*[KMB]?/g, '…');

test('two years of news: every figure stands in the chart of its week, and no month reads like itself', () => {
  const told: { week: number; text: string }[] = [];
  const sources = new Set<string>();
  for (let played = 0; played < WEEKS; played++) {
    release();
    expect(processNextWeek()).toBe(true);
    const { week } = state;
    for (const story of state.news.filter((each) => isRecorded(each) && each.week === `Week ${week}`)) {
      sources.add(String(story.source));
      if (story.facts?.rank) expect(story).toMatchObject(truth(story));
      const said = [
        story.headline,
        ...paragraphs(story).map((text) => wording(text.replaceAll(String(story.artist), '…'))),
      ];
      for (const text of said) {
        expect(
          told.filter((each) => each.text === text && week - each.week < MONTH),
          text,
        ).toEqual([]);
        told.push({ week, text });
      }
    }
  }
  // All of that was looked at.
  const chartNews = ['Chart Report', 'Hot 100', 'Chirp Trends', 'Playlist Report', 'Collaboration Report'];
  expect([...sources]).toEqual(expect.arrayContaining(chartNews));
});
