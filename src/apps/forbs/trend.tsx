interface TrendProps {
  change: number;
  /** Stands on a line of its own. */
  isBelow?: boolean;
}

/** Whether a fortune has grown since last week. */
export function Trend({ change, isBelow }: TrendProps) {
  const [sign, name, look] =
    change > 0
      ? ['▲', 'Up', 'text-up']
      : change < 0
        ? ['▼', 'Down', 'text-down']
        : ['—', 'Unchanged', 'text-ink-3'];
  return (
    <span role="img" aria-label={name} class={`${look} ${isBelow ? 'mt-1 block text-[10px]' : ''}`}>
      {sign}
    </span>
  );
}
