/*
 * Puts the whole artist page together: picture, tools, featured work, top songs and, further down,
 * the releases and concerts. `shelves`, `topSongs` and `featured` supply what is shown, and the
 * components here only arrange it. Changes are made elsewhere: the tools lead to the pages for the
 * featured work and the essentials, while the switch of the look writes to the state itself and
 * redraws.
 */
import { counted } from '../../../common/counted';
import { formatCompact } from '../../../core/format';
import { updateUI } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Cover } from '../../../ui/cover';
import { Below, Growing } from '../../../ui/growing';
import { BarButton, PictureBar } from '../../../ui/picture-bar';
import { Pill } from '../../../ui/pill';
import { albumTracks } from '../album-tracks';
import { own, projects, type Track } from '../catalogue';
import { openNameEditor } from '../name-style/chosen-style';
import { hasNativeDock } from '../native-dock';
import { AlbumCard, NO_PICTURE, SongCard } from '../pieces/cards';
import { Concerts } from '../pieces/concerts';
import { Row } from '../pieces/row';
import { Shelf } from '../pieces/shelf';
import { visit, way } from '../way';
import { About } from './about';
import { Hero } from './hero';
import css from './profile.module.css';
import { type Featured, featured, shelves, topSongs } from './showcase';

/** The player's artist page as listeners see it, with the player's own tools. */
export const ProfilePage = () => (
  <>
    <PictureBar title={getPlayerPlatformName()} onBack={() => way.goToTab('home')}>
      <BarButton label="Name Style" icon="pen" onClick={openNameEditor} />
    </PictureBar>
    <Hero />
    <Tools />
    <FeaturedCard />
    <TopSongs />
    <Below>
      <Releases />
      <Concerts />
    </Below>
  </>
);

function Releases() {
  // The essentials use `Shelf` directly, so their shelf and its Edit button stay even when it is
  // empty. The others go through `Works` and vanish without content.
  const { albums, essentials, short, singles, appearances, videos, live } = shelves();
  return (
    <>
      <Shelf title="Essential Albums" extra={<EditEssentials />}>
        {essentials.map((album) => (
          <AlbumCard key={album.id} album={album} isLarge />
        ))}
      </Shelf>
      <Works title="Albums" albums={albums} />
      <Works title="Singles & EPs" albums={short} songs={singles} line={singleLine} />
      <Works title="Appears On" songs={appearances} />
      <About />
      <Works title="Music Videos" songs={videos} line={() => 'Music video'} />
      <Works title="Live Albums" albums={live} />
    </>
  );
}

/**
 * Sits beside the shelf's title and leads to the page where the essentials are chosen.
 */
const EditEssentials = () => (
  <button type="button" class={css.edit} onClick={() => visit('essentials')}>
    Edit
  </button>
);

/**
 * Takes the place of the artist's name below a single.
 */
const singleLine = ({ streams }: Track) => sentence`Single · ${formatCompact(streams)} Tunix streams`;

interface WorksProps {
  title: string;
  /**
   * Albums come before songs on a shelf that has both, as "Singles & EPs" does. Either list may be
   * left out and then counts as empty.
   */
  albums?: readonly Project[];
  songs?: readonly Track[];
  /** What stands below the title of a song instead of its artist. */
  line?: (song: Track) => string;
}

/** A shelf that only exists if there is something on it. */
function Works({ title, albums = [], songs = [], line }: WorksProps) {
  // Returns before `Shelf` is reached, which would otherwise draw the title with a text about an
  // empty catalogue.
  if (albums.length + songs.length === 0) return null;
  return (
    <Shelf title={title}>
      {[
        ...albums.map((album) => <AlbumCard key={album.id} album={album} />),
        ...songs.map((song) => <SongCard key={song.id} track={song} line={line?.(song)} />),
      ]}
    </Shelf>
  );
}

/** What the player can change about the whole page. Without music, they find the way to it here, too. */
const Tools = () => (
  <div class={css.tools}>
    <Pill icon="thumbtack" onClick={() => visit('featured')}>
      {featured() ? 'Change featured' : 'Choose featured'}
    </Pill>
    <Pill onClick={changeLook}>{state.tunixUI === 'classic' ? 'iOS 27 style: Off' : 'iOS 27 style: On'}</Pill>
    {own().length + projects().length === 0 && <WayToRelease />}
  </div>
);

/** The shell draws its dock anew for the other look, and says when it is there. */
function changeLook(): void {
  // A missing value counts as the new look, as it does in the label of the button, so the first
  // tap then leads to `classic`.
  state.tunixUI = state.tunixUI === 'classic' ? 'ios27' : 'classic';
  // Must come before the redraw: `Floor` hides its tabs while this is true, so resetting it brings
  // them back until the shell reports its dock again.
  hasNativeDock.set(false);
  updateUI();
}

/** What the player wants visitors to see first. */
function FeaturedCard() {
  const shown = featured();
  // Nothing is drawn for an empty slot or a choice that can't be found now. The button in `Tools`
  // asks the same function, so it then says "Choose featured".
  if (!shown) return null;
  const { kind, title, coverArt, songs, of } = factsOf(shown);
  return (
    <button type="button" class={css.featured} onClick={() => visit('collection', { of })}>
      <Cover src={coverArt || state.avatar} size={112} radius={3} instead={NO_PICTURE} />
      <span class="min-w-0 flex-1">
        <span class={css.kind}>{kind}</span>
        <span dir="auto" class={`line-clamp-3 ${css.featuredTitle}`}>
          {title}
        </span>
        <span class="small">{counted(songs, 'song')}</span>
      </span>
    </button>
  );
}

/**
 * Gives albums and playlists the same fields, with `of` as the address for the collection page.
 */
function factsOf({ album, playlist }: Featured) {
  if (album) {
    const { id, title, coverArt } = album;
    return { kind: 'FEATURED ALBUM', title, coverArt, songs: albumTracks(album).length, of: `album:${id}` };
  }
  const { id, title, coverArt, songIds } = playlist;
  // Counts the stored ids, without looking up the songs.
  return { kind: 'FEATURED PLAYLIST', title, coverArt, songs: songIds.length, of: `user:${id}` };
}

/**
 * Songs stacked in one column.
 */
const A_GROUP = 3;

/** The most played songs, in groups that are pushed sideways. */
function TopSongs() {
  const songs = topSongs();
  // Rounding up keeps the leftover songs: 7 songs give 3 groups of 3, 3 and 1. No group is ever
  // empty, which `group[0]!` relies on for its key below. Without songs there are no groups, and a
  // text is shown instead.
  const groups = Array.from({ length: Math.ceil(songs.length / A_GROUP) }, (_, place) =>
    songs.slice(place * A_GROUP, (place + 1) * A_GROUP),
  );
  return (
    <section class={css.topSongs}>
      <h2>Top Songs</h2>
      {groups.length === 0 ? (
        <p class="px-edge pt-2 text-ink-2">No released songs yet.</p>
      ) : (
        <div class={css.groups}>
          <Growing onePhone={2}>
            {groups.map((group) => (
              <div key={group[0]!.id}>
                {group.map((song) => (
                  <Row key={song.id} track={song} />
                ))}
              </div>
            ))}
          </Growing>
        </div>
      )}
    </section>
  );
}
