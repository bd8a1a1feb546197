/** One song, album or artist of the chart world, the player's or somebody else's. */
export interface ChartEntry {
  id: string | number;
  [field: string]: unknown;
}

export interface ChartWeek {
  week: number;
  [field: string]: unknown;
}

/** The weekly charts as they were printed, oldest first. */
export interface ChartHistory {
  hot100: ChartWeek[];
  top200: ChartWeek[];
  artists: ChartWeek[];
}

export interface ChartFields {
  chartHistory: ChartHistory;
  /** The artist packs that populate the chart world. */
  installedPacks: string[];
}

export const chartDefaults = (): ChartFields => ({
  chartHistory: { hot100: [], top200: [], artists: [] },
  installedPacks: ['default'],
});
