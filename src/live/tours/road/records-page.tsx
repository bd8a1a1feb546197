import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { ActionTiles } from '../../../ui/action-tiles';
import { FigureTile } from '../../../ui/figure-tile';
import { SectionTitle } from '../../../ui/section-title';
import { isSoldOut } from '../milestones';
import { openTourMilestones } from '../milestones-sheet';
import { playedStops } from '../schedule';
import { soldSoFar } from '../ticket-sales';
import { sumOf } from '../tickets/cents';
import { FEWEST_SHOWS } from './live-release';
import { RecapCard } from './recap-card';
import { openLiveTourRecording } from './recording-sheet';

/** The totals of the tour so far, and its recordings. */
export function RecordsPage({ tour }: { tour: Tour }) {
  const { earnings, upfrontCost, schedule } = tour;
  const tickets = schedule.filter(isPending).flatMap((stop) => soldSoFar(stop) ?? []);
  const played = playedStops(tour);
  const missing = FEWEST_SHOWS - played.length;
  return (
    <>
      <SectionTitle title="Tickets & money" />
      <div class="grid grid-cols-3 gap-2">
        <FigureTile
          label="Tickets sold"
          figure={formatCompact(sumOf(tickets, ({ ticketsSold }) => ticketsSold))}
          note="upcoming shows"
        />
        <FigureTile
          label="Receipts"
          figure={formatMoney(sumOf(tickets, ({ ticketGross }) => ticketGross))}
          note="held by promoter"
        />
        <FigureTile
          label="Show net"
          figure={formatMoney(earnings)}
          note="settled"
          tone={earnings > 0 ? 'text-up' : ''}
        />
      </div>
      <p class="small pt-2.5">
        Sales are recorded by section and price. Held receipts are not available cash; show completion settles
        them once. Prepaid setup: {formatMoney(upfrontCost)}.
      </p>
      <RecapCard tour={tour} />
      <SectionTitle title="Live records & recording" />
      <div class="grid grid-cols-3 gap-2 pb-2">
        <FigureTile
          label="Best crowd"
          figure={formatCompact(Math.max(0, ...played.map(({ ticketsSold }) => count(ticketsSold))))}
        />
        <FigureTile label="Sold out" figure={played.filter(isSoldOut).length} note="shows" />
        <FigureTile label="Reputation" figure={Math.round(state.liveReputation)} note="live, of 100" />
      </div>
      <ActionTiles
        actions={[
          {
            icon: 'record-vinyl',
            name: missing > 0 ? `${missing} shows to record` : 'Record this tour',
            line: 'A live album, a concert film',
            run: () =>
              missing > 0
                ? showToast('Recording locked', 'Perform three shows first.', 'info')
                : openLiveTourRecording(),
          },
          {
            icon: 'medal',
            name: 'Milestones',
            line: 'What your live career has reached',
            run: openTourMilestones,
          },
        ]}
      />
    </>
  );
}
