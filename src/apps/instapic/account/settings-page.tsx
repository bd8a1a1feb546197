/*
 * Draws the settings of the player's Instapic account, with the card that offers the verified
 * badge. The components read the shared state as they draw and keep nothing of their own. Changes
 * go out through toggleWhiteMode and buyBadge, while editing the profile is left to another page
 * that is opened through way.
 */
import { formatCompact, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FactList } from '../../../ui/fact-list';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { Seal } from '../pieces/seal';
import { way } from '../way';
import { BADGE, buyBadge, followersShown, missingForBadge, toggleWhiteMode } from './account';

export function SettingsPage() {
  // An unset flag counts as dark, because Boolean turns it into false. The icon, the text and the
  // switch all take this one value, so they can't disagree.
  const isLight = Boolean(state.instapicWhiteMode);
  return (
    <>
      <ScreenHeader title="Settings" />
      <div class="grid grid-cols-1 gap-2.5 px-edge pt-1">
        <h2 class="label mt-2">Appearance</h2>
        <div class="card py-1">
          <SheetRow
            icon={isLight ? 'sun' : 'moon'}
            value="White Mode"
            line={isLight ? 'Currently Light' : 'Currently Dark'}
            trailing={<Switch label="White Mode" isOn={isLight} onChange={toggleWhiteMode} />}
          />
        </div>
        <h2 class="label mt-4">Account</h2>
        <Badge />
        <div class="card py-1">
          <SheetRow
            icon="pen"
            value="Edit Profile"
            line="Bio, link, photo"
            chevron
            onClick={() => way.visit('editProfile')}
          />
        </div>
        <h2 class="label mt-4">Info</h2>
        <FactList
          facts={[
            ['Followers', formatCompact(followersShown())],
            ['Total Posts', formatNumber(state.instapicPosts.length)],
          ]}
        />
      </div>
    </>
  );
}

/**
 * Ownership is checked first, so an owner sees neither the price nor the button. Otherwise the
 * missing cash picks the look and the label: with 500 missing the button is grey and reads "Need
 * $500 more", with 0 it offers the badge at its price. The handler is buyBadge in both cases, so
 * it is also called for a player who can't pay yet.
 */
function Badge() {
  const isOwned = Boolean(state.instapicVerified);
  const price = `$${formatNumber(BADGE.cash!)}`;
  const missing = missingForBadge();
  return (
    <div class="card">
      <p class="flex items-center gap-2 font-[680] large-text:flex-wrap">
        <Seal /> Verified Badge
        <span class="small ml-auto">{isOwned ? 'Active ✓' : 'Not Active'}</span>
      </p>
      <p class="small mt-1">Blue checkmark shown on your profile</p>
      {isOwned ? (
        <p class="small mt-2">
          <Icon name="circle-check" /> Your account is verified
        </p>
      ) : (
        <>
          <p class="small mt-2 mb-4">
            {sentence`Get the blue verified badge displayed next to your username. One-time purchase of ${<b>{price}</b>}.`}
          </p>
          {/* It is grey, but a tap still tells the price. */}
          <div class={missing > 0 ? 'out-of-reach' : ''}>
            <PlainButton onClick={buyBadge}>
              {missing > 0
                ? sentence`Need $${formatNumber(missing)} more`
                : sentence`🔵 Buy Verification — ${price}`}
            </PlainButton>
          </div>
        </>
      )}
    </div>
  );
}
