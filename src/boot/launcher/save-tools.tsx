/*
 * Offers backup and restore, either for the current slot or for one chosen from a list. SaveTools
 * acts on the current slot directly or switches the sheet to ChooseSlot, whose mode decides which
 * slots are listed and what a tap does. Both end in the same two calls, one to export and one to
 * import. The back button returns from the list to the tools.
 */
import { currentSlot } from '../../core/saving/app-state';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { exportSaveBackup, triggerImportBackup } from '../backup/backups';
import { SLOTS } from './audit';
import css from './launcher-sheets.module.css';
import { SheetHead } from './sheet-head';
import { chooseSlot, closeLauncherSheet, openSaveTools } from './sheets';

/**
 * Closes the sheet first and starts the export in a later task, once the click has been handled.
 * The third argument of setTimeout is passed on as the slot.
 */
function backUp(slot: number): void {
  closeLauncherSheet();
  setTimeout(exportSaveBackup, 0, slot);
}

/** Careers out of the game and back, first of all the current one. */
export function SaveTools() {
  // Read once per render, so the labels and the buttons below mean the same slot.
  const slot = currentSlot();
  return (
    <>
      <SheetHead title="Save tools" line={`Offline · Slot ${slot}`} />
      <div class="px-5">
        <SheetRow
          icon="file-export"
          value="Backup current slot"
          line="Create a portable copy"
          onClick={() => backUp(slot)}
        />
        <SheetRow
          icon="file-import"
          value="Restore current slot"
          line={`Import into slot ${slot}`}
          onClick={() => triggerImportBackup(slot)}
        />
        <SheetRow
          icon="box-archive"
          value="Choose slot to backup"
          line="Export another career"
          chevron
          onClick={() => chooseSlot('backup')}
        />
        <SheetRow
          icon="clock-rotate-left"
          value="Choose slot to restore"
          line="Pick the destination first"
          chevron
          onClick={() => chooseSlot('restore')}
        />
      </div>
    </>
  );
}

/**
 * Restoring can go to any slot, whether occupied or empty, while only slots with a real career can
 * be exported.
 */
export function ChooseSlot({ mode }: { mode: 'backup' | 'restore' }) {
  const rows = slotRegistry();
  const slots = mode === 'backup' ? SLOTS.filter((slot) => isCareerRow(rows[slot])) : SLOTS;
  // Importing runs directly within the click, since browsers may refuse to open a file chooser
  // later on. Exporting goes through backUp and closes the sheet.
  const choose = mode === 'backup' ? backUp : triggerImportBackup;
  return (
    <>
      <SheetHead title="Choose a slot" line={mode === 'backup' ? 'Career to export' : 'Restore destination'}>
        <button type="button" aria-label="Back" class="round-button finger" onClick={openSaveTools}>
          <Icon name="chevron-left" />
        </button>
      </SheetHead>
      <div class={css.choices}>
        {slots.map((slot) => {
          // May be missing when restoring, and the slot is then shown as empty. A row without a
          // week, or with week 0, is shown as week 1.
          const row = rows[slot];
          return (
            <button key={slot} type="button" class={css.choice} onClick={() => choose(slot)}>
              <span class="icon-tile figure">{slot}</span>
              <span class="min-w-0 flex-1">
                <span class={`block truncate text-left font-bold ${row ? '' : 'text-ink-2'}`} dir="auto">
                  {row?.name ?? 'Empty slot'}
                </span>
                <span class="small block">{row ? `Week ${row.week || 1}` : 'Ready for restore'}</span>
              </span>
              <Icon name="chevron-right" class="text-small text-ink-3" />
            </button>
          );
        })}
      </div>
    </>
  );
}
