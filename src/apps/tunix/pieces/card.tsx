import type { ComponentChildren } from 'preact';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import css from './pieces.module.css';

interface CardProps {
  title: string;
  line?: string;
  picture?: string | null;
  /** Replaces the picture, for a pattern. */
  art?: ComponentChildren;
  /** Large letters on the picture. */
  overlay?: string;
  isLarge?: boolean;
  onClick: () => void;
}

/** Longer texts need smaller letters to fit on a picture. */
const LONG = 36;

/** A square picture with a title, for shelves. */
export const Card = ({ title, line, picture, art, overlay, isLarge, onClick }: CardProps) => (
  <button type="button" class={`${css.card} ${isLarge ? css.large : ''}`} onClick={onClick}>
    <span class={css.art}>
      {art ?? <Cover src={picture} size="100%" radius={3} instead={NO_PICTURE} />}
      {overlay && (
        <span
          dir="auto"
          aria-hidden="true"
          class={`bar-text ${css.overlay} ${overlay.length > LONG ? css.long : ''}`}
        >
          {overlay}
        </span>
      )}
    </span>
    <span dir="auto" class={css.cardTitle}>
      {title}
    </span>
    {line && (
      <span dir="auto" class={css.cardLine}>
        {textOrName(line)}
      </span>
    )}
  </button>
);

/** Shown for music and artists without a picture. */
export const NO_PICTURE = 'assets/branding/corvanta-star.jpg';
