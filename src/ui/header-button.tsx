import { SignButton, type SignButtonProps } from './sign-button';

/** A quiet button at the right end of a page's header. */
export const HeaderButton = (props: SignButtonProps) => (
  <SignButton {...props} class="-mr-3 text-[16px] text-ink-2 active:text-ink" />
);
