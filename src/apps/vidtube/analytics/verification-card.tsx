/*
 * Draws one of three states: the badge is owned, it can be bought, or a condition is still unmet.
 * Conditions and price come from the same module that carries out the purchase. The words "100K"
 * and "3" are written out here, however, so they have to change together with the limits there.
 */
import { whatIsLacking } from '../../../common/price';
import { formatCompact, formatMoney } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { Badge } from '../pieces/marks';
import css from './analytics.module.css';
import { applyVidTubeVerification, BADGE, hasSubscribers, hasVideos } from './badge';

/** Offers the verification badge, or shows what the channel still needs for it. */
export function VerificationCard() {
  // Comes before the conditions, so a channel keeps its badge even if it later has fewer than
  // three videos. The field is optional and missing until the badge is bought.
  if (state.ytVerified === true)
    return (
      <section class={css.verified}>
        <Badge size={34} />
        <span>
          <b class="block text-[16px]">Channel Verified</b>
          <span class="small">Your channel has an official verification badge.</span>
        </span>
      </section>
    );
  // Cash isn't part of this. A player who is too poor still sees the button, with a line below it
  // that names the price and their cash; a tap is then refused by the purchase itself.
  const isEligible = hasSubscribers() && hasVideos();
  return (
    <section class="card mt-2">
      <h2 class="title text-[17px]">VidTube Verification</h2>
      <p class="small mt-1">
        Get the official grey checkmark on your channel and all your videos. Requires 100K subscribers and at
        least 3 videos.
      </p>
      <ul class="mt-3 mb-4 flex flex-wrap gap-2">
        <Need isMet={hasSubscribers()}>100K subscribers</Need>
        <Need isMet={hasVideos()}>3+ videos uploaded</Need>
      </ul>
      {isEligible ? (
        <>
          <MainButton onClick={applyVidTubeVerification}>
            Apply for Verification — ${formatCompact(BADGE.cash)}
          </MainButton>
          {whatIsLacking(BADGE) && (
            <p class="small mt-2 text-center text-down">
              {sentence`Need $${formatCompact(BADGE.cash)} — you have ${formatMoney(state.cash)}`}
            </p>
          )}
        </>
      ) : (
        <p class={css.notYet}>Meet the requirements above to apply</p>
      )}
    </section>
  );
}

/**
 * The sign and the colour can't be heard, so hidden words say the same to a screen reader, such as
 * "Missing: 100K subscribers".
 */
const Need = ({ isMet, children }: { isMet: boolean; children: string }) => (
  <li class={`${css.need} ${isMet ? css.met : ''}`}>
    <Icon name={isMet ? 'check' : 'xmark'} />
    <span class="sr-only">{isMet ? 'You have' : 'Missing:'}</span>
    {children}
  </li>
);
