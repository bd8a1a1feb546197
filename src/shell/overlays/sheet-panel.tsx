import type { ComponentChildren, RefObject } from 'preact';
import { inLanguage } from '../../i18n/in-language';
import { CloseButton } from '../../ui/close-button';
import { useDragDown } from './use-drag-down';

interface SheetPanelProps {
  panel: RefObject<HTMLDivElement | null>;
  /** Without a title, the content has its own header. */
  title: string | undefined;
  /** Small, above the title. */
  heading?: string;
  close: () => unknown;
  /** The colour of the paper, for sheets of a light room. */
  paper?: string;
  /** It covers the whole screen. */
  isWhole?: boolean;
  /** The title stands in small capitals, above something larger. */
  hasSmallTitle?: boolean;
  /** The ids by which the rest of the page knows its parts. */
  ids?: { title?: string; content?: string; options?: string };
  children: ComponentChildren;
}

/** Rises from the bottom edge, within reach of the thumb. Dragging its upper edge down closes it. */
export function SheetPanel(props: SheetPanelProps) {
  const { panel, title, heading, close, paper, isWhole, hasSmallTitle, ids = {}, children } = props;
  const drag = useDragDown(close);
  return (
    <div
      ref={panel}
      role="dialog"
      aria-modal="true"
      aria-label={title || 'Options'}
      tabIndex={-1}
      class={`cvt-game-sheet slide-up relative isolate flex w-full flex-col bg-stage outline-none ${isWhole ? 'h-full pt-[env(safe-area-inset-top)]' : 'max-h-[85%] rounded-t-[32px] border-line border-t'}`}
      data-theme={paper && 'light'}
      style={{ ...drag.panel, background: paper }}
    >
      <div class="grid h-7 shrink-0 touch-none place-items-center" {...drag.edge}>
        <span class="h-[5px] w-9 rounded-full bg-ink/25" />
      </div>
      <div id={ids.content} class="flex min-h-0 flex-col overflow-y-auto">
        {title ? (
          <>
            <header
              class="cvt-game-sheet-title bar-text flex shrink-0 touch-none items-center gap-3 pr-3 pb-2 pl-edge"
              {...drag.edge}
            >
              <div class="min-w-0 flex-1">
                {heading && <p class="label mb-1">{inLanguage(heading)}</p>}
                <h2
                  id={ids.title}
                  dir="auto"
                  class={`line-clamp-2 break-words ${hasSmallTitle ? 'label text-[13px] text-ink' : 'title'}`}
                >
                  {inLanguage(title)}
                </h2>
              </div>
              <CloseButton label="Close selector" onClick={close} />
            </header>
            <section
              id={ids.options}
              aria-label={title}
              // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach
              tabIndex={0}
              class="cvt-game-sheet-options -outline-offset-2 flex min-h-0 flex-col gap-2 overflow-y-auto px-edge pt-1 pb-[max(env(safe-area-inset-bottom),20px)] *:shrink-0"
            >
              {children}
            </section>
          </>
        ) : (
          children
        )}
      </div>
    </div>
  );
}
