import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import css from './writing.module.css';

interface WritingHeaderProps {
  title: string;
  icon?: string;
  /** The name of the button on the right. */
  action?: string;
  /**
   * False only makes the button look unavailable. A tap on it still works and explains why an empty post is refused.
   */
  canPost?: boolean;
  onPost: () => void;
  /** Throws away what was written. */
  onCancel?: () => void;
}

/** The header of all screens on which the player writes something. */
export const WritingHeader = ({
  title,
  icon,
  action = 'Post',
  canPost = true,
  onPost,
  onCancel,
}: WritingHeaderProps) => (
  <header class={css.header}>
    <button
      type="button"
      onClick={() => {
        onCancel?.();
        goBack();
      }}
    >
      Cancel
    </button>
    <h1>
      {icon && <Icon name={icon} class="mr-1.5 text-[13px] text-(--app)" />}
      {title}
    </h1>
    <button type="button" class={`finger ${css.post} ${canPost ? '' : css.idle}`} onClick={onPost}>
      {action}
    </button>
  </header>
);
