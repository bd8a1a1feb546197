/*
 * Holds the contents of the launcher's sheets: the save tools, the choice of a slot and the menu
 * of a single career. They read the slot registry while rendering and keep no state of their own,
 * so which sheet is open and whether deletion is armed come from the sheet state. Most actions
 * close the sheet and then do their work in a later task. Importing and deleting are the
 * exceptions, for the reasons given at their buttons and in the menu. All three share the same
 * head with its close button.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { isCareerRow, slotRegistry } from '../../core/saving/slot-registry';
import { currentSlot, SLOTS } from '../../core/slots/app-state';
import { CloseButton } from '../../ui/close-button';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { exportSaveBackup, triggerImportBackup } from '../backup/backups';
import { pinCareer } from './cards';
import { CareerRecord } from './career-record';
import { tapDelete } from './delete-career';
import css from './launcher-sheets.module.css';
import { chooseSlot, closeLauncherSheet, type LauncherSheet, openSaveTools } from './sheets';

/**
 * The export waits for a later task, so the sheet is closed before it begins. setTimeout hands its
 * third argument to exportSaveBackup as the slot.
 */
function backUp(slot: number): void {
  closeLauncherSheet();
  setTimeout(exportSaveBackup, 0, slot);
}

/** Exporting and restoring careers. */
export function SaveTools() {
  // The title line, the backup and the restore all use this one value, so what the player reads is
  // the slot that is acted on.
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
 * One list for two purposes. For a backup it leaves out slots without a real career and can end up
 * empty. For a restore it shows each slot, including occupied ones.
 */
export function ChooseSlot({ mode }: { mode: 'backup' | 'restore' }) {
  const rows = slotRegistry();
  const slots = mode === 'backup' ? SLOTS.filter((slot) => isCareerRow(rows[slot])) : SLOTS;
  // The import is called straight from the click and must stay that way, as the file chooser needs
  // the player's tap. Only the backup closes the sheet here.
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
          // Undefined for a slot without a row, which can only be seen when restoring. The name is
          // isolated in a bdi element, so a name written from right to left doesn't disturb the
          // text around it.
          const row = rows[slot];
          return (
            <button key={slot} type="button" class={css.choice} onClick={() => choose(slot)}>
              <span class="icon-tile figure">{slot}</span>
              <span class="min-w-0 flex-1">
                <span class={`block truncate font-bold ${row ? '' : 'text-ink-2'}`}>
                  {row ? <bdi>{row.name}</bdi> : 'Empty slot'}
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

/** The menu of a career. */
export function SlotMenu({ menu }: { menu: LauncherSheet & { kind: 'career' } }) {
  // The armed state belongs to the open sheet and not to this component. Delete therefore leaves
  // the sheet open, so that the second tap can land on the same button.
  const { slot, isDeleteArmed } = menu;
  const first = useRef<HTMLButtonElement>(null);
  // Runs once when the menu appears and puts the keyboard on the first action. The sheet must not
  // scroll because of it.
  useEffect(() => first.current?.focus({ preventScroll: true }), []);
  const career = slotRegistry()[slot];
  // The row can be gone, for example after the career was deleted, and then there is nothing to
  // show. This return has to stay below the hooks, which must run in the same order on each
  // render.
  if (!career) return null;

  // Builds a click handler that closes the sheet at once and acts in the next task, when the click
  // is over. It doesn't suit the import, which has to start within the click.
  const closeThen = (act: () => unknown) => () => {
    closeLauncherSheet();
    setTimeout(act, 0);
  };
  return (
    <>
      <SheetHead title={<bdi>{career.name}</bdi>} line={`Slot ${slot}${career.pinned ? ' · Pinned' : ''}`}>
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
            // Call this before anything else, or the phone refuses to open the file chooser.
            triggerImportBackup(slot);
            // Closing comes after the import call and in its own task, so it can't get in the way
            // of the file chooser.
            setTimeout(closeLauncherSheet, 0);
          }}
        >
          <Icon name="file-import" />
          Restore
        </button>
        <button
          type="button"
          data-slot-action="delete"
          data-deletes={isDeleteArmed || undefined}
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

interface SheetHeadProps {
  /**
   * Can be an element as well as text, because the career menu passes a name wrapped in bdi.
   */
  title: ComponentChildren;
  line: string;
  /** Shown before the title. */
  children?: ComponentChildren;
}

/**
 * The heading has a fixed id, so only one head may be on the page at a time.
 */
function SheetHead({ title, line, children }: SheetHeadProps) {
  return (
    <header class={css.head}>
      {children}
      <div class="min-w-0 flex-1">
        <h2 id="launcher-sheet-title">{title}</h2>
        <p>{line}</p>
      </div>
      <CloseButton onClick={closeLauncherSheet} />
    </header>
  );
}
