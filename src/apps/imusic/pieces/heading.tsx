import { About } from '../../../ui/about';
import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

export interface HeadingProps {
  children: string;
  /** A count or a short remark at the end of the line. */
  note?: string;
  /** Adds a link. It leads to the whole list, if there is one. */
  seesAll?: true | 'dimmed' | (() => void);
}

/** The sign over a shelf. */
export const Heading = ({ children, note, seesAll }: HeadingProps) => (
  <div class={css.heading}>
    <h2>{children}</h2>
    {note && <span class={css.note}>{note}</span>}
    {seesAll && (
      <button
        type="button"
        class={`finger ${css.seeAll} ${seesAll === 'dimmed' ? css.dimmed : ''}`}
        onClick={typeof seesAll === 'function' ? seesAll : undefined}
      >
        See All <Icon name="chevron-right" class="text-[10px]" />
        <About>{children}</About>
      </button>
    )}
  </div>
);
