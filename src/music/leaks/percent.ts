interface Change {
  /** "−18%". */
  figure: string;
  tone?: 'up' | 'down';
}

/** What a factor does to whatever it meets. */
export function changeOf(factor: number): Change {
  const percent = Math.round((factor - 1) * 100);
  if (percent === 0) return { figure: '±0%' };
  return percent > 0 ? { figure: `+${percent}%`, tone: 'up' } : { figure: `−${-percent}%`, tone: 'down' };
}
