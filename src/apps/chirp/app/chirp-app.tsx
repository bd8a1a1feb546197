import { accountKey } from '../../../common/accounts';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { useLive } from '../../../ui/use-live';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { SuspensionScreen } from '../suspension/suspension-screen';
import { xState } from '../x-state';
import css from './chirp.module.css';
import { DeactivatedScreen } from './deactivated-screen';
import { TabBar } from './tab-bar';
import { ViewPage } from './view-page';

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
  const { view } = xState.value;
  const canWrite = canWriteHere();
  return (
    <>
      {/* The feed waits behind the others, so that whoever comes back finds it where they left it. */}
      <ViewPage key="home" view="home" isShown={view === 'home'} underButton />
      {view !== 'home' && <ViewPage key={view} view={view} isShown underButton={canWrite} />}
      {canWrite && (
        <button type="button" aria-label="New Chirp" class={css.write} onClick={() => open('openXCompose')}>
          <ChirpIcon name="plus" size={29} />
        </button>
      )}
      <TabBar />
    </>
  );
}

function canWriteHere(): boolean {
  const { view, profileHandle } = xState.value;
  const isOwn = accountKey(profileHandle || state.name) === accountKey(state.name);
  return view === 'home' || (view === 'profile' && isOwn);
}
