/*
 * Draws the page of one of the player's albums: cover and credit, actions, tracks, an optional
 * text, a footer and other albums. The album is looked up by its id at each render and album-facts
 * derives the rest, so the component keeps no state. Whether a track has a song decides what can
 * be done with it: only then does its row open a page, and only then does it go into the play
 * list, as a pair such as ['song', { id: 7 }]. Tracks by the label's other artists are shown
 * without either.
 */
import { albumCredit, albumPartners } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { asNamed, inSense } from '../../../i18n/in-language';
import { projectWith } from '../../../music/catalog/find';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Avatar } from '../../../ui/avatar';
import { Cover } from '../../../ui/cover';
import { BarButton } from '../../../ui/picture-bar';
import { ActionButton, PlayList } from '../pieces/buttons';
import { CoverCard } from '../pieces/cover-card';
import { PageHeader } from '../pieces/page-header';
import { Heading, Shelf } from '../pieces/shelf';
import { Explicit, TrackRow } from '../pieces/track-row';
import { artistPhoto, getSoundifyProfilePic } from '../profile-picture';
import { visit } from '../way';
import css from './album.module.css';
import { aboutAlbum, albumFooter, albumTracks, dateOf, otherAlbums } from './album-facts';

/** An album of the player, as listeners see it. */
export function AlbumPage({ id }: { id: number }) {
  // Only the id is passed in, so the page shows the album as it is in the career now, and the
  // lookup may find nothing.
  const album = projectWith(id);
  // Hooks have to run in the same order at each render, so this stays above the early return.
  // Below it, the hook would also never be handed a missing album, the very case it's for.
  useLeaveIfGone(album);
  // What follows reads the album's fields at once and would throw without one.
  if (!album) return null;

  // Rows made from this are keyed by their place, because titles can repeat and tracks without a
  // song have no id to use.
  const tracks = albumTracks(album);
  // An empty string here leaves out the heading together with the text.
  const about = aboutAlbum(album);
  const footer = albumFooter(album);
  // With no other album out, the whole shelf is left out. A card in it opens this same page with
  // another id.
  const others = otherAlbums(album);
  // With partners, their pictures overlap the player's and the full credit stands beside them. On
  // an album that isn't joint the button shows the player's name alone, even where albumCredit
  // would give a label or a written credit.
  const partners = album.jointAlbum ? albumPartners(album) : [];
  return (
    <>
      <PageHeader
        title={album.title}
        look="cover"
        picture={album.coverArt}
        trailing={<BarButton label="Album options" icon="ellipsis" />}
      >
        <button type="button" class={css.artist} onClick={() => visit('home')}>
          <Avatar name={state.name} picture={getSoundifyProfilePic()} size={24} />
          {partners.map((name) => (
            <Avatar key={name} name={name} picture={artistPhoto(name)} size={24} class="-ml-3" />
          ))}
          <span dir="auto" class="truncate">
            {partners.length > 0 ? albumCredit(album) : state.name}
          </span>
        </button>
        <p class="mt-1">
          {album.type || (album.jointAlbum ? 'Joint Album' : 'Album')} • {dateOf(album)}
        </p>
      </PageHeader>
      <div class={css.actions}>
        <Cover src={album.coverArt} size={40} radius={4} />
        <ActionButton label="Add to library" icon="circle-plus" />
        <ActionButton label="More" icon="ellipsis" />
        <span class="ml-auto" />
        <PlayList songs={tracks.flatMap(({ song }) => (song ? [['song', { id: song.id }] as const] : []))} />
      </div>
      {tracks.length === 0 && <p class="px-edge py-6 text-ink-2">No tracks yet.</p>}
      <ol aria-label={asNamed(album.title)}>
        {tracks.map(({ title, artist, genres, streams, isExplicit, song }, place) => (
          <li key={place} class={css.track}>
            <TrackRow
              title={title}
              line={
                <>
                  {isExplicit && <Explicit />} <bdi>{artist}</bdi>
                  <br />
                  {[...genres, `${formatCompact(streams)} streams`].join(' · ')}
                </>
              }
              trailing={
                <ActionButton
                  label="Track options"
                  icon="ellipsis"
                  about={title}
                  onClick={() => showToast('Soundify', 'Options', 'info')}
                />
              }
              onClick={song ? () => visit('song', { id: song.id }) : undefined}
            />
          </li>
        ))}
      </ol>
      {about && (
        <>
          <Heading>{inSense('About', 'an album')}</Heading>
          <p dir="auto" class="whitespace-pre-line break-words px-edge text-ink-2">
            {about}
          </p>
        </>
      )}
      <footer class={css.footer}>
        <p>{dateOf(album)}</p>
        <p>{footer.length}</p>
        <p>{footer.rights}</p>
        <p class="font-[700] text-(--app)">{footer.totals}</p>
      </footer>
      {others.length > 0 && (
        <Shelf
          title={`More by ${state.name}`}
          action={['See all', () => visit('discography', { tab: 'albums' })]}
        >
          {others.map(({ id: other, title, type, coverArt }) => (
            <CoverCard
              key={other}
              title={title}
              line={type || 'Album'}
              cover={coverArt}
              onClick={() => visit('album', { id: other })}
            />
          ))}
        </Shelf>
      )}
    </>
  );
}
