/*
 * Draws the archive as a docked page: a milestones row, a grid of posters and a dock for deleting.
 * The value of chosenTours switches the whole page between browsing and selecting: null shows the
 * milestones and how each tour ended, an array shows which posters are picked. Deleting starts,
 * cancels or confirms the selection, and deleteTours ends it by setting the value back to null.
 */
import { formatMoney } from '../../../core/format';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { confirmSheet } from '../../../shell/overlays/question';
import { Cover } from '../../../ui/cover';
import { DockedPage } from '../../../ui/docked-page';
import { EmptyState } from '../../../ui/empty-state';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { TOUR_MILESTONE_DEFS } from '../milestones.data';
import { openTourMilestones } from '../milestones-sheet';
import { checkChoice, chosenTours, deleteTours, openPastTour, toggleTour } from './archive';
import css from './archive.module.css';

/** All past tours, shown as posters. */
export function ArchiveView() {
  const chosen = useLive(chosenTours);
  const { tourHistory } = state;
  // With an empty history, the count line and the dock are left out, so a selection can't be
  // started here without tours. The milestones row disappears while selecting, even before a tour
  // is picked, because an empty array is truthy.
  return (
    <DockedPage
      title="Tour archive"
      line={tourHistory.length > 0 ? counted(tourHistory.length, 'tour') : undefined}
      dock={tourHistory.length > 0 && <Deleting chosen={chosen} />}
    >
      {!chosen && (
        <div class="card mb-3 py-1">
          <SheetRow
            icon="medal"
            value="Tour milestones"
            line={`${state.tourMilestones.unlocked.length} of ${TOUR_MILESTONE_DEFS.length} reached`}
            chevron
            onClick={openTourMilestones}
          />
        </div>
      )}
      {tourHistory.length === 0 && <EmptyState icon="box-archive" title="No archived tours yet." />}
      <ul class="grid grid-cols-2 gap-x-3 gap-y-5 pt-2 large-text:grid-cols-1">
        {tourHistory.map((tour, index) => (
          <li key={index}>
            <Poster
              tour={tour}
              isChosen={chosen?.includes(tour)}
              onClick={() => (chosen ? toggleTour(tour) : openPastTour(index))}
            />
          </li>
        ))}
      </ul>
    </DockedPage>
  );
}

interface PosterProps {
  tour: TourHistoryEntry;
  /** Undefined while the player isn't selecting tours. */
  isChosen: boolean | undefined;
  onClick: () => void;
}

/**
 * The cover is compared with the avatar at the time of rendering, so a later change of avatar can
 * change whether the cover or the name is shown. The number of dates comes from the stored
 * `cities`, not from the schedule.
 */
function Poster({ tour, isChosen, onClick }: PosterProps) {
  const { name, year, cities, cover, earnings, cancelled } = tour;
  const end = cancelled ? 'Cancelled' : 'Completed';
  return (
    <button type="button" class={css.poster} aria-pressed={isChosen} onClick={onClick}>
      {cover && cover !== state.avatar ? (
        <Cover src={cover} size="100%" radius={14} />
      ) : (
        // The player's picture would make all posters look alike.
        <span class={`bar-text ${css.name}`}>{name}</span>
      )}
      <span class="label mt-2.5 block">
        {isChosen === undefined ? end : isChosen ? 'Selected' : 'Select'}
      </span>
      <span dir="auto" class="mt-0.5 line-clamp-2 break-words font-[680] leading-tight">
        {name}
      </span>
      <span class="small mt-0.5 block">
        {year} · {counted(cities, 'date')} · {formatMoney(earnings)}
      </span>
    </button>
  );
}

/**
 * Null offers only the start of a selection. That sets an empty array, so the page changes its
 * mode before any tour is picked.
 */
function Deleting({ chosen }: { chosen: readonly TourHistoryEntry[] | null }) {
  if (!chosen) {
    return (
      <PlainButton icon="trash" onClick={() => chosenTours.set([])}>
        Delete tours
      </PlainButton>
    );
  }
  // checkChoice comes first, so an empty selection doesn't reach the question. The count is taken
  // from the rendered `chosen`, while checkChoice and deleteTours read chosenTours themselves.
  const ask = () => {
    checkChoice();
    confirmSheet(
      `Permanently remove ${counted(chosen.length, 'archive record')} and their reports? Earnings and released recordings remain unchanged.`,
      deleteTours,
      { title: 'Delete selected tours?', yesLabel: 'Confirm deletion' },
    );
  };
  return (
    <div class="flex gap-2 large-text:flex-col">
      <PlainButton onClick={() => chosenTours.set(null)}>Cancel selection</PlainButton>
      <PlainButton danger onClick={ask}>
        Delete selected ({chosen.length})
      </PlainButton>
    </div>
  );
}
