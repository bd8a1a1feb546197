import { live } from '../../core/live';
import {
  isCareerRow,
  registryRow,
  type SlotMeta,
  slotRegistry,
  updateRegistry,
} from '../../core/saving/slot-registry';
import { currentSlot, SLOTS } from '../../core/slots/app-state';
import { portraitOf } from '../portrait';
import { careerFoundAtStart } from '../read-device';
import { game } from '../the-game';

export interface CareerCard extends SlotMeta {
  /** The running career or, if there is none, the one played last. */
  isCurrent: boolean;
}

/** The cards in the order in which they are shown. */
export function launcherCards(): CareerCard[] {
  const current = currentSlot();
  return SLOTS.map(shownRow)
    .filter(isCareerRow)
    .map((row) => ({ ...row, isCurrent: row.slot === current }))
    .sort(compareCards);
}

/** Whether this slot's career is open. */
export function isRunning(slot: number): boolean {
  return slot === currentSlot() && runningCareer() !== null;
}

const runningCareer = () => game.value?.runningCareer() ?? null;

/** The data for a card. For the running career, it is taken from memory. */
function shownRow(slot: number): SlotMeta | undefined {
  const row = slotRegistry()[slot];
  const career = slot === currentSlot() && runningCareer();
  if (career) return registryRow(slot, { ...career }, row, { avatar: career.avatar });
  const found = careerFoundAtStart();
  // This career was found at the start, but its card has not been restored yet.
  if (found?.slot === slot && !isCareerRow(row)) {
    const { career } = found;
    return registryRow(slot, career.state, row, { avatar: portraitOf(career), updated: career.savedAt });
  }
  return row;
}

/** Sorts cards: first by the player's own order, then pinned ones, the current career, and the last played. */
export function compareCards(a: CareerCard, b: CareerCard): number {
  return (
    (a.launcherOrder ?? Number.MAX_VALUE) - (b.launcherOrder ?? Number.MAX_VALUE) ||
    rank(b) - rank(a) ||
    (b.updated ?? 0) - (a.updated ?? 0) ||
    a.slot - b.slot
  );
}

const rank = ({ pinned, isCurrent }: CareerCard): number => (pinned ? 2 : 0) + (isCurrent ? 1 : 0);

/** While this is true, the player moves cards instead of opening them. It stays on when the launcher is closed. */
export const isReordering = live(false);

export function toggleReorder(): void {
  isReordering.set(!isReordering.value);
}

/** Moves a card to another position. From then on, the player's order counts, even for pinned cards. */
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
