/*
 * Draws one opened phone app from the live page that belongs to that opening. openApp creates the
 * page as 'loading' or 'building site' and later sets a loading one to 'screen'; the subscription
 * here turns that change into a redraw.
 */
import type { Live } from '../../core/live';
import { Icon } from '../../ui/icon';
import { ScreenHeader } from '../../ui/screen-header';
import { useLive } from '../../ui/use-live';
import type { AppPage } from '../router/app-page';
import { ScreenFault } from '../screen-fault';
import { LoadingCard } from '../stand-in';

/** A phone app, from the moment it starts to load. */
export function AppScreen({ page }: { page: Live<AppPage> }) {
  const shown = useLive(page);
  switch (shown.shows) {
    case 'loading':
      return <LoadingCard line={shown.line} />;
    case 'screen':
      return (
        <ScreenFault name="phone app" attempt={shown}>
          <shown.screen />
        </ScreenFault>
      );
    // A key that no app answers to arrives here, and the key itself serves as the title.
    case 'building site':
      return (
        <div class="flex h-full flex-col bg-black">
          <ScreenHeader title={shown.name} />
          <p class="grid flex-1 place-content-center justify-items-center gap-4 text-label font-bold tracking-[0.2em] text-ink-3 uppercase">
            <Icon name="triangle-exclamation" class="text-[40px] text-down" />
            Under Construction
          </p>
        </div>
      );
  }
}
