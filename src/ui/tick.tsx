import { Icon } from './icon';

interface TickProps {
  isOn: boolean;
  /** For a list that lets the player choose several, where others take only one. */
  isSquare?: boolean;
  /** Other colours, for screens that don't use violet. */
  class?: string;
}

/** The mark at the end of a selected row. Screen readers hear from the row's button whether it is pressed. */
export const Tick = ({ isOn, isSquare, class: look = 'bg-violet-deep text-white' }: TickProps) =>
  isOn ? (
    <span class={`grid size-6 place-items-center ${isSquare ? SQUARE : 'rounded-full'} ${look}`}>
      <Icon name="check" class="text-[12px]" />
    </span>
  ) : (
    <Free isSquare={isSquare} />
  );

/** Like `Tick`, for selections in which the order counts: `place` is the position from 1, or 0 if it isn't selected. */
export const ChosenPlace = ({ place }: { place: number }) =>
  place > 0 ? (
    <span class="bar-text grid size-6 place-items-center rounded-full bg-violet-deep font-bold text-[12px] text-white">
      <span class="sr-only">Selected: </span>
      {place}
    </span>
  ) : (
    <Free />
  );

const SQUARE = 'rounded-[7px]';

const Free = ({ isSquare }: { isSquare?: boolean }) => (
  <span class={`block size-6 border-2 border-line ${isSquare ? SQUARE : 'rounded-full'}`} />
);
