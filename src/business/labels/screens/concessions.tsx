import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { type Concession, concede, isGiven } from '../negotiate';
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
  /** Only shown if it is true: a label that has reached its limit pays less for further rights. */
  brings?: { times: number; line: string };
}

const TERMS: Readonly<Record<Concession, Term>> = {
  '360': {
    id: 'deal-360-toggle',
    icon: 'shirt',
    title: '360 Deal',
    line: 'Label takes 20% of merch and brand deals.',
    brings: { times: 2, line: 'Double advance.' },
  },
  masters: {
    id: 'deal-masters-toggle',
    icon: 'record-vinyl',
    title: 'Surrender Masters',
    line: 'Label owns recordings permanently.',
    brings: { times: 5, line: 'Advance multiplied 5x.' },
  },
  control: {
    id: 'deal-creative-toggle',
    icon: 'sliders',
    title: 'Surrender Creative Control',
    line: 'All releases require A&R approval. Royalty rate increases by 8 points.',
  },
};

function ConcessionRow({ offer, concession, onChange }: TalksProps & { concession: Concession }) {
  const { id, icon, title, line, brings } = TERMS[concession];
  const isOn = isGiven(offer, concession);
  const [without, withIt] = [concede(offer, concession, false), concede(offer, concession, true)];
  return (
    <SheetRow
      icon={icon}
      colour={isOn ? 'var(--color-down)' : undefined}
      value={title}
      line={
        <>
          {line}{' '}
          {brings && withIt.advance > 0 && withIt.advance === brings.times * without.advance && brings.line}
        </>
      }
      trailing={
        <Switch id={id} label={title} isOn={isOn} onChange={(on) => onChange(on ? withIt : without)} />
      }
    />
  );
}
