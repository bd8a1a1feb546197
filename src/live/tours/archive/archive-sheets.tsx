/*
 * Shows past tours as a chain of sheets: a list of tours, one tour with its recap and show
 * records, and the record of a single date. Back buttons open the earlier sheet anew, and leaving
 * a tour leads to a grid of covers, where tours can also be selected and deleted. Both the list
 * and the grid read state.tourHistory when they render. The selection lives in chosenTours,
 * outside the components, so askToDelete and deleteTours work on the same value that the grid
 * displays.
 */
import { counted } from '../../../common/counted';
import { formatMoney } from '../../../core/format';
import { count, orZero } from '../../../core/numbers';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { asNamed, inLanguage, inSense } from '../../../i18n/in-language';
import { confirmSheet } from '../../../shell/overlays/question';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Tick } from '../../../ui/tick';
import { useLive } from '../../../ui/use-live';
import { reachName } from '../reach-name';
import { ShowReport } from '../road/date/show-report';
import { DATE_ROW, DatedRow, Place } from '../road/date-rows';
import { RecapCard } from '../road/recap-card';
import { showDate } from '../route/tour-date';
import { openTourSheet } from '../tour-sheet';
import { checkChoice, chosenTours, deleteTours, toggleTour } from './archive';
import css from './archive.module.css';

/** Opens the list of all past tours. */
export const openArchive = (): void => openTourSheet('TOUR ARCHIVE', Archive);

/**
 * Rows are keyed by position, so two tours of the same name still get separate keys. The city
 * count and the earnings pass through count and orZero before they are formatted.
 */
function Archive() {
  const { tourHistory } = state;
  if (tourHistory.length === 0) return <p>No completed tours yet.</p>;
  return (
    <div class="card py-1">
      {tourHistory.map((tour, place) => (
        <SheetRow
          key={place}
          value={<bdi>{tour.name}</bdi>}
          line={`${tour.year} · ${counted(count(tour.cities), 'booked date')}`}
          trailing={formatMoney(orZero(tour.earnings))}
          onClick={() => openPastTour(tour)}
        />
      ))}
    </div>
  );
}

interface PastTourProps {
  tour: TourHistoryEntry;
}

/**
 * An empty name is passed on as it is, without asNamed. The tour object itself is handed over, and
 * the later sheets keep passing it along.
 */
export const openPastTour = (tour: TourHistoryEntry): void =>
  openTourSheet(tour.name && asNamed(tour.name), PastTour, { tour });

function PastTour({ tour }: PastTourProps) {
  const { name, year, cover, cancelled, reach, schedule } = tour;
  return (
    <>
      <section class="flex items-center gap-4 pb-2">
        {cover && <Cover src={cover} size={92} radius={14} alt="Tour artwork" />}
        <div class="min-w-0 flex-1">
          <p class="label">{cancelled ? 'Cancelled tour' : 'Completed tour'}</p>
          <h3 dir="auto" class="figure line-clamp-3 break-words py-2 text-[24px] leading-[1.1]!">
            {name}
          </h3>
          <p class="small">
            {year} · {reach ? reachName(reach) : 'Tour archive'}
          </p>
        </div>
      </section>
      <RecapCard tour={tour} />
      <SectionTitle title="SHOW RECORDS" />
      <LongList
        items={schedule}
        rowHeight={DATE_ROW}
        grows={0.8}
        label="Show records"
        row={(stop) => {
          const { top, day, long } = dateOf(stop, year);
          return (
            <DatedRow stop={stop} top={top} day={day} onClick={() => openRecord(tour, stop)}>
              <Place stop={stop} />
              <span class="small line-clamp-2 leading-tight">
                {long} · {formatMoney(stop.netEarnings)}
              </span>
            </DatedRow>
          );
        }}
      />
      <PlainButton onClick={openCovers}>Back to archive</PlainButton>
    </>
  );
}

/** Tours of older careers only stored the week of each date. */
function dateOf(stop: TourStop, year: number): ReturnType<typeof showDate> {
  // Without a calendar date, the fallback below builds the same three labels from the saved week
  // numbers and the tour's year.
  if (stop.calendar) return showDate(stop);
  const { scheduledWeek, showWeek } = stop;
  // The `||` treats week 0 like a missing one, and only the long label falls back to showWeek.
  // With scheduledWeek 0, showWeek 12 and year 3, day is '—' and long is 'Saved game week 12 · 3';
  // with neither week, long says 'unrecorded'.
  return {
    top: 'GAME',
    day: String(scheduledWeek || '—'),
    long: [`Saved game week ${scheduledWeek || showWeek || 'unrecorded'}`, year].join(' · '),
  };
}

