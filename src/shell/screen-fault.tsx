import { Component, type ComponentChildren } from 'preact';
import { StandIn } from './stand-in';

interface ScreenFaultProps {
  name: string;
  /** Changes when drawing may work again, such as after another career was opened. */
  attempt?: unknown;
  /** Stands in the place of a part of a screen that fails, so that the rest of it can be used. */
  instead?: ComponentChildren;
  children?: ComponentChildren;
}

/** If a screen fails to draw, shows an error with a button to try again, instead of losing the whole game. */
export class ScreenFault extends Component<ScreenFaultProps, { failed: boolean }> {
  override state = { failed: false };

  override componentDidCatch(error: unknown): void {
    console.error('[VIEW PRE-RENDER]', this.props.name, error);
    this.setState({ failed: true });
  }

  override componentDidUpdate({ attempt }: ScreenFaultProps): void {
    if (this.state.failed && this.props.attempt && this.props.attempt !== attempt)
      this.setState({ failed: false });
  }

  override render() {
    const { children, instead } = this.props;
    if (!this.state.failed) return children;
    if (instead) return instead;
    return (
      <FaultNotice onRetry={() => this.setState({ failed: false })}>
        Something went wrong on this screen.
      </FaultNotice>
    );
  }
}

interface FaultNoticeProps {
  onRetry?: () => unknown;
  children: ComponentChildren;
}

/** Explains what went wrong and offers to try again. */
export function FaultNotice({ onRetry, children }: FaultNoticeProps) {
  return (
    <StandIn role="alert">
      <h1 class="text-body text-ink-2">{children}</h1>
      {onRetry && (
        <button
          type="button"
          class="h-11 rounded-full bg-riser px-6 text-body font-semibold"
          onClick={onRetry}
        >
          Try again
        </button>
      )}
    </StandIn>
  );
}
