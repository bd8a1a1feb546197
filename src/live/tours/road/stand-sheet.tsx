/*
 * Opens a sheet in which the player picks the products for the stand of the running tour; each
 * change goes straight to bringToStand.
 */
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { openSheet } from '../../../shell/overlays/sheet';
import { MerchRows } from '../merch-rows';
import { bringToStand } from './stand';

export const openStand = (): void => openSheet('Merch Stand', StandSheet);

/**
 * With merch switched off, nothing appears as chosen, even if product ids are still stored in the
 * setup.
 */
function StandSheet() {
  const { tour } = state;
  if (!tour.active) return null;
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
    </>
  );
}
