/*
 * Tells the player that their account is deactivated and lets them either reactivate it or close
 * the app, which leaves the account as it is.
 */
import { closeApp } from '../../../shell/phone/open-app';
import { Notice } from '../pieces/notice';
import { PillButton } from '../pieces/pill-button';
import { reactivateChirpAccount } from '../settings/account-settings';

export const DeactivatedScreen = () => (
  <div class="my-auto">
    <Notice
      emoji="🐦"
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
