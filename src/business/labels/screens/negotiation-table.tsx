import { useState } from 'preact/hooks';
import { formatCompact, formatMoney, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { counted } from '../../../music/catalog/counted';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { Slider } from '../../../ui/slider';
import { Switch } from '../../../ui/switch';
import { useLive } from '../../../ui/use-live';
import {
  advanceRange,
  askForAdvance,
  askForRoyalty,
  type Concession,
  concede,
  isGiven,
  limitsOf,
  ROYALTIES,
} from '../negotiate';
import { isTheirGenre, labelWith, type Offer, tempDeal } from '../offer';
import { outlookOf } from '../outlook';
import { reasonFor } from '../worth';
import { Gut } from './gut';
import { inWeeks, OutlookCard } from './outlook-card';
import { INTENT, TALK, WrittenOff } from './pieces';
import { Scene, type Topic } from './scene';
import css from './table.module.css';

/** The player and somebody from a label, with the terms between them. Every demand is answered at once. */
export function NegotiationTable() {
  const offer = useLive(tempDeal);
  const [topic, setTopic] = useState<Topic | null>(null);
  const label = labelWith(offer?.labelId);
  if (!offer || !label) return <NobodyHere />;
  const change = (next: Offer, about: Topic) => {
    tempDeal.set(next);
    setTopic(about);
  };
  const askManager = () => open('cvtManagerReviewLabelDeal', { offer, label, returnToPaper: false });
  return (
    <div class="relative flex h-full flex-col bg-night">
      <ScreenHeader title={`${label.name} — Offer`} />
      <Scene offer={offer} label={label} topic={topic} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class={`custom-scroll px-edge -outline-offset-2 ${css.terms}`}>
        <Warnings label={label} />
        <Money offer={offer} onChange={change} />
        <SectionTitle title="Deal Terms" aside="for more money" />
        <section class="card py-1">
          {CONCESSIONS.map((concession) => (
            <ConcessionRow key={concession} offer={offer} concession={concession} onChange={change} />
          ))}
        </section>
        <OutlookCard offer={offer} />
        <Deliverables offer={offer} label={label} />
      </div>
      <div class={css.dock}>
        <Gut offer={offer} class="col-span-2" />
        <button type="button" aria-label="Send to Manager" class="round-aside" onClick={askManager}>
          <Icon name="user-tie" />
        </button>
        <MainButton onClick={() => open('renderContractPaper')}>Review Contract</MainButton>
      </div>
    </div>
  );
}

const NobodyHere = () => (
  <div class="flex h-full flex-col bg-night">
    <ScreenHeader title="Label negotiation" />
    <EmptyState icon="handshake" title="No offer is on the table.">
      Labels that want to sign you wait in Label HQ.
    </EmptyState>
  </div>
);

function Warnings({ label }: { label: RecordLabel }) {
  const isTheirs = isTheirGenre(label);
  if (isTheirs && !label.predatory) return null;
  return (
    <div class="mt-3 grid gap-2">
      {!isTheirs && (
        <p class={`${css.note} text-verdict-modest`}>
          <Icon name="circle-info" />
          Your genre is not their specialty — smaller advance offered.
        </p>
      )}
      {label.predatory && (
        <p class={`${css.note} text-down`}>
          <Icon name="triangle-exclamation" />
          Warning: This label is known for unfavorable long-term deals. Read the fine print.
        </p>
      )}
    </div>
  );
}

interface TalksProps {
  offer: Offer;
  onChange: (next: Offer, about: Topic) => void;
}

const REASONS: Readonly<Record<ReturnType<typeof reasonFor>, (offer: Offer) => string>> = {
  buzz: () => `For your ${formatCompact(state.buzz)} buzz`,
  music: ({ albums }) => `What ${counted(albums, 'album')} would earn them, as your music does today`,
  bet: () => `What any label bets on ${formatCompact(state.buzz)} buzz`,
};

function Money({ offer, onChange }: TalksProps) {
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
            ? `What you earn alone in ${inWeeks(aloneIsBetterFrom)}`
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
          {offer.advance > 0 && ', once it is paid back'}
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

/** How the label would take each point of the slider, before anybody asks. */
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

const CONCESSIONS: readonly Concession[] = ['360', 'masters', 'control'];

interface Term {
  id: string;
  icon: string;
  title: string;
  line: string;
  /** What it takes from the artist, as long as it holds. */
  costs: (offer: Offer) => string;
  /** Said where it is so: to whom a label has offered all that it can risk, it pays less for more. */
  brings?: { times: number; line: string };
}

const TERMS: Readonly<Record<Concession, Term>> = {
  '360': {
    id: 'deal-360-toggle',
    icon: 'shirt',
    costs: () => 'Out of every shirt you sell',
    title: '360 Deal',
    line: 'Label takes 20% of merch, touring, and brand deals.',
    brings: { times: 2, line: 'Double advance.' },
  },
  masters: {
    id: 'deal-masters-toggle',
    icon: 'record-vinyl',
    costs: ({ royalty }) => `Also after you leave, they keep ${100 - royalty}%`,
    title: 'Surrender Masters',
    line: 'Label owns recordings permanently.',
    brings: { times: 5, line: 'Advance multiplied 5x.' },
  },
  control: {
    id: 'deal-creative-toggle',
    icon: 'sliders',
    costs: () => 'Their no can be final',
    title: 'Surrender Creative Control',
    line: 'All releases require A&R approval. Royalty rate increases by 8 points.',
  },
};

/** What it brings stands there before it is given. */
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
        <Switch
          id={id}
          label={title}
          isOn={isOn}
          onChange={(on) => onChange(on ? withIt : without, `${on ? 'give' : 'keep'} ${concession}` as Topic)}
        />
      }
    />
  );
}

function Deliverables({ offer, label }: { offer: Offer; label: RecordLabel }) {
  const { singles, albums, eps, videos, extras, clause, clauseNote } = offer;
  const lines = [
    [singles, 'Singles'],
    [albums, 'Studio Albums'],
    [eps, 'EPs'],
    [videos, 'Music Videos'],
  ] as const;
  return (
    <>
      <SectionTitle title="Deliverables Required" />
      <section class="card">
        <ul class="grid grid-cols-2 gap-x-3 gap-y-2 font-[620] text-[14px]">
          {lines.map(([count, what]) => count > 0 && <li key={what}>{`${count}x ${what}`}</li>)}
          {extras.map((extra) => (
            <li key={extra}>{extra}</li>
          ))}
        </ul>
        {clause && (
          <div class="mt-3 border-line border-t pt-3">
            <p class="label text-violet-light">{clause}</p>
            <p class="small mt-1">{clauseNote}</p>
            <p class="small mt-1 text-ink-3">{INTENT}</p>
          </div>
        )}
      </section>
      <SectionTitle
        title="What they tell everybody"
        aside={`${TIER_NAMES[label.tier]} • Tier ${label.tier}`}
      />
      <section class="card">
        <p class="font-[620] text-[14px]">“{label.perk}”</p>
        <p class="small mt-1.5 text-ink-3">{TALK}</p>
      </section>
    </>
  );
}
