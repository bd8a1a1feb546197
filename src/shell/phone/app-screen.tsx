import type { Live } from '../../core/live';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { goBack } from '../router/path';
import { FaultNotice, ScreenFault } from '../screen-fault';
import { UnderConstruction } from '../under-construction';
import type { AppPage } from './app-page';
import { closeApp, tryAppAgain } from './open-app';

/** A phone app while it is opened, and from then on. */
export function AppScreen({ page }: { page: Live<AppPage> }) {
  const shown = useLive(page);
  switch (shown.shows) {
    case 'loading':
      return <LoadingCard />;
    case 'screen':
      return (
        <ScreenFault name="phone app" attempt={shown} onLeave={closeApp}>
          <shown.screen />
        </ScreenFault>
      );
    case 'under construction':
      return <UnderConstruction title={shown.title} />;
    case 'failure':
      return (
        <FaultNotice onRetry={() => tryAppAgain(shown.key)} onLeave={closeApp}>
          This app could not be loaded.
        </FaultNotice>
      );
  }
}

function LoadingCard() {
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
