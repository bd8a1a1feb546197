/*
 * Shows the row of buttons below a post being written. The photo button hands over to the caller
 * through `onPhoto` and the poll button opens another page, while the GIF, location and audience
 * buttons just show a message and change nothing in the post.
 */
import { open, showToast } from '../../../core/page';
import { Icon } from '../../../ui/icon';
import { SignButton, type SignButtonProps } from '../../../ui/sign-button';
import css from './compose.module.css';

/** The tools for adding things to a post. */
export const ComposeTools = ({ onPhoto }: { onPhoto: () => void }) => (
  <div class={css.tools}>
    <Tool label="Photo" icon="far fa-image" onClick={onPhoto} />
    <Tool
      label="GIF"
      icon={<b class="text-[13px]">GIF</b>}
      onClick={() => showToast('GIF', 'Coming soon', 'info')}
    />
    <Tool label="Poll" icon="square-poll-horizontal" onClick={() => open('openChirpPollComposer')} />
    <Tool label="Location" icon="location-dot" onClick={() => showToast('Location', 'Coming soon', 'info')} />
    <i class={css.divider} />
    <button
      type="button"
      class={css.audience}
      onClick={() => showToast('Audience', 'Everyone can see this', 'info')}
    >
      <Icon name="earth-americas" /> Everyone
    </button>
  </div>
);

/**
 * The class stands after the spread, so it replaces any class among the props.
 */
const Tool = (props: SignButtonProps) => <SignButton {...props} class="text-[19px]" />;
