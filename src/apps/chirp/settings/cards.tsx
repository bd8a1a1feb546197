/*
 * Builds the cards that ask the player to confirm a tick or the deactivation of the account. Each
 * card fills an Offer with its words and passes a function as onAccept, so the state changes only
 * there and never while a card is drawn. Only the blue tick has a price and an obstacle; the other
 * cards leave both out.
 */
import { inDollars } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { followersMissing } from '../followers';
import { Offer } from '../pieces/offer';
import { Tick } from '../pieces/tick';
import { deactivateChirpAccount } from './account-settings';
import {
  BLUE_TICK,
  claimChirpGoldTick,
  claimChirpSilverVerify,
  purchaseChirpVerification,
  whyNotVerified,
} from './badges';

/**
 * The price comes from BLUE_TICK, but "500K needed" is fixed text and has to follow any change of
 * BLUE_TICK.followers.
 */
export function BlueTickCard() {
  // With 499,999 followers one is missing and the term reads "500K needed"; with 500,000 none is
  // missing and it reads "✓ Met".
  const hasFollowers = followersMissing(BLUE_TICK.followers) === 0;
  return (
    <Offer
      emblem={<Tick kind="blue" size={64} />}
      heading="Verified Badge"
      line="A verified badge shows your audience this is the real you. It's a one-time purchase."
      terms={[
        ['One-time cost', inDollars(BLUE_TICK.price)],
        [
          'Follower requirement',
          hasFollowers ? (
            <span class="text-(--good)">✓ Met</span>
          ) : (
            <span class="text-down">500K needed</span>
          ),
        ],
        ['Your followers', formatCompact(state.chirpFollowers)],
      ]}
      action={`Get Verified — ${inDollars(BLUE_TICK.price)}`}
      obstacle={whyNotVerified()}
      onAccept={purchaseChirpVerification}
    />
  );
}

/**
 * The claim counts the followers again and throws a refusal if they are below 30 million by then.
 */
export const GoldTickCard = () => (
  <Offer
    tone="gold"
    emblem="🏅"
    heading="Gold Tick"
    line="You've reached 30M followers — you're a Chirp Legend. The Gold Tick replaces your blue verified badge and squares your profile picture."
    action="Claim Gold Tick"
    onAccept={claimChirpGoldTick}
  />
);

/**
 * The conditions are checked before this card opens: the settings link here only when
 * missingForSilver returns an empty list.
 */
export const SilverTickCard = () => (
  <Offer
    tone="silver"
    emblem={<Tick kind="silver" size={64} />}
    heading="Silver Verified"
    line="Artist verification confirms your identity as a recognized music act on Chirp. Your profile gets a silver badge visible to all users. Requires Gold Tick, 1M total streams, and 30 Chirp posts."
    action="Apply for Verification"
    onAccept={claimChirpSilverVerify}
  />
);

/**
 * Accepting sets only chirpDeactivated, so reactivateChirpAccount can bring everything back by
 * clearing that flag.
 */
export const DeactivationCard = () => (
  <Offer
    tone="red"
    emblem="😶"
    heading="Are you sure?"
    line="Your account will be hidden. Followers, posts and data are kept safe. You can reactivate anytime."
    action="Yes, Deactivate"
    onAccept={deactivateChirpAccount}
  />
);
