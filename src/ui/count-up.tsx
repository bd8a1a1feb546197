import { useEffect, useRef, useState } from 'preact/hooks';
import { formatCompact } from '../core/format';
import { isMotionless } from '../platform/page-life';

interface Counting {
  to: number;
  /** In milliseconds. */
  duration?: number;
}

/** A number that counts up to its value. After a change, it counts on from the number shown. */
export const CountUp = ({
  format = formatCompact,
  ...counting
}: Counting & { format?: (value: number) => string }) => <>{format(useCountUp(counting))}</>;

/** The same for figures that are drawn in another way: the number to show now. */
export function useCountUp({ to, duration = 900 }: Counting): number {
  const [shown, setShown] = useState(0);
  const current = useRef(0);

  useEffect(() => {
    const start = current.current;
    const length = isMotionless() ? 0 : duration;
    let began: number | undefined;
    let frame = requestAnimationFrame(function step(time) {
      began ??= time;
      const progress = (time - began) / length;
      const isRunning = progress < 1;
      current.current = isRunning ? Math.floor(start + progress * (to - start)) : to;
      setShown(current.current);
      if (isRunning) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [to, duration]);

  return shown;
}
