/*
 * Picks one of three screens for Chirp: the suspension, the deactivated notice or the open account
 * with its pages. A ban is tested first, so an account that is both banned and deactivated shows
 * the suspension and offers no button to reactivate it.
 */
import { accountKey } from '../../../common/accounts';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { AppPages } from '../../../shell/phone/app-pages';
import { closeApp } from '../../../shell/phone/open-app';
import { useLive } from '../../../ui/use-live';
import { ChirpIcon } from '../pieces/chirp-icon';
import { ChirpPage } from '../pieces/chirp-page';
import { Notice } from '../pieces/notice';
import { PillButton } from '../pieces/pill-button';
import { reactivateChirpAccount } from '../settings/account-settings';
import { SuspensionScreen } from '../suspension/suspension-screen';
import { shownView, way, xState } from '../way';
import css from './chirp.module.css';
import { TabBar } from './tab-bar';
import { VIEWS } from './views';

/** Shows Chirp where the player left it, or a notice if their account is closed. */
export function ChirpApp() {
  // The views are read from these two live values, so a change in either has to redraw the app.
  useLive(xState);
  useLive(way.pages);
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

const OpenAccount = () => (
  <AppPages way={way} pages={VIEWS}>
    <WriteButton />
    <TabBar />
  </AppPages>
);

/**
 * Shows the button for a new post on the home feed and on the player's own profile, and nothing
 * elsewhere.
 */
function WriteButton() {
  const { view, handle } = shownView();
  // An empty handle stands for the player. Both names go through `accountKey`, so they are
  // compared in the same form.
  const isOwn = accountKey(handle || state.name) === accountKey(state.name);
  if (view !== 'home' && !(view === 'profile' && isOwn)) return null;
  return (
    <button type="button" aria-label="New Chirp" class={css.write} onClick={() => open('openXCompose')}>
      <ChirpIcon name="plus" size={29} />
    </button>
  );
}

const DeactivatedScreen = () => (
  <div class="my-auto">
    <Notice
      sign="🐦"
      title="Account Deactivated"
      line="Your Chirp account is currently deactivated. Your followers and posts are safe and waiting for you."
    >
      <PillButton onClick={reactivateChirpAccount}>Reactivate Account</PillButton>
      <PillButton quiet onClick={closeApp}>
        Not Now
      </PillButton>
    </Notice>
  </div>
);
