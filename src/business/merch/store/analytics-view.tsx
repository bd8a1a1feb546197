/*
 * Draws the analytics page from a single call of storeFigures, so that all sections show the same
 * moment. The page works out little itself: the profit is the running total minus the cost, and
 * the rest is formatting. The tiles on top are labelled as all time, while the chart and its two
 * sums cover six weeks, so their amounts need not agree. ProgressChart turns the weeks into two
 * filled areas with one common scale.
 */
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { inLanguage, inSense } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { FigureTile } from '../../../ui/figure-tile';
import { Below, Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { inWords, storeFigures } from '../figures';
import { inStoreMoney } from '../money';
import { StorePage } from './store-page';

/** The figures of the whole store. */
export function AnalyticsView() {
  // sellThrough is a percentage, so the progress bar gets it divided by 100: 75 becomes 0.75. The
  // numbers in the product list are just the places in ranked, so its order has to come sorted
  // from storeFigures.
  const { revenue, sold, inventory, produced, sellThrough, weeks, ranked, pulse } = storeFigures();
  // The weeks hold running totals, so the last one already covers all six. With totals of 100, 250
  // and 400, the sum is 400, and adding them up would count early sales again. The list must not
  // be empty, or this line throws.
  const { cost, total } = weeks.at(-1)!;
  return (
    <StorePage title="Store analytics" trailing={<Icon name="chart-line" />}>
      <header class="pb-5">
        <p class="label">Your store at a glance</p>
        <h2 class="figure mt-2 text-[44px] text-violet uppercase leading-[0.9]">
          Merch <span class="block text-ink">Rewind</span>
        </h2>
        <p class="mt-3 text-ink-2">Follow your drops, sales and earnings.</p>
        <p class="small mt-1">✦ Last 6 game weeks</p>
      </header>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Total revenue" figure={inStoreMoney(revenue)} note="ALL TIME" />
        <FigureTile label="Units sold" figure={formatNumber(sold)} note="ALL TIME" />
      </div>

      <SectionTitle title="Sell-through" aside={`${formatNumber(sold)} / ${formatNumber(produced)} units`} />
      <div class="card">
        <ProgressBar value={sellThrough / 100} label="Sell-through" />
        <p class="small mt-2.5">
          {sellThrough}% of produced stock sold · {formatNumber(inventory)} still available
        </p>
      </div>

      <SectionTitle title={inSense('Progress', 'of sales')} />
      <div class="card">
        <dl class="mb-3 grid grid-cols-2 gap-3">
          <Sum name="Cost" dollars={cost} colour="bg-ink-3" />
          <Sum name="Profit" dollars={total - cost} colour="bg-violet" />
        </dl>
        <ProgressChart weeks={weeks} />
        <p class="small mt-3">
          Six-week cumulative sales value, split between estimated production cost and profit.
        </p>
      </div>

      <SectionTitle title="Products" aside={`${formatNumber(inventory)} in stock`} />
      <div class="card divide-y divide-line py-0">
        {ranked.length === 0 && <p class="small py-3">Launch a product to see its performance.</p>}
        <Growing onePhone={4}>
          {ranked.map(({ id, name, revenue }, place) => (
            <button
              key={id}
              type="button"
              class="flex min-h-12 w-full items-center gap-3 py-2 text-left"
              onClick={() => open('openMerchDetail', { id })}
            >
              <span class="w-7 shrink-0 font-bold text-ink-3">{String(place + 1).padStart(2, '0')}</span>
              <span dir="auto" class="min-w-0 flex-1 truncate font-[640]">
                {name}
              </span>
              <b>{inStoreMoney(revenue)}</b>
            </button>
          ))}
        </Growing>
      </div>

      <Below>
        <SectionTitle title="Demand pulse" aside="LIVE" />
        <div class="card py-1">
          {pulse.length === 0 && <p class="py-2.5">No products yet.</p>}
          {pulse.map(({ item, signals }) => (
            <p key={item.id} class="flex justify-between gap-3 py-2.5">
              <span dir="auto" class="min-w-0 truncate">
                {item.name}
              </span>
              <b class="shrink-0">{inWords(signals)}</b>
            </p>
          ))}
          <p class="small py-2.5">Linked music, fan reach, price, promotion and stock shape weekly sales.</p>
        </div>
      </Below>
    </StorePage>
  );
}

/**
 * An entry of the legend above the chart. The colour is a complete class name such as bg-violet.
 * If the cost is higher than the sales, the profit is negative, and inStoreMoney writes it with a
 * minus.
 */
const Sum = ({ name, dollars, colour }: { name: string; dollars: number; colour: string }) => (
  <div>
    <dt class="small flex items-center gap-1.5">
      <i class={`size-2.5 rounded-full ${colour}`} />
      {name}
    </dt>
    <dd class="figure mt-1.5 text-[20px]">{inStoreMoney(dollars)}</dd>
  </div>
);

const LEFT = 30;
const STEP = 54;
/**
 * SVG counts y downwards, so BASE, the line for zero dollars, is the larger number.
 */
const [TOP, BASE] = [24, 150];
/**
 * Six weeks have five gaps between them: 30 + 5 × 54 = 300. This is also where the label of the
 * last week stands.
 */
const RIGHT = LEFT + 5 * STEP;
/**
 * The index gives a label its x and the number gives its text, with 0 written as a word. There has
 * to be one entry for each week in the chart.
 */
const WEEKS_AGO = [5, 4, 3, 2, 1, 0];

/** The running total of six weeks as steps. The lower part is the cost. */
function ProgressChart({ weeks }: { weeks: readonly { cost: number; total: number }[] }) {
  // Both areas are scaled by the highest total. The 1 prevents a division by zero in a store
  // without sales, whose areas then lie flat on the base line.
  const peak = Math.max(1, ...weeks.map(({ total }) => total));
  const steps = (figures: readonly number[]) => {
    // With a peak of 1,000, a figure of 500 is drawn at 150 − 0.5 × 126 = 87, halfway up.
    const height = (figure: number) => (BASE - (figure / peak) * (BASE - TOP)).toFixed(1);
    // The default of 0 keeps the path valid if there are no figures.
    const [first = 0, ...further] = figures;
    // The list starts with the second figure, hence the week + 1: its step rises at 30 + 54 = 84,
    // right above its label. Going across before going up is what makes steps instead of slopes.
    const line = further.map((figure, week) => `H${LEFT + (week + 1) * STEP}V${height(figure)}`);
    return `M${LEFT} ${BASE}V${height(first)}${line.join('')}H${RIGHT}V${BASE}Z`;
  };
  // The total is painted first and the cost over it, so the violet that stays visible is the
  // profit. Swapped, the total would hide the cost. The grid lines are the quarters between TOP
  // and BASE in whole numbers, and they have to be changed by hand along with them.
  return (
    <svg
      viewBox="0 0 330 172"
      role="img"
      aria-label="Six-week cumulative merchandise cost and profit chart"
      class="block w-full"
    >
      {[24, 55, 87, 118, 150].map((y) => (
        <path key={y} d={`M${LEFT} ${y}H${RIGHT}`} class="stroke-line" />
      ))}
      <path d={steps(weeks.map(({ total }) => total))} class="fill-violet" />
      <path d={steps(weeks.map(({ cost }) => cost))} fill="#8d8798" />
      {WEEKS_AGO.map((ago, week) => (
        <text key={ago} x={LEFT + week * STEP} y="168" text-anchor="middle" font-size="11" class="fill-ink-2">
          {ago ? drawn`−${ago}w` : inLanguage('Now')}
        </text>
      ))}
    </svg>
  );
}
