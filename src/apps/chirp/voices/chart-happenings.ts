import { canonicalChirpHandle } from '../../../common/accounts';
import type { Words } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import type { ChartSong, ChartWeek } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { passingOn } from '../../../world/charts/passing';
import { chartRowKey } from '../../../world/charts/standing';
import { artistOf, type ChartRow, isSame, shippedCover, stoodOn } from './chart-rows';
import type { Happening, Occasion, Stage } from './happenings';

/** What the charts of this week show beside those before, the greatest news first. */
export function chartHappenings(): Happening[] {
  const { hot100, top200 } = state.chartHistory;
  const songs = readChart(hot100);
  const albums = readChart(top200);
  if (!songs || !albums) return [];
  return [
    ...topOfSongs(songs),
    ...topOfAlbums(albums),
    double(songs, albums),
    milestone(songs),
    closeRace(songs),
    crowd(songs),
    ...entries(songs),
    ...climbs(songs),
    ...falls(songs),
    ...passing(songs),
    farewell(songs),
    shortStay(songs),
    staying(songs),
  ].filter((happening) => happening !== undefined);
}

interface Chart<Row extends ChartRow> {
  rows: ChartWeek<Row>;
  leader: Row;
  /** The printed charts before, the last one first. Empty when this is the first. */
  before: ChartWeek<Row>[];
  /** Rows that were not on the chart before, and rows that left it. */
  entered: Row[];
  left: Row[];
}

function readChart<Row extends ChartRow>(history: readonly ChartWeek<Row>[]): Chart<Row> | undefined {
  const [rows, ...before] = history.toReversed();
  const leader = rows?.[0];
  if (!leader) return undefined;
  const last = before[0] ?? rows;
  return { rows, leader, before, entered: without(rows, last), left: without(last, rows) };
}

function without<Row extends ChartRow>(rows: readonly Row[], others: readonly Row[]): Row[] {
  const known = new Set(others.map(chartRowKey));
  return rows.filter((row) => !known.has(chartRowKey(row)));
}

function about(row: ChartRow, occasion: Occasion, words: Words = {}): Happening {
  const artist = artistOf(row);
  return {
    occasion,
    words: { artist, title: row.title, handle: canonicalChirpHandle(artist), rank: row.rank ?? 0, ...words },
    // Guests are spoken of, but it is their host's news.
    isPlayer: Boolean(row.isPlayer) && artist === state.name,
    cover: shippedCover(row),
  };
}

/** Whom it happened to or with. */
const rival = (row: ChartRow): Words => ({
  rival: artistOf(row),
  rivalTitle: row.title,
  rivalHandle: canonicalChirpHandle(artistOf(row)),
});

function topOfSongs({ leader, before }: Chart<ChartSong>): Happening[] {
  const last = before[0]?.[0];
  if (!last) return [];
  if (isSame(last, leader)) return held(leader, before, 'holdsTop');
  if (artistOf(last) === artistOf(leader)) return [about(leader, 'ownSuccessor', rival(last))];
  const wasThere = before.some((chart) => isSame(chart[0], leader));
  return [
    about(leader, wasThere ? 'backOnTop' : 'takesTop', rival(last)),
    about(last, 'losesTop', rival(leader)),
  ];
}

function topOfAlbums({ leader, before }: Chart<ChartRow>): Happening[] {
  const last = before[0]?.[0];
  if (!last) return [];
  if (isSame(last, leader)) return held(leader, before, 'albumHoldsTop');
  if (artistOf(last) === artistOf(leader)) return [];
  return [about(leader, 'albumTakesTop', rival(last))];
}

/**
 * Old charts are forgotten: weeks are only counted where the first of them is still known. After a month a long lead is
 * news at round numbers, except to the player.
 */
function held(leader: ChartRow, before: readonly ChartWeek<ChartRow>[], occasion: Occasion): Happening[] {
  const others = before.findIndex((chart) => !isSame(chart[0], leader));
  const weeks = (others < 0 ? before.length : others) + 1;
  const isKnown = others >= 0 || leader.weeksOnChart === weeks;
  const isNews = leader.isPlayer || weeks < 4 || weeks % 5 === 0;
  if (!isKnown || !isNews) return [];
  return [
    {
      ...about(leader, occasion, { weeks }),
      stage: occasion === 'holdsTop' ? leadOf(weeks) : undefined,
    },
  ];
}

/** Songs at the top become an institution. */
function leadOf(weeks: number): Stage | undefined {
  if (weeks >= 12) return 'rules';
  return weeks >= 5 ? 'reigns' : undefined;
}

/** Number 1 with a song and an album, since this week. */
function double(songs: Chart<ChartSong>, albums: Chart<ChartRow>): Happening | undefined {
  const leadsBoth = (song?: ChartRow, album?: ChartRow) =>
    song !== undefined && album !== undefined && artistOf(song) === artistOf(album);
  const isNew = songs.before[0] && !leadsBoth(songs.before[0][0], albums.before[0]?.[0]);
  if (!isNew || !leadsBoth(songs.leader, albums.leader)) return undefined;
  return about(songs.leader, 'double', { album: albums.leader.title });
}

const MILESTONES = [
  [5e9, '5 billion'],
  [2e9, '2 billion'],
  [1e9, '1 billion'],
  [500e6, '500 million'],
  [100e6, '100 million'],
  [10e6, '10 million'],
  [1e6, '1 million'],
] as const;
/** What is worth a word about somebody who isn't the player. */
const GREAT = 1e9;
/** What so many songs of the player have done is no news any more. */
const USUAL = 3;

