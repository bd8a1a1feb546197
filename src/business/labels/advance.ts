import { receive } from '../../common/price';
import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open, showToast, updateUI } from '../../core/page';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { changeScore, scoreOf } from './standing';

/** The highest advance at full trust, by the size of the label. */
const ADVANCES = [0, 2_000, 8_000, 25_000, 75_000, 200_000];
const LEAST_TRUST = 40;
const LEAST_ADVANCE = 1_000;

/** The part of all advances that isn't paid back yet. */
export const unrecoupedAdvance = (): number =>
  Math.max(0, orZero(state.label.cashAdvance) - orZero(state.label.recouped));

/** How much of all advances is paid back, in whole percent. */
export function percentRecouped(): number {
  const advance = orZero(state.label.cashAdvance);
  return advance > 0 ? Math.min(100, Math.floor((orZero(state.label.recouped) / advance) * 100)) : 100;
}

/** The advance that the label would pay now. Refuses if there is none. */
export function furtherAdvance(): number {
  const { label, buzz } = state;
  const trust = scoreOf(label, 'trust');
  if (trust < LEAST_TRUST) throw new Refusal('Denied', 'Label trust is too low to request cash.');
  const advance = Math.floor(((ADVANCES[label.tier] ?? 0) * trust * (1 + orZero(buzz) / 100_000)) / 100);
  if (advance < LEAST_ADVANCE) {
    throw new Refusal('Denied', 'Your streams do not justify an advance right now.');
  }
  return advance;
}

/** Pays the advance. Until it is paid back, the label keeps the royalties. */
export function acceptLabelAdvance(): void {
  const { label } = state;
  if (!label.signed) return;
  const advance = furtherAdvance();
  refuseUnread();
  receive({ cash: advance, bookedAs: 'exchange' });
  label.cashAdvance += advance;
  label.recouped ??= 0;
  changeScore('trust', -28);
  changeScore('relationship', -20);
  showToast('Advance Deposited', `+$${formatCompact(advance)} received. Added to recoupment debt.`);
  updateUI();
  open('openLabelHub');
}
