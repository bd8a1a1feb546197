import { Icon } from '../ui/icon';
import { goBack } from './router/path';

/** While a screen is fetched. It can be left. */
export function LoadingCard() {
  return (
    <div role="status" class="relative flex h-full flex-col items-center justify-center gap-3">
      <button
        type="button"
        aria-label="Back"
        class="absolute top-[max(env(safe-area-inset-top),12px)] left-2 size-11 text-title text-ink-3"
        onClick={goBack}
      >
        <Icon name="arrow-left" />
      </button>
      <Icon
        name="circle-notch"
        class="animate-spin text-[36px] text-violet drop-shadow-[0_0_12px_var(--color-violet)]"
      />
      <span class="text-label font-black tracking-[0.25em] text-white/30">LOADING</span>
    </div>
  );
}
