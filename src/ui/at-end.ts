/**
 * For a button whose own press can be the last for now: no step is left, or the one thing that it does is done. It does
 * nothing then, but keeps the focus, so whoever plays by ear or with keys goes on from there.
 */
export const untilEnd = (isAtEnd: boolean, onClick?: () => void) => ({
  'aria-disabled': isAtEnd,
  onClick: () => {
    if (!isAtEnd) onClick?.();
  },
});
