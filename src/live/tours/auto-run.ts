import { playsByItself } from '../../common/automatic-tour';
import { isDue, type TourStop } from '../../core/record/tour-stop';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { settleShow } from './settle-show';

/** Plays all shows that are due on an automatic tour, as long as the player and the crew have the energy. */
export function cvtTourAutoWeek(): void {
  const { tour, week } = state;
  if (!tour.active || tour.lastAutoWeek === week || !playsByItself(tour, week)) return;
  tour.lastAutoWeek = week;
  for (const stop of tour.schedule) if (isDue(stop, week)) playQuietly(stop);
}

/** If a show can't be played now, it stays due. */
function playQuietly({ id }: TourStop): void {
  try {
    settleShow(id);
  } catch (thrown) {
    if (!(thrown instanceof Refusal)) throw thrown;
  }
}
