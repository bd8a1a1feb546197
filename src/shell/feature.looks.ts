import type { Looks } from '../../testing/looks';
import { ON_THE_SHORTLIST } from '../../testing/showcase/awards';

export const looks: Looks = () => [
  { screen: 'world' },
  { screen: 'world', given: ON_THE_SHORTLIST },
  { screen: 'social' },
  { screen: 'options' },
  { screen: 'options', taps: ['Appearance'] },
  { screen: 'options', given: { settings: { autoSubmitAwards: true } }, taps: ['General settings'] },
  { screen: 'alerts' },
  { screen: 'underConstruction', props: { title: 'Cover Designer' } },
];
