/**
 * For a button that goes one step further, until there is no more. At the end it does nothing, but keeps the focus, because
 * the player turns back from there.
 */
export const untilEnd = (isAtEnd: boolean, onClick: () => void) => ({
  'aria-disabled': isAtEnd,
  onClick: () => {
    if (!isAtEnd) onClick();
  },
});
