import { CloseButton } from '../../ui/close-button';
import { useLive } from '../../ui/use-live';
import { ShowContents } from './contents';
import { LEVEL } from './levels';
import './overlays.css';
import { closeBottomSheet, sheet } from './sheet';
import { useDialog } from './use-dialog';
import { useDragDown } from './use-drag-down';
import { useKeyOf, useLingering } from './use-lingering';

export function BottomSheet() {
  const open = useLive(sheet);
  const shown = useLingering(open);
  const key = useKeyOf(shown);
  const panel = useDialog<HTMLDivElement>(open, LEVEL.sheet);
  const drag = useDragDown(closeBottomSheet);
  const title = shown?.title;
  const content = shown && <ShowContents of={shown} isLeaving={!open} />;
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
      <div
        ref={panel}
        key={key}
        role="dialog"
        aria-modal="true"
        aria-label={title || 'Options'}
        tabIndex={-1}
        class="cvt-game-sheet slide-up relative flex max-h-[85%] w-full flex-col rounded-t-[32px] border-t border-white/10 bg-stage outline-none"
        style={drag.panel}
      >
        <div class="grid h-7 shrink-0 touch-none place-items-center" {...drag.edge}>
          <span class="h-[5px] w-9 rounded-full bg-white/25" />
        </div>
        <div id="bottom-sheet-content" class="flex min-h-0 flex-col overflow-y-auto overscroll-contain">
          {title ? (
            <>
              <header
                class="cvt-game-sheet-title bar-text flex shrink-0 touch-none items-center gap-3 pr-3 pb-2 pl-edge"
                {...drag.edge}
              >
                <h2 class="title line-clamp-2 min-w-0 flex-1 break-words">{title}</h2>
                <CloseButton label="Close selector" onClick={closeBottomSheet} />
              </header>
              <div
                // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
                tabIndex={0}
                class="cvt-game-sheet-options -outline-offset-2 flex min-h-0 flex-col gap-2 overflow-y-auto overscroll-contain px-edge pt-1 pb-[max(env(safe-area-inset-bottom),20px)] *:shrink-0"
              >
                {content}
              </div>
            </>
          ) : (
            content
          )}
        </div>
      </div>
    </div>
  );
}
