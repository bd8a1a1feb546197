import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { FinishedTour } from '../../../core/record/past-tour';
import { isPlayed } from '../../../core/record/tour-stop';
import { sentence } from '../../../i18n/sentence';
import { announce, closeModal } from '../../../shell/overlays/modal';
import { toast } from '../../../shell/overlays/toast';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { StageScene } from '../../scene/stage-scene';
import { journeyOf } from '../diary/way';
import { finishActiveTour } from '../end-tour';
import { recap } from '../route/recap';

/** Ends the tour and shows its results. */
export function completeTour(): void {
  const tour = finishActiveTour();
  if (!tour) return;
  // The card says it better than the notice, which would lie on its title.
  toast.set(null);
  announce('Tour complete', TourComplete, { tour });
}

function TourComplete({ tour }: { tour: FinishedTour }) {
  const { name, cover, schedule, fansGained, earnings, upfrontCost } = tour;
  const shows = schedule.filter(isPlayed).length;
  const { best } = recap(tour);
  const left = earnings - upfrontCost;
  const journey = journeyOf(schedule.filter(isPlayed));
  return (
    <div class="grid gap-2 text-ink">
      <div class="-mx-5 grid h-[190px] large-text:h-[320px]">
        <StageScene mood={shows > 0 ? 0.95 : 0} colour="#ffd770" picture={cover}>
          <p class="label">Your live career</p>
          <h3 dir="auto" class="figure line-clamp-2 break-words pt-2 text-[28px] leading-[1.1]!">
            {name}
          </h3>
          <p class="pt-1.5 text-[14px]">
            {shows === 1
              ? sentence`1 show performed · ${formatCompact(fansGained)} new fans`
              : sentence`${shows} shows performed · ${formatCompact(fansGained)} new fans`}
          </p>
        </StageScene>
      </div>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Show net" figure={formatMoney(earnings)} />
        <FigureTile
          label="After prepaid setup"
          figure={formatMoney(left)}
          tone={left < 0 ? 'text-down' : 'text-up'}
        />
      </div>
      {best && (
        <p>
          Your best night: <b>{best.city}</b>, {best.venue}, with a live score of {best.reviewScore ?? 0}.{' '}
          <span>{best.story}</span>
        </p>
      )}
      {journey && <p class="small">{journey}.</p>}
      <p class="small pb-1">Your ledgers are saved in the tour archive. Crew recovery: 10 weeks.</p>
      <MainButton
        icon="box-archive"
        onClick={() => {
          closeModal();
          open('viewTourHistory');
        }}
      >
        Open tour archive
      </MainButton>
    </div>
  );
}
