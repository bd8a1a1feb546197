import { useLayoutEffect } from 'preact/hooks';
import { stepBack } from './way';

/** What a page is about may have left the career while it lay beneath others. */
export function useLeaveIfGone(work: unknown): void {
  const isGone = !work;
  useLayoutEffect(() => {
    if (isGone) stepBack();
  }, [isGone]);
}
