/*
 * Plays 96 weeks with a newcomer and with a star, and checks what others post in each of them.
 * After every week the new charts are read and the old ones kept beside them, because posts may
 * speak of both. Undated posts must match last week's ranking, and posts with a chart type are
 * passed over. The rest may name known titles and fitting ranks only, and are reduced to their
 * bare wording to find repetitions.
 */
import { expect, test, vi } from 'vitest';
import { project, song, useCareer } from '../../../../testing/careers';
import { newCareer, richCareer } from '../../../../testing/showcase';
import { handleOf } from '../../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { seededChance, setChance } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import type { Career } from '../../../core/record/career';
import type { ChartSong } from '../../../core/record/chart';
import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { processNextWeek } from '../../../sim/week/play-week';
import { rebuildWorldFromPacks } from '../../../world/charts/build-world';
import { initChartData } from '../../../world/charts/seed';
import { updateCharts } from '../../../world/charts/weekly-charts';
import { artistOf, type ChartRow } from './chart-rows';
import { PRESS } from './press.data';
import '../../../wiring/charts';
import '../../../wiring/week';

const WEEKS = 96;
/** So many weeks no text returns. */
const MONTH = 5;

/** The charts of a week, and everything that the chart showed the week before. */
interface Week {
  songs: ChartRow[];
  albums: ChartRow[];
  /**
   * Goes back one week at most, as readCharts cuts off what lies before that.
   */
  before?: Week;
}

test.each([
  ['a newcomer', () => ({ ...newCareer(), posts: [] }), 8_000],
  ['a star', richCareer, 9_000_000],
] as const)(
  'what is said around %s is true, and new every time',
  { timeout: 60_000 },
  (_who, career, debut) => {
    vi.spyOn(console, 'info').mockImplementation(() => {});
    // A fixed seed makes both careers draw the same sequence on every run, so a failure can be
    // repeated.
    setChance(seededChance(7));
    useCareer({ ...(career() as Career), chartHistory: { hot100: [], top200: [], artists: [] } });
    rebuildWorldFromPacks();
    initChartData();
    updateCharts();
    const said = new Map<string, number>();
    let charts = readCharts();

    for (let played = 0; played < WEEKS; played++) {
      // The song comes before the album: in round 20 both are due, and the album takes the song
      // just released. Albums follow in rounds 44, 68 and 92, each with four newer songs.
      if (played % 5 === 0) release(debut);
      if (played % 24 === 20) releaseAlbum();
      const known = new Set(state.posts);
      expect(processNextWeek()).toBe(true);
      const { week } = state;
      charts = readCharts(charts);
      // Posts are told apart by identity, so those of earlier weeks are not checked twice.
      const posts = state.posts.filter((post) => !known.has(post) && !post.isPlayer);
      expect(posts.length).toBeGreaterThan(5);
      for (const post of posts) {
        expect(post.text).not.toMatch(/[{}]|undefined|NaN/);
        if (post.week === undefined) expect(listedRanks(post)).toEqual(listed(post, charts.before!));
        else if (!post.chartType) {
          expect(untrue(post, charts), post.text).toEqual([]);
          const line = lineOf(post, charts);
          // A line not said before counts as said in week -5, which lets it pass in any week. One
          // from week 10 may return in week 15, not in 14.
          expect(week - (said.get(line) ?? -MONTH), line).toBeGreaterThanOrEqual(MONTH);
          said.set(line, week);
        }
      }
    }
    // Guards against passing with a handful of texts.
    expect(said.size).toBeGreaterThan(150);
  },
);

function release(debutStreams: number): void {
  const fresh = song({
    title: `Tide ${letters(state.songs.length)}`,
    artist: state.name,
    releasedWeek: state.week,
  });
  state.songs.unshift(Object.assign(fresh, { pendingDebut: true, debutStreams, hasDigital: true }));
}

function releaseAlbum(): void {
  const title = `Shore ${letters(state.projects.length)}`;
  const album = project({ title, status: 'released', releasedWeek: state.week });
  // New songs are put in front, so these are the four latest.
  for (const track of state.songs.slice(0, 4)) track.project = album.id;
  state.projects.unshift(album);
}

