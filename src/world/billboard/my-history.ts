import { wasInTop } from '../../core/record/chart-run';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { ChartPoint } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { untilChange } from '../../shell/until-change';
import { cvtReleaseChartFacts, rowsOfPlayer } from '../charts/release-standing';
import type { WorldChart } from './line';

/** The chart history of one of the player's releases, or of the player on the Artist 100. */
export interface ChartCareer {
  id: number | 'player';
  title: string;
  /** The best rank ever, or 0 if unknown. */
  peak: number;
  weeks: number;
  /** All weeks with a known rank, oldest first. */
  run: readonly ChartPoint[];
}

/** Everything by the player that ever charted, the best peak first. For thousands of songs, reading all weeks takes long. */
export const chartCareers = untilChange((chart: WorldChart): readonly ChartCareer[] => {
  if (chart === 'artists') return ownCareer();
  const releases = chart === 'hot100' ? state.songs : state.projects;
  const ownRows = rowsOfPlayer(state.chartHistory[chart]);
  const printedIds = new Set<unknown>([...ownRows.keys()].flatMap((id) => [id, Number(id)]));
  // Most releases of a long career never charted, so they are left out before anything is worked out.
  const mayHaveCharted = (release: Song | Project) =>
    release.chartRun.length > 0 ||
    release.weeksOnChart > 0 ||
    wasInTop(200, release) ||
    printedIds.has(release.id);
  return releases
    .filter((release) => isReleased(release) && mayHaveCharted(release))
    .map((release) => {
      const { id, title } = release;
      // Writing hundreds of ids as text would take longer than everything else here.
      const printed = printedIds.has(id) ? ownRows.get(String(id)) : undefined;
      const { peak, weeks, weeklyRanks } = cvtReleaseChartFacts(release, chart, printed ?? []);
      return { id, title, peak: peak ?? 0, weeks, run: weeklyRanks };
    })
    .filter(({ peak, weeks }) => peak > 0 || weeks > 0)
    .sort((one, other) => (one.peak || UNKNOWN) - (other.peak || UNKNOWN) || other.weeks - one.weeks);
});

const UNKNOWN = 1_000;

function ownCareer(): ChartCareer[] {
  const run = state.artistChartRun;
  if (run.length === 0) return [];
  const peak = Math.min(...run.map(({ rank }) => rank));
  const title = state.name || 'Your artist';
  return [{ id: 'player', title, peak, weeks: run.length, run }];
}

export const peakWeek = ({ peak, run }: ChartCareer): number | undefined =>
  run.find(({ rank }) => rank === peak)?.week;

/** The chart whose history is open. */
export const shownHistory = careerMemory<WorldChart>(() => 'hot100');
