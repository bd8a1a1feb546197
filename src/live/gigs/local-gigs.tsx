/*
 * Shows the local gigs as a list in a modal, with one row per entry of `LOCAL_GIGS`; a click
 * closes the modal and plays that gig.
 */
import { closeModal } from '../../shell/overlays/modal';
import { SheetRow } from '../../ui/sheet-row';
import { type GigId, LOCAL_GIGS, performTourAction } from './gigs';

const ICONS: Record<GigId, string> = { coffee: 'utensils', busk: 'guitar', openmic: 'microphone' };

/** Every choice closes the card, even if there isn't enough energy. */
function perform(id: GigId): void {
  // Has to come first: `performTourAction` throws when energy is short, which would leave the
  // modal open.
  closeModal();
  performTourAction(id);
}

export const LocalGigs = () => (
  <>
    <p class="pb-3">Perform at small venues to earn cash, fans, and buzz. These take energy.</p>
    <div class="card py-1 text-ink">
      {LOCAL_GIGS.map(({ id, title, reward, price }) => (
        <SheetRow
          key={id}
          icon={ICONS[id]}
          value={title}
          line={<span class="text-up">{reward}</span>}
          trailing={<span class="small">-{price.energy} NRG</span>}
          onClick={() => perform(id)}
        />
      ))}
    </div>
  </>
);
