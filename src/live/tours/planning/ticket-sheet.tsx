/*
 * Shows the sections of the planned tour with sliders and compares their average price with what
 * is fair for the chosen venue size. It reads the draft from the shared state at each drawing, and
 * changes go back through changeSection or, for the fair prices, through changePlan. The sums at
 * the bottom are drawn from the same plan.
 */
import type { TicketSection } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import { fairSections, TOUR_SCALES } from '../draft/choices.data';
import { changePlan } from '../draft/draft';
import { PlanSums } from '../draft/plan-sums';
import { changeSection } from '../draft/sections';
import { expectationsOf } from '../scales';
import { sumOf } from '../tickets/cents';
import { usualPrice } from '../tickets/hall-prices';
import { PriceSlider } from '../tickets/price-slider';

/**
 * Weights each enabled price by its share of the seats: $50 for 60% and $100 for 40% give 30 + 40
 * = $70. The sum is not divided by the total share, so it is a true average only while the enabled
 * shares add up to 100.
 */
export const averagePrice = (sections: readonly TicketSection[]): number =>
  Math.round(
    sumOf(
      sections.filter(({ enabled }) => enabled),
      ({ price, pct }) => (price * pct) / 100,
    ),
  );

/** Lets the player change the sections and their prices. */
export function TicketSheet() {
  const plan = state.tourDraft;
  // Without a draft there is nothing to edit, and the lines below need its scale and stops.
  if (!plan) return null;
  const { ticketTiers, scale, stops } = plan;
  const { name } = TOUR_SCALES[scale];
  const fairPrice = expectationsOf(scale).price;
  // Gives the usual price at each booked stop for the planned scale. Stops may lie on both sides
  // of the fair price, in which case both remarks are shown; a stop at exactly that price causes
  // neither.
  const others = stops.map((stop) => usualPrice({ setup: { scale: { id: scale } } }, stop));
  // The price sliders all end at twelve times the fair price, so a fair price of $50 allows up to
  // $600.
  return (
    <>
      <p class="small">
        On average <b class="text-ink">${averagePrice(ticketTiers)}</b>. People think ${fairPrice} is fair in{' '}
        {name.toLowerCase()}.
        <button
          type="button"
          class="finger ml-2 text-violet-light"
          onClick={() => changePlan({ ticketTiers: fairSections(scale) })}
        >
          Fair prices
        </button>
        {others.some((price) => price < fairPrice) && ' Smaller venues on your route charge less.'}
        {others.some((price) => price > fairPrice) && ' Larger venues on your route charge more.'}
      </p>
      {ticketTiers.map((section) => (
        <SectionRow key={section.id} section={section} highest={12 * fairPrice} />
      ))}
      <div class="bar-text sticky bottom-0 z-10 flex items-end gap-3 border-line border-t bg-stage pt-3 shadow-[0_34px_0_var(--color-stage)]">
        <PlanSums plan={plan} />
      </div>
    </>
  );
}

/**
 * A section that is switched off stays in the list, dimmed and without its sliders, so that it can
 * be switched on again.
 */
function SectionRow({ section, highest }: { section: TicketSection; highest: number }) {
  const { id, name, pct, price, enabled } = section;
  return (
    <section class={`border-line border-b py-2 ${enabled ? '' : 'opacity-55'}`}>
      <div class="flex items-center gap-3">
        <b class="min-w-0 flex-1 font-[640]">{name}</b>
        {enabled && <span class="figure text-[19px]">${price}</span>}
        <Switch label={name} isOn={enabled} onChange={(isOn) => changeSection(id, { enabled: isOn })} />
      </div>
      {enabled && (
        <>
          <PriceSlider
            label={`Price of ${name}`}
            price={price}
            highest={highest}
            onChange={(wish) => changeSection(id, { price: wish })}
          />
          <div class="flex items-center gap-3">
            <span class="small w-24 shrink-0">{pct}% of the seats</span>
            <Slider
              label={`Seats of ${name}`}
              least={1}
              most={97}
              step={1}
              value={pct}
              onChange={(share) => changeSection(id, { pct: share })}
            />
          </div>
        </>
      )}
    </section>
  );
}
