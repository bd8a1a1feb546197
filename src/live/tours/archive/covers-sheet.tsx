/*
 * Opens a sheet with a grid of tour covers that serves two purposes: opening a tour and selecting
 * tours for deletion. The caller supplies what opening means through `onTour`, while the selection
 * is shared through chosenTours. Selected tours go through checkChoice and a confirmation before
 * deleteTours removes them.
 */
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { confirmSheet } from '../../../shell/overlays/question';
import { openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { useLive } from '../../../ui/use-live';
import { checkChoice, chosenTours, deleteTours, toggleTour } from './archive';
import css from './archive.module.css';

interface CoversProps {
  /**
   * Called only outside a selection; while selecting, a tap toggles the tour instead.
   */
  onTour: (tour: TourHistoryEntry) => void;
}

/** Shows the covers of all past tours, which can be deleted here. */
export const openCovers = (props: CoversProps): void => openSheet('Tour archive', Covers, props);

/**
 * An empty array is truthy, so the delete button shows `(0)` as soon as selecting begins and stays
 * until the selection is cancelled or deleted. Keys are positions, so tours with equal names don't
 * clash.
 */
function Covers({ onTour }: CoversProps) {
  const chosen = useLive(chosenTours);
  const { tourHistory } = state;
  return (
    <>
      <PlainButton onClick={() => chosenTours.set(chosen ? null : [])}>
        {chosen ? 'Cancel selection' : 'Delete tours'}
      </PlainButton>
      {chosen && <MainButton onClick={askToDelete}>Delete selected ({chosen.length})</MainButton>}
      <ul class="grid grid-cols-2 gap-x-3 gap-y-5 pt-2 large-text:grid-cols-1">
        {tourHistory.map((tour, place) => (
          <li key={place}>
            <Poster
              tour={tour}
              isChosen={chosen?.includes(tour)}
              onClick={() => (chosen ? toggleTour(tour) : onTour(tour))}
            />
          </li>
        ))}
      </ul>
      {tourHistory.length === 0 && <EmptyState icon="box-archive" title="No archived tours yet." />}
    </>
  );
}

interface PosterProps {
  tour: TourHistoryEntry;
  /** Undefined while the player isn't selecting tours. */
  isChosen: boolean | undefined;
  onClick: () => void;
}

/**
 * The caption has three cases: how the tour ended while `isChosen` is undefined, then 'Selected'
 * or 'Select'. A plain truth test would mix up browsing with a tour that isn't picked yet.
 */
function Poster({ tour, isChosen, onClick }: PosterProps) {
  const { name, year, schedule, cover, cancelled } = tour;
  const end = cancelled ? 'Cancelled' : 'Completed';
  return (
    <button type="button" class={css.poster} aria-pressed={isChosen} onClick={onClick}>
      {cover ? (
        <Cover src={cover} size="100%" radius={14} alt={`${name} artwork`} />
      ) : (
        <span class={`bar-text ${css.name}`}>{name}</span>
      )}
      <span class="label mt-2.5 block">
        {isChosen === undefined ? end : isChosen ? 'Selected' : 'Select'}
      </span>
      <span dir="auto" class="mt-0.5 line-clamp-2 break-words font-[680] leading-tight">
        {name}
      </span>
      <span class="small mt-0.5 block">
        {year} · {counted(schedule.length, 'date')}
      </span>
    </button>
  );
}

/**
 * Throws before asking if nothing is selected. The tours are removed only once the player
 * confirms, since deleteTours is passed as a function and not called here.
 */
function askToDelete(): void {
  checkChoice();
  const { length = 0 } = chosenTours.value ?? [];
  confirmSheet(
    `Permanently remove ${counted(length, 'archive record')} and their reports? Earnings and released recordings remain unchanged.`,
    deleteTours,
    { title: 'Delete selected tours?', yesLabel: 'Confirm deletion' },
  );
}
