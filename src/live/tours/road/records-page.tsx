/*
 * Draws the page of results for a tour: money, nights played, and tiles that lead to the
 * recordings and the milestones. The sections work out their figures from the tour they are given,
 * mostly through recap and playedStops, and change nothing themselves. The reputation is the
 * exception, as it comes from the shared state. Money compares what came back with the advance
 * cost, while Nights stays a single sentence until a show has been played.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isPending } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { counted } from '../../../music/catalog/counted';
import { ActionTiles } from '../../../ui/action-tiles';
import { FigureTile } from '../../../ui/figure-tile';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { isSoldOut } from '../milestones';
import { openTourMilestones } from '../milestones-sheet';
import { recap } from '../route/recap';
import { playedStops } from '../schedule';
import { soldSoFar } from '../ticket-sales';
import { sumOf } from '../tickets/cents';
import { FEWEST_SHOWS } from './live-release';
import { openLiveTourRecording } from './recording-sheet';

/** What the tour has earned and reached so far, and its recordings. */
export function RecordsPage({ tour }: { tour: Tour }) {
  // Zero or below means that recording is open. The same number picks the label and the action of
  // the tile, so the two can't disagree. The label has a separate text for exactly 1 because of
  // the singular.
  const missing = FEWEST_SHOWS - playedStops(tour).length;
  return (
    <>
      <SectionTitle title="The money" />
      <Money tour={tour} />
      <SectionTitle title="The nights so far" />
      <Nights tour={tour} />
      <SectionTitle title="To keep" />
      <ActionTiles
        actions={[
          {
            icon: 'record-vinyl',
            name:
              missing === 1
                ? '1 show to record'
                : missing > 0
                  ? `${missing} shows to record`
                  : 'Record this tour',
            line: 'A live album, a concert film',
            // While shows are missing, a tap explains the lock and does not open the sheet, which
            // needs a best show to name.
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

/** How much of the money paid in advance the shows have brought back, and the tickets for those to come. */
function Money({ tour }: { tour: Tour }) {
  // The advance cost can be 0. The progress bar then counts as full, which avoids a division by
  // zero.
  const { schedule, upfrontCost } = tour;
  // Until the tour has paid for itself, the card shows net, but at least 0, and names the rest as
  // -profit. With a cost of 50,000, a net of 20,000 and a profit of -30,000 it reads 20,000 back,
  // fills the bar to 0.4 and says 30,000 to go.
  const { net, profit } = recap(tour);
  // Stops without a sales record give an empty list here and so drop out. If none is left, the
  // paragraph about coming nights is not shown.
  const tickets = schedule.filter(isPending).flatMap((stop) => soldSoFar(stop) ?? []);
  // Breaking even exactly counts as paid back, so a profit of 0 already switches the figure, the
  // colour and the wording.
  const isPaidBack = profit >= 0;
  return (
    <>
      <section class="card">
        <p class="flex items-baseline justify-between gap-3">
          <b class={`figure text-[28px] ${isPaidBack ? 'text-up' : ''}`}>
            {formatMoney(isPaidBack ? profit : Math.max(0, net))}
          </b>
          <span class="small text-right">{isPaidBack ? 'earned on this tour' : 'back in your pocket'}</span>
        </p>
        <ProgressBar
          value={upfrontCost > 0 ? net / upfrontCost : 1}
          colour={isPaidBack ? 'var(--color-up)' : undefined}
          class="mt-3 mb-2.5"
        />
        <p class="small">
          {isPaidBack
            ? `The shows have paid for everything: the tour cost ${formatMoney(upfrontCost)}.`
            : `You paid ${formatMoney(upfrontCost)} before the first night. ${formatMoney(-profit)} to go, then the tour earns.`}
        </p>
      </section>
      {tickets.length > 0 && (
        <p class="small pt-2.5">
          {formatCompact(sumOf(tickets, ({ ticketsSold }) => ticketsSold))} tickets sold for the next nights,
          worth {formatMoney(sumOf(tickets, ({ ticketGross }) => ticketGross))}. You'll get your share when
          you play.
        </p>
      )}
    </>
  );
}

/**
 * Sums up the played shows in six tiles. The share of seats arrives as a fraction, so 0.847 is
 * shown as 85%. Without a best show, its tile has a dash and no city.
 */
function Nights({ tour }: { tour: Tour }) {
  const played = playedStops(tour);
  // Leaves before recap is asked, so the averages and the best show are read only when at least
  // one show stands behind them.
  if (played.length === 0) return <p class="small">You haven't played one yet.</p>;
  const { attendance, sellThrough, best } = recap(tour);
  return (
    <div class="grid grid-cols-3 gap-2 pb-2">
      <FigureTile
        label="People"
        figure={formatCompact(attendance)}
        note={`at ${counted(played.length, 'show')}`}
      />
      <FigureTile
        label={inSense('Full', 'of people')}
        figure={`${Math.round(100 * sellThrough)}%`}
        note="of all seats"
      />
      <FigureTile
        label={inSense('Sold out', 'a show')}
        figure={played.filter(isSoldOut).length}
        note="shows"
      />
      <FigureTile
        label="Best crowd"
        figure={formatCompact(Math.max(0, ...played.map(({ ticketsSold }) => count(ticketsSold))))}
        note="in one night"
      />
      <FigureTile label="Best review" figure={best?.reviewScore ?? '—'} note={best?.city} />
      <FigureTile label="Reputation" figure={Math.round(state.liveReputation)} note="live, of 100" />
    </div>
  );
}
