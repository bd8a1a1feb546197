import type { ComponentChildren } from 'preact';
import { open, showToast } from '../../../core/page';
import { Icon } from '../../../ui/icon';
import css from './compose.module.css';

/** The tools for adding things to a post. */
export const ComposeTools = ({ onPhoto }: { onPhoto: () => void }) => (
  <div class={css.tools}>
    <Tool label="Photo" onClick={onPhoto}>
      <Icon name="far fa-image" />
    </Tool>
    <Tool label="GIF" onClick={() => showToast('GIF', 'Coming soon', 'info')}>
      <b class="text-[13px]">GIF</b>
    </Tool>
    <Tool label="Poll" onClick={() => open('openChirpPollComposer')}>
      <Icon name="square-poll-horizontal" />
    </Tool>
    <Tool label="Location" onClick={() => showToast('Location', 'Coming soon', 'info')}>
      <Icon name="location-dot" />
    </Tool>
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

interface ToolProps {
  label: string;
  onClick: () => void;
  children: ComponentChildren;
}

const Tool = ({ label, onClick, children }: ToolProps) => (
  <button type="button" aria-label={label} class="sign-button text-[19px]" onClick={onClick}>
    {children}
  </button>
);
