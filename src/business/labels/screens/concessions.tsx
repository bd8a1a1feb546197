/*
 * Draws one switch row for each right that the artist can give up in the talks. Nothing is stored
 * here: isGiven reads each switch from the offer, and concede works out the next offer, which goes
 * to the parent through onChange. The rows change once the parent passes that offer back in.
 */
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { type Concession, concede, isGiven } from '../negotiate';
import type { TalksProps } from './money';

/**
 * The figures in these lines are plain text. The offer itself is changed by concede, so the two
 * have to be kept in step by hand.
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
