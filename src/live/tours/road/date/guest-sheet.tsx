/*
 * Invites a guest for one show in two sheets: pick an artist, then confirm the fee. The offer
 * isn't passed between them. `offerGuest` records it, and the second sheet reads it back with
 * `awaitedGuest`, so the order of those two steps matters.
 */
import { formatNumber } from '../../../../core/format';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { MainButton } from '../../../../ui/main-button';
import { ArtistList } from '../../lineup/artist-list';
import { artistId } from '../../lineup/bookable';
import { showDate } from '../../route/tour-date';
import { openTourSheet } from '../../tour-sheet';
import { awaitedGuest, cvtTourGuestAccept, offerGuest } from '../guests';

export const openGuests = (id: string): void => openTourSheet('INVITE A ONE-NIGHT GUEST', GuestSheet, { id });

const GuestSheet = ({ id }: { id: string }) => (
  <ArtistList
    onPick={(artist) => {
      // Must come before the next sheet opens, since `OfferSheet` takes no props and would find no
      // offer from this pick.
      offerGuest(id, artistId(artist));
      openTourSheet('GUEST APPEARANCE', OfferSheet);
    }}
  >
    <p class="small">
      A guest guarantee is paid now for this show only. Guests add up to 5 review points. They do not take a
      headliner gate share.
    </p>
  </ArtistList>
);

function OfferSheet() {
  const awaited = awaitedGuest();
  // Without a waiting offer there is nothing to confirm, so the sheet stays blank.
  if (!awaited) return null;
  const { stop, offer } = awaited;
  const accept = () => {
    // Takes no arguments: it works on the waiting offer, not on values from this sheet.
    cvtTourGuestAccept();
    closeBottomSheet();
  };
  return (
    <>
      <p dir="auto" class="title break-words">
        {offer.name}
      </p>
      <p>
        {stop.city} · {showDate(stop).long} · ${formatNumber(offer.fee)} prepaid.
      </p>
      <MainButton icon="check" onClick={accept}>
        Confirm guest
      </MainButton>
    </>
  );
}
