import { Component, type ComponentChildren } from 'preact';

interface ScreenFaultProps {
  name: string;
  /** For a screen that covers the way out. */
  onLeave?: () => void;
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
      <FaultNotice onRetry={() => this.setState({ failed: false })} onLeave={this.props.onLeave}>
        This screen could not be drawn.
      </FaultNotice>
    );
  }
}

interface FaultNoticeProps {
  onRetry: () => void;
  onLeave?: () => void;
  children: ComponentChildren;
}

/** Says what went wrong and what can be done about it. */
export function FaultNotice({ onRetry, onLeave, children }: FaultNoticeProps) {
  return (
    <div role="alert" class="flex h-full flex-col items-center justify-center gap-4 px-8 text-center">
      <p class="text-body text-ink-2">{children}</p>
      <button type="button" class="h-11 rounded-full bg-riser px-6 text-body font-semibold" onClick={onRetry}>
        Try again
      </button>
      {onLeave && (
        <button type="button" class="h-11 px-6 text-body font-semibold text-violet-light" onClick={onLeave}>
          Go back
        </button>
      )}
    </div>
  );
}
