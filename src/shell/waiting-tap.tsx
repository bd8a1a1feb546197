import { partsAwaited } from '../core/this-career';
import { Icon } from '../ui/icon';
import { useLive } from '../ui/use-live';
import { LEVEL } from './overlays/levels';

/** Turns while a tap waits for its code on a slow network. It comes after a short delay, and taps go through it. */
export function WaitingTap() {
  if (useLive(partsAwaited) === 0) return null;
  return (
    <div
      role="status"
      aria-label="Loading"
      class="awaited pointer-events-none fixed inset-0 grid place-items-center [animation:fades-in_0.2s_0.3s_backwards]"
      style={{ zIndex: LEVEL.crop }}
    >
      <Icon
        name="circle-notch"
        class="animate-spin text-[36px] text-violet drop-shadow-[0_0_12px_var(--color-violet)]"
      />
    </div>
  );
}
