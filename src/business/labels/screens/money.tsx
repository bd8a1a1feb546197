import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { counted } from '../../../music/catalog/counted';
import { Figure } from '../../../ui/figure';
import { Slider } from '../../../ui/slider';
import { advanceRange, askForAdvance, askForRoyalty, limitsOf, ROYALTIES } from '../negotiate';
import type { Offer } from '../offer';
import { outlookOf } from '../outlook';
import { reasonFor } from '../worth';
import type { Topic } from './other-side';
import { howLong } from './outlook-card';
import { WrittenOff } from './pieces';
import css from './table.module.css';

export interface TalksProps {
  offer: Offer;
  onChange: (next: Offer, about: Topic) => void;
}

const REASONS: Readonly<Record<ReturnType<typeof reasonFor>, (offer: Offer) => string>> = {
  buzz: () => `For your ${formatCompact(state.buzz)} buzz`,
  music: ({ albums }) => `What ${counted(albums, 'album')} would earn them at today's pace`,
  bet: () => `What any label would bet on ${formatCompact(state.buzz)} buzz`,
};

/** The advance and the royalty, as sliders. */
export function Money({ offer, onChange }: TalksProps) {
  const advances = advanceRange(offer);
  const { weekly, royalties, aloneIsBetterFrom } = outlookOf(offer);
  return (
    <section class="card mt-3">
      <div class="flex items-end justify-between gap-3">
        <h2 class="small">Cash Advance</h2>
        <div class="min-w-0 flex-1 text-right">
          <Figure id="deal-advance-display" size={30}>
            {`$${formatNumber(offer.advance)}`}
          </Figure>
        </div>
      </div>
      {offer.advance > 0 && (
        <p class="small mt-1 text-right text-ink-3">
          {weekly > 0
            ? `What you'd earn on your own in ${howLong(aloneIsBetterFrom)}`
            : REASONS[reasonFor(offer)](offer)}
        </p>
      )}
      <WrittenOff class="mt-2" />
      {advances.most > 0 && (
        <>
          <Slider
            id="deal-adv-slider"
            label="Cash Advance"
            {...advances}
            step={1}
            value={offer.advance}
            onChange={(advance) => onChange(askForAdvance(offer, advance), 'advance')}
          />
          <Limits offer={offer} what="advance" {...advances} />
          <p class="small mt-1.5 text-ink-3">Push too high and the label walks.</p>
        </>
      )}

      <div class="mt-5 flex items-end justify-between gap-3">
        <h2 class="small">Your Royalty Split</h2>
        <Figure id="deal-royalty-display" size={30} class="w-24 text-right">
          {`${offer.royalty}%`}
        </Figure>
      </div>
      {weekly > 0 && (
        <p class="small mt-1 text-right text-ink-3">
          {formatMoney(royalties)} of {formatMoney(weekly)} a week
          {offer.advance > 0 && ", once it's paid back"}
        </p>
      )}
      <Slider
        id="deal-roy-slider"
        label="Your Royalty Split"
        {...ROYALTIES}
        step={1}
        value={offer.royalty}
        onChange={(royalty) => onChange(askForRoyalty(offer, royalty), 'royalty')}
      />
      <Limits offer={offer} what="royalty" {...ROYALTIES} />
      <p class="small mt-1.5 text-ink-3">Higher royalty means less advance cash offered.</p>
    </section>
  );
}

interface LimitsProps {
  offer: Offer;
  what: 'advance' | 'royalty';
  least: number;
  most: number;
}

/** Colours a slider by how the label would react at each point. */
function Limits({ offer, what, least, most }: LimitsProps) {
  const place = (value: number) => Math.min(100, Math.max(0, (100 * (value - least)) / (most - least || 1)));
  let from = 0;
  const bands = limitsOf(offer, what).map(({ upTo, mood }) => {
    const to = place(upTo);
    const band = `${mood.colour} ${from}% ${to}%`;
    from = to;
    return band;
  });
  return (
    <span aria-hidden="true" class={css.limits} style={{ background: `linear-gradient(90deg, ${bands})` }} />
  );
}
