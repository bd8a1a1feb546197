import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { Below } from '../../../ui/growing';
import type { Track } from '../catalogue';
import { openNameEditor } from '../name-style/chosen-style';
import { AlbumCard, SongCard } from '../pieces/cards';
import { Concerts } from '../pieces/concerts';
import { PictureBar, RoundButton } from '../pieces/round-button';
import { Shelf } from '../pieces/shelf';
import { visit, way } from '../way';
import { About } from './about';
import { FeaturedCard } from './featured-card';
import { Hero } from './hero';
import css from './profile.module.css';
import { shelves } from './showcase';
import { Tools } from './tools';
import { TopSongs } from './top-songs';

/** The player's artist page as listeners see it, with the player's own tools. */
export const ProfilePage = () => (
  <>
    <PictureBar onBack={() => way.goToTab('home')}>
      <RoundButton label="Name Style" icon="pen" onClick={openNameEditor} />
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

const EditEssentials = () => (
  <button type="button" class={css.edit} onClick={() => visit('essentials')}>
    Edit
  </button>
);

const singleLine = ({ streams }: Track) => sentence`Single · ${formatCompact(streams)} Tunix streams`;

interface WorksProps {
  title: string;
  albums?: readonly Project[];
  songs?: readonly Track[];
  /** What stands below the title of a song instead of its artist. */
  line?: (song: Track) => string;
}

/** A shelf that only exists if there is something on it. */
function Works({ title, albums = [], songs = [], line }: WorksProps) {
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
