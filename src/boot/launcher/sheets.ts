import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';

/** The sheets of the launcher. Only one can be open. */
export type LauncherSheet =
  | { kind: 'career'; slot: number; isDeleteArmed?: boolean }
  | { kind: 'tools' }
  | { kind: 'choose'; mode: 'backup' | 'restore' };

export const launcherSheet = live<LauncherSheet | null>(null);
liesInFront(() => launcherSheet.value && { level: LEVEL.launcher + 1, close: closeLauncherSheet });

/** Opens the menu of a career. Does nothing for an empty slot. */
export function openSlotMenu(slot: number): void {
  launcherSheet.set(isCareerRow(slotRegistry()[slot]) ? { kind: 'career', slot } : null);
}

export function openSaveTools(): void {
  launcherSheet.set({ kind: 'tools' });
}

export function closeLauncherSheet(): void {
  launcherSheet.set(null);
}

/** Lets the player choose a career to export, or a slot to restore into. */
export function chooseSlot(mode: 'backup' | 'restore'): void {
  if (mode === 'restore' || Object.values(slotRegistry()).some(isCareerRow)) {
    launcherSheet.set({ kind: 'choose', mode });
    return;
  }
  closeLauncherSheet();
  showToast('No Career Yet', 'Create a career before making a backup.', 'info');
}
