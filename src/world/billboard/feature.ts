import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { openSheet } from '../../shell/overlays/sheet';
import { switchView } from '../../shell/router/switch-view';
import '../charts/promoted-countries';
import { askForCountry, ChartMenu } from './chart-menu';
import type { WorldChart } from './line';
import { shownHistory } from './my-history';
import { turnToChart, turnToCountry } from './shown-chart';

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
  }
}

/** The charts, as a magazine. */
export const billboard: Feature = {
  views: {
    'chart-detail': {
      draw: onDemand(async () => (await import('./chart-view')).ChartView),
      full: true,
      returnsAs: 'billboard',
    },
    'player-history': {
      draw: onDemand(async () => (await import('./history-view')).HistoryView),
      full: true,
    },
  },
  screens: {
    billboard: () => openChartView('hot100'),
    openChartView: ({ chart }) => openChartView(chart),
    openRegionalChart({ country }) {
      if (turnToCountry(country)) switchView('chart-detail');
    },
    openCountrySelector: askForCountry,
    cvtOpenChartMenu: () => openSheet('tally', ChartMenu),
    openPlayerHistory({ chart = 'hot100' }) {
      shownHistory.set(chart);
      switchView('player-history');
    },
  },
};

function openChartView(chart: WorldChart): void {
  turnToChart(chart);
  switchView('chart-detail');
}