/**
 * The title depends on the ledger just as the body in DateRecord does, so a sheet called SHOW
 * REPORT holds an itemized report.
 */
const openRecord = (tour: TourHistoryEntry, stop: TourStop): void =>
  openTourSheet(stop.ledger ? 'SHOW REPORT' : `${inLanguage(stop.city)} / SAVED RECORD`, DateRecord, {
    tour,
    stop,
  });

/**
 * Picks one of three bodies: the full report if a ledger exists, otherwise the net sum followed by
 * either the promoter's refunds, if the inventory is marked as cancelled, or a note that no ledger
 * was kept. The tour is needed only for the way back.
 */
function DateRecord({ tour, stop }: PastTourProps & { stop: TourStop }) {
  const { venue, netEarnings, inventory, ledger } = stop;
  return (
    <>
      {ledger ? (
        <ShowReport stop={stop} />
      ) : (
        <p>
          {venue} · {formatMoney(netEarnings)} saved net.{' '}
          {inventory?.cancelled
            ? `Promoter refunds: ${formatMoney(inventory.refunded)}`
            : 'No itemized ledger was recorded.'}
        </p>
      )}
      <PlainButton onClick={() => openPastTour(tour)}>
        {ledger ? 'Back to this tour' : 'Back to tour'}
      </PlainButton>
    </>
  );
}

/** Shows the covers of all past tours, which can be deleted here. */
const openCovers = (): void => openTourSheet('TOUR ARCHIVE', Covers);

/**
 * One value carries both the mode and the selection: null is browsing, an array is selecting, even
 * an empty one. The tests on `chosen` rely on an empty array being truthy; testing its length
 * instead would end the selection when the last cover is deselected.
 */
function Covers() {
  const chosen = useLive(chosenTours);
  const { tourHistory } = state;
  // With nothing selected, only the class around the delete button changes; its handler stays
  // attached, and checkChoice is what stops an empty deletion. A tap on a cover toggles it while
  // selecting and opens the tour otherwise.
  return (
    <>
      <PlainButton onClick={() => chosenTours.set(chosen ? null : [])}>
        {chosen ? 'Cancel selection' : 'Delete tours'}
      </PlainButton>
      {chosen && (
        <div class={chosen.length > 0 ? css.deletes : css.waits}>
          <MainButton onClick={askToDelete}>Delete selected ({chosen.length})</MainButton>
        </div>
      )}
      <ul class="grid grid-cols-2 gap-x-3 gap-y-5 pt-2 large-text:grid-cols-1">
        {tourHistory.map((tour, place) => (
          <li key={place}>
            <Poster
              tour={tour}
              isChosen={chosen?.includes(tour)}
              onClick={() => (chosen ? toggleTour(tour) : openPastTour(tour))}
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
 * Tests `isChosen` against undefined, since false means that the player is selecting but hasn't
 * picked this tour. Undefined also keeps aria-pressed off the button, so a poster that merely
 * opens a tour isn't announced as a toggle.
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
      {isChosen !== undefined && (
        <span class={css.tick}>
          <Tick isOn={isChosen} isSquare />
        </span>
      )}
      <span class="label mt-2.5 block">
        {isChosen === undefined ? end : isChosen ? inSense('Selected', 'a tour') : 'Select'}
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
 * Refuses an empty choice before the question appears. deleteTours gets no arguments and reads
 * chosenTours once the player confirms, so the selection must stay as it is while the question is
 * open.
 */
function askToDelete(): void {
  checkChoice();
  // checkChoice throws for null and for an empty array, so the length is at least 1 here; the
  // fallback serves the nullable type.
  const { length = 0 } = chosenTours.value ?? [];
  confirmSheet(
    `Permanently remove ${counted(length, 'archive record')} and their reports? Earnings and released recordings remain unchanged.`,
    deleteTours,
    { title: 'DELETE SELECTED TOURS?', yesLabel: 'Confirm deletion' },
  );
}
