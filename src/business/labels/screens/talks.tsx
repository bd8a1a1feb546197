/*
 * Holds the cards that end or renew a deal: ContractSigned after an agreement, Rejection when the
 * label walks out, and RenewalMeeting when the contract is up. All three open with Meeting, which
 * sets an outcome badge beside the executive. Most buttons go through answering, which closes the
 * current card before acting, so a card opened by the action isn't closed straight away. The cards
 * only display what they are given; changes to the contract are left to renewContract and
 * leaveAfterContract.
 */
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { RenewalOffer } from '../../../core/record/business';
import { state } from '../../../core/state';
import type { RecordLabel } from '../../../data/labels.data';
import { inSense } from '../../../i18n/in-language';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { labelWith, type Offer } from '../offer';
import { leaveAfterContract, renewContract, risesAsUsual } from '../renewal';
import { executiveName, scoreOf } from '../standing';
import { Executive } from './executive';
import { answering, Line } from './pieces';
import css from './talks.module.css';

/**
 * What Meeting needs to draw the badge and the person next to it.
 */
interface MeetingProps {
  /** What has come of the talk. */
  icon: string;
  /**
   * Reaches the stylesheet as the custom property --badge, so any CSS colour will do, including a
   * var().
   */
  colour: string;
  executive: string;
  /**
   * Passed to Executive as a number. The cards here use 0 for a signed contract and for improved
   * or premium renewals, 1 for a standard renewal and 4 for a rejection.
   */
  posture: number;
}

/** The outcome of a talk, and the person from the label. */
const Meeting = ({ icon, colour, executive, posture }: MeetingProps) => (
  <div class="flex items-center justify-center gap-4">
    <span class={css.badge} style={{ '--badge': colour }}>
      <Icon name={icon} />
    </span>
    <Executive name={executive} posture={posture} />
  </div>
);

/**
 * Takes its terms from the offer, not from the state. If labelWith finds no label for the id, the
 * executive's name is an empty string and the card still renders.
 */
export function ContractSigned({ offer }: { offer: Offer }) {
  const { name, advance, royalty, dealType, ownsMasters, albums } = offer;
  return (
    <div class="text-center">
      <Meeting
        icon="handshake"
        colour="var(--color-up)"
        executive={labelWith(offer.labelId)?.execName ?? ''}
        posture={0}
      />
      <p class="title mt-3 text-ink">Welcome to {name}</p>
      <p class="mt-1.5 text-[14px]">
        Your contract is active. The advance has been deposited. The label expects results.
      </p>
      <section class={css.advance}>
        <p class="label text-up">Advance Received</p>
        <p class="figure mt-1.5 text-[34px] text-up">+{formatMoney(advance)}</p>
      </section>
      <section class="mt-2 grid gap-2 rounded-tile bg-riser p-3.5 text-start text-ink">
        <h3 class="label">Your Deal At A Glance</h3>
        <Line name="Royalty rate">{royalty}%</Line>
        <Line name="Deal type">{dealType}</Line>
        <Line name="Masters" tone={ownsMasters ? 'up' : 'down'}>
          {ownsMasters ? inSense('You own', 'masters') : 'Label owns'}
        </Line>
        <Line name="Albums owed">{albums}</Line>
      </section>
      <div class="mt-4">
        <MainButton onClick={answering(() => open('openLabelHub'))}>View Label Dashboard</MainButton>
      </div>
    </div>
  );
}

/**
 * Each tip is also its own key in the list, so no two may have the same text.
 */
const TIPS = [
  'Lower your advance demand or accept a lower royalty rate.',
  'The further you push beyond the base offer, the higher the chance of a walkout.',
  'Surrender more concessions — masters or creative control — to sweeten the deal.',
];

/** The label has ended the negotiation. */
export function Rejection({ label }: { label: RecordLabel }) {
  // "Try Again" closes this card and then opens the negotiation with the same label's id. "Close"
  // has nothing to do afterwards, so it calls closeModal directly.
  return (
    <div>
      <Meeting icon="handshake-slash" colour="var(--color-down)" executive={label.execName} posture={4} />
      <p class="title mt-3 text-center text-ink">Terms Too Aggressive</p>
      <p class="label mt-1 text-center">From {label.execName}</p>
      <blockquote class={css.quote}>
        “The advance and the royalty you ask for don't add up for us. We're running a business. Come back with
        realistic expectations.”
      </blockquote>
      <h3 class="label mt-4">What You Can Do</h3>
      <ul class="mt-2 grid gap-2 text-[14px]">
        {TIPS.map((tip) => (
          <li key={tip} class="flex gap-2.5">
            <i class="mt-1.5 size-1.5 shrink-0 rounded-full bg-down" />
            {tip}
          </li>
        ))}
      </ul>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answering(() => open('negotiateDeal', { labelId: label.id }))}>
          Try Again
        </MainButton>
        <PlainButton onClick={closeModal}>Close</PlainButton>
      </div>
    </div>
  );
}

