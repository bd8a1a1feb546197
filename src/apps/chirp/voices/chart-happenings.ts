import { canonicalChirpHandle } from '../../../common/accounts';
import type { Words } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import type { ChartSong, ChartWeek } from '../../../core/record/chart';
import { cameOutAgain } from '../../../core/record/song';
import { state } from '../../../core/state';
import { passingOn } from '../../../world/charts/passing';
import { chartRowKey } from '../../../world/charts/standing';
import { artistOf, type ChartRow, isSame, shippedCover, stoodOn } from './chart-rows';
import type { Happening, Occasion, Stage } from './happenings';

/** The news in this week's charts compared with earlier ones, the biggest first. */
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
  /** Earlier charts, the latest first. Empty for the first chart of all. */
  before: ChartWeek<Row>[];
  /** Rows that weren't on the last chart, and rows that have left it. */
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
    // A song on which the player is only a guest counts as news about the main artist.
    isPlayer: Boolean(row.isPlayer) && artist === state.name,
    cover: shippedCover(row),
  };
}

/** The other artist and song in a piece of news. */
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
 * News about a long time at number 1. Old charts aren't kept, so the weeks are only counted if the first one is still
 * known. After a month, only round numbers are news, except for the player.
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

/** Songs that stay at number 1 for long get other texts. */
function leadOf(weeks: number): Stage | undefined {
  if (weeks >= 12) return 'rules';
  return weeks >= 5 ? 'reigns' : undefined;
}

/** An artist is number 1 with a song and an album at the same time, for the first time this week. */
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
/** Streams at which songs of other artists become news. */
const GREAT = 1e9;
/** A milestone is no longer news if this many songs of the player have reached it. */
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

/** A milestone of the player must be new to them, and at least as high as the number of their fans. */
const isNewToPlayer = (streams: number): boolean =>
  streams >= state.fans && state.songs.filter((song) => song.streams >= streams).length <= USUAL;

/** Two songs count as a close race if their streams differ by less than this share. */
const CLOSE = 0.05;

function closeRace({ rows: [first, second] }: Chart<ChartSong>): Happening | undefined {
  if (!first || !second || artistOf(first) === artistOf(second)) return undefined;
  const gap = first.weeklyStreams - second.weeklyStreams;
  if (gap <= 0 || gap > CLOSE * first.weeklyStreams) return undefined;
  return about(second, 'closeRace', { ...rival(first), gap: formatCompact(gap) });
}

/** The artist with the most songs on the chart, if they didn't have that many the week before. */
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
/** At most this many pieces of news of one kind. */
const EACH = 2;

function entries({ entered, rows, before }: Chart<ChartSong>): Happening[] {
  return playerFirst(entered)
    .filter((row) =>
      row.isPlayer ? stoodOn(row, before) || !isKnown(row) : row.rank! > 1 && row.rank! <= HIGH,
    )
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

/** Nobody welcomes a remaster as a new song. */
function isKnown({ id }: ChartSong): boolean {
  const song = state.songs.find((each) => sameId(each.id, id));
  return song !== undefined && cameOutAgain(song);
}

/** Introduces an artist as new if they aren't a star and no other song of theirs is on a stored chart. */
function isNewName(row: ChartSong, charts: readonly ChartWeek<ChartSong>[]): boolean {
  const isStar = row.tier === 'superstar' || row.tier === 'major';
  const artist = artistOf(row);
  return (
    !isStar &&
    !charts.some((chart) => chart.some((other) => artistOf(other) === artist && !isSame(other, row)))
  );
}

/** A move of this many places is news. For the player, smaller moves count too. */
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

/** News about a song that left after one week. Songs that had been on the chart before don't count. */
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

/** Songs that people happen to hear this week because they are played everywhere. */
export function songsInTheAir(): Happening[] {
  const rows = state.chartHistory.hot100.at(-1)?.slice(0, IN_THE_AIR) ?? [];
  return Array.from({ length: Math.min(8, rows.length) }, () => about(pick(rows)!, 'playing'));
}
