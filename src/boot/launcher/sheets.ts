import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';

/** What rises over the careers; one thing at a time. */
export type LauncherSheet =
  | { kind: 'career'; slot: number; isDeleteArmed?: boolean }
  | { kind: 'tools' }
  | { kind: 'choose'; mode: 'backup' | 'restore' };

export const launcherSheet = live<LauncherSheet | null>(null);
liesInFront(() => launcherSheet.value && { level: LEVEL.launcher + 1, close: closeLauncherSheet });

/** What can be done with one career. A slot without one has no menu. */
export function openSlotMenu(slot: number): void {
  launcherSheet.set(isCareerRow(slotRegistry()[slot]) ? { kind: 'career', slot } : null);
}

export function openSaveTools(): void {
  launcherSheet.set({ kind: 'tools' });
}

export function closeLauncherSheet(): void {
  launcherSheet.set(null);
}

/** Which career goes out, or which slot takes one in. Without a career there is nothing to take out. */
export function chooseSlot(mode: 'backup' | 'restore'): void {
  if (mode === 'restore' || Object.values(slotRegistry()).some(isCareerRow)) {
    launcherSheet.set({ kind: 'choose', mode });
    return;
  }
  closeLauncherSheet();
  showToast('No Career Yet', 'Create a career before making a backup.', 'info');
}
