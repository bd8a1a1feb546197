/*
 * Covers both outcomes of looking for new talent: a notice while A&R still needs time, and the
 * card of a found artist with the fee, the odds and a button to refer them. The card only shows
 * the candidate it is given. Submitting hands that candidate to `confirmScoutArtist` and closes
 * the modal.
 */
import { counted } from '../../../../common/counted';
import { canPay } from '../../../../common/price';
import { formatCompact, formatMoney } from '../../../../core/format';
import { closeModal } from '../../../../shell/overlays/modal';
import { Cover } from '../../../../ui/cover';
import { EmptyState } from '../../../../ui/empty-state';
import { Icon } from '../../../../ui/icon';
import { MainButton } from '../../../../ui/main-button';
import { PlainButton } from '../../../../ui/plain-button';
import { Line } from '../../screens/pieces';
import { type Candidate, confirmScoutArtist, scoutingOdds, scoutingPrice } from '../scouting';

/**
 * Both numbers are in weeks. `since` gets its noun from `counted`, while `left` stands before
 * "more" and so picks its own: 1 gives "1 more week", 2 gives "2 more weeks".
 */
export const ScoutingRest = ({ rest: { since, left } }: { rest: { since: number; left: number } }) => (
  <EmptyState icon="hourglass-half" title="A&R is still reviewing">
    <p>
      You submitted a referral {counted(since, 'week')} ago. A&R needs time before accepting another referral.
    </p>
    <p>
      Come back in {left} more {left === 1 ? 'week' : 'weeks'}.
    </p>
  </EmptyState>
);

/** An artist whom the player has found. */
export function Scouted({ candidate }: { candidate: Candidate }) {
  const { name, genre, buzz, img, strength, flaw } = candidate;
  // Used for the fee, the label of the button and whether it can be pressed. It isn't passed on
  // when the player confirms. The two weeks of waiting named below are fixed text, so they don't
  // follow a change to the scouting rules.
  const price = scoutingPrice();
  return (
    <>
      <div class="flex items-center gap-4">
        <Cover src={img} size={112} radius={18} />
        <div class="min-w-0 flex-1">
          <p class="title break-words text-ink">{name}</p>
          <p class="small mt-0.5">
            {genre} • {formatCompact(buzz)} buzz
          </p>
          <p class="mt-3 flex items-baseline gap-2 text-[13px]">
            <Icon name="check" class="text-up" /> <span class="min-w-0">{strength}</span>
          </p>
          <p class="mt-1.5 flex items-baseline gap-2 text-[13px]">
            <Icon name="triangle-exclamation" class="text-gold" /> <span class="min-w-0">{flaw}</span>
          </p>
        </div>
      </div>
      <section class="mt-4 grid gap-2 rounded-tile bg-riser p-3.5 text-ink">
        <Line name="Scout referral fee">{formatMoney(price.cash)}</Line>
        <Line name="A&R acceptance chance">{scoutingOdds()}%</Line>
        <Line name="Cooldown after submission">2 weeks</Line>
      </section>
      <p class="small mt-3">
        A&R reviews your referral independently. If rejected, the fee is non-refundable and your relationship
        takes a small hit. You can only submit one referral every 2 weeks.
      </p>
      <div class="mt-4 grid gap-2 text-ink">
        <MainButton
          disabled={!canPay(price)}
          onClick={() => {
            // Runs while the modal is still open, so if it throws, the card stays.
            confirmScoutArtist(candidate);
            closeModal();
          }}
        >
          {canPay(price) ? `Submit Referral — ${formatMoney(price.cash)}` : 'Insufficient Funds'}
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