/**
 * Gives each count its own text: 0 is "a", 25 is "z", 26 is "aa" and 27 is "bb".
 */
const letters = (count: number): string =>
  'abcdefghijklmnopqrstuvwxyz'[count % 26]!.repeat(1 + Math.floor(count / 26));

/**
 * Without the cut, rowsOf would walk through all weeks played and accept ranks that are long out
 * of date.
 */
function readCharts(before?: Week): Week {
  const { hot100, top200 } = state.chartHistory;
  return {
    songs: hot100.at(-1) ?? [],
    albums: top200.at(-1) ?? [],
    before: before && { ...before, before: undefined },
  };
}

/** The top ten as an undated list gives it, and as it was in the week that the list names. */
const listedRanks = ({ text }: ChirpPost): string[] =>
  [...text.matchAll(/^\d+\. (.+) — "(.+)"/gm)].map(([, artist, title]) => `${artist} ${title}`);

function listed(post: ChirpPost, { songs, albums }: Week): string[] {
  const rows = post.handle === SPECIAL_ACCOUNTS.b200.handle ? albums : songs;
  const named = post.text.match(/Week (\d+)/i);
  // The week has already moved on when this runs, so a list about last week names one less.
  if (named) expect(Number(named[1])).toBe(state.week - 1);
  // Compares as many rows as the post lists. A post without numbered rows gives two empty lists.
  return rows.slice(0, listedRanks(post).length).map((row) => `${artistOf(row)} ${row.title}`);
}

const quoted = (text: string): string[] => [...text.matchAll(/"([^"]+)"/g)].map(([, title]) => title!);

/** Titles that nobody released, and places where nobody stood whom the post names. */
function untrue(post: ChirpPost, charts: Week): string[] {
  const { text } = post;
  const titles = new Set([...rowsOf(charts), ...state.songs, ...state.projects].map(({ title }) => title));
  // A song now at 4 and before at 7 allows "#4" and "#7", while "#5" is reported.
  const ranks = new Set(rowsNamed(post, charts).flatMap(({ rank, lastRank }) => [rank, lastRank]));
  // Who speaks of the distance at the top may name both places.
  if (text.includes(`${distanceAtTop(charts)} streams`)) ranks.add(1).add(2);
  // Returns the offending titles and places themselves, so that a failed test shows them.
  return [
    ...quoted(text).filter((title) => !titles.has(title)),
    ...[...text.matchAll(/#(\d+)/g)].filter(([, rank]) => !ranks.has(Number(rank))).map(([place]) => place),
  ];
}

const rowsOf = ({ songs, albums, before }: Week): ChartRow[] => [
  ...songs,
  ...albums,
  ...(before ? rowsOf(before) : []),
];

/**
 * The author counts as named too, since artists may give their own rank without their name.
 */
const rowsNamed = ({ text, user }: ChirpPost, charts: Week): ChartRow[] =>
  rowsOf(charts).filter((row) => {
    const artist = artistOf(row);
    return (
      [`"${row.title}"`, artist, `@${handleOf(artist)}`].some((name) => text.includes(name)) ||
      user === artist
    );
  });

/**
 * Needs at least two songs in the chart. The difference is formatted as text because it is
 * searched for in the post.
 */
function distanceAtTop({ songs }: Week): string {
  const [first, second] = songs as ChartSong[];
  return formatCompact(first!.weeklyStreams - second!.weeklyStreams);
}

const outlets = new Set(PRESS.map(({ outlet }) => outlet.name));

/** The text without what changes in it. */
function lineOf(post: ChirpPost, charts: Week): string {
  // Turns '"Halo" by Ada is at #4' into '"" by * is at #0'. Names are replaced before numbers, or
  // a name with a digit in it would no longer be found.
  const { user, text } = post;
  let line = text.replace(/"[^"]+"/g, '""').replace(/@\w+/g, '@');
  for (const name of [state.name, ...rowsNamed(post, charts).map(artistOf)])
    line = line.replaceAll(name, '*');
  // Outlets keep their name, so two of them may use the same words. All others share one, so a
  // text used by two artists counts as repeated.
  return `${outlets.has(user) ? user : 'somebody'}: ${line.replace(/[\d.]+[KMB]?/g, '0')}`;
}
