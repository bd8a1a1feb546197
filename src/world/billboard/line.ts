import { count } from '../../core/numbers';
import type { ChartAlbum, ChartArtist, ChartEntry, ChartHistory, ChartSong } from '../../core/record/chart';
import type { ChartPoint } from '../../core/record/release';
import { state } from '../../core/state';
import type { CountryChartRow } from '../charts/country-charts';

/** The charts of the world, of which the career keeps the last weeks. */
export type WorldChart = keyof ChartHistory;
export type Chart = WorldChart | 'country';

/** A row of a chart, as it is read: whatever it ranks. */
export interface Line {
  /** Of the song, album or artist; releases of the player's label have none. */
  id: string;
  title: string;
  by: string;
  picture: string | null;
  isMine: boolean;
  rank: number;
  /** Where it stood the week before; 0 when it was not on the chart. */
  lastRank: number;
  peak: number;
  weeks: number;
  /** What it is ranked by. */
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
    peak: whole(entry.peakRank) || rank,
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

/** Places gained since last week; "re" for who comes back after a break. */
export function moveOf({ rank, lastRank, weeks }: Line): number | 'new' | 're' {
  if (lastRank) return lastRank - rank;
  return weeks <= 1 ? 'new' : 're';
}

export const isFastRiser = ({ rank, lastRank }: Line): boolean => lastRank - rank >= 10;

/** What is known of a row's life on this chart. Only of the player's own releases every week is kept. */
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
    peakNote: peakWeek ? `Reached in week ${peakWeek}` : 'Best recorded rank',
    weeksAtTop: run.filter(({ rank }) => rank === 1).length,
    run,
  };
}

function runOf({ id, isMine }: Line, chart: Chart): readonly ChartPoint[] {
  if (isMine && chart === 'artists') return state.artistChartRun;
  const releases = isMine ? { hot100: state.songs, top200: state.projects }[chart as string] : undefined;
  return releases?.find((release) => String(release.id) === id)?.chartRun ?? [];
}
