/*
 * Turns open contract questions into cards with one or two buttons. contractMatters derives the
 * questions from state.management on each call, and matterCards pairs each card with its search
 * words. The buttons call the contract functions or open a page. No list of questions is stored,
 * so a card goes away once the state behind it changes.
 */
import type { ComponentChildren } from 'preact';
import { formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { confirmSheet } from '../../../shell/overlays/question';
import { Icon } from '../../../ui/icon';
import { answerRaise, dismiss, payOverdue } from '../contract';

/** A question about the contract that the player must answer. */
interface Matter {
  icon: string;
  /**
   * Also the key of the card in matterCards, so two matters shown together must not share a title.
   */
  title: string;
  badge: string;
  /**
   * Words for the search. They are returned beside the card and not printed on it.
   */
  terms: string;
  text: string;
  /**
   * The first answer becomes the highlighted button. The second may be left out, as for an overdue
   * salary, which can only be paid.
   */
  answers: readonly [yes: Answer, no?: Answer];
}

interface Answer {
  label: string;
  run: () => void;
}

/**
 * The order of the array is the order of the cards.
 */
function contractMatters(): Matter[] {
  // The default keeps the id for the contract page a string when no manager is set.
  const { needsContract, paused, raise, managerId = '' } = state.management;
  // A condition that isn't met leaves false in the list. If needsContract, paused and a raise all
  // apply, two cards remain: the approval and the salary review. The overdue card gives way to the
  // approval.
  const matters: (Matter | false)[] = [
    needsContract && {
      icon: 'file-signature',
      title: 'Contract needs approval',
      badge: 'ACTION NEEDED',
      terms: 'contract approval',
      text: 'Your previous agreement is paused. No new salary has been charged.',
      answers: [
        { label: 'Review monthly contract', run: () => open('manager-contract', { id: managerId }) },
        { label: 'Dismiss without charge', run: askToDismiss },
      ],
    },
    paused &&
      !needsContract && {
        icon: 'circle-pause',
        title: 'Salary overdue',
        badge: 'PAUSED',
        terms: 'salary overdue',
        text: 'Work is paused until the monthly salary is paid.',
        answers: [{ label: 'Pay monthly salary', run: payOverdue }],
      },
    raise !== null && {
      icon: 'arrow-trend-up',
      title: 'Salary review',
      badge: `WEEK ${raise.dueWeek}`,
      terms: 'salary review raise',
      text: `Requested salary: ${formatMoney(raise.amount)}/month. Accepting starts at the next renewal; declining lowers morale.`,
      answers: [
        { label: 'Accept raise', run: () => answerRaise(true) },
        { label: 'Decline raise', run: () => answerRaise(false) },
      ],
    },
  ];
  // Drops the false entries, which also narrows the type to Matter.
  return matters.filter((matter) => matter !== false);
}

/**
 * Passes dismiss on without calling it, so opening the question changes nothing yet.
 */
export const askToDismiss = (): void =>
  confirmSheet(
    'Stops all manager automation. Paid salary is non-refundable; no exit fee. Existing posts and submissions remain.',
    dismiss,
    { title: 'Dismiss manager?', yesLabel: 'Dismiss manager' },
  );

/** Cards for open questions about the contract, each with words for the search. */
export const matterCards = (): [terms: string, card: ComponentChildren][] =>
  contractMatters().map((matter) => [matter.terms, <MatterCard key={matter.title} matter={matter} />]);

function MatterCard({ matter: { icon, title, badge, text, answers } }: { matter: Matter }) {
  return (
    <section class="card border-violet/45 bg-violet-soft">
      <div class="flex items-center gap-3 large-text:flex-wrap">
        <span class="icon-tile bg-violet/25 text-violet-pale">
          <Icon name={icon} />
        </span>
        <h3 class="min-w-0 flex-1 font-[680] text-[17px]">{title}</h3>
        <span class="label text-violet-pale large-text:basis-full">{badge}</span>
      </div>
      <p class="mt-2.5 text-[14px] text-ink-2">{text}</p>
      <Answers answers={answers} />
    </section>
  );
}

/**
 * With a single answer, its button fills the whole row, because both buttons grow to share the
 * width.
 */
export function Answers({ answers: [yes, no] }: { answers: Matter['answers'] }) {
  const look =
    'min-h-11 flex-1 rounded-full px-3 py-2 text-[14px] font-[680] leading-tight active:opacity-70';
  return (
    <div class="mt-3.5 flex gap-2 large-text:flex-wrap">
      <button type="button" class={`${look} bg-violet-deep text-white`} onClick={yes.run}>
        {yes.label}
      </button>
      {no && (
        <button type="button" class={`${look} bg-riser`} onClick={no.run}>
          {no.label}
        </button>
      )}
    </div>
  );
}
