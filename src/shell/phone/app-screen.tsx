import type { Live } from '../../core/live';
import { useLive } from '../../ui/use-live';
import { LoadingCard } from '../loading-card';
import type { AppPage } from '../router/app-page';
import { FaultNotice, ScreenFault } from '../screen-fault';

/** A phone app, from the moment it starts to load. */
export function AppScreen({ page }: { page: Live<AppPage> }) {
  const shown = useLive(page);
  switch (shown.shows) {
    case 'loading':
      return <LoadingCard />;
    case 'screen':
      return (
        <ScreenFault name="phone app" attempt={shown}>
          <shown.screen />
        </ScreenFault>
      );
    case 'failure':
      return <FaultNotice onRetry={shown.tryAgain}>This app didn't load.</FaultNotice>;
  }
}
