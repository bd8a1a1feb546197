import { WideButton, type WideButtonProps } from './wide-button';

interface PlainButtonProps extends WideButtonProps {
  /** For actions that remove something for good. */
  danger?: boolean;
}

/** A secondary action beside or below the main one. */
export function PlainButton({ danger, ...props }: PlainButtonProps) {
  return <WideButton {...props} look={`bg-riser ${danger ? 'text-down' : ''}`} />;
}
