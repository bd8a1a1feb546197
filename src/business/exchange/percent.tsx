/** Green for a gain, red for a loss, and quiet if nothing has moved. */
export const toneOf = (change: number): string =>
  change > 0 ? 'text-up' : change < 0 ? 'text-down' : 'text-ink-3';

/** A change in percent, in green or red. */
export function Percent({ change }: { change: number }) {
  const shown = Number(change.toFixed(1));
  return (
    <b class={toneOf(shown)}>
      {shown >= 0 ? '+' : ''}
      {shown.toFixed(1)}%
    </b>
  );
}
