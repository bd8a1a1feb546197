/*
 * Lists screens of the game as plain data, each entry with the labels to tap one after the other
 * to get deeper into it, or with settings it is given, and builds the list anew at each call.
 */
import type { Looks } from '../../testing/looks';

export const looks: Looks = () => [
  { screen: 'world' },
  { screen: 'social' },
  { screen: 'options' },
  { screen: 'options', taps: ['Appearance'] },
  { screen: 'options', taps: ['Language'] },
  { screen: 'options', taps: ['Performance'] },
  { screen: 'options', taps: ['Save & backup'] },
  { screen: 'options', taps: ['Save & backup', 'Switch career'] },
  { screen: 'options', taps: ['Save & backup', 'Delete Artist'] },
  { screen: 'options', taps: ['Help & support'] },
  { screen: 'options', taps: ['Help & support', 'How to Play'] },
  { screen: 'options', taps: ['Help & support', 'Game Guide'] },
  { screen: 'options', given: { settings: { autoSubmitAwards: true } }, taps: ['General settings'] },
  { screen: 'alerts' },
];
