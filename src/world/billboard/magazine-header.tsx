import type { ComponentChildren } from 'preact';
import { open } from '../../core/page';
import { Icon } from '../../ui/icon';

/** The header of all chart pages. `children` are the controls to choose a chart. */
export function MagazineHeader({ children }: { children?: ComponentChildren }) {
  return (
    <header class="bar-text flex min-h-13 shrink-0 items-center gap-1 px-edge pt-[max(env(safe-area-inset-top),12px)]">
      <span class="way-back-room -ml-3 size-11 shrink-0" />
      <span class="figure text-[18px]">tally</span>
      <div class="ml-auto flex min-w-0 items-center">{children}</div>
      <button
        type="button"
        aria-label="Chart menu"
        class="-mr-3 grid size-11 shrink-0 place-items-center text-[18px] text-ink-2 active:text-ink"
        onClick={() => open('cvtOpenChartMenu')}
      >
        <Icon name="bars" />
      </button>
    </header>
  );
}
