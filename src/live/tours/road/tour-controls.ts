import { showToast, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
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

const FRESH = 100;

/** Gives the crew and the player a rest, once a week. Automatic shows wait until next week. */
export function cvtTourRest(): void {
  const { tour, week } = state;
  if (!tour.active || tour.restWeek === week) {
    throw new Refusal('Rest already taken', 'You can take one crew recovery session per game week.');
  }
  tour.restWeek = week;
  tour.morale = Math.min(100, tour.morale + 15);
  if (state.energy < FRESH) state.energy = Math.min(FRESH, state.energy + 15);
  showToast('Crew recovery', '+15 morale. Auto-run is paused for this game week.', 'info');
  updateUI();
}

export function cvtTourToggleAuto(): void {
  const { tour } = state;
  if (!tour.active) return;
  tour.autoRun = !tour.autoRun;
  updateUI();
}
