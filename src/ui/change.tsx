import { withSign } from '../core/format';

interface ChangeProps {
  by: number;
  /** Writes the change with its sign. */
  format?: (change: number) => string;
  class?: string;
}

/** A change with its sign: "+8.1K" in green, "-120" in red. */
export function Change({ by, format = withSign, class: classes = '' }: ChangeProps) {
  if (!by) return <span class={`text-ink-3 ${classes}`}>±0</span>;
  return <span class={`${by > 0 ? 'text-up' : 'text-down'} ${classes}`}>{format(by)}</span>;
}
