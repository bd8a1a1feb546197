import { formatCompact } from '../../../core/format';

/** The header above the lists of songs and albums. */
export const ListHead = ({ title, line, total }: { title: string; line: string; total: number }) => (
  <header class="flex items-end justify-between gap-3 px-edge pt-2 pb-3">
    <div class="min-w-0">
      <h2 class="font-[760] text-[22px] leading-tight">{title}</h2>
      <p class="mt-0.5 text-[13px] text-ink-2">{line}</p>
    </div>
    <p class="shrink-0 font-[700] text-(--app) text-[14px]">{formatCompact(total)} total</p>
  </header>
);
