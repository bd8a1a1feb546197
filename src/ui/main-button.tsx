import { WideButton, type WideButtonProps } from './wide-button';

/** The one thing to do on a screen, at the thumb. */
export function MainButton(props: WideButtonProps) {
  return <WideButton {...props} look="main-button" />;
}
