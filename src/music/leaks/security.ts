import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { closeModal } from '../../shell/overlays/modal';

export interface SecurityLevel {
  level: number;
  icon: string;
  label: string;
  detail: string;
  price: number;
}

/** What stands between unreleased music and everybody who would like to hear it. */
export const SECURITY_LEVELS: readonly SecurityLevel[] = [
  {
    level: 1,
    icon: 'key',
    label: 'Level 1: Basic Password',
    detail: 'Free. High risk of leaks.',
    price: 0,
  },
  {
    level: 2,
    icon: 'cloud',
    label: 'Level 2: Cloud Encryption',
    detail: 'Reduces leak chance by 50%.',
    price: 2_000,
  },
  {
    level: 3,
    icon: 'vault',
    label: 'Level 3: Air-Gapped Vault',
    detail: 'Physical drives only. 90% Leak protection.',
    price: 20_000,
  },
];

/** Protection only ever gets better. */
export function upgradeSecurity(level: number, cost: number): void {
  if (state.securityLevel >= level) {
    showToast('Active', 'You already have this level or better.', 'info');
    return;
  }
  if (state.cash < cost) throw new Refusal('Broke', `Need $${formatCompact(cost)}`);
  state.cash -= cost;
  state.securityLevel = level;
  closeModal();
  showToast('Upgraded', 'Security systems updated.', 'info');
  updateUI();
}
