import { formatCompact } from '../../../core/format';
import { closeModal } from '../../../shell/overlays/modal';
import { Figure } from '../../../ui/figure';
import { MainButton } from '../../../ui/main-button';

export const IncomingWire = ({ dollars }: { dollars: number }) => (
  <div class="text-center">
    <p class="title text-[17px] text-ink">Multiverse Transfer Received</p>
    <p class="mt-1">Your other self sent you a care package.</p>
    <Figure size={44} class="my-5 text-up">
      {`+$${formatCompact(dollars)}`}
    </Figure>
    <MainButton onClick={closeModal}>Thanks, me</MainButton>
  </div>
);
