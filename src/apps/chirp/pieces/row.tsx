import type { ComponentChildren } from 'preact';
import { inSense } from '../../../i18n/in-language';
import css from './row.module.css';

interface RowProps {
  /** Shown before the text: a tick, an icon, a picture. */
  sign?: ComponentChildren;
  title: string;
  line?: string;
  onClick?: () => void;
  /** The id of the switch at the end of the row: a tap on the text turns it too. */
  turns?: string;
  /** Shown after the text, with its own tap: a switch or a button. */
  end?: ComponentChildren;
}

/** A part of the account, with a line that explains it. If `onClick` is given, the row can be tapped. */
export function Row({ sign, title, line, onClick, turns, end }: RowProps) {
  const Text = onClick ? 'button' : turns ? 'label' : 'div';
  return (
    <div class={css.row}>
      <Text type={onClick && 'button'} for={turns} onClick={onClick} class={css.text}>
        {sign && (
          <span aria-hidden="true" class={css.sign}>
            {sign}
          </span>
        )}
        <span class="min-w-0 flex-1">
          <b>{title}</b>
          {line && <small>{line}</small>}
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

/** Shown at the end of a row that the player can't use yet. */
export const Locked = () => <span class={css.locked}>{inSense('Locked', 'a tick')}</span>;
