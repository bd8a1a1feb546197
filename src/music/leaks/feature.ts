/*
 * Registers the two screens about leaks, so that other code can reach them by name through open.
 * The decision modal is opened directly, while the content of the security menu is imported when
 * it is asked for.
 */
import type { NoProps } from '../../core/page';
import { state } from '../../core/state';
import { later } from '../../core/this-career';
import { vibrate } from '../../platform/vibrate';
import type { Feature } from '../../shell/features';
import { askModal, showModal } from '../../shell/overlays/modal';
import { whenFetched } from '../../shell/when-fetched';
import { leakWith } from '../catalog/leak-incidents';
import { LeakDecision } from './decision';

/**
 * Merges the names and parameters of these screens into the shared Screens interface.
 */
declare module '../../core/page' {
  interface Screens {
    /** The id of the leak. */
    showDecisionModal: { id: string };
    openSecurityMenu: NoProps;
  }
}

/** Leaks of unreleased music. */
export const leaks: Feature = {
  screens: {
    showDecisionModal: ({ id }) => showDecisionModal(id),
    openSecurityMenu: whenFetched(
      () => import('./vault-security'),
      ({ VaultSecurity }) => showModal('Vault Security', VaultSecurity),
    ),
  },
};

function showDecisionModal(id: string): void {
  const leak = leakWith(id);
  if (!leak) return;
  // Noted only after the leak was found, so an unknown id changes nothing.
  leak.lastAlertWeek = state.week;
  askModal(leak.kind === 'album' ? 'Album leaked' : 'Music leaked', LeakDecision, { id });
  // Two short vibrations, like a heartbeat.
  vibrate(30);
  // The first pulse lasts 30 ms, which leaves a pause before this longer one.
  later(170, () => vibrate(60));
}
