/*
 * Builds the main page of a tour that is on sale or on the road. Nearly everything is derived from
 * the tour at render time: the first pending stop sets the picture, the phase and the due date set
 * the main button, and the lack of pending stops brings up the button that completes the tour. The
 * buttons hand over to functions elsewhere that change the shared state, and the page holds no
 * state of its own. Details sit in folds, whose content is passed as functions.
 */
import { counted } from '../../../common/counted';
import { energyText } from '../../../core/energy';
import { capitalised, formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { count, sumOf } from '../../../core/numbers';
import { open, showToast } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isDue, isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { inSense, textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { nextWeek } from '../../../sim/week/next-week';
import { Cover } from '../../../ui/cover';
import { FigureTile } from '../../../ui/figure-tile';
import { Fold } from '../../../ui/fold';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { openBooking } from '../booking/booking-form';
import { askToCancelTour } from '../end-tour';
import { getTourWeeklyShowLimit } from '../equipment';
import { LineupRows } from '../lineup/lineup-rows';
import { openStand } from '../merch-rows';
import { isSoldOut } from '../milestones';
import { openTourMilestones } from '../milestones-sheet';
import { reachName } from '../reach-name';
import { askToRehearse } from '../rehearsal';
import { openRoute } from '../route/route-sheet';
import { Front } from '../scene/front';
import { EMPTY_HOUSE, hallPicture } from '../scene/hall-picture';
import { playedStops } from '../schedule';
import { soldSoFar } from '../tickets/inventory';
import { isAtHome } from './at-home';
import { FEWEST_SHOWS } from './live-release';
import { RecapCard } from './recap-card';
import { openLiveTourRecording } from './recording-sheet';
import css from './road.module.css';
import { completeTour } from './tour-complete';
import { cvtTourRest, cvtTourToggleAuto, tourConfirmLaunch } from './tour-controls';
import { TourDates } from './tour-dates';
import { openUpcomingSet } from './upcoming-set';

/** Everything about the tour that is on sale or on the road. */
export function RunningTour({ tour }: { tour: Tour }) {
  // Some of these fields may be empty: without a format the tour is called a headline tour,
  // without a reach its route is called a legacy route, and without a cover the picture is left
  // out.
  const { name, cover, phase, format, reach, schedule, rehearsalLevel } = tour;
  // The first pending stop in the order of the schedule, not necessarily the one with the lowest
  // week. When none is left, the stage picture falls back to the empty house, and the button that
  // completes the tour appears. An empty schedule has the same effect. The button for the tour
  // home sets isAtHome and leaves the tour active, so TouringView shows the hub until that is set
  // back.
  const next = schedule.find(isPending);
  return (
    <Page title="Touring">
      <Front picture={next ? hallPicture(next) : EMPTY_HOUSE}>
        <div class="flex items-end gap-4">
          {cover && <Cover src={cover} size={92} radius={14} />}
          <div class="min-w-0 flex-1">
            <p class="label text-ink">{phase === 'selling' ? 'Tickets on sale' : 'On the road'}</p>
            <h2 dir="auto" class="figure break-words py-2 text-[26px] leading-[1.1]!">
              {name}
            </h2>
            <p class="small text-ink">
              {inSense(capitalised(format || 'headline'), 'on the bill')} ·{' '}
              {reach ? reachName(reach) : 'Legacy route'} · {counted(schedule.length, 'date')}
            </p>
          </div>
        </div>
      </Front>
      <Actions tour={tour} />
      <TourDates tour={tour} />
      <Fold title="Ticket sales & financial overview">{() => <Money tour={tour} />}</Fold>
      <Fold title="Lineup, setlist & touring controls">{() => <Controls tour={tour} />}</Fold>
      <LiveRecords tour={tour} />
      <div class="grid gap-2 pt-2 pb-5">
        {!schedule.some(isPending) && (
          <MainButton icon="house" onClick={completeTour}>
            Complete tour
          </MainButton>
        )}
        <div class={css.pair}>
          <PlainButton onClick={() => isAtHome.set(true)}>Tour home</PlainButton>
          <PlainButton danger onClick={askToCancelTour}>
            Cancel remaining tour
          </PlainButton>
        </div>
      </div>
      <Fold title="Route & show preparation">
        {() => (
          <div class="grid gap-2">
            <PlainButton onClick={openRoute}>Route planner</PlainButton>
            <PlainButton onClick={askToRehearse}>Rehearse show ({rehearsalLevel}/3)</PlainButton>
            <RecapCard tour={tour} />
          </div>
        )}
      </Fold>
    </Page>
  );
}

/**
 * Chooses one main button out of three. The selling phase goes first: even with a show due this
 * week, the player has to begin the performances before one can be played. After that a due show
 * can be performed, and without one the button merely explains what to do. Booking more dates and
 * going to the next week are possible in each case. The booking call is wrapped so that the click
 * event is not passed on as its argument.
 */
function Actions({ tour: { phase, schedule } }: { tour: Tour }) {
  // Takes the first due stop in schedule order. If several are due, the next one gets its turn
  // once this one is no longer due. Its id is what the performance is opened with.
  const due = schedule.find((stop) => isDue(stop, state.week));
  return (
    <div class="grid gap-2 pt-3">
      <PlainButton icon="plus" onClick={() => openBooking()}>
        Add dates / countries
      </PlainButton>
      {phase === 'selling' ? (
        <MainButton onClick={tourConfirmLaunch}>Begin performances</MainButton>
      ) : due ? (
        <MainButton icon="microphone" onClick={() => open('performTourStop', { id: due.id })}>
          Perform next show
        </MainButton>
      ) : (
        <MainButton onClick={() => showToast('No show due', whatIsNext(schedule), 'info')}>
          No show due
        </MainButton>
      )}
      <PlainButton icon="forward" onClick={() => void nextWeek()}>
        Next Week
      </PlainButton>
    </div>
  );
}

/**
 * Reached when the tour is on the road and nothing is due. It uses the same test as the button
 * that completes the tour, so the advice to complete it appears together with that button.
 */
const whatIsNext = (schedule: Tour['schedule']): string =>
  schedule.some(isPending)
    ? 'Advance to your next scheduled week.'
    : 'All shows are played. You can complete the tour.';

/**
 * Keeps three kinds of money apart: receipts for coming shows, earnings from settled ones, and the
 * setup paid in advance. They are shown side by side and not added up, because the held receipts
 * can't be spent yet. The dollar sign before the setup cost is plain text in the markup, not part
 * of a template string, so that amount is formatted as a bare number.
 */
function Money({ tour: { schedule, earnings, upfrontCost } }: { tour: Tour }) {
  // A pending stop may have no sales record. The empty list makes flatMap skip it, so of three
  // pending stops with one lacking a record, two are summed. With no records at all, both sums run
  // over an empty list.
  const tickets = schedule.filter(isPending).flatMap((stop) => soldSoFar(stop) ?? []);
  return (
    <>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile
          label="Upcoming tickets sold"
          figure={formatCompact(sumOf(tickets, ({ ticketsSold }) => ticketsSold))}
        />
        <FigureTile
          label="Receipts held by promoter"
          figure={formatMoney(sumOf(tickets, ({ ticketGross }) => ticketGross))}
        />
        <FigureTile label="Settled show net" figure={formatMoney(earnings)} />
      </div>
      <p class="small py-3">
        Sales are recorded by section and price. Held receipts are not available cash; show completion settles
        them once. Prepaid setup: ${formatNumber(Math.round(upfrontCost))}.
      </p>
    </>
  );
}

/**
 * Gathers the settings that can change between shows. The handlers are passed directly and read
 * the active tour from the shared state themselves, so they don't depend on the tour drawn here.
 * Crew recovery has no obstacle on its button: a second tap in the same week reaches cvtTourRest,
 * which answers with a Refusal.
 */
function Controls({ tour }: { tour: Tour }) {
  // The default for the lineup covers a missing field. The name of the setlist is handled further
  // down, where an empty name is replaced too. It stands in a bdi element, so a title written from
  // right to left doesn't reorder the label around it.
  const { lineup = [], setlistName, autoRun, morale, showsThisWeek } = tour;
  return (
    <div class="grid gap-2 pb-3">
      <LineupRows lineup={lineup} />
      <PlainButton onClick={openUpcomingSet}>
        Setlist: <bdi>{textOrName(setlistName || 'Main Set')}</bdi>
      </PlainButton>
      <PlainButton onClick={cvtTourToggleAuto}>Auto-run: {autoRun ? 'ON' : 'OFF'}</PlainButton>
      <PlainButton onClick={cvtTourRest}>Crew recovery</PlainButton>
      <PlainButton onClick={openStand}>Merch Stand</PlainButton>
      <p class="small">
        Energy {energyText()} · Crew morale {Math.round(morale)}% · {showsThisWeek} /{' '}
        {getTourWeeklyShowLimit(tour)} shows this week.
      </p>
    </div>
  );
}

/**
 * Shows the records of the played nights and, below them, the way to the recordings. While shows
 * are missing, that button names how many and answers with a toast; afterwards it opens the
 * recording sheet.
 */
function LiveRecords({ tour }: { tour: Tour }) {
  // May be empty before the first show. The 0 in the search for the best crowd matters then, since
  // Math.max without arguments gives -Infinity.
  const played = playedStops(tour);
  // Falls to zero and then below it as more shows are played, so the test must be for more than 0
  // and not for inequality.
  const missing = FEWEST_SHOWS - played.length;
  return (
    <>
      <SectionTitle title="Live records & recording" />
      <div class="grid grid-cols-3 gap-2 pb-2">
        <FigureTile
          label="Best crowd"
          figure={formatCompact(Math.max(0, ...played.map(({ ticketsSold }) => count(ticketsSold))))}
        />
        <FigureTile label={inSense('Sold out', 'a show')} figure={played.filter(isSoldOut).length} />
        <FigureTile label="Live reputation" figure={state.liveReputation} />
      </div>
      <div class={css.pair}>
        {missing > 0 ? (
          <PlainButton onClick={() => showToast('Recording locked', 'Perform three shows first.', 'info')}>
            {sentence`${counted(missing, 'show')} to record`}
          </PlainButton>
        ) : (
          <PlainButton onClick={openLiveTourRecording}>Record this tour</PlainButton>
        )}
        <PlainButton onClick={openTourMilestones}>Milestones</PlainButton>
      </div>
    </>
  );
}
