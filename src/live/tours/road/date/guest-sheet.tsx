import { useMemo, useState } from 'preact/hooks';
import { whyNotPay } from '../../../../common/price';
import { formatCompact, formatMoney } from '../../../../core/format';
import { closeBottomSheet, openSheet } from '../../../../shell/overlays/sheet';
import { Avatar } from '../../../../ui/avatar';
import { LongList } from '../../../../ui/long-list';
import { MainButton } from '../../../../ui/main-button';
import { SearchField } from '../../../../ui/search-field';
import { SONG_ROWS, SongRow } from '../../../../ui/song-row';
import { artistPortrait } from '../../../../world/artists/account-picture';
import { artistId, bookableArtists } from '../../lineup/bookable';
import { showDate } from '../../route/tour-date';
import { pendingDate } from '../change-dates';
import { awaitedGuest, cvtTourGuestAccept, guestFee, guestPrice, offerGuest } from '../guests';

export const openGuests = (id: string): void => openSheet('Invite a one-night guest', GuestSheet, { id });
export const openGuestOffer = (): void => openSheet('Guest appearance', OfferSheet);

function GuestSheet({ id }: { id: string }) {
  const [search, setSearch] = useState('');
  const artists = useMemo(bookableArtists, []);
  const found = pendingDate(id);
  if (!found) return null;
  const wanted = search.trim().toLowerCase();
  return (
    <div class="min-h-[70vh]">
      <p class="small pb-2.5">
        A guest guarantee is paid now for this show only. Guests add up to 5 review points. They do not take a
        headliner gate share.
      </p>
      <SearchField label="Search artists" value={search} onInput={setSearch} />
      <LongList
        key={wanted}
        items={artists.filter(({ name }) => name.toLowerCase().includes(wanted))}
        {...SONG_ROWS}
        keyOf={(artist) => artistId(artist)}
        label="Artists"
        row={(artist) => (
          <SongRow
            title={artist.name}
            cover={artist.pic}
            isArtist
            line={`${formatCompact(artist.totalFans)} fans`}
            trailing={formatMoney(guestFee(found.stop, artist))}
            onClick={() => {
              offerGuest(id, artistId(artist));
              openGuestOffer();
            }}
          />
        )}
      />
    </div>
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
      <MainButton icon="check" obstacle={whyNotPay(guestPrice(offer))} onClick={accept}>
        Confirm guest
      </MainButton>
    </>
  );
}
