import type { ComponentChildren } from 'preact';
import css from './across-table.module.css';
import { Sitter, type SitterProps } from './sitter';

interface AcrossTableProps {
  person: Omit<SitterProps, 'changes'>;
  /** The picture of the room behind them. */
  room: string;
  /** The colour of the light, which shows their mood. */
  colour: string;
  /** What they say, in quotation marks if it needs them. */
  said: string;
  /** They ask a question, which is the heading of the screen. */
  asks?: boolean;
  /** Shown above their words. */
  children: ComponentChildren;
  /** Shown below their words. */
  aside?: string;
  /** Shown on their table. */
  table?: ComponentChildren;
  class?: string;
}

/** A person in a room, with something to say to the player. */
export function AcrossTable(props: AcrossTableProps) {
  const { person, room, colour, said, asks, children, aside, table, class: place = '' } = props;
  const Words = asks ? 'h2' : 'p';
  return (
    <div class={`${css.room} ${place}`} style={{ '--mood': colour, backgroundImage: `url("${room}")` }}>
      <div class={css.light} />
      <div class={css.seat}>
        <Sitter {...person} changes />
      </div>
      <div class="relative" aria-live="polite">
        {children}
        <Words class={css.said}>{said}</Words>
        {aside && <p class="small">{aside}</p>}
      </div>
      <div class={css.table}>{table}</div>
    </div>
  );
}
