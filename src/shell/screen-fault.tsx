import { Component, type ComponentChildren } from 'preact';
import { StandIn } from './stand-in';

interface ScreenFaultProps {
  name: string;
  /** Changes when what failed may succeed: another career, another visit. */
  attempt?: unknown;
  children?: ComponentChildren;
}

/** Keeps a screen that fails to draw from taking the game with it, and lets the player try again. */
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
    if (!this.state.failed) return this.props.children;
    return (
      <FaultNotice onRetry={() => this.setState({ failed: false })}>
        This screen could not be drawn.
      </FaultNotice>
    );
  }
}

interface FaultNoticeProps {
  onRetry: () => unknown;
  children: ComponentChildren;
}

/** Says what went wrong and what can be done about it. */
export function FaultNotice({ onRetry, children }: FaultNoticeProps) {
  return (
    <StandIn role="alert">
      <p class="text-body text-ink-2">{children}</p>
      <button type="button" class="h-11 rounded-full bg-riser px-6 text-body font-semibold" onClick={onRetry}>
        Try again
      </button>
    </StandIn>
  );
}
