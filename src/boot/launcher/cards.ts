import { live } from '../../core/live';
import {
  isCareerRow,
  registryRow,
  type SlotMeta,
  slotRegistry,
  updateRegistry,
} from '../../core/saving/slot-registry';
import { currentSlot } from '../../core/slots/app-state';
import { careerFoundAtStart } from '../read-device';
import { game } from '../the-game';
import { SLOTS } from './audit';

export interface CareerCard extends SlotMeta {
  /** The career that was played last, or that runs beneath the launcher. */
  isCurrent: boolean;
}

/** One card for each career, in the order in which they are shown. */
export function launcherCards(): CareerCard[] {
  const current = currentSlot();
  return SLOTS.map(shownRow)
    .filter(isCareerRow)
    .map((row) => ({ ...row, isCurrent: row.slot === current }))
    .sort(compareCards);
}

/** Whether the career of this slot is in play. */
export function isRunning(slot: number): boolean {
  return slot === currentSlot() && runningCareer() !== null;
}

const runningCareer = () => game.value?.runningCareer() ?? null;

/** The running career shows what it has become since its last save. */
function shownRow(slot: number): SlotMeta | undefined {
  const row = slotRegistry()[slot];
  const career = slot === currentSlot() && runningCareer();
  if (career) return registryRow(slot, { ...career }, row, { avatar: career.avatar });
  const found = careerFoundAtStart();
  // Known before the registry has been repaired.
  if (found?.slot === slot && !isCareerRow(row)) {
    const { career } = found;
    return registryRow(slot, career.state, row, { avatar: career.state.avatar, updated: career.savedAt });
  }
  return row;
}

/** The player's own order comes first, then pins, then the current career, then whoever was played last. */
export function compareCards(a: CareerCard, b: CareerCard): number {
  return (
    (a.launcherOrder ?? Number.MAX_VALUE) - (b.launcherOrder ?? Number.MAX_VALUE) ||
    rank(b) - rank(a) ||
    (b.updated ?? 0) - (a.updated ?? 0) ||
    a.slot - b.slot
  );
}

const rank = ({ pinned, isCurrent }: CareerCard): number => (pinned ? 2 : 0) + (isCurrent ? 1 : 0);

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
