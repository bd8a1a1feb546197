import { adoptAppState } from '../core/saving/app-state';
import { mirrorMeta, registryRow, slotRegistry, updateRegistry } from '../core/saving/slot-registry';
import { persistence } from '../platform/store/store';

/**
 * Reads what belongs to the device: the app state and the slot registry. Careers that the store holds come back
 * into the registry even when it has lost their rows.
 */
export async function loadAppStateFromNative(): Promise<void> {
  adoptAppState(await persistence.load('cvt_global_app_state'));
  mirrorMeta(await persistence.load('corvanta_slots_meta'));

  const summaries = Object.entries((await persistence.listSlots()) ?? {});
  if (summaries.length === 0) return;
  await updateRegistry((rows) => {
    for (const [slot, summary] of summaries) {
      const known = slotRegistry()[slot];
      const { avatar, updated } = summary;
      rows[slot] = registryRow(Number(slot), summary, known, {
        avatar: known?.avatar || avatar,
        updated: Number(updated) || 0,
      });
    }
  });
}
