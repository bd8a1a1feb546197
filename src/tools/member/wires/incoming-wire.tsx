/*
 * Tells the player how much cash has come by wire, with a button that closes the message. It books
 * nothing itself, so the money must be in the career's cash before this is shown.
 */
import { formatCompact } from '../../../core/format';
import { closeModal } from '../../../shell/overlays/modal';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';

export const IncomingWire = ({ dollars }: { dollars: number }) => (
  <div class="text-center">
    <Icon name="right-left" class="mb-3 text-[40px] text-violet-light" />
    <p class="title text-[17px] text-ink">Multiverse Transfer Received</p>
    <p class="mt-1">Your other self sent you a care package.</p>
    <Figure size={44} class="my-5 text-up">
      {`+$${formatCompact(dollars)}`}
    </Figure>
    <MainButton onClick={closeModal}>Thanks, me</MainButton>
  </div>
);
