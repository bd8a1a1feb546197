import { open } from '../../../core/page';
import { Icon } from '../../../ui/icon';

/** Starts a post, from the header of a page. */
export const CreateButton = () => (
  <button
    type="button"
    aria-label="Create post"
    class="-mr-2 grid size-11 place-items-center text-[19px] text-ink"
    onClick={() => open('openInstapicCreation')}
  >
    <Icon name="far fa-square-plus" />
  </button>
);
