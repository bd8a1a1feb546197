/*
 * Draws the menu of the career sheet: a head with the career's record, then buttons to pin, back
 * up, restore and delete. The slot and the armed state come from the sheet's own value, the career
 * from the slot registry at each render. Pin and backup close the sheet before they act, while
 * restore acts first and closes afterwards.
 */
import { useEffect, useRef } from 'preact/hooks';
import { slotRegistry } from '../../core/saving/slot-registry';
import { Icon } from '../../ui/icon';
import { exportSaveBackup, triggerImportBackup } from '../backup/backups';
import { pinCareer } from './arrange';
import { CareerRecord } from './career-record';
import { tapDelete } from './delete-career';
import css from './launcher-sheets.module.css';
import { SheetHead } from './sheet-head';
import { closeLauncherSheet, type LauncherSheet } from './sheets';

/** What can be done with one career besides playing it. */
export function SlotMenu({ menu }: { menu: LauncherSheet & { kind: 'career' } }) {
  const { slot, isDeleteArmed } = menu;
  const first = useRef<HTMLButtonElement>(null);
  // Runs once after mounting. The hooks stand above the early return, so their order stays the
  // same when the slot has no career. `first.current` is null then.
  useEffect(() => first.current?.focus({ preventScroll: true }), []);
  const career = slotRegistry()[slot];
  if (!career) return null;

  // Builds a click handler. `act` runs in a later task, when the sheet's value is already null, so
  // the closing can't take away something that `act` opens.
  const closeThen = (act: () => unknown) => () => {
    closeLauncherSheet();
    setTimeout(act, 0);
  };
  return (
    <>
      <SheetHead title={career.name} line={`Slot ${slot}${career.pinned ? ' · Pinned' : ''}`}>
        <CareerRecord career={career} class={css.record} />
      </SheetHead>
      <div class={css.actions}>
        <button ref={first} type="button" data-slot-action="pin" onClick={closeThen(() => pinCareer(slot))}>
          <Icon name="thumbtack" />
          {career.pinned ? 'Unpin' : 'Pin'}
        </button>
        <button type="button" data-slot-action="backup" onClick={closeThen(() => exportSaveBackup(slot))}>
          <Icon name="file-export" />
          Backup
        </button>
        <button
          type="button"
          data-slot-action="restore"
          onClick={() => {
            // Phones open their file chooser only when nothing else comes first.
            triggerImportBackup(slot);
            // The delay lets the click end before the sheet goes.
            setTimeout(closeLauncherSheet, 0);
          }}
        >
          <Icon name="file-import" />
          Restore
        </button>
        <button
          type="button"
          data-slot-action="delete"
          class={isDeleteArmed ? `${css.armed} rests-first` : ''}
          onClick={() => void tapDelete()}
        >
          <Icon name={isDeleteArmed ? 'triangle-exclamation' : 'trash'} />
          {isDeleteArmed ? 'Tap again' : 'Delete'}
        </button>
      </div>
    </>
  );
}
