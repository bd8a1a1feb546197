import { withSign } from '../../core/format';

interface Change {
  /** The change as text: "−18%". */
  figure: string;
  tone?: 'up' | 'down';
}

/** A factor as a change in percent. */
export function changeOf(factor: number): Change {
  const percent = Math.round((factor - 1) * 100);
  if (percent === 0) return { figure: '±0%' };
  return { figure: `${withSign(percent)}%`, tone: percent > 0 ? 'up' : 'down' };
}
