import { WideButton, type WideButtonProps } from './wide-button';

/** The main action of a screen, within reach of the thumb. */
export function MainButton(props: WideButtonProps) {
  return <WideButton {...props} look="main-button" />;
}
