import { WideButton, type WideButtonProps } from './wide-button';

interface PlainButtonProps extends WideButtonProps {
  /** Takes something away for good. */
  danger?: boolean;
}

/** What else can be done, beside or below the main action. */
export function PlainButton({ danger, ...props }: PlainButtonProps) {
  return <WideButton {...props} look={`bg-riser ${danger ? 'text-down' : ''}`} />;
}
