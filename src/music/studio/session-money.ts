import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { STUDIO_TIME } from './receipt';

/** Where the money for the plainest session comes from, as long as it isn't there. */
export function missingSessionMoney(): { line: string; needsJob: boolean } | null {
  if (state.cash >= STUDIO_TIME) return null;
  const { job } = state;
  const source = job
    ? `Your job pays ${formatMoney(job.wage)} when you tap Next Week.`
    : 'A job pays for it.';
  return { line: `A session costs ${formatMoney(STUDIO_TIME)}. ${source}`, needsJob: !job };
}
