interface ProgressBarProps {
  /** From 0 to 1. */
  value: number;
  /** The name of the progress, for screen readers. Not needed if text beside the bar says the same. */
  label?: string;
  colour?: string;
  /** The id of the filled part. */
  id?: string;
  class?: string;
}

export function ProgressBar({ value, label, colour, id, class: classes = '' }: ProgressBarProps) {
  const percent = Math.min(100, Math.max(0, value * 100 || 0));
  return (
    <span {...(label ? spoken(label, percent) : { 'aria-hidden': true })} class={`progress-bar ${classes}`}>
      <span id={id} class="progress-bar-fill" style={{ width: `${percent}%`, background: colour }} />
    </span>
  );
}

const spoken = (label: string, percent: number) =>
  ({
    role: 'progressbar',
    'aria-label': label,
    'aria-valuenow': Math.floor(percent),
    'aria-valuemin': 0,
    'aria-valuemax': 100,
  }) as const;
