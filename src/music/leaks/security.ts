/*
 * Defines the levels of protection with their prices and carries out the purchase of one. The
 * chosen level is stored as a number in the state, where other code reads it.
 */
import { type Price, pay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';

export interface SecurityLevel {
  level: number;
  icon: string;
  label: string;
  detail: string;
  /**
   * The cash is required here, even for the free level, so that the menu can compare it with zero.
   */
  price: Price & { cash: number };
}

/**
 * The same sum is charged and named in the refusal: 2,000 reads "Need $2.0K".
 */
const once = (cash: number): SecurityLevel['price'] => ({
  cash,
  bookedAs: 'nowhere',
  tooPoor: ['Broke', `Need $${formatCompact(cash)}`],
});

/** Levels of protection for unreleased music. */
export const SECURITY_LEVELS: readonly SecurityLevel[] = [
  {
    level: 1,
    icon: 'key',
    label: 'Level 1: Basic Password',
    detail: 'Free. High risk of leaks.',
    price: once(0),
  },
  {
    level: 2,
    icon: 'cloud',
    label: 'Level 2: Cloud Encryption',
    detail: 'Reduces leak chance by 50%.',
    price: once(2_000),
  },
  {
    level: 3,
    icon: 'vault',
    label: 'Level 3: Air-Gapped Vault',
    detail: 'Physical drives only. 90% Leak protection.',
    price: once(20_000),
  },
];

/** The player can only buy a higher level than the current one. */
export function upgradeSecurity({ level, price }: SecurityLevel): void {
  // An equal or lower level stops here, before any payment.
  if (state.securityLevel >= level) {
    showToast('Active', 'You already have this level or better.', 'info');
    return;
  }
  // pay throws if the cash is short, so it must come before the level is raised.
  pay(price);
  state.securityLevel = level;
  closeModal();
  showToast('Upgraded', 'Security systems updated.', 'info');
  updateUI();
}
