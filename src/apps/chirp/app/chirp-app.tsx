import { useLayoutEffect, useRef } from 'preact/hooks';
import { accountKey } from '../../../common/accounts';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { useLive } from '../../../ui/use-live';
import { SuspensionScreen } from '../suspension/suspension-screen';
import { xState } from '../x-state';
import css from './chirp.module.css';
import { ChirpIcon } from './chirp-icon';
import { ChirpPage } from './chirp-page';
import { DeactivatedScreen } from './deactivated-screen';
import { TabBar } from './tab-bar';
import { VIEWS } from './views';

/** Chirp: the view where the player left it, unless the account is closed. */
export function ChirpApp() {
  useLive(xState);
  return (
    <ChirpPage>
      {state.chirpBanned ? (
        <SuspensionScreen />
      ) : state.chirpDeactivated ? (
        <DeactivatedScreen />
      ) : (
        <OpenAccount />
      )}
    </ChirpPage>
  );
}

function OpenAccount() {
  const { Header, Content } = VIEWS[xState.value.view];
  return (
    <>
      <div {...usePlace()} class={css.scroller}>
        {Header && <Header />}
        <Content />
      </div>
      {canWriteHere() && (
        <button type="button" aria-label="New Chirp" class={css.write} onClick={() => open('openXCompose')}>
          <ChirpIcon name="plus" size={29} />
        </button>
      )}
      <TabBar />
    </>
  );
}

/** A view that is opened begins at its top. Who goes back to the feed finds it where they left it. */
function usePlace() {
  const { view, visit } = xState.value;
  const ref = useRef<HTMLDivElement>(null);
  const last = useRef({ visit, feedTop: 0 });
  useLayoutEffect(() => {
    const { current: before } = last;
    ref.current!.scrollTop = before.visit === visit && view === 'home' ? before.feedTop : 0;
    before.visit = visit;
  }, [view, visit]);
  const onScroll = () => {
    if (xState.value.view === 'home') last.current.feedTop = ref.current!.scrollTop;
  };
  return { ref, onScroll };
}

function canWriteHere(): boolean {
  const { view, profileHandle } = xState.value;
  return (
    view === 'home' ||
    (view === 'profile' && accountKey(profileHandle || state.name) === accountKey(state.name))
  );
}