function milestone({ rows }: Chart<ChartSong>): Happening | undefined {
  for (const row of playerFirst(rows)) {
    const passed = MILESTONES.find(
      ([streams]) => row.streams >= streams && row.streams - row.weeklyStreams < streams,
    );
    if (passed && (row.isPlayer ? isNewToPlayer(passed[0]) : passed[0] >= GREAT))
      return about(row, 'milestone', { streams: passed[1] });
  }
  return undefined;
}

/** Nobody celebrates a song that was played less than once for each fan. */
const isNewToPlayer = (streams: number): boolean =>
  streams >= state.fans && state.songs.filter((song) => song.streams >= streams).length <= USUAL;

/** Two artists are within this share of each other. */
const CLOSE = 0.05;

function closeRace({ rows: [first, second] }: Chart<ChartSong>): Happening | undefined {
  if (!first || !second || artistOf(first) === artistOf(second)) return undefined;
  const gap = first.weeklyStreams - second.weeklyStreams;
  if (gap <= 0 || gap > CLOSE * first.weeklyStreams) return undefined;
  return about(second, 'closeRace', { ...rival(first), gap: formatCompact(gap) });
}

/** Who has more songs on the chart than anybody else, once they didn't have as many the week before. */
function crowd({ rows, before }: Chart<ChartSong>): Happening | undefined {
  const [most, next] = songsByArtist(rows);
  if (!most || most.length < 3 || most.length === next?.length) return undefined;
  const artist = artistOf(most[0]!);
  const last = before[0]?.filter((row) => artistOf(row) === artist) ?? [];
  return last.length < most.length ? about(most[0]!, 'crowd', { count: most.length }) : undefined;
}

function songsByArtist(rows: readonly ChartSong[]): ChartSong[][] {
  const songs = new Map<string, ChartSong[]>();
  for (const row of rows) songs.set(artistOf(row), [...(songs.get(artistOf(row)) ?? []), row]);
  return [...songs.values()].sort((one, other) => other.length - one.length);
}

const playerFirst = <Row extends ChartRow>(rows: readonly Row[]): Row[] => [
  ...rows.filter(({ isPlayer }) => isPlayer),
  ...rows.filter(({ isPlayer }) => !isPlayer),
];

const HIGH = 20;
/** So many are told of one kind. */
const EACH = 2;

function entries({ entered, rows, before }: Chart<ChartSong>): Happening[] {
  return playerFirst(entered)
    .filter(({ isPlayer, rank }) => isPlayer || (rank! > 1 && rank! <= HIGH))
    .slice(0, EACH)
    .map((row) =>
      stoodOn(row, before)
        ? about(row, 'returns')
        : {
            ...about(row, 'entry'),
            stage: isNewName(row, [rows, ...before]) ? 'firstEntry' : 'anotherEntry',
          },
    );
}

/** Nobody introduces a star, or whoever was on a chart that is still known. */
function isNewName(row: ChartSong, charts: readonly ChartWeek<ChartSong>[]): boolean {
  const isStar = row.tier === 'superstar' || row.tier === 'major';
  const artist = artistOf(row);
  return (
    !isStar &&
    !charts.some((chart) => chart.some((other) => artistOf(other) === artist && !isSame(other, row)))
  );
}

/** So many places are a jump or a fall. The player's moves are followed more closely. */
const FAR = 10;
const FAR_FOR_PLAYER = 5;

const climbs = (chart: Chart<ChartSong>) => moves(chart, 'climb', (row) => row.lastRank! - row.rank!);
const falls = (chart: Chart<ChartSong>) => moves(chart, 'fall', (row) => row.rank! - row.lastRank!);

function moves(
  { rows }: Chart<ChartSong>,
  occasion: Occasion,
  distance: (row: ChartSong) => number,
): Happening[] {
  const moved = rows
    .filter((row) => row.lastRank && distance(row) >= (row.isPlayer ? FAR_FOR_PLAYER : FAR))
    .sort((one, other) => distance(other) - distance(one));
  return playerFirst(moved)
    .slice(0, EACH)
    .map((row) => about(row, occasion, { from: row.lastRank!, places: distance(row) }));
}

function passing({ rows }: Chart<ChartSong>): Happening[] {
  const { song, passed, passedBy } = passingOn(rows) ?? {};
  if (!song) return [];
  return [
    ...(passed ? [about(song, 'passes', rival(passed))] : []),
    ...(passedBy ? [about(song, 'isPassed', rival(passedBy))] : []),
  ];
}

const LONG = 20;

function farewell({ left }: Chart<ChartSong>): Happening | undefined {
  const old = left.filter(({ isPlayer, weeksOnChart }) => weeksOnChart >= (isPlayer ? 2 : LONG));
  const [song] = playerFirst(old.sort((one, other) => other.weeksOnChart - one.weeksOnChart));
  return song && about(song, 'farewell', { weeks: song.weeksOnChart });
}

/** A song that only looked in again had its time before. */
function shortStay({ left, before }: Chart<ChartSong>): Happening | undefined {
  const earlier = before.slice(1);
  const [song] = playerFirst(left.filter((row) => row.weeksOnChart === 1 && !stoodOn(row, earlier)));
  return song && about(song, 'shortStay');
}

function staying({ rows }: Chart<ChartSong>): Happening | undefined {
  const [song] = playerFirst(
    rows.filter(({ weeksOnChart }) => weeksOnChart >= 10 && weeksOnChart % 10 === 0),
  );
  return song && about(song, 'staying', { weeks: song.weeksOnChart });
}

const IN_THE_AIR = 40;

/** What plays everywhere this week, as people happen to hear it. */
export function songsInTheAir(): Happening[] {
  const rows = state.chartHistory.hot100.at(-1)?.slice(0, IN_THE_AIR) ?? [];
  return Array.from({ length: Math.min(8, rows.length) }, () => about(pick(rows)!, 'playing'));
}
