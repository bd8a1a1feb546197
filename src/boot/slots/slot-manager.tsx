/*
 * Lists the slots of SLOTS in a dialog, filled or empty, with the open one highlighted. Name,
 * portrait, money and fans come from the registry, so the list needs no career to be loaded. A tap
 * hands the slot number to switchSlot, which closes the dialog if that slot is already open and
 * otherwise asks for confirmation.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { isCareerRow, type SlotMeta, slotRegistry } from '../../core/saving/slot-registry';
import { currentSlot, SLOTS } from '../../core/slots/app-state';
import { inSense } from '../../i18n/in-language';
import { showModal } from '../../shell/overlays/modal';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { switchSlot } from './switch-slot';

/** Shows all slots, so that the player can change careers without the launcher. */
export function openSlotManager(): void {
  showModal('Multi-Verse', Slots);
}

function Slots() {
  const rows = slotRegistry();
  return (
    <div class="flex flex-col gap-2">
      {SLOTS.map((slot) => (
        <SlotCard key={slot} slot={slot} row={rows[slot]} isCurrent={slot === currentSlot()} />
      ))}
    </div>
  );
}

interface SlotCardProps {
  slot: number;
  /**
   * Undefined where the registry has no entry for this slot.
   */
  row: SlotMeta | undefined;
  isCurrent: boolean;
}

function SlotCard({ slot, row, isCurrent }: SlotCardProps) {
  // A row that isCareerRow turns down is treated like a missing one: the card shows a plus sign
  // and Empty Slot, but can still be tapped to start a career there.
  const career = isCareerRow(row) ? row : null;
  return (
    <button
      type="button"
      aria-current={isCurrent}
      class={`flex min-h-[68px] items-center gap-3 rounded-tile border p-3 text-left ${isCurrent ? 'border-violet bg-violet-soft' : 'border-line bg-stage active:bg-riser'}`}
      onClick={() => switchSlot(slot)}
    >
      {career ? (
        <Avatar name={career.name} picture={career.avatar} size={44} square />
      ) : (
        <span class="grid size-11 shrink-0 place-items-center rounded-[26%] border border-line text-ink-3">
          <Icon name="plus" />
        </span>
      )}
      <span class="min-w-0 flex-1">
        <span class="label block">Slot {slot}</span>
        {career ? (
          <b dir="auto" class="block truncate text-left text-body font-semibold text-ink">
            {career.name}
          </b>
        ) : (
          <b class="block truncate text-body font-semibold text-ink-2">Empty Slot</b>
        )}
        <span class="small block truncate">
          {career
            ? `${formatMoney(career.netWorth)} • ${formatCompact(career.fans)} Fans`
            : 'Start a new career'}
        </span>
      </span>
      {isCurrent && (
        <span class="shrink-0 large-text:self-start rounded-full bg-violet-deep px-2.5 py-1 text-label font-bold text-white">
          {inSense('Current', 'a career')}
        </span>
      )}
    </button>
  );
}
