/*
 * Lays out the negotiation over the offer in tempDeal, which is the single place where the current
 * terms are kept. Concessions and Money report a changed offer, the table writes it to tempDeal,
 * and useLive brings the new value back to each part of the page. Without an offer or a label that
 * matches it, a notice appears instead. From here the player goes on to the contract or asks the
 * manager.
 */
import { counted } from '../../../common/counted';
import { open } from '../../../core/page';
import { type RecordLabel, TIER_NAMES } from '../../../data/labels.data';
import { inSense } from '../../../i18n/in-language';
import { drawn, sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { LABEL_PERKS } from '../label-perks.data';
import { MOODS, moodAt } from '../negotiate';
import { isTheirGenre, labelWith, type Offer, tempDeal } from '../offer';
import { Concessions, Money } from './deal-terms';
import { Executive } from './executive';

/** The negotiation. The representative's mood follows each change of the terms. */
export function NegotiationTable() {
  // Has to stay above the early return, because hooks must run in the same order on each render.
  const offer = useLive(tempDeal);
  // The offer holds only the id of its label. The optional access lets this line run without an
  // offer, and the next line then deals with both missing values at once.
  const label = labelWith(offer?.labelId);
  if (!offer || !label) return <NobodyHere />;
  // Replaces the offer as a whole. Both editing parts share this function, so a change in one is
  // the starting point for the next change in the other.
  const change = (next: Offer) => tempDeal.set(next);
  // The manager gets the offer as it stands at the moment of the tap, together with its label.
  const askManager = () => open('cvtManagerReviewLabelDeal', { offer, label, returnToPaper: false });
  return (
    <Page title={drawn`${label.name} — Offer`}>
      <Head label={label} />
      <Deliverables offer={offer} />
      <SectionTitle title="Deal Terms" />
      <Concessions offer={offer} onChange={change} />
      <Money offer={offer} onChange={change} />
      <Mood offer={offer} label={label} />
      <div class="mt-2 grid grid-cols-2 gap-2 large-text:grid-cols-1">
        <Owed offer={offer} />
        <section class="card">
          <h2 class="label">Recoupment</h2>
          <p class="mt-2 font-[620] text-[14px]">From royalties</p>
        </section>
      </div>
      <div class="mt-4 grid gap-2">
        <MainButton onClick={() => open('renderContractPaper')}>Review Contract</MainButton>
        <PlainButton icon="user-tie" onClick={askManager}>
          Send to Manager
        </PlainButton>
      </div>
    </Page>
  );
}

/**
 * Also reached when an offer exists but its label can't be found, since the page needs both.
 */
const NobodyHere = () => (
  <Page title="Label negotiation">
    <EmptyState icon="handshake" title="No offer is on the table.">
      You'll find the labels that want to sign you in Label HQ.
    </EmptyState>
  </Page>
);

/**
 * The common look of the two notes in Head; each adds its own colour.
 */
const NOTE = 'mt-2.5 flex items-baseline gap-2 font-[580] text-[13px] leading-[1.3]';

/**
 * Introduces the label before the terms. The notes on genre and on unfavorable deals are
 * independent of each other, so both, one or neither can appear.
 */
const Head = ({ label }: { label: RecordLabel }) => (
  <section class="card">
    <p class="label">
      {TIER_NAMES[label.tier]} • Tier {label.tier}
    </p>
    <p class="mt-1.5 font-[680] text-[15px]">{LABEL_PERKS[label.id]}</p>
    {!isTheirGenre(label) && (
      <p class={`${NOTE} text-verdict-modest`}>
        <Icon name="circle-info" />
        Your genre is not their specialty — smaller advance offered.
      </p>
    )}
    {label.predatory && (
      <p class={`${NOTE} text-down`}>
        <Icon name="triangle-exclamation" />
        Warning: This label is known for unfavorable long-term deals. Read the fine print.
      </p>
    )}
  </section>
);

/**
 * Shows how the representative takes the current terms. The area is announced politely to screen
 * readers, because it changes while the player is busy with the controls elsewhere.
 */
function Mood({ offer, label }: { offer: Offer; label: RecordLabel }) {
  // The pose is the place of this very object in MOODS. indexOf compares by identity, so moodAt
  // must return an entry of the list itself; an equal copy would give -1.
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

/**
 * Lists the works in full, with the extras after them and a special clause below if the offer has
 * one. The extras serve as their own keys, so they need to differ from each other.
 */
function Deliverables({ offer }: { offer: Offer }) {
  const { singles, albums, eps, videos, extras, clause, clauseNote } = offer;
  // A count of 0 stays in this list and reads "0x". For exactly 1 the name is passed through
  // inSense with the note "just one", so that it can differ from the plural.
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
          {lines.map(([count, what]) => (
            <li key={what}>
              {count}x <span>{count === 1 ? inSense(what, 'just one') : what}</span>
            </li>
          ))}
          {extras.map((extra) => (
            <li key={extra}>{extra}</li>
          ))}
        </ul>
        {clause && (
          <div class="mt-3 border-line border-t pt-3">
            <p class="label text-violet-light">{clause}</p>
            <p class="small mt-1">{clauseNote}</p>
          </div>
        )}
      </section>
    </>
  );
}

/** The same counts in short. */
function Owed({ offer: { albums, singles, eps, videos } }: { offer: Offer }) {
  // The number is kept beside the finished text because the list below still has to test it: with
  // 2 albums and 0 EPs the albums get a line and the EPs none. Extras and the special clause are
  // not repeated here.
  const works = [
    [albums, counted(albums, 'Album')],
    [singles, counted(singles, 'Single')],
    [eps, counted(eps, 'EP')],
    [videos, counted(videos, 'Video')],
  ] as const;
  return (
    <section class="card">
      <h2 class="label">What You Owe</h2>
      <ul class="mt-2 font-[620] text-[14px]">
        {works.map(([count, shown]) => count > 0 && <li key={shown}>{shown}</li>)}
      </ul>
    </section>
  );
}
