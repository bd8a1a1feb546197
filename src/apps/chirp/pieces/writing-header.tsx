import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import css from './writing.module.css';

interface WritingHeaderProps {
  title: string;
  icon?: string;
  /** What the button on the right does. */
  action?: string;
  /** It only looks so: whoever posts nothing is told why that is refused. */
  canPost?: boolean;
  onPost: () => void;
}

/** Over everything that the player writes in the app. */
export const WritingHeader = ({
  title,
  icon,
  action = 'Post',
  canPost = true,
  onPost,
}: WritingHeaderProps) => (
  <header class={css.header}>
    <button type="button" onClick={goBack}>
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
