import type { ComponentChildren } from 'preact';
import { officeOf, Person } from './executive';
import css from './visit.module.css';

interface VisitProps {
  /** Of whom one visits. */
  name: string;
  posture: number;
  /** Of their mood: it lies in the light. */
  colour: string;
  says: string;
  /** Above what they say. */
  children: ComponentChildren;
  /** Below it. */
  aside?: string;
  /** What lies on their table. */
  table?: ComponentChildren;
  class?: string;
}

/** An office with somebody in it, who says something. */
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
        <p class={css.said}>“{says}”</p>
        {aside && <p class="small">{aside}</p>}
      </div>
      <div class={css.table}>{table}</div>
    </div>
  );
}
