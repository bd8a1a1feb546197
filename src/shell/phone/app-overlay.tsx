/*
 * Draws the phone's app layer as a modal dialog above the game, driven by the value in appOverlay.
 * AppOverlay subscribes to that value and hands a page to Contents, which picks the view by its
 * `shows` field. The loading card, the fault notices and the dialog get closeApp as their way out,
 * and a retry goes through openApp with the key stored in the page.
 */
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { LEVEL } from '../overlays/levels';
import { useDialog } from '../overlays/use-dialog';
import { displayRevision } from '../router/refresh';
import { FaultNotice, ScreenFault } from '../screen-fault';
import { UnderConstruction } from '../under-construction';
import { type AppPage, appOverlay } from './app-overlay-state';
import { LockedEncyclopedia } from './locked-encyclopedia';
import { closeApp, openApp } from './open-app';

/** The phone's apps open here, over the whole game. */
export function AppOverlay() {
  const page = useLive(appOverlay);
  const ref = useDialog<HTMLDivElement>(page, LEVEL.app, closeApp);
  // The outer element stays mounted and is merely hidden while page is null, so the ref and the
  // ids remain. Contents is mounted only while there is a page.
  return (
    <div
      id="app-overlay"
      ref={ref}
      role="dialog"
      aria-modal="true"
      aria-label="Phone app"
      tabIndex={-1}
      class={`absolute inset-0 overflow-hidden bg-night outline-none ${page ? '' : 'hidden'}`}
      style={{ zIndex: LEVEL.app }}
    >
      <div id="app-body" class="h-full">
        {page && <Contents page={page} />}
      </div>
    </div>
  );
}

function Contents({ page }: { page: AppPage }) {
  // An open app follows the career like every other screen.
  useLive(displayRevision);
  switch (page.shows) {
    case 'loading':
      return <LoadingCard />;
    // JSX treats a dotted name as a component, so the lowercase `page.screen` is not taken for an
    // HTML tag.
    case 'screen':
      return (
        <ScreenFault name="phone app" attempt={page} onLeave={closeApp}>
          <page.screen />
        </ScreenFault>
      );
    case 'locked encyclopedia':
      return <LockedEncyclopedia />;
    case 'under construction':
      return <UnderConstruction title={page.title} onBack={closeApp} />;
    case 'failure':
      return (
        <FaultNotice onRetry={() => openApp(page.key)} onLeave={closeApp}>
          This app could not be loaded.
        </FaultNotice>
      );
  }
}

function LoadingCard() {
  // The back button keeps at least 12px from the top: an inset of 0 gives 12px, one of 47px gives
  // 47px.
  return (
    <div role="status" class="relative flex h-full flex-col items-center justify-center gap-3">
      <button
        type="button"
        aria-label="Back"
        class="absolute top-[max(env(safe-area-inset-top),12px)] left-2 size-11 text-title text-ink-3"
        onClick={closeApp}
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
