import { Icon } from '../../../ui/icon';
import { isVerified } from '../account';

/** The tick behind the player's name, if they are verified. */
export const Verified = () =>
  isVerified() && (
    <span class="ml-1 text-[0.85em] text-(--app)">
      <Icon name="circle-check" />
      <span class="sr-only">Verified</span>
    </span>
  );
