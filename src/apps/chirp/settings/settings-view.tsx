/*
 * Draws the settings page of Chirp from the current state. The rows keep no state of their own: a
 * switch or button calls a function that changes the shared state, and a tick that can be had
 * opens a card which asks first. The Auto Post switch is on while chirpAutoPostOff is true, that
 * is, while the game's own posts are blocked. The silver row appears only for players with the
 * gold tick.
 */
import { chirpAdsWithBlue } from '../../../common/chirp-ads';
import { inDollars } from '../../../common/price';
import { formatCompact, formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Switch } from '../../../ui/switch';
import { AdsStatus, AdsSwitch } from '../earning/ads-switch';
import { BLUE, cancelChirpBlue } from '../earning/chirp-blue';
import { followersMissing } from '../followers';
import { ChirpIcon } from '../pieces/chirp-icon';
import { PillButton } from '../pieces/pill-button';
import { Locked, Row } from '../pieces/row';
import { Section } from '../pieces/section';
import { Tick } from '../pieces/tick';
import { toggleChirpAutoPost, toggleChirpWhiteMode } from './account-settings';
import { BLUE_TICK, GOLD_TICK, missingForSilver } from './badges';
import css from './settings.module.css';

/** The look of the app, who may post, and the ticks of the account. */
export const SettingsView = () => (
  <>
    <Section title="Display">
      <Row
        title="Auto Post"
        line="When ON, the game will never auto-post on your behalf. Your Chirp is always manual."
        turns="auto-post"
        end={
          <Switch
            id="auto-post"
            label="Auto Post"
            isOn={Boolean(state.chirpAutoPostOff)}
            onChange={toggleChirpAutoPost}
          />
        }
      />
      <Row
        title="White Mode"
        line="Switch between dark and white theme"
        turns="white-mode"
        end={
          <Switch
            id="white-mode"
            label="White Mode"
            isOn={Boolean(state.chirpWhiteMode)}
            onChange={toggleChirpWhiteMode}
          />
        }
      />
    </Section>
    <Section title="Account">
      <BlueTick />
      <GoldTick />
      {state.chirpGold && <SilverTick />}
      <ChirpBlue />
    </Section>
    <Section title="Monetization">
      <Row sign={<ChirpIcon name="views" />} title="Ad Revenue" end={<AdsStatus />} />
      <div class={css.earnings}>
        <Earnings label="This Week" dollars={chirpAdsWithBlue()} />
        <Earnings label="Lifetime" dollars={state.chirpTotalEarned} />
      </div>
      <AdsSwitch format={formatNumber} />
    </Section>
    <Section title="Safety">
      <Row
        sign={<ChirpIcon name="lock" />}
        title="Account Standing"
        line="Your account is in good standing. Keep following community guidelines."
      />
    </Section>
    <Section title="Danger Zone" isDanger>
      <Row
        title="Deactivate Account"
        line="Temporarily deactivate your Chirp account. Your followers and data will be preserved. You can reactivate at any time."
      />
      <div class={css.danger}>
        <PillButton quiet onClick={() => open('confirmChirpDeactivation')}>
          Deactivate Account
        </PillButton>
      </div>
    </Section>
  </>
);

/**
 * Reads chirpVerified, which the gold and silver claims set as well as the purchase. A player may
 * therefore see the active row without having paid for the blue tick.
 */
const BlueTick = () =>
  state.chirpVerified ? (
    <Row sign={<Tick kind="blue" size={24} />} title="Verified" line="Your blue verified badge is active." />
  ) : (
    <Row
      sign={<Tick kind="blue" size={24} />}
      title="Get Verified"
      line={`500K followers + ${inDollars(BLUE_TICK.price)} one-time fee`}
      onClick={() => open('openChirpVerificationModal')}
    />
  );

/**
 * Has three forms: active, locked and ready to claim. The order of the checks matters, because a
 * gold tick that is already held is shown as active whatever the follower count, until
 * checkChirpGold clears the flag.
 */
function GoldTick() {
  const sign = <Tick kind="gold" size={24} />;
  const missing = followersMissing(GOLD_TICK.followers);
  if (state.chirpGold) {
    return (
      <Row
        sign={sign}
        title="Gold Tick — Active"
        line="You are a Chirp Legend. Your profile pic is displayed as a square."
      />
    );
  }
  if (missing > 0) {
    // With 29,600,000 followers, 400,000 are missing and the line ends in "400.0K to go".
    const line = `Requires 30M followers · ${formatCompact(missing)} to go`;
    return <Row sign={sign} title="Gold Tick" line={line} end={<Locked />} />;
  }
  // Reached only with enough followers and no gold tick yet, so this is the only form of the row
  // that can be clicked.
  return (
    <Row
      sign={sign}
      title="Get Gold Tick"
      line="You qualify! 30M+ followers required."
      onClick={() => open('openChirpGoldTickModal')}
    />
  );
}

/**
 * The parent draws this row only while chirpGold is set. Losing the gold tick hides the row but
 * leaves chirpSilver as it is.
 */
function SilverTick() {
  const sign = <Tick kind="silver" size={24} />;
  if (state.chirpSilver) {
    return (
      <Row
        sign={sign}
        title="Silver Verified — Active"
        line="Artist verification. Your music career is officially recognized."
      />
    );
  }
  // Worked out only for players without the silver tick, since it goes through the released songs
  // and all posts.
  const missing = missingForSilver();
  if (missing.length > 0) {
    // Joins one or two reasons into a single line. With 600,000 streams and 3 posts it reads
    // "400.0K more streams needed · 27 more posts needed".
    return <Row sign={sign} title="Silver Verified" line={missing.join(' · ')} end={<Locked />} />;
  }
  return (
    <Row
      sign={sign}
      title="Get Silver Verified"
      line="You qualify! Apply for artist verification."
      onClick={() => open('openChirpSilverVerifyModal')}
    />
  );
}

/**
 * Depends on chirpBlue, the weekly subscription, and not on chirpVerified, which stands for the
 * tick with a one-time price. Cancelling happens at once from the button, while subscribing opens
 * a card first.
 */
function ChirpBlue() {
  const sign = <ChirpIcon name="sparkle" size={24} class="text-(--app)" />;
  return state.chirpBlue ? (
    <Row
      sign={sign}
      title="Chirp Blue — Active"
      line={`+20% reach boost. ${inDollars(BLUE)} deducted weekly.`}
      end={
        <PillButton quiet onClick={cancelChirpBlue}>
          {inSense('Cancel', 'a subscription')}
        </PillButton>
      }
    />
  ) : (
    <Row
      sign={sign}
      title="Get Chirp Blue"
      line={`Verified badge, +20% reach — ${inDollars(BLUE)}/week`}
      onClick={() => open('openChirpBlueModal')}
    />
  );
}

/**
 * Rounds down to whole dollars, so 1,234.90 is shown as $1,234 and the player never sees more than
 * was earned. The first dollar sign in the markup is plain text, because JSX puts only the braces
 * in place of a value.
 */
const Earnings = ({ label, dollars }: { label: string; dollars: number }) => (
  <p>
    <small>{label}</small>
    <b>${formatNumber(Math.floor(dollars))}</b>
  </p>
);
