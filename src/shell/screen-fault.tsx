import { Component, type ComponentChildren } from 'preact';
import { NotLoaded } from '../core/refusal';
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
export class ScreenFault extends Component<ScreenFaultProps, { trouble: string }> {
  override state = { trouble: '' };

  override componentDidCatch(error: unknown): void {
    console.error('[VIEW PRE-RENDER]', this.props.name, error);
    const trouble = error instanceof NotLoaded ? error.message : 'Something went wrong on this screen.';
    this.setState({ trouble });
  }

  override componentDidUpdate({ attempt }: ScreenFaultProps): void {
    if (this.state.trouble && this.props.attempt && this.props.attempt !== attempt)
      this.setState({ trouble: '' });
  }

  override render() {
    const { children, instead } = this.props;
    const { trouble } = this.state;
    if (!trouble) return children;
    if (instead) return instead;
    return (
      <StandIn role="alert">
        <h1 class="text-body text-ink-2">{trouble}</h1>
        <button
          type="button"
          class="h-11 rounded-full bg-riser px-6 text-body font-semibold"
          onClick={() => this.setState({ trouble: '' })}
        >
          Try again
        </button>
      </StandIn>
    );
  }
}
