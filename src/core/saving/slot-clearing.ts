const removals = new Map<number, Promise<unknown>>();

/**
 * Tells all writers that records of this slot are being removed. A removal that came late would otherwise take
 * the first records of the next career in the slot with it.
 */
export function clearingSlot(slot: number, removal: Promise<unknown>): void {
  const all = Promise.allSettled([removals.get(slot), removal]);
  removals.set(slot, all);
  all.then(() => {
    if (removals.get(slot) === all) removals.delete(slot);
  });
}

/** Every write into a slot waits for this. Nothing when the slot is not being cleared, so that writes start at once. */
export function slotClearing(slot: number): Promise<unknown> | undefined {
  return removals.get(slot);
}
