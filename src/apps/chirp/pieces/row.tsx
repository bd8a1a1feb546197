import type { ComponentChildren } from 'preact';
import css from './row.module.css';

interface RowProps {
  /** Before the text: a tick, an icon, a picture. */
  sign?: ComponentChildren;
  title: string;
  line: string;
  onClick?: () => void;
  /** Behind the text, with a tap of its own: a switch, a button. */
  end?: ComponentChildren;
}

/** Something of the account, with a line on what it means. With a tap it leads somewhere. */
export function Row({ sign, title, line, onClick, end }: RowProps) {
  const Text = onClick ? 'button' : 'div';
  return (
    <div class={css.row}>
      <Text type={onClick && 'button'} onClick={onClick} class={css.text}>
        {sign && (
          <span aria-hidden="true" class={css.sign}>
            {sign}
          </span>
        )}
        <span class="min-w-0 flex-1">
          <b>{title}</b>
          <small>{line}</small>
        </span>
        {onClick && !end && (
          <span aria-hidden="true" class={css.way}>
            ›
          </span>
        )}
      </Text>
      {end}
    </div>
  );
}

/** Stands at the end of a row that is out of reach. */
export const Locked = () => <span class={css.locked}>Locked</span>;
