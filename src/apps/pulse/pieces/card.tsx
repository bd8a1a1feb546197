import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import css from './pieces.module.css';

interface CardProps {
  title: string;
  line: string;
  picture: string | null | undefined;
  round?: boolean;
  onClick: () => unknown;
}

export const Card = ({ title, line, picture, round, onClick }: CardProps) => (
  <button type="button" class={css.card} onClick={onClick}>
    <Cover src={picture} size="100%" radius={0} round={round} />
    <span dir="auto" class={css.cardTitle}>
      {title}
    </span>
    <span dir="auto" class={css.cardLine}>
      {textOrName(line)}
    </span>
  </button>
);
