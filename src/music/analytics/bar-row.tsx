import type { ComponentChildren } from 'preact';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { RowText } from '../../ui/row-text';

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
  /** Opens more about this line. */
  onClick?: () => void;
}

export function BarRow({ mark, name, figure, share, colour, note, onClick }: BarRowProps) {
  return (
    <li class="relative">
      <div class="mb-1.5 flex items-center gap-2.5 text-[14px]">
        {mark && (
          <span class="sign w-5 text-center text-[14px]" style={{ color: colour }}>
            {mark}
          </span>
        )}
        <RowText onClick={onClick}>
          <b class="block truncate font-[640]">{name}</b>
        </RowText>
        <span class="font-[640]">{figure}</span>
        {onClick && <Icon name="chevron-right" class="text-[10px] text-ink-3" />}
      </div>
      <ProgressBar value={share} label={name} colour={colour} />
      {note && <p class="small mt-1.5">{note}</p>}
    </li>
  );
}
