import type { ComponentChildren } from 'preact';
import { Sitter, type SitterProps } from '../../../ui/sitter';
import css from './across-table.module.css';

interface AcrossTableProps {
  person: Omit<SitterProps, 'changes'>;
  /** The picture of the room behind them. */
  room: string;
  /** The colour of the light, which shows their mood. */
  colour: string;
  /** Their question, which is the heading of the screen. */
  said: string;
  /** Shown above their words. */
  children: ComponentChildren;
  class?: string;
}

/** A person in a room, with something to say to the player. */
export function AcrossTable(props: AcrossTableProps) {
  const { person, room, colour, said, children, class: place = '' } = props;
  return (
    <div class={`${css.room} ${place}`} style={{ '--mood': colour, backgroundImage: `url("${room}")` }}>
      <div class={css.light} />
      <div class={css.seat}>
        <Sitter {...person} changes />
      </div>
      <div class="relative">
        {children}
        <h2 class={css.said}>{said}</h2>
      </div>
      <div class={css.table} />
    </div>
  );
}
