/*
 * Gives a community's owner two buttons, one for a new post and one for the settings. Both only
 * open a page by name, and the icon button needs its `aria-label` because it has no text.
 */
import { open } from '../../../core/page';
import { ChirpIcon } from '../pieces/chirp-icon';
import { PillButton } from '../pieces/pill-button';
import css from './groups.module.css';

export const OwnerButtons = () => (
  <div class={css.owner}>
    <PillButton onClick={() => open('openCommunityPost')}>New Post</PillButton>
    <button
      type="button"
      aria-label="Admin Tools"
      class={css.tools}
      onClick={() => open('manageCommunitySettings')}
    >
      <ChirpIcon name="settings" size={20} />
    </button>
  </div>
);
