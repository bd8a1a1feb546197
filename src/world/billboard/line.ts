import { count } from '../../core/numbers';
import type { ChartAlbum, ChartArtist, ChartEntry, ChartHistory, ChartSong } from '../../core/record/chart';
import { bestPlaceOf, wholeRun } from '../../core/record/chart-run';
import type { ChartPoint } from '../../core/record/release';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { CountryChartRow } from '../charts/country-charts';

/** Worldwide charts. The career stores their last weeks. */
export type WorldChart = keyof ChartHistory;
export type Chart = WorldChart | 'country';

/** A row of any chart, in one form for songs, albums and artists. */
export interface Line {
  /** The id of the song, album or artist. Missing for releases by the player's label. */
  id: string;
  title: string;
  by: string;
  picture: string | null;
  isMine: boolean;
  rank: number;
  /** The place in the week before, or 0. */
  lastRank: number;
  peak: number;
  weeks: number;
  /** The figure that decides the rank. */
  figure: { label: string; amount: number };
}

type Entry = Partial<ChartSong & ChartAlbum & ChartArtist> & (ChartEntry | CountryChartRow);

const whole = (value: unknown): number => Math.floor(count(value));

export function lineOf(entry: Entry, place: number, chart: Chart): Line {
  const isArtist = chart === 'artists';
  const rank = whole(entry.rank) || place + 1;
  return {
    id: String(entry.id ?? ''),
    title: (isArtist ? entry.name : entry.title) || 'Untitled',
    by: isArtist ? 'Artist' : entry.artist || 'Unknown',
    picture: (isArtist ? entry.pic : entry.cover) || null,
    isMine: entry.isPlayer === true,
    rank,
    lastRank: whole(entry.lastRank),
    peak: whole(bestPlaceOf(entry, 200)) || rank,
    weeks: whole(entry.weeksOnChart),
    figure: figureOf(entry, chart),
  };
}

function figureOf(entry: Entry, chart: Chart): Line['figure'] {
  switch (chart) {
    case 'hot100':
      return { label: 'Weekly streams', amount: whole(entry.weeklyStreams) };
    case 'top200':
      return { label: 'Weekly album units', amount: whole(entry.weeklyUnits ?? entry.units) };
    case 'artists':
      return { label: 'Chart score', amount: whole(entry.chartScore) };
    case 'country':
      return { label: 'Regional streams', amount: whole(entry.weeklyStreams ?? entry.streams) };
  }
}

/** Places gained since last week, "new", or "re" for a return. */
export function moveOf({ rank, lastRank, weeks }: Line): number | 'new' | 're' {
  if (lastRank) return lastRank - rank;
  return weeks <= 1 ? 'new' : 're';
}

export const isFastRiser = ({ rank, lastRank }: Line): boolean => lastRank - rank >= 10;

/** The history of a row on this chart. It is only complete for the player's own releases. */
export interface Life {
  debut: { rank: number | null; note: string };
  peakNote: string;
  weeksAtTop: number;
  run: readonly ChartPoint[];
}

export function lifeOf(line: Line, chart: Chart): Life {
  const run = runOf(line, chart);
  const first = run[0];
  const peakWeek = run.find(({ rank }) => rank === line.peak)?.week;
  return {
    debut: first
      ? { rank: first.rank, note: `Week ${first.week}` }
      : line.weeks === 1
        ? { rank: line.rank, note: 'Current week' }
        : { rank: null, note: 'Earlier week not recorded' },
    peakNote: peakWeek ? sentence`Reached in week ${peakWeek}` : 'Best recorded rank',
    weeksAtTop: run.filter(({ rank }) => rank === 1).length,
    run,
  };
}

function runOf({ id, isMine }: Line, chart: Chart): readonly ChartPoint[] {
  if (isMine && chart === 'artists') return state.artistChartRun;
  const releases = isMine ? { hot100: state.songs, top200: state.projects }[chart as string] : undefined;
  const release = releases?.find((release) => String(release.id) === id);
  return release ? wholeRun(release) : [];
}
