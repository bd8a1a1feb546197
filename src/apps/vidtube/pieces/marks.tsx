import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { Seal } from '../../../ui/seal';

/** Icons that only belong to the look of the app. */
export const Marks = ({ icons }: { icons: readonly string[] }) => (
  <span aria-hidden="true" class="flex shrink-0 gap-5 px-1 text-[16px] text-ink-2">
    {icons.map((icon) => (
      <Icon key={icon} name={icon} />
    ))}
  </span>
);

/** The verification badge. Draws nothing until the player has bought it. */
export const Badge = ({ size }: { size: number }) =>
  state.ytVerified === true ? <Seal name="Verified channel" colour="#8f8f94" size={size} /> : null;
