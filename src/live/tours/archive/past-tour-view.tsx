/*
 * Shows one past tour as a full page with its recap, anything recorded on it and the list of its
 * shows. PastTourView reads the tour as a live value, so the page can turn into a notice once
 * there is no tour to show. A tap on a show goes through openRecord to a sheet, which displays the
 * itemized report if a ledger was kept and a short summary otherwise.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { TourHistoryEntry } from '../../../core/record/past-tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { DockedPage } from '../../../ui/docked-page';
import { EmptyState } from '../../../ui/empty-state';
import { LongList } from '../../../ui/long-list';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { ShowReport } from '../road/date/show-report';
import { DATE_ROW, DateRow } from '../road/date-rows';
import { RecapCard } from '../road/recap-card';
import { showDate } from '../route/tour-date';
import { pastTour, recordingsOf } from './archive';

export function PastTourView() {
  const tour = useLive(pastTour);
  // This return must stay ahead of the code below, which takes the tour apart and would fail on an
  // empty value.
  if (!tour) {
    return (
      <DockedPage title="Tour archive">
        <EmptyState icon="box-archive" title="This record was deleted." />
      </DockedPage>
    );
  }
  const { name, year, cover, cancelled, reach, schedule } = tour;
  const { album, film } = recordingsOf(tour);
  // Without a stored reach, the line for year 3 reads '3 · Tour archive'. The section of
  // recordings needs an album or a film, and each row is tested again because either may exist
  // alone.
  return (
    <DockedPage
      title={cancelled ? 'Cancelled tour' : 'Completed tour'}
      line={`${year} · ${reach || 'Tour archive'}`}
      dock={<PlainButton onClick={() => open('viewTourHistory')}>Back to archive</PlainButton>}
    >
      <section class="flex items-center gap-4 py-3">
        {cover && <Cover src={cover} size={92} radius={14} alt="Tour artwork" />}
        <h2 dir="auto" class="figure line-clamp-3 min-w-0 flex-1 break-words text-[26px] leading-[1.1]!">
          {name}
        </h2>
      </section>
      <RecapCard tour={tour} />
      {(album || film) && (
        <>
          <SectionTitle title="What was recorded" />
          <div class="card py-1">
            {album && (
              <SheetRow
                icon="record-vinyl"
                value={<bdi>{album.title}</bdi>}
                line={`Live album, recorded in ${album.recordingCity}`}
                chevron
                onClick={() => open('showProjectDetails', { id: album.id })}
              />
            )}
            {film && (
              <SheetRow
                icon="film"
                value={<bdi>{film.title}</bdi>}
                line={`Concert film · ${formatCompact(film.views)} views on VidTube`}
                chevron
                onClick={() => open('openVideoDetail', { id: film.id })}
              />
            )}
          </div>
        </>
      )}
      <SectionTitle title="Show records" />
      <LongList
        items={schedule}
        rowHeight={DATE_ROW}
        grows={0.8}
        label="Show records"
        row={(stop) => <DateRow stop={stop} onClick={() => openRecord(tour, stop)} />}
      />
    </DockedPage>
  );
}

function openRecord(tour: TourHistoryEntry, stop: TourStop): void {
  // The ledger decides between a report and a saved record, both for the title here and for the
  // body in DateRecord.
  const isItemised = stop.ledger !== undefined;
  openSheet(isItemised ? `${stop.city} / Show report` : `${stop.city} / Saved record`, DateRecord, {
    tour,
    stop,
  });
}

/**
 * The tour supplies the year for shows without a calendar date and is passed on to ShowReport.
 */
function DateRecord({ tour, stop }: { tour: TourHistoryEntry; stop: TourStop }) {
  const { venue, netEarnings, inventory, ledger, scheduledWeek, showWeek, calendar } = stop;
  // Week 0 counts as missing because of `||`: scheduledWeek 0 and showWeek 31 in year 4 give
  // 'Saved game week 31 · 4', and without either the week is 'unrecorded'.
  const when = calendar
    ? showDate(stop).long
    : `Saved game week ${scheduledWeek || showWeek || 'unrecorded'} · ${tour.year}`;
  return (
    <>
      <p class="small">{when}</p>
      {ledger ? (
        <ShowReport stop={stop} tour={tour} />
      ) : (
        <p>
          {venue} · {formatMoney(netEarnings)} saved net.{' '}
          {inventory?.cancelled
            ? `Promoter refunds: ${formatMoney(inventory.refunded)}`
            : 'No itemized ledger was recorded.'}
        </p>
      )}
    </>
  );
}
