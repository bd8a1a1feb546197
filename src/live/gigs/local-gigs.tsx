import { whyNotPay } from '../../common/price';
import { isEnergyUnlimited } from '../../core/energy';
import { closeModal } from '../../shell/overlays/modal';
import { SheetRow } from '../../ui/sheet-row';
import { ENOUGH, type GigId, gigsLeft, LOCAL_GIGS, performTourAction } from './gigs';

const ICONS: Record<GigId, string> = { coffee: 'utensils', busk: 'guitar', openmic: 'microphone' };

/** Every choice closes the card, even if there isn't enough energy. */
function perform(id: GigId): void {
  closeModal();
  performTourAction(id);
}

export const LocalGigs = () => (
  <>
    <p class="pb-3">
      Perform at small venues to earn cash, fans, and buzz.{' '}
      {isEnergyUnlimited() ? 'There are only so many evenings in a week.' : 'These take energy.'}
    </p>
    <div class="card py-1 text-ink">
      {LOCAL_GIGS.map((gig) => {
        const { id, title, reward, price } = gig;
        const left = gigsLeft(gig);
        return (
          <SheetRow
            key={id}
            icon={ICONS[id]}
            value={title}
            line={<span class="text-up">{reward}</span>}
            trailing={
              isEnergyUnlimited() ? (
                left > 0 && <span class="small">{left} more this week</span>
              ) : (
                <span class={`small ${whyNotPay(price) ? 'text-down' : ''}`}>-{price.energy} NRG</span>
              )
            }
            obstacle={isEnergyUnlimited() && left === 0 ? ENOUGH : null}
            onClick={() => perform(id)}
          />
        );
      })}
    </div>
  </>
);
