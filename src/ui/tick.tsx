import { Icon } from './icon';

/** At the end of a row that can be chosen among others. */
export const Tick = ({ isOn }: { isOn: boolean }) =>
  isOn ? (
    <span class="grid size-6 place-items-center rounded-full bg-violet-deep text-[12px] text-white">
      <span class="sr-only">Selected</span>
      <Icon name="check" />
    </span>
  ) : (
    <Free />
  );

interface ChosenPlaceProps {
  /** 0 for what is not chosen. */
  place: number;
  /** Its colours, where violet is not at home. */
  class?: string;
}

/** The same where the order counts: the place among the chosen ones. */
export const ChosenPlace = ({ place, class: look = 'bg-violet-deep text-white' }: ChosenPlaceProps) =>
  place > 0 ? (
    <span class={`grid size-6 place-items-center rounded-full font-bold text-[12px] ${look}`}>
      <span class="sr-only">Selected: </span>
      {place}
    </span>
  ) : (
    <Free />
  );

const Free = () => <span class="block size-6 rounded-full border-2 border-line" />;
