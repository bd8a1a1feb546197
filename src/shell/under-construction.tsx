import { goBack } from './router/path';

/** Stands in for an app or a view that nobody has built yet. */
export function UnderConstruction({ title }: { title: string }) {
  return (
    <div class="flex h-full flex-col bg-black">
      <header class="flex items-center gap-1 px-2 pt-[max(env(safe-area-inset-top),12px)] pb-2">
        <button type="button" aria-label="Back" class="size-11 text-title text-ink-2" onClick={goBack}>
          <i class="fas fa-arrow-left" aria-hidden="true" />
        </button>
        <h1 class="text-title leading-tight font-bold text-white">{title}</h1>
      </header>
      <div class="flex flex-1 flex-col items-center justify-center gap-4 pb-24">
        <i class="fas fa-triangle-exclamation text-[44px] text-hype" aria-hidden="true" />
        <p class="text-small font-semibold tracking-[0.2em] text-ink-3 uppercase">Under Construction</p>
      </div>
    </div>
  );
}
