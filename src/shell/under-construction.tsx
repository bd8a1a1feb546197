import { Icon } from '../ui/icon';
import { ScreenHeader } from '../ui/screen-header';
import { goBack } from './router/path';

/** Stands in for an app or a view that nobody has built yet. */
export function UnderConstruction({ title }: { title: string }) {
  return (
    <div class="flex h-full flex-col bg-black px-edge">
      <ScreenHeader title={title} onBack={goBack} />
      <div class="flex flex-1 flex-col items-center justify-center gap-5 pb-24">
        <span class="grid size-24 place-items-center rounded-full bg-[radial-gradient(circle,rgb(from_var(--color-hype)_r_g_b/0.22),transparent_70%)] text-[40px] text-hype">
          <Icon name="triangle-exclamation" />
        </span>
        <p class="text-small font-semibold tracking-[0.2em] text-ink-3 uppercase">Under Construction</p>
      </div>
    </div>
  );
}
