import { refuseOnBreak } from '../../../common/career-guard';
import { refuseWhileFilming } from '../../../common/filming';
import { within } from '../../../core/numbers';
import { open, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import { Refusal, whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FEWEST_SONGS } from '../draft/checks';
import { changePlan, newPlan, type TourDraft } from '../draft/draft';
import { partnerFor } from '../lineup/offers';

/** Refuses if the player can't plan a tour now. */
function checkPlanning(): void {
  refuseOnBreak('tour');
  refuseWhileFilming();
  const { cooldown = 0 } = state.tour;
  if (cooldown > 0) {
    const left =
      cooldown === 1 ? '1 week until the next tour.' : sentence`${cooldown} weeks until the next tour.`;
    throw new Refusal('Crew resting', left);
  }
  if (state.songs.filter(isReleased).length < FEWEST_SONGS) {
    throw new Refusal('Build your catalog', 'You need five released songs to tour.');
  }
}

export const whyNoTour = (): string | null => whyNot(checkPlanning);

/** Opens a new plan, with the rehearsals that were paid for the last one. `format` is the role that the player wants. */
export function planTour(format?: TourDraft['format']): void {
  if (state.tour.active) {
    open('touring');
    return;
  }
  checkPlanning();
  const { rehearsalLevel = 0, rehearsedWeek, rehearsalCost = 0 } = state.tourDraft ?? {};
  state.tourDraft = { ...newPlan(format), rehearsalLevel, rehearsedWeek, rehearsalCost };
  updateUI();
  open('tour-planner');
}

export function chooseFormat(format: TourDraft['format']): void {
  const plan = state.tourDraft;
  if (plan) changePlan({ format, partner: partnerFor({ ...plan, format }) });
}

/** Sets the weeks of ticket sales, from 1 to 8. */
export const setSaleWeeks = (weeks: number): void => changePlan({ saleWeeks: within(1, weeks, 8) });
