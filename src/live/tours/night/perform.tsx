/*
 * Starts a show: checks that it can be played, stores it in `night` as not yet on stage and opens
 * the sheet for it. The show itself is only played at the finale.
 */
import { refuseOnBreak } from '../../../common/career-guard';
import { fetched } from '../../../core/this-career';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { CrewNeedsRest, checkShow } from '../settle-show';
import { night } from './night';

/** Starts a show that is due. */
export async function performTourStop(id: unknown): Promise<void> {
  refuseOnBreak('performance');
  try {
    const { tour, stop } = checkShow(id);
    // Has to come before `openNight`, which reads `night` and opens nothing without it.
    night.set({ tourId: tour.id, stopId: stop.id, isOnStage: false });
  } catch (thrown) {
    // Only a crew in need of rest is explained in a modal here. Any other error goes on to the
    // caller, and `night` stays as it was.
    if (!(thrown instanceof CrewNeedsRest)) throw thrown;
    showModal(thrown.title, WeekIsFull, { why: thrown.message });
    return;
  }
  const { openNight } = await fetched(import('./night-sheet'));
  openNight();
}

const WeekIsFull = ({ why }: { why: string }) => (
  <>
    <p class="title pb-1 text-ink">Crew Needs Rest</p>
    <p class="pb-4">{why}</p>
    <MainButton onClick={closeModal}>Got It</MainButton>
  </>
);
