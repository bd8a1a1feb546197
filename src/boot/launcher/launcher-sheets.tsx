import { useEffect, useRef } from 'preact/hooks';
import { slotRegistry } from '../../core/saving/slot-registry';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { useDragDown } from '../../shell/overlays/use-drag-down';
import { useLingering } from '../../shell/overlays/use-lingering';
import { useLive } from '../../ui/use-live';
import css from './launcher-sheets.module.css';
import { ChooseSlot, SaveTools, SlotMenu } from './sheet-contents';
import { closeLauncherSheet, type LauncherSheet, launcherSheet } from './sheets';

const nameOf = (sheet: LauncherSheet | null): string | null => {
  if (!sheet) return null;
  return sheet.kind === 'career' ? `career-${sheet.slot}` : sheet.kind === 'tools' ? 'tools' : sheet.mode;
};

/**
 * Sheets in front of the launcher. When one closes, its dark background stays for a moment and catches further taps,
 * which would otherwise open a career.
 */
export function LauncherSheets() {
  const open = useLive(launcherSheet);
  const shown = useLingering(open);
  const name = nameOf(open);
  const panel = useDialog<HTMLDivElement>(name, LEVEL.launcher);
  const drag = useDragDown(closeLauncherSheet);
  /** When the finger of a long press lifts, the phone reports a tap on the menu that the press has opened. */
  const isPressed = useRef(false);
  useEffect(() => {
    isPressed.current = false;
  }, [name]);
  if (!shown) return null;

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes the sheet with Escape
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard closes the sheet with Escape
    <div
      id={shown.kind === 'career' ? 'cvt-slot-menu' : 'cvt-save-menu'}
      class={`${css.sheet} ${open ? '' : css.closing}`}
      onPointerDownCapture={() => {
        isPressed.current = true;
      }}
      onClickCapture={(event) => {
        const isByHand = event.detail > 0;
        if (!open || (isByHand && !isPressed.current)) event.stopPropagation();
      }}
      onClick={(event) => event.target === event.currentTarget && closeLauncherSheet()}
    >
      <div
        ref={panel}
        key={nameOf(shown)}
        role="dialog"
        aria-modal="true"
        aria-label={
          shown.kind === 'career' ? `Career actions for ${slotRegistry()[shown.slot]?.name}` : undefined
        }
        aria-labelledby={shown.kind === 'career' ? undefined : 'launcher-sheet-title'}
        tabIndex={-1}
        inert={!open}
        class={`${css.panel} slide-up`}
        style={drag.panel}
      >
        <div class={css.handle} {...drag.edge} />
        {shown.kind === 'career' && <SlotMenu menu={shown} />}
        {shown.kind === 'tools' && <SaveTools />}
        {shown.kind === 'choose' && <ChooseSlot mode={shown.mode} />}
      </div>
      {/* Tells since when the sheet has been there. */}
      <i key={name} class="tap-shield" />
    </div>
  );
}
