import { WideButton, type WideButtonProps } from './wide-button';

/** The main action of a screen, within reach of the thumb. It's quiet while something stands in the way. */
export function MainButton(props: WideButtonProps) {
  return <WideButton {...props} look={props.obstacle ? 'bg-riser' : 'main-button'} />;
}
