import { playsByItself } from '../../common/automatic-tour';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import { isDue, type TourStop } from '../../core/record/tour-stop';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { WeeklyEventLog } from '../../sim/week/week';
import { settleShow } from './settle-show';

/** Plays all shows that are due on an automatic tour, as long as the player and the crew have the energy. */
export function cvtTourAutoWeek(log: WeeklyEventLog): void {
  const { tour, week } = state;
  if (!tour.active || tour.lastAutoWeek === week || !playsByItself(tour, week)) return;
  tour.lastAutoWeek = week;
  for (const stop of tour.schedule) if (isDue(stop, week)) playQuietly(stop, log);
}

/** Only the week's review tells of the show. If it can't be played now, it stays due. */
function playQuietly({ id }: TourStop, log: WeeklyEventLog): void {
  try {
    const { city, netEarnings } = settleShow(id);
    log.push({
      kind: 'good',
      parts: [sentence`Show in ${city}: +${formatMoney(netEarnings)}`],
      leadsTo: () => open('touring'),
    });
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
  }
}
