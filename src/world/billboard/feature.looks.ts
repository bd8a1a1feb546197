/*
 * Lists the chart screens to be looked at, with the props that each one is opened with.
 */
import type { Looks } from '../../../testing/looks';

export const looks: Looks = () => [
  { screen: 'billboard' },
  { screen: 'openChartView', props: { chart: 'top200' } },
  { screen: 'openChartView', props: { chart: 'artists' } },
  { screen: 'openRegionalChart', props: { country: 'JP' } },
  { screen: 'openCountrySelector' },
  { screen: 'cvtOpenChartMenu' },
  { screen: 'openPlayerHistory' },
  { screen: 'promoteInCountry' },
];
