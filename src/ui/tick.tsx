import { Icon } from './icon';

/** At the end of a row that can be chosen among others. */
export const Tick = ({ isOn }: { isOn: boolean }) =>
  isOn ? (
    <span class="grid size-6 place-items-center rounded-full bg-violet-deep text-[12px] text-white">
      <span class="sr-only">Selected</span>
      <Icon name="check" />
    </span>
  ) : (
    <span class="block size-6 rounded-full border-2 border-line" />
  );
