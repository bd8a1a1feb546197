/*
 * Draws the start page of touring: banner, totals, roles, setlists and the latest past tours.
 * Whether a tour is active shapes much of it: the banner changes its button, the roles disappear,
 * the totals get a note and the empty archive has another title. Past tours open by their place in
 * `tourHistory`, and the setlists open in the library and not for a certain tour. The helpers
 * below are constants and functions that are first used when the page is drawn, so their order in
 * the code does not matter.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { count, orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import { isPlayed } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { TOUR_FORMATS } from '../draft/choices.data';
import { whyNoTour } from '../planning/begin';
import { beginSet } from '../setlists/edit-set';
import { sumOf } from '../tickets/cents';
import { Banner } from './banner';

/** The start page for touring: past shows, plans, and the way to the next stage. */
export function TourHub() {
  const { tourHistory } = state;
  // The key changes when a tour starts or ends, so Preact builds the scrolling part anew and it
  // begins at the top; the header stays. In the archive, `index` is the place in the full history
  // only because the slice starts at 0. A slice from elsewhere would open the wrong tour.
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Live World" line="VENU / Live career" />
      <div key={String(state.tour.active)} class="custom-scroll min-h-0 flex-1 px-edge">
        <Banner />
        <Figures />
        {!state.tour.active && <Roles />}
        <SectionTitle title="Setlists" />
        <div class="card py-1">
          <SheetRow icon="list-ol" value="Setlist library" line={setsLine()} chevron onClick={openLibrary} />
        </div>
        <SectionTitle title="Tour archive" />
        {tourHistory.length === 0 ? (
          <EmptyState
            icon="ticket"
            title={state.tour.active ? 'Nothing here yet.' : 'Your first tour starts here.'}
          >
            Completed tours and their show ledgers will appear in your archive.
          </EmptyState>
        ) : (
          <div class="card py-1">
            {tourHistory.slice(0, 4).map(({ name, cities, earnings }, index) => (
              <SheetRow
                key={index}
                value={<bdi>{name}</bdi>}
                line={
                  cities === 1
                    ? `1 date · ${formatMoney(orZero(earnings))} saved net`
                    : `${count(cities)} dates · ${formatMoney(orZero(earnings))} saved net`
                }
                chevron
                onClick={() => open('openTourHistoryDetail', { index })}
              />
            ))}
          </div>
        )}
        <div class="py-4">
          <PlainButton onClick={() => open('viewTourHistory')}>View all tours</PlainButton>
        </div>
      </div>
    </div>
  );
}

/**
 * The line under the library row: an invitation while no set is saved, otherwise how many there
 * are.
 */
const setsLine = (): string => {
  const { length } = state.tourSetlists;
  return length === 0 ? 'Name a set once, play it on every tour' : `${counted(length, 'saved set')}`;
};

/**
 * The target `library` stands for no tour at all, so this also works while nothing is planned or
 * running.
 */
const openLibrary = (): void => beginSet({ for: 'library' });

/**
 * The totals come from the history alone. During a tour they stand still, and the note "earlier
 * tours" tells the player why.
 */
function Figures() {
  const { tourHistory, liveReputation } = state;
  // Dates that were never played are left out, so a tour cut short counts with the shows it really
  // gave.
  const shows = sumOf(tourHistory, ({ schedule }) => schedule.filter(isPlayed).length);
  // Tours without saved earnings count as 0, which keeps the sum a number.
  const net = sumOf(tourHistory, ({ earnings }) => orZero(earnings));
  // The totals only include finished tours.
  const onTour = state.tour.active ? 'earlier tours' : undefined;
  // Reputation keeps its note at all times, because it is a scale up to 100 and not a total of
  // past tours.
  return (
    <div class="grid grid-cols-3 gap-2 pt-5">
      <FigureTile label="Completed shows" figure={shows} note={onTour} />
      <FigureTile label="Live reputation" figure={formatCompact(liveReputation)} note="of 100" />
      <FigureTile label="Recorded tour net" figure={formatMoney(net)} note={onTour} />
    </div>
  );
}

/** Lets the player join a tour in another role than headliner. */
function Roles() {
  // The reason itself is not shown here; it only fades the cards. They are not disabled, so a tap
  // still opens the planning page with that format.
  const obstacle = whyNoTour();
  return (
    <>
      <SectionTitle title="Choose your stage" />
      <div class="grid grid-cols-2 gap-2">
        {TOUR_FORMATS.map(({ id, label, line }) => (
          <button
            key={id}
            type="button"
            class={`choice-card ${obstacle ? 'opacity-55' : ''}`}
            onClick={() => open('initiateTourPlanning', { format: id })}
          >
            <b class="leading-tight font-[680]">{label}</b>
            <span class="small mt-1">{line}</span>
          </button>
        ))}
      </div>
      <p class="small pt-2.5">
        Opening and support slots share the gate and the venue costs with the headliner. Venue size and world
        reach are separate choices.
      </p>
    </>
  );
}
