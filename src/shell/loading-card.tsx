import { Icon } from '../ui/icon';
import { StandIn } from './stand-in';

/** Shown while a screen is being loaded. */
export const LoadingCard = ({ line }: { line?: string }) => (
  <StandIn role="status">
    <Icon
      name="circle-notch"
      class="animate-spin text-[36px] text-violet drop-shadow-[0_0_12px_var(--color-violet)]"
    />
    {line ? (
      <span class="text-ink-2">{line}</span>
    ) : (
      <span class="text-label font-black tracking-[0.25em] text-white/30">LOADING</span>
    )}
  </StandIn>
);
