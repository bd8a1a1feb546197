import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { confirmSheet } from '../../../shell/overlays/question';

/** Asks whether to start playing the tour, which is on sale. */
export function tourConfirmLaunch(): void {
  const { tour } = state;
  if (!tour.active || tour.phase !== 'selling') return;
  confirmSheet(
    tour.weeksSelling === 1
      ? 'Sales have run for 1 week. Future dates stay locked until their scheduled week. Starting now does not guarantee attendance.'
      : `Sales have run for ${tour.weeksSelling} weeks. Future dates stay locked until their scheduled week. Starting now does not guarantee attendance.`,
    cvtTourBeginRoad,
    { title: 'Ready for the road?', yesLabel: 'Begin performances', noLabel: 'Not yet', danger: false },
  );
}

/** Starts the tour. From now on, shows can be played when they are due. Ticket sales go on. */
export function cvtTourBeginRoad(): void {
  const { tour } = state;
  if (!tour.active || tour.phase !== 'selling') return;
  tour.phase = 'on_road';
  updateUI();
}
