import type { ComponentChildren } from 'preact';
import { quoted } from '../../../common/quoted';
import { officeOf, Person } from './executive';
import css from './visit.module.css';

interface VisitProps {
  /** The person to visit. */
  name: string;
  posture: number;
  /** The colour of their mood, used for the light. */
  colour: string;
  says: string;
  /** Shown above their words. */
  children: ComponentChildren;
  /** Shown below their words. */
  aside?: string;
  /** Shown on their table. */
  table?: ComponentChildren;
  class?: string;
}

/** A person in an office, with something to say. */
export function Visit({
  name,
  posture,
  colour,
  says,
  children,
  aside,
  table,
  class: place = '',
}: VisitProps) {
  return (
    <div class={`${css.office} ${place}`} style={{ '--mood': colour, backgroundImage: officeOf(name) }}>
      <div class={css.light} />
      <div class={css.seat}>
        <Person name={name} posture={posture} changes />
      </div>
      <div class="relative" aria-live="polite">
        {children}
        <p class={css.said}>{quoted(says)}</p>
        {aside && <p class="small">{aside}</p>}
      </div>
      <div class={css.table}>{table}</div>
    </div>
  );
}
