/*
 * Registers the chart pages with the shell: the views say what is drawn, the screens say what
 * happens when a page is opened by name. The code of a page is imported when it is first needed.
 * Screens that show a certain chart first store the choice in shared state and then switch the
 * view, because the views get no props and read that state.
 */
import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import { whenFetched } from '../../shell/when-fetched';
import type { WorldChart } from './line';

declare module '../../core/page' {
  // Merges these names into the types of the core page module, so that opening a screen is checked
  // against its props. A new view or screen needs an entry here as well as in the feature below.
  interface Views {
    'chart-detail': NoProps;
    'chart-menu': NoProps;
    'chart-weeks': NoProps;
    'chart-countries': NoProps;
    'player-history': NoProps;
  }
  interface Screens {
    billboard: NoProps;
    openChartView: { chart: WorldChart };
    openRegionalChart: { country: string };
    openCountrySelector: NoProps;
    cvtOpenChartMenu: NoProps;
    openPlayerHistory: { chart?: WorldChart };
    promoteInCountry: NoProps;
  }
}

/**
 * Three views share this import. A module is evaluated once, so later calls get the one already
 * loaded.
 */
const menu = () => import('./menu-views');
const charts = () => import('./shown-chart');

/** The charts, as a magazine. */
export const billboard: Feature = {
  views: {
    'chart-detail': {
      draw: onDemand(async () => (await import('./chart-view')).ChartView),
      full: true,
    },
    'chart-menu': { draw: onDemand(async () => (await menu()).ChartMenu), full: true, passes: true },
    'chart-weeks': { draw: onDemand(async () => (await menu()).ChartWeeks), full: true, passes: true },
    'chart-countries': {
      draw: onDemand(async () => (await menu()).ChartCountries),
      full: true,
      passes: true,
    },
    'player-history': {
      draw: onDemand(async () => (await import('./history-view')).HistoryView),
      full: true,
    },
  },
  screens: {
    billboard: () => open('openChartView', { chart: 'hot100' }),
    openChartView: whenFetched(charts, ({ turnToChart }, { chart }) => {
      // The choice comes before the switch, so the view finds the right chart when it is first
      // drawn.
      turnToChart(chart);
      switchView('chart-detail');
    }),
    openRegionalChart: whenFetched(charts, ({ turnToCountry }, { country }) => {
      // If the country can't be turned to, the player stays on the current page.
      if (turnToCountry(country)) switchView('chart-detail');
    }),
    openCountrySelector: () => switchView('chart-countries'),
    cvtOpenChartMenu: () => switchView('chart-menu'),
    promoteInCountry: whenFetched(
      () => import('./promote-in-country'),
      ({ promoteInCountry }) => promoteInCountry(),
    ),
    openPlayerHistory: whenFetched(
      () => import('./my-history'),
      ({ shownHistory }, { chart = 'hot100' }) => {
        // Opening the history without a chart goes back to the songs, even if albums were shown
        // last time.
        shownHistory.set(chart);
        switchView('player-history');
      },
    ),
  },
};
