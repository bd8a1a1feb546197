import { bestJob } from '../../common/jobs';
import { formatMoney, formatNumber } from '../../core/format';
import type { Job } from '../../core/record/life';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { STUDIO_TIME } from './receipt';

interface MissingMoney {
  line: string;
  /** The player needs a job, and one is available. */
  needsJob: boolean;
  /** The share of the price that the player has, from 0 to 1. */
  saved: number;
}

/** Explains how to get the money for the cheapest session. Null if the player has it. */
export function missingSessionMoney(): MissingMoney | null {
  const { job, cash } = state;
  if (cash >= STUDIO_TIME) return null;
  const needsJob = !job && bestJob() !== undefined;
  const source = job
    ? sentence`Your job pays ${howItPays(job, STUDIO_TIME - cash)}.`
    : needsJob
      ? 'A job will pay for it.'
      : "There's no job for you this week, but new ones come in next week.";
  const costs =
    cash >= 1
      ? sentence`A session costs at least ${dollars(STUDIO_TIME)}. You have ${dollars(cash)}.`
      : sentence`A session costs at least ${dollars(STUDIO_TIME)}.`;
  return {
    line: `${costs} ${source}`,
    needsJob,
    saved: Math.max(0, cash / STUDIO_TIME),
  };
}

/** Written out in full, because even a few dollars can be missing. */
const dollars = (amount: number): string => `$${formatNumber(Math.floor(amount))}`;

function howItPays({ wage, weeksLeft }: Job, missing: number): string {
  const pay = formatMoney(wage);
  if (wage >= missing) return sentence`${pay} when you tap Next Week`;
  const weeks = Math.ceil(missing / wage);
  return weeks <= weeksLeft ? sentence`${pay} a week, so you'll have it in ${weeks} weeks` : `${pay} a week`;
}
