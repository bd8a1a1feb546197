import { cvtCareerActionAllowed } from '../../common/career-guard';
import { formatCompact, formatNumber } from '../../core/format';
import { open, updateUI } from '../../core/page';
import { isDue, type TourStop } from '../../core/record/tour-stop';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { WeeklyEventLog } from '../../sim/week/week';
import { settleShow } from './settle-show';

/** A tour that runs by itself plays what is due, as long as the artist can and the crew may. */
export function cvtTourAutoWeek(log: WeeklyEventLog = []): void {
  const { tour, week } = state;
  if (!tour.active || !tour.autoRun || tour.phase === 'selling' || tour.lastAutoWeek === week) return;
  if (tour.restWeek === week - 1 || !cvtCareerActionAllowed('performance', true)) return;
  tour.lastAutoWeek = week;
  for (const stop of tour.schedule) {
    if (isDue(stop, week) && playedQuietly(stop)) {
      log.push({
        kind: 'good',
        parts: [{ bold: `${stop.city}: ` }, howItWent(stop)],
        leadsTo: () => open('touring'),
      });
    }
  }
}

/** What can't be played now waits. */
function playedQuietly({ id }: TourStop): boolean {
  try {
    settleShow(id);
    return true;
  } catch (thrown) {
    if (thrown instanceof Refusal) return false;
    throw thrown;
  }
}

const howItWent = ({ ticketsSold = 0, maxCapacity, netEarnings = 0 }: TourStop): string =>
  `${formatNumber(ticketsSold)} of ${formatNumber(maxCapacity)} seats, +$${formatCompact(netEarnings)}`;

export function cvtTourToggleAuto(): void {
  const { tour } = state;
  if (!tour.active) return;
  tour.autoRun = !tour.autoRun;
  updateUI();
}
