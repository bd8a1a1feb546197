/*
 * Shows whether ads are on, and offers the one step that is possible now: switching off, switching
 * on, or gaining followers. Both parts read `state.chirpMonetized` directly.
 */
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { followersMissing } from '../followers';
import { PillButton } from '../pieces/pill-button';
import css from './earning.module.css';
import { FOLLOWERS_FOR_ADS, toggleChirpMonetization } from './monetisation';

export const AdsStatus = () =>
  state.chirpMonetized ? (
    <b class={css.on}>{inSense('Active', 'monetization')}</b>
  ) : (
    <b class={css.off}>{inSense('Disabled', 'monetization')}</b>
  );

/** Switches the ads between the player's posts on and off. Without enough followers, says how many are missing. */
export function AdsSwitch({ format }: { format: (followers: number) => string }) {
  // The number matters only while ads are off. Running ads are tested first, so they can still be
  // switched off after the followers have fallen below the threshold.
  const missing = followersMissing(FOLLOWERS_FOR_ADS);
  return (
    <div class={css.switch}>
      {state.chirpMonetized ? (
        <PillButton quiet onClick={() => toggleChirpMonetization(false)}>
          Disable Monetization
        </PillButton>
      ) : missing > 0 ? (
        <p class={css.locked}>Need {format(missing)} more followers to unlock</p>
      ) : (
        <PillButton onClick={() => toggleChirpMonetization(true)}>Enable Monetization</PillButton>
      )}
    </div>
  );
}
