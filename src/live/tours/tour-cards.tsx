/*
 * Draws a shelf of cards that switches between the running tour and past ones. TourCards reads
 * both from the shared state and gives each card its label and click action, so TourCard only
 * draws and knows nothing of where it leads.
 */
import { open } from '../../core/page';
import type { TourHistoryEntry } from '../../core/record/past-tour';
import type { Tour } from '../../core/record/tour';
import { isPlayed } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { Cover } from '../../ui/cover';
import { Shelf } from '../../ui/shelf';
import { openPastTour } from './archive/archive-sheets';
import { reachName } from './reach-name';
import css from './tour-cards.module.css';

/** The way back to the running tour, beside all earlier ones. */
export function TourCards() {
  const { tour, tourHistory } = state;
  // With no running tour there is nothing to go back to, so past tours are not listed here either.
  if (!tour.active) return null;
  // The null at the front of the list stands for the running tour, which puts its card first even
  // when the history is empty.
  return (
    <div class="-mx-edge pt-4">
      <Shelf items={[null, ...tourHistory]}>
        {(past) =>
          past ? (
            <TourCard
              key={tourHistory.indexOf(past)}
              tour={past}
              label={past.cancelled ? 'Cancelled' : 'Tour complete'}
              onClick={() => openPastTour(past)}
            />
          ) : (
            <TourCard key="running" tour={tour} label="On tour" onClick={() => open('renderActiveTour')} />
          )
        }
      </Shelf>
    </div>
  );
}

interface TourCardProps {
  tour: Tour | TourHistoryEntry;
  label: string;
  onClick: () => void;
}

function TourCard({ tour, label, onClick }: TourCardProps) {
  // Running and past tours share these fields. The last line of the card prefers reach, then the
  // name of the region, then a fixed text.
  const { name, cover, schedule, reach, region } = tour;
  return (
    <button type="button" class={css.card} onClick={onClick}>
      {cover ? (
        <Cover src={cover} size="100%" radius={14} alt={`${name} tour artwork`} />
      ) : (
        <span class={`bar-text figure ${css.venu}`}>
          <span translate={false}>VENU</span>
          <span translate={false}>LIVE</span>
        </span>
      )}
      <span class="label mt-2.5 block">{label}</span>
      <span dir="auto" class="mt-0.5 line-clamp-2 break-words font-[680] leading-tight">
        {name}
      </span>
      <span class="small mt-0.5 block">
        {sentence`${schedule.filter(isPlayed).length} performed`} ·{' '}
        {reach ? reachName(reach) : region?.name || 'Tour archive'}
      </span>
    </button>
  );
}
