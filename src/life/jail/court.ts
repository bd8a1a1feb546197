import { pay } from '../../common/price';
import { uniform } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { Jail, Lawyer } from '../../core/record/life';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { type Court, LAWYERS } from './law.data';
import type { News } from './news';
import { NEWS, sentenceReduced } from './news.data';
import { walkFree } from './sentence';

/** What the inmate tells the judge. */
export type Plea = 'remorse' | 'lawyer' | 'bribe';

export const lawyerOf = ({ lawyer }: Jail): Lawyer => lawyer ?? LAWYERS[0];

export function hireLawyer(id: Lawyer['id']): void {
  const lawyer = LAWYERS.find((each) => each.id === id);
  if (!lawyer || lawyerOf(state.jail).id === id) return;
  const { name, cost } = lawyer;
  pay({
    cash: cost,
    bookedAs: 'Legal Fees',
    of: name,
    tooPoor: ['Broke', sentence`Need $${formatCompact(cost)} to retain this lawyer.`],
  });
  state.jail.lawyer = { ...lawyer };
  showToast('Retained', sentence`${name} is now representing you.`, 'info');
  updateUI();
}

/** The state of a court for this inmate. The courts are heard in order. */
export function stageOf({ level }: Court, { appealsLevel }: Jail): 'READY' | 'LOCKED' | 'CLEARED' {
  if (level === appealsLevel) return 'READY';
  return level > appealsLevel ? 'LOCKED' : 'CLEARED';
}

/** The game was closed during the hearing, whose fee is already paid. */
export const isWaiting = ({ id }: Court): boolean => state.jail.hearing === id;

/** Pays the fee and opens the hearing. The court keeps the fee, whatever it decides. */
export function fileAppeal(court: Court): void {
  if (isWaiting(court) || stageOf(court, state.jail) !== 'READY') return;
  pay({
    cash: court.cost,
    bookedAs: 'Legal Fees',
    of: court.name,
    tooPoor: ['Broke', sentence`Court fees are $${formatCompact(court.cost)}.`],
  });
  state.jail.hearing = court.id;
  updateUI();
}

/** The inmate leaves without a word. */
export function leaveHearing(): void {
  delete state.jail.hearing;
  updateUI();
}

const RICH = 10_000_000;

/** The chance of an appeal in percent. It may be below 0 or above 100. */
export function chanceInCourt({ baseChance }: Court, plea: Plea): number {
  const words = { remorse: 10, lawyer: 5, bribe: state.netWorth > RICH ? 30 : -40 }[plea];
  return baseChance + lawyerOf(state.jail).boost + words;
}

const SHARE_OFF: Partial<Record<Court['id'], number>> = { magistrate: 0.25, appeals: 0.5 };

/** The verdict. A pardon ends the sentence; everything else is told on a card. */
export function resolveAppeal(court: Court, plea: Plea): News | undefined {
  const { jail } = state;
  delete jail.hearing;
  if (uniform(0, 100) >= chanceInCourt(court, plea)) {
    updateUI();
    return NEWS.denied;
  }
  jail.appealsLevel += 1;
  if (court.id === 'supreme') {
    walkFree(NEWS.pardoned);
    return undefined;
  }
  const off = Math.floor(jail.sentence * (SHARE_OFF[court.id] ?? 0));
  jail.sentence = Math.max(1, jail.sentence - off);
  updateUI();
  return sentenceReduced(off);
}
