/*
 * Holds the controls with which the player shapes an offer: switches for the rights and sliders
 * for the money. None of them keeps a value of its own. Each change goes through a function of the
 * negotiation module, which returns the next offer, and onChange hands that to the parent. The new
 * figures appear when the parent renders again with it, so one control can also move what another
 * one shows.
 */
import { formatNumber } from '../../../core/format';
import { Figure } from '../../../ui/figure';
import { SheetRow } from '../../../ui/sheet-row';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import {
  advanceRange,
  askForAdvance,
  askForRoyalty,
  type Concession,
  concede,
  isGiven,
  ROYALTIES,
} from '../negotiate';
import type { Offer } from '../offer';

/**
 * The concession is what isGiven and concede understand, while the id names the switch and serves
 * as the key of the row. The amounts in the lines are only text and don't follow changes to the
 * rules in concede.
 */
const TERMS: readonly { concession: Concession; id: string; icon: string; title: string; line: string }[] = [
  {
    concession: '360',
    id: 'deal-360-toggle',
    icon: 'shirt',
    title: '360 Deal',
    line: 'Label takes 20% of merch, touring, and brand deals. Double advance.',
  },
  {
    concession: 'masters',
    id: 'deal-masters-toggle',
    icon: 'record-vinyl',
    title: 'Surrender Masters',
    line: 'Label owns recordings permanently. Advance multiplied 5x.',
  },
  {
    concession: 'control',
    id: 'deal-creative-toggle',
    icon: 'sliders',
    title: 'Surrender Creative Control',
    line: 'All releases require A&R approval. Royalty rate increases by 8 points.',
  },
];

/** Lets the artist give up rights for more money. */
export const Concessions = ({ offer, onChange }: TalksProps) => (
  <section class="card py-1">
    {TERMS.map(({ concession, id, icon, title, line }) => {
      // Read from the offer on each render, so the switch can't drift from the terms. A right
      // given away turns its icon to the down colour.
      const isOn = isGiven(offer, concession);
      return (
        <SheetRow
          key={id}
          icon={icon}
          colour={isOn ? 'var(--color-down)' : undefined}
          value={title}
          line={line}
          trailing={
            <Switch
              id={id}
              label={title}
              isOn={isOn}
              onChange={(on) => onChange(concede(offer, concession, on))}
            />
          }
        />
      );
    })}
  </section>
);

interface TalksProps {
  offer: Offer;
  /**
   * Gets a whole offer, not just the changed field, because one wish can affect other terms too.
   */
  onChange: (next: Offer) => void;
}

/** The advance and the royalty, as sliders. */
export function Money({ offer, onChange }: TalksProps) {
  // Worked out from the current offer on each render, so the ends of the slider can move with the
  // other terms. The royalty slider has the fixed range in ROYALTIES instead. Both ranges are
  // spread into the slider before step and value, which would therefore win over fields of the
  // same name.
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
        shown={`$${formatNumber(offer.advance)}`}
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
        shown={`${offer.royalty}%`}
        {...ROYALTIES}
        step={1}
        value={offer.royalty}
        onChange={(royalty) => onChange(askForRoyalty(offer, royalty))}
      />
      <p class="small mt-1.5 text-ink-3">Higher royalty means less advance cash offered.</p>
    </section>
  );
}
