import { open } from '../../../core/page';
import { SignButton } from '../../../ui/sign-button';

/** Starts a post, from the header of a page. */
export const CreateButton = () => (
  <SignButton
    icon="far fa-square-plus"
    label="Create post"
    class="-mr-2 text-[19px] text-ink"
    onClick={() => open('openInstapicCreation')}
  />
);
