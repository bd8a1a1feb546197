import { formatCompact, withSign } from '../core/format';

interface ChangeProps {
  by: number;
  /** Formats the amount. The sign is added separately. */
  format?: (amount: number) => string;
  class?: string;
}

/** A change with its sign: "+8.1K" in green, "−120" in red. */
export function Change({ by, format = formatCompact, class: classes = '' }: ChangeProps) {
  if (!by) return <span class={`text-ink-3 ${classes}`}>±0</span>;
  return <span class={`${by > 0 ? 'text-up' : 'text-down'} ${classes}`}>{withSign(by, format)}</span>;
}
