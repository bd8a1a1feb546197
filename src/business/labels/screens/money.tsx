/*
 * Shows the two sums of an offer and turns each move of a slider into a new offer. Nothing is
 * stored here: askForAdvance or askForRoyalty works out the next offer, onChange hands it to the
 * owner, and the new values return through the props.
 */
import { formatNumber } from '../../../core/format';
import { Figure } from '../../../ui/figure';
import { Slider } from '../../../ui/slider';
import { advanceRange, askForAdvance, askForRoyalty, ROYALTIES } from '../negotiate';
import type { Offer } from '../offer';

/**
 * What a part of the talks needs. The owner must pass the changed offer back in, or the slider's
 * value stays at the old terms.
 */
export interface TalksProps {
  offer: Offer;
  onChange: (next: Offer) => void;
}

/** The advance and the royalty, as sliders. */
export function Money({ offer, onChange }: TalksProps) {
  // Worked out from the current offer on each render, so the limits can move with the terms. The
  // royalty has the fixed range in ROYALTIES instead. Both sliders move in steps of 1.
  const advances = advanceRange(offer);
  return (
    <section class="card mt-2">
      <div class="flex items-end justify-between gap-3">
        <h2 class="small">Cash Advance</h2>
        <div class="min-w-0 flex-1 text-right">
          <Figure id="deal-advance-display" size={30}>
            {`$${formatNumber(offer.advance)}`}
          </Figure>
        </div>
      </div>
      <Slider
        id="deal-adv-slider"
        label="Cash Advance"
        {...advances}
        step={1}
        value={offer.advance}
        onChange={(advance) => onChange(askForAdvance(offer, advance))}
      />
      <p class="small mt-1.5 text-ink-3">Push too high and the label walks.</p>

      <div class="mt-5 flex items-end justify-between gap-3">
        <h2 class="small">Your Royalty Split</h2>
        <Figure id="deal-royalty-display" size={30} class="w-24 text-right">
          {`${offer.royalty}%`}
        </Figure>
      </div>
      <Slider
        id="deal-roy-slider"
        label="Your Royalty Split"
        {...ROYALTIES}
        step={1}
        value={offer.royalty}
        onChange={(royalty) => onChange(askForRoyalty(offer, royalty))}
      />
      <p class="small mt-1.5 text-ink-3">Higher royalty means less advance cash offered.</p>
    </section>
  );
}
