/*
 * Sets the income expected under the offered contract against the income without it. OutlookCard
 * gets its numbers from outlookOf, hands the two series to Lines for the chart, and puts the two
 * turning points into words with howLong. When last week earned nothing there is nothing to
 * project, so a short text takes the place of the chart and tiles.
 */
import { WEEKS_A_YEAR } from '../../../core/calendar';
import { formatMoney } from '../../../core/format';
import { FactTile } from '../../../ui/fact-tile';
import { SectionTitle } from '../../../ui/section-title';
import type { Offer } from '../offer';
import { type Outlook, outlookOf, WEEKS_AHEAD } from '../outlook';
import css from './table.module.css';

/** Compares the terms with staying independent, over the next two years. */
export function OutlookCard({ offer }: { offer: Offer }) {
  const outlook = outlookOf(offer);
  const { weekly, recoupedIn, aloneIsBetterFrom } = outlook;
  // Returns before any chart is drawn. The label's share in the text is what the royalty leaves
  // over: a royalty of 20 reads "80%".
  if (weekly <= 0) {
    return (
      <>
        <SectionTitle title="Now or later" />
        <p class="card small">
          Your music earned nothing last week, so the advance is money you wouldn't have otherwise. Later they
          keep {100 - offer.royalty}% of what you earn.
        </p>
      </>
    );
  }
  // The two warnings point in opposite directions: paying back is bad when it takes longer than
  // LONG, while being better off alone is bad when it comes early, at week 24 or before.
  return (
    <>
      <SectionTitle title="Now or later" aside={`at ${formatMoney(weekly)} a week`} />
      <section class="card">
        <Lines outlook={outlook} />
        <p class="small mt-2 flex justify-between gap-3">
          <span>Today</span>
          <span>In two years</span>
        </p>
        <ul class="small mt-2 flex flex-wrap gap-x-4 gap-y-1">
          <li class={css.signedKey}>With {offer.name}</li>
          <li class={css.aloneKey}>On your own</li>
        </ul>
      </section>
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FactTile
          label="Paid back"
          figure={howLong(recoupedIn)}
          tone={recoupedIn > LONG ? 'down' : undefined}
          note="From royalties. Until then, your music pays you nothing."
        />
        <FactTile
          label="Better alone"
          figure={howLong(aloneIsBetterFrom)}
          tone={aloneIsBetterFrom <= SOON ? 'down' : undefined}
          note="From then on, you'd have had more without them."
        />
      </div>
    </>
  );
}

/** If independence pays as much within this many weeks, the contract is a bad deal. */
const SOON = 24;
/** No song stays successful for longer than this. */
const LONG = 5 * WEEKS_A_YEAR;

export function howLong(weeks: number): string {
  // Written as a negated "less than" so that NaN ends here too, along with Infinity and anything
  // from 99 years up. A plain "greater or equal" would let NaN through to the text.
  if (!(weeks < 99 * WEEKS_A_YEAR)) return 'Never';
  // Years appear only from two years on and are rounded. If a year has 52 weeks, 103 stays "103
  // weeks", 104 becomes "2 years" and 130 becomes "3 years".
  if (weeks >= 2 * WEEKS_A_YEAR) return `${Math.round(weeks / WEEKS_A_YEAR)} years`;
  return weeks === 1 ? '1 week' : `${weeks} weeks`;
}

function Lines({ outlook: { signed, alone } }: { outlook: Outlook }) {
  // Both lines share one scale, so their heights can be compared. The floor of 1 prevents a
  // division by zero when both series are all zeros.
  const highest = Math.max(1, ...signed, ...alone);
  // SVG counts y downwards, so sums are subtracted from 100: zero lies on the bottom edge, and the
  // highest sum lands at 4, just short of the top edge. Week 0 starts at x = 0 and week
  // WEEKS_AHEAD ends at x = 100.
  const points = (dollars: readonly number[]) =>
    dollars.map((sum, week) => `${(100 * week) / WEEKS_AHEAD},${100 - (96 * sum) / highest}`).join(' ');
  return (
    <svg
      viewBox="0 0 100 100"
      preserveAspectRatio="none"
      role="img"
      class={css.lines}
      aria-label={`After two years: ${formatMoney(signed.at(-1))} with the label, ${formatMoney(alone.at(-1))} alone`}
    >
      <polyline points={points(alone)} class={css.alone} />
      <polyline points={points(signed)} class={css.signed} />
    </svg>
  );
}
