import type { ComponentChildren } from 'preact';
import { open } from '../../../core/page';
import { Icon } from '../../../ui/icon';
import css from './compose.module.css';

/** The tools for adding things to a post. */
export const ComposeTools = ({ onPhoto }: { onPhoto: () => void }) => (
  <div class={css.tools}>
    <Tool label="Photo" onClick={onPhoto}>
      <Icon name="far fa-image" />
    </Tool>
    <Tool label="Poll" onClick={() => open('openChirpPollComposer')}>
      <Icon name="square-poll-horizontal" />
    </Tool>
  </div>
);

interface ToolProps {
  label: string;
  onClick: () => void;
  children: ComponentChildren;
}

const Tool = ({ label, onClick, children }: ToolProps) => (
  <button type="button" aria-label={label} class={css.tool} onClick={onClick}>
    {children}
  </button>
);