/**
 * Wording for each type of offer. The speeches are functions because two of them mention the
 * label's name; the improved one ignores the argument but is called in the same way.
 */
const SPEECHES = {
  standard: {
    headline: 'Standard renewal offer.',
    speech: (label: string) =>
      `You gave us what we agreed on, and we're happy. ${label} is offering you another cycle on the same terms: same royalty, same structure.`,
    accept: 'Accept Standard Renewal',
    colour: 'var(--color-gold)',
  },
  improved: {
    headline: 'Improved renewal offer.',
    // The 5% here and the 10% in the premium speech are fixed text, not taken from the offer.
    // RenewalMeeting therefore uses them only when risesAsUsual confirms the offer.
    speech: () =>
      "I'm impressed, and I'm not the only one here. Your royalty rate goes up by 5%, and this time the advance is higher.",
    accept: 'Accept Improved Terms',
    colour: 'var(--color-violet-light)',
  },
  premium: {
    headline: 'Premium renewal — label wants you.',
    speech: (label: string) =>
      `You're a cornerstone of ${label}. We'll go up by 10% on the royalty, the advance is larger, and you stay a priority for the whole next cycle.`,
    accept: 'Accept Premium Renewal',
    colour: 'var(--color-up)',
  },
} as const;

/**
 * Replacements for an offer whose royalty doesn't rise by the usual amount. There is no standard
 * entry, since that speech promises the same royalty and mentions no figure.
 */
const WITHOUT_FIGURES = {
  improved: () => "I'm impressed, and I'm not the only one here. This time the advance is higher.",
  premium: (label: string) =>
    `You're a cornerstone of ${label}. The advance is larger, and you stay a priority for the whole next cycle.`,
};

/**
 * The score lines come from the current label, the terms from the offer. Trust is rounded to one
 * decimal and turned back into a number, which drops a trailing zero: 71.26 reads 71.3 and 72
 * stays 72.
 */
export function RenewalMeeting({ offer }: { offer: RenewalOffer }) {
  const { label } = state;
  // An undefined newAdvance hides the whole block of new terms, including the royalty. An advance
  // of 0 would still be shown, because the test is for undefined.
  const { offerType, newRoyalty, newAdvance } = offer;
  const { headline, speech, accept, colour } = SPEECHES[offerType];
  // The standard type is tested first, which also tells TypeScript that only improved or premium
  // can reach WITHOUT_FIGURES. An improved offer with the usual rise keeps its "5%" speech;
  // without that rise, the player hears only about the higher advance.
  const says = offerType === 'standard' || risesAsUsual(offer) ? speech : WITHOUT_FIGURES[offerType];
  return (
    <div>
      <Meeting
        icon="handshake"
        colour={colour}
        executive={executiveName()}
        posture={offerType === 'standard' ? 1 : 0}
      />
      <p class="title mt-3 text-center" style={{ color: colour }}>
        {headline}
      </p>
      <p class="label mt-1 text-center">{executiveName()}</p>
      <blockquote class={css.quote} style={{ '--quote': colour }}>
        “{says(label.name)}”
      </blockquote>
      <section class="mt-4 grid gap-2 rounded-tile bg-riser p-3.5 text-ink">
        <Line name="Your relationship score">{scoreOf(label, 'relationship')}/100</Line>
        <Line name="Label trust">{Number(scoreOf(label, 'trust').toFixed(1))}/100</Line>
        <Line name="Revenue generated (lifetime)">{formatMoney(label.revenueGenerated ?? 0)}</Line>
      </section>
      {newAdvance !== undefined && (
        <section class={`grid gap-2 text-ink ${css.advance}`}>
          <Line name="New royalty rate" tone="up">
            {newRoyalty}%
          </Line>
          <Line name="New signing advance" tone="up">
            {formatMoney(newAdvance)}
          </Line>
        </section>
      )}
      <p class="small mt-3">They only ask once. If you don't answer, there's no renewal this cycle.</p>
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton onClick={answering(renewContract)}>{accept}</MainButton>
        <PlainButton onClick={answering(leaveAfterContract)}>Decline and Go Independent</PlainButton>
      </div>
    </div>
  );
}
