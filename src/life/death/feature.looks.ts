import type { Looks } from '../../../testing/looks';
import { letterWith } from './doctor';

export const looks: Looks = () => [
  { screen: 'doctorsLetter', props: letterWith(12) },
  { screen: 'doctorsLetter', props: letterWith(4) },
  { screen: 'past-lives' },
  { screen: 'past lives' },
  { screen: 'a past life' },
  { screen: 'a past life', taps: ['Stats'] },
  { screen: 'a past life', taps: ['Legacy'] },
  { screen: 'end of a life' },
  { screen: 'what the world says of a death' },
  { screen: 'summary of a life' },
];
