import css from './pieces.module.css';

export interface HeadingProps {
  children: string;
  /** A small button beside the heading. */
  action?: readonly [label: string, act: () => void];
  /** A short text in place of the button. */
  note?: string;
}

export const Heading = ({ children, action, note }: HeadingProps) => (
  <div class="flex flex-wrap items-baseline justify-between gap-x-3 px-edge">
    <h2 class={css.heading}>{children}</h2>
    {action && (
      <button type="button" class={`finger ${css.more}`} onClick={action[1]}>
        {action[0]}
      </button>
    )}
    {note && <span class="text-ink-2 text-small">{note}</span>}
  </div>
);
