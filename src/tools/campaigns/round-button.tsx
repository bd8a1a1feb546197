/*
 * Draws a `SignButton` small and round; its class comes after the spread, so it replaces one from
 * the props.
 */
import { SignButton, type SignButtonProps } from '../../ui/sign-button';

export const RoundButton = (props: SignButtonProps) => (
  <SignButton
    {...props}
    class="finger size-10 rounded-full bg-riser text-[13px] text-ink-2 active:text-ink"
  />
);
