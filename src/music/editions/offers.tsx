import { likely } from '../../common/likely';
import { effort, inDollars } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import {
  albumForFilm,
  albumForParty,
  confirmListeningParty,
  FILM,
  PARTY,
  partyGains,
} from '../promotion/rollout/album-events';
import { filmGains } from '../promotion/rollout/album-film';
import { AlbumOffer } from './album-offer';
import { EDITION_PRICE } from './edition';
import { albumForDeluxe, albumForReissue, confirmCreateDeluxe, confirmCreateReissue } from './editions';

interface OfAlbum {
  album: Project;
}

const enter = (edition: Project | null) => edition && open('showProjectDetails', { id: edition.id });

export function createDeluxeVersion(id: number): void {
  const album = albumForDeluxe(id);
  if (album) showModal('Upgrade to Deluxe?', DeluxeOffer, { album });
}

const DeluxeOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="stack"
    heading="Create Deluxe Edition"
    price={EDITION_PRICE.deluxe}
    accept="Create"
    onAccept={() => enter(confirmCreateDeluxe(album.id))}
  >
    This will create a new unreleased project pre-filled with the original tracks, allowing you to add bonus
    tracks.
  </AlbumOffer>
);

export function createReissueVersion(id: number): void {
  const album = albumForReissue(id);
  if (album) showModal('Create a Reissue?', ReissueOffer, { album });
}

const Named = ({ album }: OfAlbum) => (
  <b dir="auto" class="text-ink">
    {album.title}
  </b>
);

const ReissueOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="disc"
    heading="Reissue"
    price={EDITION_PRICE.reissue}
    accept="Create Reissue"
    onAccept={() => enter(confirmCreateReissue(album.id))}
    facts={[
      { mark: '📀', name: 'Reissue project created' },
      { mark: '🎵', name: 'Add 1–2 new tracks' },
      { mark: '🚀', name: 'New single rollout unlocked' },
      { mark: '💵', name: `Costs ${inDollars(EDITION_PRICE.reissue)}` },
    ]}
  >
    {sentence`Re-release ${<Named album={album} />} with 1–\u20602 new songs. You can pick a new single and promote it again.`}
  </AlbumOffer>
);

export function hostListeningParty(id: number): void {
  const album = albumForParty(id);
  if (album) showModal('Host Listening Party', PartyOffer, { album });
}

function PartyOffer({ album }: OfAlbum) {
  const { fans, streams, buzz } = partyGains();
  return (
    <AlbumOffer
      album={album}
      art="party"
      heading="Exclusive Event"
      price={PARTY}
      accept="HOST EVENT"
      onAccept={() => confirmListeningParty(album.id)}
      facts={[
        { name: 'New Fans', value: `+${formatCompact(fans)}` },
        { name: 'Streams', value: `+${formatCompact(streams)}` },
        { name: 'Buzz Boost', value: `+${buzz.join('–')} Buzz` },
      ]}
    >
      Invite industry tastemakers to preview the album. Generates localized momentum.
    </AlbumOffer>
  );
}

export function createAlbumMovie(id: number): void {
  closeModal();
  const album = albumForFilm(id);
  if (album) showModal('Create Album Movie', FilmOffer, { album });
}

const FilmOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="film"
    heading="Album Documentary / Movie"
    price={FILM}
    accept="Create Movie"
    onAccept={() => open('confirmAlbumMovie', { id: album.id })}
    facts={[
      { name: 'Production Cost', value: `−${formatMoney(FILM.cash)}` },
      ...(effort(FILM.energy) ? [{ name: 'Energy Used', value: `−${effort(FILM.energy)}` }] : []),
      { name: 'Buzz Boost', value: `+${likely(() => filmGains(album).buzz, Number)} Buzz` },
      { name: 'Views', value: likely(() => filmGains(album).views, Number) },
      { name: 'VidTube Upload', value: 'Auto-posted' },
    ]}
  >
    Release a full-length album documentary on VidTube. It gets people talking, and some of them become fans.
  </AlbumOffer>
);
