/*
 * Shows the player's touring record in a modal: the totals, the milestones with a bar for those
 * still open, and the best crowd, night and tour. Every figure comes from the one record that
 * `cvtEnsureTourExpansion` returns, and the milestone definitions say how to read their own figure
 * from it. Opening the modal can unlock milestones that are already reached, but without a toast.
 */
import { counted } from '../../common/counted';
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { showModal } from '../../shell/overlays/modal';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { SheetRow } from '../../ui/sheet-row';
import { cvtEnsureTourExpansion } from './milestones';
import { TOUR_MILESTONE_DEFS } from './milestones.data';

export function openTourMilestones(): void {
  // Adds tours of older careers to the totals, if this hasn't been done.
  cvtEnsureTourExpansion();
  showModal('Tour milestones', Milestones);
}

/** The milestones for touring, with the progress of those that are still to come. */
function Milestones() {
  // Past tours were already added when the modal was opened, so this call only checks for
  // milestones and hands back the shared record.
  const records = cvtEnsureTourExpansion();
  // The last three can be missing. Without a crowd or a best night the row is left out, while a
  // missing longest tour gets a placeholder. Adding past tours fills in the crowd but not the best
  // night, so an older career can show one without the other.
  const { totalShows, totalAttendance, totalRevenue, biggestCrowd, highestGrossingShow, longestTour } =
    records;
  return (
    <div class="grid gap-2 text-ink">
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Shows" figure={formatNumber(totalShows)} />
        <FigureTile label="People" figure={formatCompact(totalAttendance)} />
        <FigureTile label="Earned" figure={formatMoney(totalRevenue)} />
      </div>
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <section aria-label="Milestones" tabIndex={0} class="card py-1">
        {TOUR_MILESTONE_DEFS.map(({ id, title, text, icon, count, goal }) => {
          // Goes by the stored ids and not by the figure, so a milestone that was unlocked once
          // stays ticked even if its goal is changed later.
          const isReached = records.unlocked.includes(id);
          // Capped at the goal, so the bar never goes past its end. With 7 shows and a goal of 10,
          // the bar stands at 0.7 and the text reads 7 / 10. Goals of 1 get no bar, as there is no
          // step between nothing and done.
          const so = Math.min(goal, count(records));
          return (
            <SheetRow
              key={id}
              icon={icon}
              colour={isReached ? '#ffd770' : undefined}
              value={title}
              line={
                <>
                  {text}
                  {!isReached && goal > 1 && (
                    <span class="mt-1.5 flex items-center gap-3">
                      <ProgressBar value={so / goal} label={title} class="flex-1" />
                      <span class="w-[88px] shrink-0 text-right large-text:w-auto">
                        {formatCompact(so)} / {formatCompact(goal)}
                      </span>
                    </span>
                  )}
                </>
              }
              trailing={isReached ? <Icon name="check" class="text-gold" /> : undefined}
            />
          );
        })}
      </section>
      <div class="card py-1">
        {biggestCrowd && (
          <SheetRow
            label="Biggest crowd"
            value={`${formatNumber(biggestCrowd.attendance)} in ${biggestCrowd.city}`}
            line={biggestCrowd.tour}
          />
        )}
        {highestGrossingShow && (
          <SheetRow
            label="Best paid night"
            value={`${formatMoney(highestGrossingShow.revenue)} in ${highestGrossingShow.city}`}
            line={highestGrossingShow.tour}
          />
        )}
        {longestTour ? (
          <SheetRow
            label="Longest tour"
            value={<bdi>{longestTour.name}</bdi>}
            trailing={counted(longestTour.shows, 'show')}
          />
        ) : (
          <SheetRow value="Your first finished tour will show up here." />
        )}
      </div>
    </div>
  );
}
