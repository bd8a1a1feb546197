import type { ChartWorld } from './record/chart';

export const emptyChartWorld = (): ChartWorld => ({ songs: [], albums: [], artists: [] });

/** The industry around the running career. Like the career it is replaced whole when another one is loaded. */
export let CHART_DATA: ChartWorld = emptyChartWorld();

export function replaceChartWorld(world: ChartWorld): void {
  CHART_DATA = world;
}
