import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import type { DesignedArt } from './designed-art';
import { DesignedCover } from './designed-cover';
import css from './pieces.module.css';

interface CoverCardProps {
  title: string;
  line?: string;
  cover?: string | null;
  /** Shown instead of a cover. */
  art?: DesignedArt | null;
  /** For artists, whose pictures are round. */
  round?: boolean;
  /** A short text over the picture: "PRE-SAVE LIVE". */
  badge?: string;
  onClick: () => void;
}

/** A work or an artist on a shelf. */
export function CoverCard({ title, line, cover, art, round, badge, onClick }: CoverCardProps) {
  return (
    <button type="button" class={`${css.card} ${round ? 'text-center' : ''}`} onClick={onClick}>
      <span class="relative block">
        {art ? <DesignedCover art={art} /> : <Cover src={cover} size="100%" radius={6} round={round} />}
        {badge && <b class={css.badge}>{badge}</b>}
      </span>
      <strong dir="auto" class={`line-clamp-2 ${css.cardTitle}`}>
        {title}
      </strong>
      {line && (
        <small dir="auto" class={`line-clamp-2 ${css.cardLine}`}>
          {textOrName(line)}
        </small>
      )}
    </button>
  );
}
