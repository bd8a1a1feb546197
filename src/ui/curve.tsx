import { inLanguage } from '../i18n/in-language';
import css from './curve.module.css';

interface CurveProps {
  /** Oldest first. */
  values: readonly number[];
  /** A description for screen readers. */
  label: string;
  /** The number of parts into which thin lines divide the height. */
  lines: number;
  /** There is also a line at full height. */
  hasTopLine?: boolean;
  /** Marks the highest point. */
  marksPeak?: boolean;
  colour?: string;
}

/** A curve of one value a week. If there is only one week, it starts at zero. */
export function Curve({
  values: known,
  label,
  lines,
  hasTopLine,
  marksPeak,
  colour = 'var(--app)',
}: CurveProps) {
  const values = known.length < 2 ? [0, ...known, ...(known.length ? [] : [0])] : known;
  const highest = Math.max(...values);
  const last = values.length - 1;
  const place = (week: number) => ({
    x: (100 * week) / last,
    y: 100 - (100 * values[week]!) / Math.max(1, highest),
  });
  const line = values.map((_, week) => `${place(week).x},${place(week).y}`).join(' ');
  const peak = values.indexOf(highest);
  const heights = Array.from({ length: lines }, (_, part) => (100 * part) / lines).slice(hasTopLine ? 0 : 1);
  return (
    <div class={css.curve} style={{ '--curve': colour }}>
      <svg
        viewBox="0 0 100 100"
        preserveAspectRatio="none"
        role="img"
        aria-label={`${inLanguage(label)}: ${values.join(', ')}`}
      >
        {heights.map((y) => (
          <line key={y} x1="0" x2="100" y1={y} y2={y} />
        ))}
        <polygon points={`0,100 ${line} 100,100`} />
        <polyline points={line} />
      </svg>
      <Mark {...place(last)} />
      {marksPeak && peak !== last && <Mark {...place(peak)} isPeak />}
    </div>
  );
}

const Mark = ({ x, y, isPeak }: { x: number; y: number; isPeak?: boolean }) => (
  <span class={`${css.mark} ${isPeak ? css.peak : ''}`} style={{ left: `${x}%`, top: `${y}%` }} />
);
