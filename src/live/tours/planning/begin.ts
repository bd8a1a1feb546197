import { refuseOnBreak } from '../../../common/career-guard';
import { counted } from '../../../common/counted';
import { open, updateUI } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FEWEST_SONGS } from '../draft/checks';
import { changePlan, newPlan, type TourDraft } from '../draft/draft';
import { partnerFor } from '../lineup/offers';

/** Refuses if the player can't plan a tour now. */
export function checkPlanning(): void {
  refuseOnBreak('tour');
  const { cooldown = 0 } = state.tour;
  if (cooldown > 0) {
    throw new Refusal('Crew resting', sentence`${counted(cooldown, 'week')} until the next tour.`);
  }
  if (releasedSongs().length < FEWEST_SONGS) {
    throw new Refusal('Build your catalog', 'You need five released songs to tour.');
  }
}

/**
 * Opens a new plan, with the rehearsals that were paid for the last one. One that was begun this week and not closed goes
 * on: some phones leave the game to open a link. `format` is the role that the player wants.
 */
export function planTour(format?: TourDraft['format']): void {
  if (state.tour.active) {
    open('touring');
    return;
  }
  checkPlanning();
  const { openedWeek, rehearsalLevel = 0, rehearsedWeek, rehearsalCost = 0 } = state.tourDraft ?? {};
  if (openedWeek !== state.week) {
    const rehearsals = { rehearsalLevel, rehearsedWeek, rehearsalCost };
    state.tourDraft = { ...newPlan(format), openedWeek: state.week, ...rehearsals };
  } else if (format) {
    chooseFormat(format);
    changePlan({ step: 1 });
  }
  updateUI();
  open('tour-planner');
}

/** If the new role needs somebody to share the bill with, that is the first act of the lineup. */
export function chooseFormat(format: TourDraft['format']): void {
  const plan = state.tourDraft;
  if (plan) changePlan({ format, partner: partnerFor({ ...plan, format }) });
}
