import { type Looks, when } from '../../../testing/looks';

export const looks: Looks = ({ career: { interviews } }) => [
  { screen: 'openInterviewHub' },
  // The player has accepted all of them.
  ...when(interviews.scheduled.length > 0, [
    { screen: 'openInterviewHub', given: { interviews: { ...interviews, requests: [] } } },
  ]),
  { screen: 'active-interview' },
];
