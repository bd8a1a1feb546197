import { Icon } from '../../../ui/icon';

/** Stands behind the player's name. */
export const Verified = () => (
  <span class="ml-1 text-[0.85em] text-(--app)">
    <Icon name="circle-check" />
    <span class="sr-only">Verified</span>
  </span>
);
