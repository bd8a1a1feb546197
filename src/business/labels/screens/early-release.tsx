/*
 * Draws the page on which a signed player reads what ending the contract costs and then signs for
 * it. Without a signed label an empty state takes its place, so the clauses and the fee are worked
 * out just for a running contract. Both parts ask terminationFee for their amounts and read the
 * shared state themselves, with no props passed between them. The one handler here that acts on
 * the contract is signTerminationContract, and its button stays disabled while cash is below the
 * total.
 */
import { formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { TIER_NAMES } from '../../../data/labels.data';
import { sentence } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { collaborationsAhead, FALLOUT, signTerminationContract, terminationFee } from '../legal';
import { songsOfLabel } from '../masters';
import { Line } from './pieces';
import css from './release.module.css';

/** Lets the player leave the contract early, and lists the costs. */
export function EarlyRelease() {
  // The tier and the week are read anew on each render. A tier without an entry in TIER_NAMES is
  // shown as "Major", so the line under the heading doesn't break on an unknown number.
  const { label, week } = state;
  return (
    <Page title="Contract Termination">
      {label.signed ? (
        <>
          <h2 class="figure text-[34px]">Early Release Agreement</h2>
          <p class="small mt-2">
            <bdi>{label.name}</bdi> · {TIER_NAMES[label.tier] ?? 'Major'} Label · Week {week}
          </p>
          <section class={css.warning}>
            <Icon name="triangle-exclamation" />
            <p>
              <b>This action is irreversible</b>
              <br />
              Leaving before all obligations are fulfilled is a material breach. All terms below are legally
              binding upon payment.
            </p>
          </section>
          <Clauses />
          <Fee />
        </>
      ) : (
        <EmptyState icon="file-signature" title="There's no contract to end." />
      )}
    </Page>
  );
}

/**
 * Explains the costs clause by clause. The first three clauses carry an amount from
 * terminationFee, the last two describe losses that aren't paid in cash.
 */
function Clauses() {
  // The default covers a label on which recouped was not set yet, so §3 can still print a sum. It
  // stands in for undefined but not for null.
  const { albumsLeft, tier, cashAdvance, recouped = 0 } = state.label;
  const { albums, base, unrecouped } = terminationFee();
  // Just the titles are needed here. An empty list hides the bold warning in §4, because a
  // sentence that ends in no titles would make no sense.
  const recalled = collaborationsAhead().map(({ title }) => title);
  // FALLOUT holds the part that is kept, while the text names the part that goes. A kept part of
  // 0.7 gives 100 * (1 - 0.7), about 30, and shows as "30%". Rounding also removes the tiny
  // remainder that such a subtraction leaves in floating point.
  const lost = (part: number) => `${Math.round(100 * (1 - part))}%`;
  return (
    <>
      <SectionTitle title="§ Contract Clauses" />
      <section class="card py-1">
        <Clause title="§1 — Undelivered Albums" amount={albums}>
          {albumsLeft} album(s) still owed to label
        </Clause>
        <Clause title="§2 — Breach of Exclusivity" amount={base}>
          Base early exit fee (Tier {tier || 1})
        </Clause>
        <Clause title="§3 — Unrecouped Advance" amount={unrecouped}>
          {formatMoney(cashAdvance)} given · {formatMoney(recouped)} recouped
        </Clause>
        <Clause title="§4 — Masters & Royalties">
          {onMasters()}
          {recalled.length > 0 && (
            <b class="mt-1 block text-down">
              {sentence`This deletes your unreleased music with label mates: ${recalled.join(', ')}.`}
            </b>
          )}
        </Clause>
        <Clause title="§5 — Reputation & Public Fallout">
          A public statement will be issued. Industry buzz will decrease significantly. Other labels may be
          reluctant to sign you for a period of time.{' '}
          <b class="text-down">
            −{lost(FALLOUT.fans)} fans, −{lost(FALLOUT.buzz)} buzz.
          </b>
        </Clause>
      </section>
    </>
  );
}

/**
 * Picks the text of §4. A player who owns the masters gets the first sentence, and the label's
 * songs aren't counted at all in that case.
 */
function onMasters(): string {
  if (state.label.ownsMasters) {
    return 'You retain your masters. However all label-funded promotional rights are revoked immediately upon termination.';
  }
  // The count only decides the wording. With 4 songs the sentence says "all 4 song(s)"; with none
  // it leaves the number out, so the player doesn't read "all 0 song(s)".
  const songs = songsOfLabel().length;
  return songs > 0
    ? `The label permanently retains the masters to all ${songs} song(s) with label mates released under the contract. You receive zero future royalties on them.`
    : 'The label permanently retains the masters to all songs with label mates released under the contract. You receive zero future royalties on them.';
}

interface ClauseProps {
  title: string;
  /**
   * Left out for clauses without a price. The check is against undefined and not for a truthy
   * value, so an amount of 0 is still printed, which tells the player that this clause costs
   * nothing.
   */
  amount?: number;
  children: preact.ComponentChildren;
}

/**
 * One row of the contract: the title with its amount at the far end, and the explanation below. It
 * does no sums itself, so each caller passes a finished amount.
 */
const Clause = ({ title, amount, children }: ClauseProps) => (
  <div class={css.clause}>
    <p class="flex items-baseline justify-between gap-3">
      <b class="font-[660]">{title}</b>
      {amount !== undefined && <b class="shrink-0 text-down">{formatMoney(amount)}</b>}
    </p>
    <p class="small mt-1">{children}</p>
  </div>
);

/**
 * Pairs of icon and text, listed when the player can't afford to leave. The const assertion keeps
 * the icon names as literal types instead of plain strings. Fee uses the icon as the key of its
 * row, so no two entries may share one.
 */
const IF_YOU_STAY = [
  [
    'gavel',
    'The label enforces the contract. You stay signed, and failure to deliver leads to legal action.',
  ],
  ['lock', 'Royalty payments stay frozen: all earnings go to recoupment until the advance is paid off.'],
  ['microphone-slash', 'A&R will look more closely at every track you submit.'],
] as const;

/**
 * Adds up the costs, compares them with the player's cash and offers the signature. The sign of
 * the shortfall drives the tone of the cash line, the warning, the list of consequences and the
 * button, so these can't contradict each other.
 */
function Fee() {
  const { cash, label, name } = state;
  // The total comes from terminationFee and is not added up here, because it can be more than its
  // three parts. With parts of 100, 50 and 20 and a total of 250, the sum is 170, so the small
  // note that explains the difference appears. With a total of 170 it stays away.
  const { albums, base, unrecouped, total } = terminationFee();
  // Above 0 means the player can't pay. A total of 50,000 with 30,000 in cash is 20,000 short and
  // blocks the signature; exactly 50,000 in cash gives 0, which is enough to sign.
  const short = total - cash;
  return (
    <>
      <SectionTitle title="§ Fee Summary" />
      <section class="card grid gap-2">
        <Line name="Base breach fee">{formatMoney(base)}</Line>
        <Line name="Undelivered albums">{formatMoney(albums)}</Line>
        <Line name="Unrecouped advance">{formatMoney(unrecouped)}</Line>
        <p class="mt-1 flex items-baseline justify-between gap-3 border-line border-t pt-3">
          <b class="title text-[17px]">Total Due</b>
          <b class="figure text-[24px] text-down">{formatMoney(total)}</b>
        </p>
        {total > base + albums + unrecouped && (
          <p class="small text-ink-3">The base fee plus one and a half times the advance, repaid or not.</p>
        )}
        <Line name="Your current cash" tone={short > 0 ? 'down' : 'up'}>
          {formatMoney(cash)}
        </Line>
        {short > 0 && (
          <p class="small text-down">
            You are {formatMoney(short)} short. You cannot pay the termination fee.
          </p>
        )}
      </section>
      {short > 0 && (
        <>
          <SectionTitle title="§ If You Stay (Consequences)" />
          <ul class="card grid gap-3">
            {IF_YOU_STAY.map(([icon, line]) => (
              <li key={icon} class="small flex gap-3">
                <Icon name={icon} class="w-5 shrink-0 text-center text-[14px] text-verdict-modest" />
                {line}
              </li>
            ))}
          </ul>
        </>
      )}
      <section class={css.agreement}>
        <p>
          {sentence`I, ${<bdi>{name}</bdi>}, acknowledge all clauses of this Early Release Agreement and agree to pay the total fee immediately and irrevocably to ${<bdi>{label.name}</bdi>}.`}
        </p>
        <button
          type="button"
          id="termination-sig-line"
          disabled={short > 0}
          class={css.line}
          onClick={signTerminationContract}
        >
          {short > 0 ? 'Insufficient Funds — Cannot Sign' : `Tap to Sign & Pay ${formatMoney(total)}`}
        </button>
        {short <= 0 && <small>This cannot be undone</small>}
      </section>
      <div class="mt-4">
        <PlainButton onClick={goBack}>← Go Back</PlainButton>
      </div>
    </>
  );
}
