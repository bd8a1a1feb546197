/*
 * Draws the sheet that `sheet` holds, sliding up over a dimmed screen. Two values run through it:
 * `open` is the current state and decides whether the overlay is hidden and inert, while `shown`
 * supplies the title and contents. A tap closes the sheet only if it lands on the overlay itself,
 * not on something inside it.
 */
import { useLive } from '../../ui/use-live';
import { ShowContents } from './contents';
import { LEVEL } from './levels';
import './overlays.css';
import { closeBottomSheet, sheet } from './sheet';
import { SheetPanel } from './sheet-panel';
import { useDialog } from './use-dialog';
import { useKeyOf, useLingering } from './use-lingering';

export function BottomSheet() {
  const open = useLive(sheet);
  // Can still hold the last sheet when `open` is empty, so that the panel isn't blank while it
  // leaves.
  const shown = useLingering(open);
  const key = useKeyOf(shown);
  // Follows `open` and not `shown`: a sheet that is only lingering no longer counts as an open
  // dialog.
  const panel = useDialog<HTMLDivElement>(open, LEVEL.sheet);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the keyboard closes the sheet with Escape
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard closes the sheet with Escape
    <div
      id="bottom-sheet-overlay"
      class={`overlay flex flex-col justify-end overflow-hidden bg-black/60 backdrop-blur-md ${open ? '' : 'hidden'}`}
      style={{ zIndex: LEVEL.sheet }}
      inert={!open}
      onClick={(event) => event.target === event.currentTarget && closeBottomSheet()}
    >
      <SheetPanel
        key={key}
        panel={panel}
        title={shown?.title}
        heading={shown?.heading}
        close={closeBottomSheet}
        paper={shown?.paper?.() || undefined}
        isWhole={shown?.isWhole}
        hasSmallTitle={shown?.hasSmallTitle}
        ids={{ content: 'bottom-sheet-content' }}
      >
        {shown && <ShowContents of={shown} isLeaving={!open} />}
      </SheetPanel>
    </div>
  );
}
