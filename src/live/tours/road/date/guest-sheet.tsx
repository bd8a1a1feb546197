import { priced, whyNotPay } from '../../../../common/price';
import { formatCompact, formatMoney, withSign } from '../../../../core/format';
import { closeBottomSheet, openSheet } from '../../../../shell/overlays/sheet';
import { Avatar } from '../../../../ui/avatar';
import { FigureTile } from '../../../../ui/figure-tile';
import { MainButton } from '../../../../ui/main-button';
import { PlainButton } from '../../../../ui/plain-button';
import { artistPortrait } from '../../../../world/artists/account-picture';
import { isLoss } from '../../draft/propose';
import { ArtistList } from '../../lineup/artist-list';
import { artistId } from '../../lineup/bookable';
import { showDate } from '../../route/tour-date';
import { pendingDate } from '../change-dates';
import { awaitedGuest, cvtTourGuestAccept, guestBrings, guestFee, guestPrice, offerGuest } from '../guests';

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
  const { sold, net } = guestBrings(awaited);
  // Guests also improve the show, so a loss may be intended.
  const Button = isLoss(net, offer.fee) ? PlainButton : MainButton;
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
      <div class="grid grid-cols-3 gap-2 pb-2">
        <FigureTile label="Tickets" figure={withSign(sold, formatCompact)} note="by that night" />
        <FigureTile label="Reviews" figure="+2" note="better show" />
        <FigureTile
          label="Likely result"
          figure={withSign(net, formatMoney)}
          note="after the fee"
          tone={net < 0 ? 'text-down' : 'text-up'}
        />
      </div>
      <Button icon="check" obstacle={whyNotPay(guestPrice(offer))} onClick={accept}>
        {priced('Confirm guest', guestPrice(offer))}
      </Button>
    </>
  );
}
