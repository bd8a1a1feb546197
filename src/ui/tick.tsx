import { Icon } from './icon';

/** The mark at the end of a selected row. */
export const Tick = ({ isOn }: { isOn: boolean }) =>
  isOn ? (
    <span class="grid size-6 place-items-center rounded-full bg-violet-deep text-white">
      <span class="sr-only">Selected</span>
      <Icon name="check" class="text-[12px]" />
    </span>
  ) : (
    <Free />
  );

interface ChosenPlaceProps {
  /** The position among the selected items, from 1. 0 if it isn't selected. */
  place: number;
  /** Other colours, for apps that don't use violet. */
  class?: string;
}

/** Like `Tick`, for selections in which the order counts. */
export const ChosenPlace = ({ place, class: look = 'bg-violet-deep text-white' }: ChosenPlaceProps) =>
  place > 0 ? (
    <span class={`bar-text grid size-6 place-items-center rounded-full font-bold text-[12px] ${look}`}>
      <span class="sr-only">Selected: </span>
      {place}
    </span>
  ) : (
    <Free />
  );

const Free = () => <span class="block size-6 rounded-full border-2 border-line" />;
