import { useState } from 'preact/hooks';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { KEPT_CLAUSES } from '../../../data/contract-clauses.data';
import { LABEL_PERKS, TRUE_PERKS } from '../../../data/label-perks.data';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { drawn } from '../../../i18n/sentence';
import { OF_SIGNED } from '../../../music/promotion/radio/pitch';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { isTheirGenre, labelWith, type Offer, tempDeal } from '../offer';
import { promoBudget } from '../services';
import { Concessions } from './concessions';
import { Gut } from './gut';
import { Money } from './money';
import { OtherSide, type Topic } from './other-side';
import { OutlookCard } from './outlook-card';
import { INTENT, Line, ofTours, TALK } from './pieces';
import css from './table.module.css';

/** The negotiation: the label's representative on one side, the terms on the other. Each change is answered at once. */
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
      <ScreenHeader title={drawn`${label.name} — Offer`} />
      <OtherSide offer={offer} label={label} topic={topic} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class={`custom-scroll px-edge -outline-offset-2 ${css.terms}`}>
        <Warnings label={label} />
        <Money offer={offer} onChange={change} />
        <SectionTitle title="Deal Terms" aside="for more money" />
        <Concessions offer={offer} onChange={change} />
        <Below>
          <section class="card mt-2">
            <Line name="Tours">{ofTours()}</Line>
          </section>
          <OutlookCard offer={offer} />
          <Gifts label={label} />
          <Deliverables offer={offer} label={label} />
        </Below>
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
      You'll find the labels that want to sign you in Label HQ.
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

/** What a contract brings besides money. */
function Gifts({ label }: { label: RecordLabel }) {
  const gifts = [
    ['bullhorn', `${formatMoney(promoBudget(label.tier))} for promotion, and more when it's spent`],
    ['tower-broadcast', `+${OF_SIGNED}% when you pitch a song to radio`],
    ['microphone-lines', 'A studio day when you ask for one, and a press office'],
    ['user-group', 'Label mates to record with'],
  ] as const;
  return (
    <>
      <SectionTitle title="What you get" />
      <ul class="card grid gap-2.5 text-[14px]">
        {gifts.map(([icon, line]) => (
          <li key={icon} class="flex gap-3">
            <Icon name={icon} class="mt-0.5 w-5 text-center text-violet-light" />
            {line}
          </li>
        ))}
      </ul>
    </>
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
          {lines.map(
            ([count, what]) =>
              count > 0 && (
                <li key={what}>
                  {count}x <span>{what}</span>
                </li>
              ),
          )}
          {extras.map((extra) => (
            <li key={extra}>{extra}</li>
          ))}
        </ul>
        {clause && (
          <div class="mt-3 border-line border-t pt-3">
            <p class="label text-violet-light">{clause}</p>
            <p class="small mt-1">{clauseNote}</p>
            {!KEPT_CLAUSES.includes(label.id) && <p class="small mt-1 text-ink-3">{INTENT}</p>}
          </div>
        )}
      </section>
      <SectionTitle
        title="What they tell everyone"
        aside={`${TIER_NAMES[label.tier]} • Tier ${label.tier}`}
      />
      <section class="card">
        <p class="font-[620] text-[14px]">“{LABEL_PERKS[label.id]}”</p>
        {!TRUE_PERKS.includes(label.id) && <p class="small mt-1.5 text-ink-3">{TALK}</p>}
      </section>
    </>
  );
}
