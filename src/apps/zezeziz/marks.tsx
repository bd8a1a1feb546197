/** The magazine's letter, with the dot that everyone forgets. */
export const Mark = ({ class: classes }: { class?: string }) => (
  <svg viewBox="0 0 26 24" class={classes} aria-hidden="true">
    <path
      d="M3 4.5h15.5L3.5 19.5H19"
      fill="none"
      stroke="currentColor"
      stroke-width="4.5"
      stroke-linejoin="bevel"
    />
    <circle cx="23" cy="12" r="2.6" fill="var(--red)" />
  </svg>
);

/** "Best New": an arrow that goes up between two small ones. */
export const BestNewMark = ({ class: classes }: { class?: string }) => (
  <svg viewBox="0 0 32 32" class={classes} aria-hidden="true" fill="currentColor">
    <path d="M16 2 25 14h-5.5v16h-7V14H7Z" />
    <path d="m4.5 18 4 7h-8ZM27.5 18l4 7h-8Z" />
  </svg>
);
