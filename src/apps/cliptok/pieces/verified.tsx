import { Icon } from '../../../ui/icon';
import { isVerified } from '../account';

/** Behind the name of whoever is known well enough. */
export const Verified = () =>
  isVerified() && (
    <span class="ml-1 text-[0.85em] text-(--app)">
      <Icon name="circle-check" />
      <span class="sr-only">Verified</span>
    </span>
  );
