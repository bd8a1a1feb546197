/*
 * Plays two years for each kind of artist and reads every week's posts, fan reviews and comments
 * for leftover template syntax, false claims and repeats. The charts come from the live state, so
 * a week has to be checked inside the loop, before the next one is played. Two readers collect the
 * texts of posts and reviews separately, and their shares of repeats are judged after the last
 * week.
 */
import { expect, test, vi } from 'vitest';
import { ARTISTS, twoYearsOf } from '../../../testing/two-years';
import { handleOf } from '../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import type { ChirpPost } from '../../core/record/chirp';
import { isReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { artistOf, type ChartRow } from './voices/chart-rows';

/** Players remember a text for this many weeks. */
const MEMORY = 20;

test.each(Object.entries(ARTISTS))(
  'what is said around a %s artist in two years is true, and hardly ever known',
  async (_who, artist) => {
    vi.spyOn(console, 'info').mockImplementation(() => {});
    const [posts, reviews] = [reader(), reader()];
    for await (const { week, posts: said, threads } of twoYearsOf(artist)) {
      const charts = readCharts();
      const titles = charts.albums.map(({ title }) => title);
      expect(new Set(titles).size, 'albums of one name').toBe(titles.length);

      for (const post of said.filter(({ isPlayer }) => !isPlayer)) {
        // Braces, brackets and pipes belong to the templates, as in "{rival} [has|have]". One that
        // is left in a post means that a word was never filled in.
        expect(post.text).not.toMatch(/[{}[\]|]|undefined|NaN/);
        // Posts without a week list the charts of the week before. The feed doesn't show them.
        if (post.week === undefined) expect(listedRanks(post)).toEqual(listed(post, charts.before!));
        else {
          posts.read(withoutNames(post.text, charts), week);
          if (!post.chartType) expect(untrue(post, charts), post.text).toEqual([]);
        }
      }
      // Covers the posts up to and including the last one with a chart type. Without such a post,
      // findLastIndex gives -1, the slice is empty and the check passes.
      const sinceCharts = said.slice(0, said.findLastIndex(({ chartType }) => chartType) + 1).map(minutesOf);
      expect(sinceCharts, 'newest first').toEqual(sinceCharts.toSorted((one, other) => one - other));
      for (const { text, week: written } of state.fanReviews) {
        if (written === week) reviews.read(withoutNames(text, charts), week);
      }
      for (const { comments } of threads) {
        for (const { text } of comments) expect(text).not.toMatch(/[{}]|undefined|NaN/);
      }
    }
    expect(posts.count()).toBeGreaterThan(1_000);
    expect(posts.shareKnown()).toBeLessThan(0.2);
    expect(reviews.count()).toBeGreaterThan(1_000);
    expect(reviews.shareKnown()).toBeLessThan(0.15);
  },
);

/** Measures which share of the texts the player had already read lately. */
function reader() {
  const lastRead = new Map<string, number>();
  let [read, known] = [0, 0];
  return {
    read(line: string, week: number): void {
      read += 1;
      // A line never read before is infinitely long ago and so isn't known. The limit is
      // inclusive: a line from week 5 is still known in week 25, but not in week 26. Each reading
      // renews the memory.
      if (week - (lastRead.get(line) ?? Number.NEGATIVE_INFINITY) <= MEMORY) known += 1;
      lastRead.set(line, week);
    },
    count: () => read,
    shareKnown: () => known / read,
  };
}

/**
 * Brings ages to one unit so that they can be compared: "3h" becomes 180, and a number with
 * another ending counts as minutes.
 */
const minutesOf = ({ time = '' }: ChirpPost): number =>
  Number.parseInt(time, 10) * (time.endsWith('h') ? 60 : 1);

/** The charts of one week, linked with those of the week before. */
interface Week {
  songs: readonly ChartRow[];
  albums: readonly ChartRow[];
  before?: Week;
}

function readCharts(): Week {
  const { hot100, top200 } = state.chartHistory;
  // The newest chart is last, so 1 is this week and 2 the week before. At least two charts must be
  // stored, or the rows of the earlier week are undefined and rowsOf can't spread them.
  const printed = (weeksAgo: number) => ({ songs: hot100.at(-weeksAgo)!, albums: top200.at(-weeksAgo)! });
  return { ...printed(1), before: printed(2) };
}

/** Removes names and titles: readers recognise a text even if it is about another song. */
function withoutNames(text: string, charts: Week): string {
  const rows = rowsOf(charts);
  const names = [...state.songs, ...state.projects, ...state.videos, ...rows].map(({ title }) => title);
  const artists = [state.name, ...rows.map(artistOf)].flatMap((name) => [name, handleOf(name)]);
  // Longer names are replaced first. Otherwise "Night" would turn "Night Bus" into "* Bus", and
  // the same text about another song would look new. Numbers come last, so that titles containing
  // digits are still found whole.
  return [...new Set([...names, ...artists])]
    .filter((name) => name && text.includes(name))
    .sort((one, other) => other.length - one.length)
    .reduce((line, name) => line.replaceAll(name, '*'), text)
    .replace(/[\d.,]+[KMB]?/g, '0');
}

/** The top ten in a post, as text. */
const listedRanks = ({ text }: ChirpPost): string[] =>
  [...text.matchAll(/^\d+\. (.+) — "(.+)"/gm)].map(([, artist, title]) => `${artist} ${title}`);

function listed(post: ChirpPost, { songs, albums }: Week): string[] {
  // The handle decides which chart the post must agree with. Only as many rows are compared as the
  // post lists.
  const rows = post.handle === SPECIAL_ACCOUNTS.b200.handle ? albums : songs;
  const named = post.text.match(/Week (\d+)/i);
  if (named) expect(Number(named[1])).toBe(state.week - 1);
  return rows.slice(0, listedRanks(post).length).map((row) => `${artistOf(row)} ${row.title}`);
}

const quoted = (text: string): string[] => [...text.matchAll(/"([^"]+)"/g)].map(([, title]) => title!);

/** Finds untrue claims in a post: titles that nobody can have heard, and ranks that none of the named songs had. */
function untrue(post: ChirpPost, charts: Week): string[] {
  const { text } = post;
  const works = [...rowsOf(charts), ...[...state.songs, ...state.projects].filter(isReleased)];
  const titles = new Set([...works, ...state.videos].map(({ title }) => title));
  // Ranks of both weeks count, along with the last rank of each row, so a post about a move from
  // #9 to #4 may name both places.
  const ranks = new Set(rowsNamed(post, charts).flatMap(({ rank, lastRank }) => [rank, lastRank]));
  // Posts may speak of first and second place without naming a song.
  ranks.add(1).add(2);
  const isAboutOne = rowsNamed(post, charts).length > 0;
  const songs = new Set([...charts.songs, ...charts.before!.songs, ...state.songs].map(({ title }) => title));
  // A title that is both a song and an album counts as a song, so only posts whose quoted titles
  // are all unknown as songs may not mention the Hot 100.
  const isAboutAlbums = quoted(text).length > 0 && !quoted(text).some((title) => songs.has(title));
  return [
    ...(isAboutAlbums && text.includes('Hot 100') ? ['an album on the Hot 100'] : []),
    ...quoted(text).filter((title) => !titles.has(title)),
    ...[...text.matchAll(/#(\d+)/g)]
      .filter(([, rank]) => isAboutOne && !ranks.has(Number(rank)))
      .map(([place]) => place),
  ];
}

/**
 * The recursion ends after two weeks, because readCharts gives the earlier week no week before it.
 */
const rowsOf = ({ songs, albums, before }: Week): ChartRow[] => [
  ...songs,
  ...albums,
  ...(before ? rowsOf(before) : []),
];

/**
 * A row counts as named if the post has its title in quotes, its artist or their handle, or if the
 * artist wrote the post.
 */
const rowsNamed = ({ text, user }: ChirpPost, charts: Week): ChartRow[] =>
  rowsOf(charts).filter((row) => {
    const artist = artistOf(row);
    return (
      [`"${row.title}"`, artist, `@${handleOf(artist)}`].some((name) => text.includes(name)) ||
      user === artist
    );
  });
