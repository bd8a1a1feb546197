import { open } from '../../../core/page';
import { KEPT_CLAUSES } from '../../../data/contract-clauses.data';
import { LABEL_PERKS, TRUE_PERKS } from '../../../data/label-perks.data';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { drawn, sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { MOODS, moodAt } from '../negotiate';
import { isTheirGenre, labelWith, type Offer, tempDeal } from '../offer';
import { Concessions } from './concessions';
import { Executive } from './executive';
import { Money } from './money';
import { INTENT, Line, ofTours, TALK } from './pieces';
import css from './table.module.css';

/** The negotiation. The representative's mood follows each change of the terms. */
export function NegotiationTable() {
  const offer = useLive(tempDeal);
  const label = labelWith(offer?.labelId);
  if (!offer || !label) return <NobodyHere />;
  const change = (next: Offer) => tempDeal.set(next);
  const askManager = () => open('cvtManagerReviewLabelDeal', { offer, label, returnToPaper: false });
  return (
    <div class="relative flex h-full flex-col bg-night">
      <ScreenHeader title={drawn`${label.name} — Offer`} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class={`custom-scroll px-edge -outline-offset-2 ${css.terms}`}>
        <Warnings label={label} />
        <Money offer={offer} onChange={change} />
        <Mood offer={offer} label={label} />
        <SectionTitle title="Deal Terms" aside="for more money" />
        <Concessions offer={offer} onChange={change} />
        <Below>
          <section class="card mt-2">
            <Line name="Tours">{ofTours()}</Line>
          </section>
          <Deliverables offer={offer} label={label} />
        </Below>
      </div>
      <div class={css.dock}>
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

function Mood({ offer, label }: { offer: Offer; label: RecordLabel }) {
  const mood = moodAt(offer.moodScore);
  return (
    <section class="card mt-2 flex items-center gap-4">
      <Executive name={label.execName} posture={MOODS.indexOf(mood)} />
      <div class="min-w-0" aria-live="polite">
        <p class="small">{sentence`${label.execName} is`}</p>
        <p id="deal-mood" class="title" style={{ color: mood.colour }}>
          {mood.name}
        </p>
      </div>
    </section>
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
