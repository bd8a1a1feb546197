import { Cover } from '../../../ui/cover';
import css from './pieces.module.css';

interface CoverCardProps {
  title: string;
  line?: string;
  cover?: string | null;
  /** Artists are round. */
  round?: boolean;
  /** A word over the picture: "PRE-SAVE LIVE". */
  badge?: string;
  onClick: () => void;
}

/** A work or an artist on a shelf. */
export function CoverCard({ title, line, cover, round, badge, onClick }: CoverCardProps) {
  return (
    <button type="button" class={`${css.card} ${round ? 'text-center' : ''}`} onClick={onClick}>
      <span class="relative block">
        <Cover src={cover} size="100%" radius={6} round={round} />
        {badge && <b class={css.badge}>{badge}</b>}
      </span>
      <CardText title={title} line={line} />
    </button>
  );
}

export const CardText = ({ title, line }: Pick<CoverCardProps, 'title' | 'line'>) => (
  <>
    <strong dir="auto" class={css.cardTitle}>
      {title}
    </strong>
    {line && (
      <small dir="auto" class={css.cardLine}>
        {line}
      </small>
    )}
  </>
);
