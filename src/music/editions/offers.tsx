/*
 * Shows the dialogs that offer a deluxe edition, a reissue, a listening party or a film for an
 * album. Each exported function asks for the album by id and opens a dialog only if it gets one.
 * The dialog receives the album and passes its id on when the player accepts. Deluxe and reissue
 * then lead to the new project's page, and the film leads to a further screen.
 */
import { likely } from '../../common/likely';
import { inDollars } from '../../common/price';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import { sentence } from '../../i18n/sentence';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { albumForFilm, FILM, filmGains } from '../promotion/rollout/album-film';
import { albumForParty, confirmListeningParty, PARTY } from '../promotion/rollout/listening-party';
import { AlbumOffer } from './album-offer';
import { EDITION_PRICE } from './edition';
import { albumForDeluxe, albumForReissue, confirmCreateDeluxe, confirmCreateReissue } from './editions';

interface OfAlbum {
  album: Project;
}

/**
 * With null nothing opens, so the page changes only once there is a project to show.
 */
const enter = (edition: Project | null) => edition && open('showProjectDetails', { id: edition.id });

export function createDeluxeVersion(id: number): void {
  const album = albumForDeluxe(id);
  if (album) showModal('Upgrade to Deluxe?', DeluxeOffer, { album });
}

/**
 * The amount on the button is plain text, while price comes from EDITION_PRICE. A new price needs
 * both changed.
 */
const DeluxeOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="stack"
    sign={<Icon name="layer-group" class="text-violet-light" />}
    heading="Create Deluxe Edition"
    price={EDITION_PRICE.deluxe}
    accept="Create ($5,000)"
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

/**
 * The browser takes the writing direction from the title itself, so an Arabic or Hebrew title
 * reads correctly inside the English sentence.
 */
const Named = ({ title }: { title: string }) => (
  <b dir="auto" class="text-ink">
    {title}
  </b>
);

const ReissueOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="disc"
    sign="📀"
    heading="Reissue"
    price={EDITION_PRICE.reissue}
    accept="Create Reissue ($2,000)"
    onAccept={() => enter(confirmCreateReissue(album.id))}
    facts={[
      { mark: '📀', name: 'Reissue project created' },
      { mark: '🎵', name: 'Add 1–2 new tracks' },
      { mark: '🚀', name: 'New single rollout unlocked' },
      { mark: '💵', name: `Costs ${inDollars(EDITION_PRICE.reissue)}` },
    ]}
  >
    {sentence`Re-release ${<Named title={album.title} />} with 1–\u20602 new songs. Unlocks a fresh single slot and renewed promotion.`}
  </AlbumOffer>
);

export function hostListeningParty(id: number): void {
  const album = albumForParty(id);
  if (album) showModal('Host Listening Party', PartyOffer, { album });
}

const PartyOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="party"
    sign={<Icon name="champagne-glasses" class="text-gold" />}
    heading="Exclusive Event"
    price={PARTY}
    accept="HOST EVENT ($10,000)"
    onAccept={() => confirmListeningParty(album.id)}
  >
    Invite industry tastemakers to preview the album. Generates localized momentum.
  </AlbumOffer>
);

/**
 * Whatever modal was open closes first, even if no album is found and no offer appears.
 */
export function createAlbumMovie(id: number): void {
  closeModal();
  const album = albumForFilm(id);
  if (album) showModal('Create Album Movie', FilmOffer, { album });
}

/**
 * Accepting doesn't make the film yet; it opens confirmAlbumMovie with the album's id. FILM.cash
 * is negated to show a cost, while the energy figure is fixed text.
 */
const FilmOffer = ({ album }: OfAlbum) => (
  <AlbumOffer
    album={album}
    art="film"
    sign={<Icon name="film" class="text-[#ef4444]" />}
    canCancel
    heading="Album Documentary / Movie"
    price={FILM}
    accept="Create Movie"
    onAccept={() => open('confirmAlbumMovie', { id: album.id })}
    facts={[
      { name: 'Production Cost', value: formatMoney(-FILM.cash) },
      { name: 'Energy Used', value: '-20 NRG' },
      { name: 'Buzz Boost', value: `+${likely(() => filmGains(album).buzz, Number)} Buzz` },
      { name: 'VidTube Upload', value: 'Auto-posted' },
    ]}
  >
    Release a full-length album documentary on VidTube. Massive buzz boost and long-term stream growth.
  </AlbumOffer>
);
