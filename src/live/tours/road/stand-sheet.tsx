import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { PlainButton } from '../../../ui/plain-button';
import { MerchRows } from '../merch-rows';
import { bringToStand } from './stand';

export const openStand = (): void => openSheet('Merch Stand', StandSheet);

function StandSheet() {
  const { tour } = state;
  if (!tour.active) return null;
  const restock = () => {
    closeBottomSheet();
    open('merch');
  };
  return (
    <>
      <p class="small">
        Your shows and your online store share one stock. Anything the store sells won't be there for the
        stand.
      </p>
      <MerchRows
        chosen={tour.setup.merch ? (tour.setup.merchItemIds ?? []) : []}
        onChange={bringToStand}
        returnTo={() => open('touring')}
      />
      <PlainButton icon="chevron-right" onClick={restock}>
        Restock in merchandise
      </PlainButton>
    </>
  );
}
