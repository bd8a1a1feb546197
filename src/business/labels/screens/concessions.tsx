import { formatMoney } from '../../../core/format';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { type Concession, concede, isGiven } from '../negotiate';
import type { Offer } from '../offer';
import type { TalksProps } from './money';

const CONCESSIONS: readonly Concession[] = ['360', 'masters', 'control'];

/** Lets the artist give up rights for more money. */
export const Concessions = (talks: TalksProps) => (
  <section class="card py-1">
    {CONCESSIONS.map((concession) => (
      <ConcessionRow key={concession} {...talks} concession={concession} />
    ))}
  </section>
);

interface Term {
  id: string;
  icon: string;
  title: string;
  line: string;
  /** What the artist loses. */
  costs: (offer: Offer) => string;
  /** Only shown if it is true: a label that has reached its limit pays less for further rights. */
  brings?: { times: number; line: string };
}

const TERMS: Readonly<Record<Concession, Term>> = {
  '360': {
    id: 'deal-360-toggle',
    icon: 'shirt',
    costs: () => 'They take a cut of every shirt you sell',
    title: '360 Deal',
    line: 'Label takes 20% of merch and brand deals.',
    brings: { times: 2, line: 'Double advance.' },
  },
  masters: {
    id: 'deal-masters-toggle',
    icon: 'record-vinyl',
    costs: ({ royalty }) => `They keep ${100 - royalty}%, even after you leave`,
    title: 'Surrender Masters',
    line: 'Label owns recordings permanently.',
    brings: { times: 5, line: 'Advance multiplied 5x.' },
  },
  control: {
    id: 'deal-creative-toggle',
    icon: 'sliders',
    costs: () => 'If they say no, that can be final',
    title: 'Surrender Creative Control',
    line: 'All releases require A&R approval. Royalty rate increases by 8 points.',
  },
};

/** Shows the effect before the player decides. */
function ConcessionRow({ offer, concession, onChange }: TalksProps & { concession: Concession }) {
  const { id, icon, title, line, brings, costs } = TERMS[concession];
  const isOn = isGiven(offer, concession);
  const [without, withIt] = [concede(offer, concession, false), concede(offer, concession, true)];
  const gain =
    concession === 'control'
      ? `+${withIt.royalty - without.royalty} points`
      : withIt.advance > without.advance && `+${formatMoney(withIt.advance - without.advance)} now`;
  return (
    <SheetRow
      icon={icon}
      colour={isOn ? 'var(--color-down)' : undefined}
      value={title}
      line={
        <>
          {line}{' '}
          {brings && withIt.advance > 0 && withIt.advance === brings.times * without.advance && brings.line}{' '}
          {gain && <b class="whitespace-nowrap text-up">{gain}</b>}
          <b class="block font-[620] text-down">{costs(offer)}</b>
        </>
      }
      trailing={
        <Switch id={id} label={title} isOn={isOn} onChange={(on) => onChange(on ? withIt : without)} />
      }
    />
  );
}
