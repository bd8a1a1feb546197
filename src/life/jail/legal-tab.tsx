/*
 * Lets the inmate choose a lawyer and take the sentence through the courts. A court's card files
 * the appeal and opens the hearing; a plea closes it, plays a transition and only then asks for
 * the verdict. Fees, odds and changes to the record are left to `court.ts`, and
 * `state.jail.hearing` links the steps: it is set on filing and removed by leaving or by the
 * verdict.
 */
import { formatCompact, formatMoney } from '../../core/format';
import type { Jail } from '../../core/record/life';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { closeModal, offerModal } from '../../shell/overlays/modal';
import { tellInside } from '../../shell/overlays/tell-for-sure';
import { Icon } from '../../ui/icon';
import {
  fileAppeal,
  hireLawyer,
  isWaiting,
  lawyerOf,
  leaveHearing,
  type Plea,
  resolveAppeal,
  stageOf,
} from './court';
import css from './jail.module.css';
import { COURTS, type Court, LAWYERS } from './law.data';
import { showJailTransition } from './serving';

export function LegalTab({ jail }: { jail: Jail }) {
  // Somebody is always retained: without a hired lawyer this is the first of LAWYERS, the free
  // public defender.
  const { id: retained, name } = lawyerOf(jail);
  return (
    <>
      <h2 class="title text-[18px]">Legal Representation</h2>
      <p class="small">{sentence`Current: ${name}`}</p>
      {LAWYERS.map((lawyer) => (
        <button
          key={lawyer.id}
          type="button"
          aria-pressed={lawyer.id === retained}
          class={`${css.row} ${lawyer.id === retained ? css.chosen : ''}`}
          onClick={() => hireLawyer(lawyer.id)}
        >
          <span class="min-w-0 flex-1">
            <b class="block text-[16px]">{lawyer.name}</b>
            <span class="small">{lawyer.desc}</span>
          </span>
          <b class="shrink-0">{lawyer.cost > 0 ? formatMoney(lawyer.cost) : 'FREE'}</b>
        </button>
      ))}
      <h2 class="title mt-4 text-[18px]">Appeals Process</h2>
      <p class="small">
        You must progress through the courts sequentially. Better lawyers increase your win odds.
      </p>
      {COURTS.map((court) => (
        <CourtCard key={court.id} court={court} jail={jail} />
      ))}
    </>
  );
}

/**
 * A court with an open hearing stays READY, because only a won appeal raises the level. So the
 * card with the waiting judge can still be pressed, and leads back into the hearing.
 */
function CourtCard({ court, jail }: { court: Court; jail: Jail }) {
  const stage = stageOf(court, jail);
  const isReady = stage === 'READY';
  return (
    <button
      type="button"
      disabled={!isReady}
      class={`${css.row} ${isReady ? '' : 'out-of-reach grayscale'}`}
      onClick={() => goToCourt(court)}
    >
      <span class="min-w-0 flex-1">
        <b class="block text-[16px]">{court.name}</b>
        <span class="small block">{court.desc}</span>
        <span class="small mt-1.5 flex flex-wrap gap-x-3">
          <span>Court Fees: ${formatCompact(court.cost)}</span>
          <span>Base Odds: {court.baseChance}%</span>
        </span>
        {isWaiting(court) && (
          <span class="small mt-1 block text-gold">The judge is waiting for you. The fee is paid.</span>
        )}
      </span>
      <b class={`${css.badge} ${isReady ? 'text-up' : ''}`}>
        {stage === 'LOCKED' && <Icon name="lock" />} {stage}
      </b>
    </button>
  );
}

function goToCourt(court: Court): void {
  // Comes before the modal, so a filing that throws opens no hearing. If the judge is already
  // waiting it returns without a fee, and the hearing is simply shown again.
  fileAppeal(court);
  // Leaving gives up the paid hearing: with the mark gone, the next visit costs the full fee
  // again.
  const leave = () => {
    leaveHearing();
    closeModal();
  };
  offerModal(`${court.name} Hearing`, Hearing, { court }, leave);
}

/**
 * Only the lawyer's plea uses the name passed to `words`. The tags are just text; the effect of a
 * plea is set in `chanceInCourt`.
 */
const PLEAS: readonly (readonly [plea: Plea, words: (lawyer: string) => string, tag: string])[] = [
  ['remorse', () => `"I've changed, Your Honor. I regret my actions."`, 'Safe & Respectful'],
  ['lawyer', (lawyer) => `Say nothing. Let your ${lawyer} speak.`, 'Relies on Lawyer Skill'],
  ['bribe', () => '"Check my bank account. Do you know who I am?"', 'High Risk / High Reward'],
];

function Hearing({ court }: { court: Court }) {
  const { name } = lawyerOf(state.jail);
  // Closes the modal without `leaveHearing`, so the hearing stays on record during the transition,
  // until `resolveAppeal` removes it. A pardon returns no verdict here, because `walkFree` has
  // already been given its news.
  const plead = (plea: Plea) => {
    closeModal();
    showJailTransition('Awaiting Verdict...', () => {
      const verdict = resolveAppeal(court, plea);
      if (verdict) tellInside('tellFate', verdict);
    });
  };
  return (
    <>
      <p>The Judge looks down at you:</p>
      <p class="title my-4 text-balance text-[19px] text-ink">"Why should this court grant your appeal?"</p>
      <div class="rests-first flex flex-col gap-2">
        {PLEAS.map(([plea, words, tag]) => (
          <button key={plea} type="button" class={css.row} onClick={() => plead(plea)}>
            <span class="min-w-0 flex-1">
              <b class="block text-[15px] text-ink">{words(name)}</b>
              <span class="small">{tag}</span>
            </span>
          </button>
        ))}
      </div>
    </>
  );
}
