import { toPay } from '../../../../common/price';
import { formatCompact, formatMoney } from '../../../../core/format';
import { closeBottomSheet, openSheet } from '../../../../shell/overlays/sheet';
import { Avatar } from '../../../../ui/avatar';
import { MainButton } from '../../../../ui/main-button';
import { artistPortrait } from '../../../../world/artists/account-picture';
import { ArtistList } from '../../lineup/artist-list';
import { artistId } from '../../lineup/bookable';
import { showDate } from '../../route/tour-date';
import { pendingDate } from '../change-dates';
import { awaitedGuest, cvtTourGuestAccept, guestFee, guestPrice, offerGuest } from '../guests';

export const openGuests = (id: string): void => openSheet('Invite a one-night guest', GuestSheet, { id });
export const openGuestOffer = (): void => openSheet('Guest appearance', OfferSheet);

function GuestSheet({ id }: { id: string }) {
  const found = pendingDate(id);
  if (!found) return null;
  return (
    <ArtistList
      lineOf={(artist) => `${formatCompact(artist.totalFans)} fans`}
      feeOf={(artist) => formatMoney(guestFee(found.stop, artist))}
      onPick={(artist) => {
        offerGuest(id, artistId(artist));
        openGuestOffer();
      }}
    >
      <p class="small">
        A guest guarantee is paid now for this show only. Guests add up to 5 review points. They do not take a
        headliner gate share. Some of their fans come, too.
      </p>
    </ArtistList>
  );
}

function OfferSheet() {
  const awaited = awaitedGuest();
  if (!awaited) return null;
  const { stop, offer } = awaited;
  const accept = () => {
    cvtTourGuestAccept();
    closeBottomSheet();
  };
  return (
    <>
      <div class="flex items-center gap-3.5 pb-2">
        <Avatar name={offer.name} picture={artistPortrait(offer.name, offer.name)} size={64} />
        <div class="min-w-0 flex-1">
          <p dir="auto" class="title break-words">
            {offer.name}
          </p>
          <p class="small">
            {stop.city} · {showDate(stop).long} · {formatMoney(offer.fee)} prepaid.
          </p>
        </div>
      </div>
      <MainButton icon="check" price={toPay(guestPrice(offer))} onClick={accept}>
        Confirm guest
      </MainButton>
    </>
  );
}
