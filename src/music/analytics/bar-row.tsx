import type { ComponentChildren } from 'preact';
import { ProgressBar } from '../../ui/progress-bar';

interface BarRowProps {
  /** An icon or flag before the name. */
  mark?: ComponentChildren;
  name: string;
  figure: string;
  /** How much of the bar is filled, from 0 to 1. */
  share: number;
  colour?: string;
  /** What a full bar stands for, if that isn't clear. */
  note?: string;
}

export function BarRow({ mark, name, figure, share, colour, note }: BarRowProps) {
  return (
    <li>
      <p class="mb-1.5 flex items-center gap-2.5 text-[14px]">
        {mark && (
          <span class="sign w-5 text-center text-[14px]" style={{ color: colour }}>
            {mark}
          </span>
        )}
        <b class="min-w-0 flex-1 truncate font-[640]">{name}</b>
        <span class="font-[640]">{figure}</span>
      </p>
      <ProgressBar value={share} label={name} colour={colour} />
      {note && <p class="small mt-1.5">{note}</p>}
    </li>
  );
}
