import type { Looks } from '../../../testing/looks';

const CARDS = 13;

export const looks: Looks = ({ career: { yearWraps } }) => [
  { screen: 'past-wraps' },
  ...yearWraps.flatMap(({ year }) =>
    Array.from({ length: CARDS }, (_, place) => ({
      screen: 'openWrap' as const,
      props: { year },
      taps: Array<string>(place).fill('Next card'),
    })),
  ),
];
