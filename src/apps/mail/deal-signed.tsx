/*
 * Draws the card that confirms a recorded verse, purely from the values that `acceptDeal` passes
 * to `open`.
 */
import { formatCompact } from '../../core/format';
import { Avatar } from '../../ui/avatar';

export interface SignedDeal {
  sender: string;
  /**
   * Missing or null if the mail has no picture of the artist.
   */
  picture?: string | null;
  /**
   * What was paid, up to 1.5 times the offer if the player asked for more.
   */
  price: number;
}

export const DealSigned = ({ sender, picture, price }: SignedDeal) => (
  <div class="flex flex-col items-center pt-3 text-center">
    <Avatar name={sender} picture={picture} size={92} />
    <p class="title mt-4 text-ink">Deal Signed</p>
    <p class="mt-1 break-words">You recorded a verse for {sender}.</p>
    <div class="mt-5 w-full rounded-tile bg-riser p-4">
      <span class="label">Payment Received</span>
      <p class="figure mt-2 text-[34px] text-up">+${formatCompact(price)}</p>
    </div>
  </div>
);
