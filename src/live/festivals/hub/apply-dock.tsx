/*
 * Draws the bar at the foot of a festival's page with the one step that is open to the player now:
 * go to the night, continue it, or apply. If there is none, it draws nothing.
 */
import { cvtCareerActionAllowed } from '../../../common/career-guard';
import { sentence } from '../../../i18n/sentence';
import { MainButton } from '../../../ui/main-button';
import { fesDecline, fesSubmit } from '../apply';
import { fesDecisionWeek, untilFestivalWeek } from '../calendar';
import type { Festival } from '../catalogue.data';
import { isNightOn } from '../is-night-on';
import { fesNight, fesNightOpen } from '../night/night';
import { fesOdds } from '../pull';
import type { FestivalEntry } from '../record';
import css from './hub.module.css';

interface ApplyDockProps {
  festival: Festival;
  entry: FestivalEntry | null;
}

/** The button for the next thing that the player can do about this festival. */
export function ApplyDock({ festival, entry }: ApplyDockProps) {
  const { id, venue, city } = festival;
  const obstacle = cvtCareerActionAllowed('performance', true) ? null : 'Paused during your career break';
  // The night comes first, because the check for an open entry further down would hide the bar for
  // a booked one.
  if (isNightOn(festival, entry)) {
    // A night running at another festival doesn't count. For a night already under way here, the
    // career break is no obstacle, so the player can still finish it.
    const isThere = fesNight()?.festival.id === id;
    return (
      <div class={css.dock}>
        <p class="small mb-2.5 text-center">
          {venue}, {city}
        </p>
        <MainButton icon="arrow-right" obstacle={isThere ? null : obstacle} onClick={() => fesNightOpen(id)}>
          {isThere ? 'Continue Your Night' : 'Head to the Festival'}
        </MainButton>
      </div>
    );
  }
  if (entry?.status !== 'open') return null;
  // A career break blocks the submit button but leaves the button for passing enabled. The
  // percentage is worked out anew on each drawing.
  return (
    <div class={css.dock}>
      <div class="flex items-baseline justify-between gap-3">
        <span class="small">
          → <b class="figure text-[17px] text-ink">{fesOdds(festival)}%</b> chance at your level
        </span>
        <button type="button" class="finger small font-[680] text-ink-2" onClick={() => fesDecline(id)}>
          Pass on this year
        </button>
      </div>
      <p class="small mt-1 mb-3">
        {sentence`Your chance is locked in when you apply. Applications close ${untilFestivalWeek(fesDecisionWeek(festival))}.`}
      </p>
      <MainButton obstacle={obstacle} onClick={() => fesSubmit(id)}>
        Submit for Consideration
      </MainButton>
    </div>
  );
}
