import { inShort } from '../../../common/price';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { projectWith } from '../../../music/catalog/find';
import { openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { SongRow } from '../../../ui/song-row';
import { ceProjectAge } from '../project-age';
import { weeksLong } from '../words';
import { openEditionTool, priceOf } from './edition-sheet';
import css from './editions.module.css';
import { OFFERS, type Offer, type OfferKind, offerOf } from './offers';

const NAMES: Record<OfferKind, string> = {
  deluxe: 'Deluxe',
  reissue: 'Reissue',
  remaster: 'Remaster',
  anniversary: 'Anniversary',
};

export const showAlbumEditions = (id: number): void => openSheet('Editions', EditionsOf, { id });

function EditionsOf({ id }: { id: number }) {
  const album = projectWith(id);
  return album ? <AlbumEditions album={album} /> : null;
}

const ageOf = (album: Project): string => {
  const weeks = ceProjectAge(album);
  return weeks === 0 ? 'Out this week' : sentence`Out for ${weeksLong(weeks)}`;
};

/** An album with its four possible editions, and the state of each. */
export const AlbumEditions = ({ album }: { album: Project }) => (
  <section class="card mt-2 p-3!">
    <SongRow
      title={album.title || 'Untitled project'}
      cover={album.coverArt}
      line={ageOf(album)}
      onClick={() => open('showProjectDetails', { id: album.id })}
    />
    <div class="mt-1.5 grid grid-cols-2 gap-1.5">
      {OFFERS.map((kind) => (
        <Edition key={kind} kind={kind} album={album} />
      ))}
    </div>
  </section>
);

function Edition({ kind, album }: { kind: OfferKind; album: Project }) {
  const offer = offerOf(kind, album);
  const enter = () => {
    if (offer.is === 'open') openEditionTool(kind, album.id);
    if (offer.is === 'made') open('showProjectDetails', { id: offer.edition.id });
  };
  return (
    <button
      type="button"
      disabled={offer.is === 'early' || offer.is === 'none'}
      data-is={offer.is}
      class={css.edition}
      onClick={enter}
    >
      <b>{NAMES[kind]}</b>
      <span class="small">{standing(offer, kind)}</span>
    </button>
  );
}

function standing(offer: Offer, kind: OfferKind) {
  if (offer.is === 'made')
    return (
      <>
        <Icon name="check" /> Created
      </>
    );
  if (offer.is === 'early') return `in ${weeksLong(offer.weeks)}`;
  return offer.is === 'open' ? inShort(priceOf(kind)) : '—';
}
