import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { FinishedTour } from '../../../core/record/past-tour';
import { isPlayed } from '../../../core/record/tour-stop';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { toast } from '../../../shell/overlays/toast';
import { Cover } from '../../../ui/cover';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { finishActiveTour } from '../end-tour';
import { recap } from '../route/recap';

/** Ends the tour and shows its results. */
export function completeTour(): void {
  const tour = finishActiveTour();
  if (!tour) return;
  // The card says it better than the notice, which would lie on its title.
  toast.set(null);
  showModal('Tour complete', TourComplete, { tour });
}

function TourComplete({ tour }: { tour: FinishedTour }) {
  const { name, cover, schedule, fansGained, earnings, upfrontCost } = tour;
  const shows = schedule.filter(isPlayed).length;
  const { best } = recap(tour);
  const left = earnings - upfrontCost;
  return (
    <div class="grid gap-2 text-ink">
      <section class="flex items-center gap-4 pb-2">
        <Cover src={cover} size={92} radius={14} />
        <div class="min-w-0 flex-1">
          <p class="label">Your live career</p>
          <h3 dir="auto" class="figure line-clamp-2 break-words pt-2 text-[24px] leading-[1.1]!">
            {name}
          </h3>
          <p class="pt-1.5 text-[14px]">
            {shows === 1
              ? sentence`1 show performed · ${formatCompact(fansGained)} new fans`
              : sentence`${shows} shows performed · ${formatCompact(fansGained)} new fans`}
          </p>
        </div>
      </section>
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
          Your best night: <b>{best.city}</b>, {best.venue}, with a live score of {best.reviewScore ?? 0}.
        </p>
      )}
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
