import { type NoProps, open } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openSheet } from '../../shell/overlays/sheet';
import { switchView } from '../../shell/router/switch-view';
import { whenFetched } from '../../shell/when-fetched';
import type { WorldChart } from './line';

declare module '../../core/page' {
  interface Views {
    'chart-detail': NoProps;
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

const menu = () => import('./chart-menu');
const charts = () => import('./shown-chart');

/** The charts, as a magazine. */
export const billboard: Feature = {
  views: {
    'chart-detail': {
      draw: onDemand(async () => (await import('./chart-view')).ChartView),
      full: true,
    },
    'player-history': {
      draw: onDemand(async () => (await import('./history-view')).HistoryView),
      full: true,
    },
  },
  screens: {
    billboard: () => open('openChartView', { chart: 'hot100' }),
    openChartView: whenFetched(charts, ({ turnToChart }, { chart }) => {
      turnToChart(chart);
      switchView('chart-detail');
    }),
    openRegionalChart: whenFetched(charts, ({ turnToCountry }, { country }) => {
      if (turnToCountry(country)) switchView('chart-detail');
    }),
    openCountrySelector: whenFetched(menu, ({ askForCountry }) => askForCountry()),
    cvtOpenChartMenu: whenFetched(menu, ({ ChartMenu }) => openSheet('tally', ChartMenu)),
    promoteInCountry: whenFetched(
      () => import('./promote-in-country'),
      ({ promoteInCountry }) => promoteInCountry(),
    ),
    openPlayerHistory: whenFetched(
      () => import('./my-history'),
      ({ shownHistory }, { chart = 'hot100' }) => {
        shownHistory.set(chart);
        switchView('player-history');
      },
    ),
  },
};
