/*
 * Draws the start page of touring from the state and leads on to the other pages. The banner
 * either opens the running tour or starts a new one, and in the second case `checkPlanning`
 * supplies the reason why it may be refused. The role buttons open the same planning page with a
 * format already chosen. Figures and archive both read `tourHistory`, so a tour that is still
 * running adds nothing to them. Nothing here changes the state directly: the buttons open pages
 * and sheets.
 */
import { counted } from '../../common/counted';
import { formatCompact, formatMoney } from '../../core/format';
import { count, orZero, sumOf } from '../../core/numbers';
import { open } from '../../core/page';
import { isPlayed } from '../../core/record/tour-stop';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { Page } from '../../ui/page';
import { PlainButton } from '../../ui/plain-button';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { openArchive, openPastTour } from './archive/archive-sheets';
import { TOUR_FORMATS } from './draft/choices.data';
import { checkPlanning } from './planning/begin';
import { Front } from './scene/front';
import { EMPTY_HOUSE } from './scene/hall-picture';
import { openSetlists } from './setlists/setlist-sheets';
import { TourCards } from './tour-cards';

/** The start page for touring: past shows, plans, and the way to the next stage. */
export const TourHub = () => (
  <Page
    title={
      <>
        <span class="label block">VENU / Live career</span> LIVE WORLD
      </>
    }
    list={String(state.tour.active)}
  >
    <Banner />
    <TourCards />
    <Figures />
    <Roles />
    <Archive />
    <div class="grid gap-2 py-4">
      <PlainButton onClick={openArchive}>View all tours</PlainButton>
      <PlainButton onClick={() => openSetlists({ for: 'active' })}>Setlist library</PlainButton>
    </div>
  </Page>
);

/**
 * Adds up the tours in the history each time it is drawn. No total is stored, so deleting a past
 * tour also lowers these figures.
 */
function Figures() {
  const { tourHistory, liveReputation } = state;
  // Only dates that were played count. A tour of ten dates that ended after eight adds 8.
  const shows = sumOf(tourHistory, ({ schedule }) => schedule.filter(isPlayed).length);
  // A past tour may have no earnings saved. It then adds 0, so 12,000, nothing and 3,000 make
  // 15,000, and one gap does not spoil the whole sum.
  const net = sumOf(tourHistory, ({ earnings }) => orZero(earnings));
  return (
    <div class="grid grid-cols-3 gap-2 pt-5">
      <FigureTile label="Completed shows" figure={shows} />
      <FigureTile label="Live reputation" figure={`${formatCompact(liveReputation)} / 100`} />
      <FigureTile label="Recorded tour net" figure={formatMoney(net)} />
    </div>
  );
}

/** Starts a tour in one of the roles. */
const Roles = () => (
  <>
    <SectionTitle title="Choose your stage" />
    <div class="grid grid-cols-2 gap-2">
      {TOUR_FORMATS.map(({ id, label }) => (
        <PlainButton key={id} onClick={() => open('initiateTourPlanning', { format: id })}>
          {label}
        </PlainButton>
      ))}
    </div>
    <p class="small pt-2.5">
      Opening and support slots share the ticket gate with the headliner. Venue size and world reach are
      separate choices.
    </p>
  </>
);

/**
 * Shows a few past tours, or a hint when there are none. The button further down the page leads to
 * the full list.
 */
function Archive() {
  // Takes the front of the list, so the newest tours must be put in at the start of `tourHistory`
  // for these to be the latest.
  const latest = state.tourHistory.slice(0, 4);
  // The row hands over the tour itself and not its place, so what opens does not depend on how the
  // list was cut. The place serves only as the key, because two tours may have the same name.
  return (
    <>
      <SectionTitle title="Tour archive" />
      {latest.length === 0 ? (
        <p class="small">
          Your first tour starts here. Completed tours and their show ledgers will appear in your archive.
        </p>
      ) : (
        <div class="card py-1">
          {latest.map((tour, place) => (
            <SheetRow
              key={place}
              value={<bdi>{tour.name}</bdi>}
              line={`${counted(count(tour.cities), 'date')} · ${formatMoney(orZero(tour.earnings))} saved net`}
              chevron
              onClick={() => openPastTour(tour)}
            />
          ))}
        </div>
      )}
    </>
  );
}

/** Invites to the next tour, or leads to the one that is running. */
const Banner = () => (
  <Front picture={EMPTY_HOUSE}>
    <p class="label pt-32 text-ink">Your next chapter</p>
    <h2 class="figure py-2 text-[32px]">
      Take your music
      <br />
      on the road.
    </h2>
    <p class="pb-3">Build a route. Share the stage. Make every night yours.</p>
    {state.tour.active ? (
      <MainButton icon="arrow-right" onClick={() => open('renderActiveTour')}>
        Manage current tour
      </MainButton>
    ) : (
      <MainButton
        icon="arrow-right"
        obstacle={whyNot(checkPlanning)}
        onClick={() => open('initiateTourPlanning')}
      >
        Create a tour
      </MainButton>
    )}
  </Front>
);
