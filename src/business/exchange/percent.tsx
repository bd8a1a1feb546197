/** A change in percent, in green or red. */
export const Percent = ({ change }: { change: number }) => (
  <b class={change >= 0 ? 'text-up' : 'text-down'}>
    {change >= 0 ? '+' : ''}
    {change.toFixed(1)}%
  </b>
);
