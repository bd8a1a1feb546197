interface ProgressBarProps {
  /** From 0 to 1. */
  value: number;
  /** What is under way, where no text beside the bar says it. */
  label?: string;
  colour?: string;
  /** Of the filled part. */
  id?: string;
  class?: string;
}

export function ProgressBar({ value, label, colour, id, class: classes = '' }: ProgressBarProps) {
  const percent = Math.min(100, Math.max(0, value * 100 || 0));
  return (
    <span
      role="progressbar"
      aria-label={label}
      aria-valuenow={Math.floor(percent)}
      aria-valuemin={0}
      aria-valuemax={100}
      class={`progress-bar ${classes}`}
    >
      <span id={id} class="progress-bar-fill" style={{ width: `${percent}%`, background: colour }} />
    </span>
  );
}
