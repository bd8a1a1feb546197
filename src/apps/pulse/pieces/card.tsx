/*
 * Draws one card as a single button: a cover, an optional sticker, the title and an optional
 * second line. A tap anywhere on it calls the given `onClick`.
 */
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import look from '../pulse.module.css';
import css from './pieces.module.css';

interface CardProps {
  title: string;
  /**
   * An empty string counts as missing, so no second line is drawn for it.
   */
  line?: string;
  /** On a sticker above the title. */
  badge?: string;
  picture: string | null | undefined;
  round?: boolean;
  onClick: () => unknown;
}

export const Card = ({ title, line, badge, picture, round, onClick }: CardProps) => (
  <button type="button" class={css.card} onClick={onClick}>
    <Cover src={picture} size="100%" radius={0} round={round} />
    {badge && <span class={`mt-2 ${look.sticker} ${look.pink}`}>{badge}</span>}
    <span dir="auto" class={`line-clamp-2 ${css.cardTitle}`}>
      {title}
    </span>
    {line && (
      <span dir="auto" class={`line-clamp-2 ${css.cardLine}`}>
        {textOrName(line)}
      </span>
    )}
  </button>
);
