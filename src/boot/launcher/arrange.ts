import { live } from '../../core/live';
import { updateRegistry } from '../../core/saving/slot-registry';
import { launcherCards } from './cards';

/** While it is on, cards are moved instead of opened. It stays on when the launcher is left. */
export const isReordering = live(false);

export function toggleReorder(): void {
  isReordering.set(!isReordering.value);
}

/** Puts one career in the place of another. From now on the player's order holds, whatever is pinned. */
export function moveCareer(slot: number, target: number): void {
  const order = launcherCards().map((card) => card.slot);
  const [from, to] = [order.indexOf(slot), order.indexOf(target)];
  if (from === to || from < 0 || to < 0) return;
  order.splice(from, 1);
  order.splice(to, 0, slot);
  void updateRegistry((rows) => {
    for (const [place, each] of order.entries()) {
      const row = rows[each];
      if (row) row.launcherOrder = place;
    }
  });
}

export function pinCareer(slot: number): void {
  void updateRegistry((rows) => {
    const row = rows[slot];
    if (row) row.pinned = !row.pinned;
  });
}
