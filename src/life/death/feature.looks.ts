import { type Looks, when } from '../../../testing/looks';
import { letterWith } from './doctor';

export const looks: Looks = ({ songOut }) => [
  { screen: 'doctorsLetter', props: letterWith(12) },
  { screen: 'doctorsLetter', props: letterWith(4) },
  { screen: 'past-lives' },
  { screen: 'past lives' },
  { screen: 'a past life' },
  { screen: 'a past life', taps: ['Stats'] },
  { screen: 'a past life', taps: ['Legacy'] },
  { screen: 'end of a life' },
  { screen: 'what the world says of a death' },
  { screen: 'story of a life' },
  ...when(songOut, [
    { screen: 'story of a life', taps: ['Next card'] },
    { screen: 'story of a life', taps: ['Next card', 'Next card'] },
    { screen: 'story of a life', taps: ['Next card', 'Next card', 'Next card'] },
  ]),
  { screen: 'summary of a life' },
];
