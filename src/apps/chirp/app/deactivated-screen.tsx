import { closeApp } from '../../../shell/phone/open-app';
import { reactivateChirpAccount } from '../account-settings';
import css from './chirp.module.css';

export const DeactivatedScreen = () => (
  <div class={`${css.notice} my-auto`}>
    <span aria-hidden="true" class="text-[56px] leading-none">
      🐦
    </span>
    <h2>Account Deactivated</h2>
    <p>Your Chirp account is currently deactivated. Your followers and posts are safe and waiting for you.</p>
    <button type="button" class={`${css.pill} mt-4`} onClick={reactivateChirpAccount}>
      Reactivate Account
    </button>
    <button type="button" class={css.outline} onClick={closeApp}>
      Not Now
    </button>
  </div>
);
