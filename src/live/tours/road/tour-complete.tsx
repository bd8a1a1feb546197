/*
 * Ends the active tour and then shows a sheet with its shows, new fans and money. The finished
 * record is handed from one step to the next, and the button at the end leads to the archive.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { FinishedTour } from '../../../core/record/past-tour';
import { isPlayed } from '../../../core/record/tour-stop';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { finishActiveTour } from '../end-tour';
import { openTourSheet } from '../tour-sheet';

/** Ends the tour and shows its results. */
export function completeTour(): void {
  // The tour is finished before the sheet opens, so closing the sheet undoes nothing. If no
  // finished tour comes back, no sheet appears.
  const tour = finishActiveTour();
  if (tour) openTourSheet('TOUR COMPLETE', TourComplete, { tour });
}

/**
 * Works from the record it is given and not from the shared state, so it doesn't need an active
 * tour.
 */
function TourComplete({ tour }: { tour: FinishedTour }) {
  // Earnings don't include the advance cost, which is subtracted for the second tile: 80,000
  // earned after 50,000 paid gives 30,000. The result can be negative.
  const { name, schedule, fansGained, earnings, upfrontCost } = tour;
  return (
    <>
      <p class="label">Your live career</p>
      <h3 dir="auto" class="figure break-words py-2 text-[24px] leading-[1.1]!">
        {name}
      </h3>
      <p>
        {counted(schedule.filter(isPlayed).length, 'show')} performed · {formatCompact(fansGained)} new fans
      </p>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Show net" figure={formatMoney(earnings)} />
        <FigureTile label="After prepaid setup" figure={formatMoney(earnings - upfrontCost)} />
      </div>
      <p class="small">Your ledgers are saved in the tour archive. Crew recovery: 10 weeks.</p>
      <MainButton icon="box-archive" onClick={() => open('viewTourHistory')}>
        Open tour archive
      </MainButton>
    </>
  );
}
