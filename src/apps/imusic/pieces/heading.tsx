import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

export interface HeadingProps {
  children: string;
  /** A count or a short remark at the end of the line. */
  note?: string;
  /** Leads to the whole list. */
  onSeeAll?: () => void;
}

/** The sign over a shelf. */
export const Heading = ({ children, note, onSeeAll }: HeadingProps) => (
  <div class={css.heading}>
    <h2>{children}</h2>
    {note && <span class={css.note}>{note}</span>}
    {onSeeAll && (
      <button type="button" class={`finger ${css.seeAll}`} onClick={onSeeAll}>
        See All <Icon name="chevron-right" class="text-[10px]" />
      </button>
    )}
  </div>
);
