import type { Career } from '../../../core/record/career';

export interface Era {
  name: string;
  colour: string;
  /** Shown with a glow. */
  glows?: boolean;
}

/** The stage of the career, by fans and buzz. */
export function eraOf({ fans, buzz }: Pick<Career, 'fans' | 'buzz'>): Era {
  if (fans > 10_000_000) return { name: 'Legacy Era', colour: 'var(--color-gold)', glows: true };
  if (fans > 2_000_000) return { name: 'Prime Era', colour: 'var(--color-violet-light)', glows: true };
  if (buzz > 500) return { name: 'Breakout Era', colour: '#60a5fa' };
  return { name: 'Underground Era', colour: 'var(--color-ink-2)' };
}
