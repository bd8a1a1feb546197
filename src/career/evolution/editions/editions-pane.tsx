/*
 * Offers new editions for released albums and new versions for songs. Both lists are derived from
 * the state at each render: albums from the oldest on, songs from the most streamed on, each cut
 * to a fixed length. The album cards handle their own editions, while a song's button opens the
 * sheet for its versions.
 */
import { firstSorted } from '../../../core/first-sorted';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { About } from '../../../ui/about';
import { EmptyState } from '../../../ui/empty-state';
import { Below, Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { SectionTitle } from '../../../ui/section-title';
import { PaneHead } from '../pane-head';
import { AlbumEditions } from './album-editions';
import { isEdition, oldestFirst } from './albums';
import css from './editions.module.css';
import { canHaveVersions } from './extended';
import { openVersions } from './version-sheet';

/**
 * Applied after sorting, so with more albums than this it is the youngest that don't appear.
 */
const ALBUMS = 10;
const SONGS = 8;
/** The albums that fill the screen. */
const ONE_PHONE = 3;

/** New editions of albums, and new versions of songs. */
export function EditionsPane() {
  // `isEdition` knows deluxe, reissue and anniversary editions. A remaster carries none of those
  // marks, so it gets a card of its own like any other album.
  const albums = oldestFirst(state.projects.filter((album) => isReleased(album) && !isEdition(album)));
  // Ordered by lifetime streams, so the limit keeps the biggest songs and not the newest.
  const songs = firstSorted(
    state.songs.filter(canHaveVersions),
    SONGS,
    (one, other) => other.streams - one.streams,
  );
  // With three albums or fewer, `Below` is told that the track versions are near. With more, the
  // albums alone take up over a screen.
  return (
    <>
      <PaneHead caption="FEATURE 8" title="Edition Strategy">
        Extend an era with the existing Deluxe, Reissue and Remix tools—or celebrate a classic after 52 weeks.
      </PaneHead>
      <SectionTitle title="Albums" />
      {albums.length === 0 && (
        <EmptyState icon="compact-disc" title="No eligible albums">
          Release a project to unlock its edition strategy.
        </EmptyState>
      )}
      <Growing onePhone={ONE_PHONE}>
        {albums.slice(0, ALBUMS).map((album) => (
          <AlbumEditions key={album.id} album={album} />
        ))}
      </Growing>
      <Below isNear={albums.length <= ONE_PHONE}>
        <Versions songs={songs} />
      </Below>
    </>
  );
}

/**
 * Without songs there is only an icon, hidden from screen readers because it says nothing. The
 * buttons all read "Remix", so `About` adds the title of the song each one belongs to.
 */
const Versions = ({ songs }: { songs: readonly Song[] }) => (
  <>
    <SectionTitle title="Track versions" />
    {songs.length === 0 && (
      <div aria-hidden="true" class={css.empty}>
        <Icon name="music" />
      </div>
    )}
    {songs.map((song) => (
      <OwnSong
        key={song.id}
        song={song}
        line={`${formatCompact(song.streams)} streams`}
        trailing={
          <Pill icon="compact-disc" onClick={() => openVersions(song.id)}>
            Remix
            <About>
              <bdi>{song.title}</bdi>
            </About>
          </Pill>
        }
      />
    ))}
  </>
);
