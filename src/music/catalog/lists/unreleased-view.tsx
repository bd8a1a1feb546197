import type { VNode } from 'preact';
import { useState } from 'preact/hooks';
import { open, showToast } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { confirmSheet } from '../../../shell/overlays/question';
import { goBack } from '../../../shell/router/path';
import { Chip } from '../../../ui/chip';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { useShelf } from '../../../ui/use-shelf';
import { counted } from '../counted';
import { searchedBy } from '../search';
import { ListSearch } from './list-search';
import { MusicCard } from './music-card';
import { deletePicked, type Picked, pickedMusic, unreleasedProjects, unreleasedSongs } from './unreleased';
import { EmptyList } from './work-row';

type Kind = 'songs' | 'projects';

const KINDS: readonly [kind: Kind | 'all', name: string][] = [
  ['all', 'All'],
  ['songs', 'Songs'],
  ['projects', 'Albums'],
];

const NOTHING: Picked = { songs: new Set(), projects: new Set() };

/** What nobody has heard yet. It opens, or is picked and deleted. */
export function UnreleasedView() {
  const [kind, show] = useState<Kind | 'all'>('all');
  const [query, search] = useState('');
  const [picked, pick] = useState<Picked | null>(null);
  const finds = searchedBy(query);
  const all = { songs: unreleasedSongs(), projects: unreleasedProjects() };
  const songs = kind === 'projects' ? [] : all.songs.filter(({ title, genre }) => finds(title, genre));
  const projects = kind === 'songs' ? [] : all.projects.filter(({ title, genre }) => finds(title, genre));

  const toggle = (of: Kind, id: number) => {
    if (picked) pick({ ...picked, [of]: toggled(picked[of], [String(id)]) });
  };
  const toggleAll = () => {
    if (!picked) return;
    const shown = { songs: songs.map(idOf), projects: projects.map(idOf) };
    const isAll =
      shown.songs.every((id) => picked.songs.has(id)) &&
      shown.projects.every((id) => picked.projects.has(id));
    const after = (of: Kind) =>
      isAll
        ? new Set([...picked[of]].filter((id) => !shown[of].includes(id)))
        : new Set([...picked[of], ...shown[of]]);
    pick({ songs: after('songs'), projects: after('projects') });
  };
  const askToDelete = () => {
    if (!picked) return;
    const { songs, projects } = pickedMusic(picked);
    if (songs.length + projects.length === 0) {
      showToast('Select music', 'Choose at least one unreleased song or album.', 'error');
      return;
    }
    confirmSheet(
      <>
        <b class="mb-2 block text-ink">
          Delete {counted(songs.length, 'song')} and {counted(projects.length, 'album')}?
        </b>
        Selected songs are removed permanently. Tracks on a selected album stay in the vault as singles unless
        you select those songs too. This cannot be undone.
      </>,
      () => {
        deletePicked(picked);
        pick(null);
        show('all');
      },
      { title: 'Delete selected music?', yesLabel: 'Delete selected' },
    );
  };

  return (
    <div class="relative flex h-full flex-col">
      <ScreenHeader
        title="Unreleased"
        line="Songs & Albums not released yet"
        onBack={goBack}
        trailing={
          <Pill class={picked ? 'text-down' : ''} onClick={() => pick(picked ? null : NOTHING)}>
            {picked ? 'Cancel' : 'Select'}
          </Pill>
        }
      />
      <ListSearch
        label="Search unreleased music"
        among={all.songs.length + all.projects.length}
        query={query}
        onSearch={search}
      />
      <div class={`custom-scroll min-h-0 flex-1 px-edge ${picked ? 'pb-32' : 'pb-8'}`}>
        <div class="mt-1 flex gap-2">
          {KINDS.map(([id, name]) => (
            <Chip key={id} isOn={id === kind} onClick={() => show(id)}>
              {name}
            </Chip>
          ))}
        </div>
        {kind !== 'projects' && (
          <Shelf
            title="Songs"
            count={counted(songs.length, 'Song')}
            empty={query ? `No song called “${query}”` : 'No unreleased songs yet'}
            items={songs}
            card={(song) => (
              <SongCard
                song={song}
                isPicked={picked?.songs.has(idOf(song))}
                onPick={() => toggle('songs', song.id)}
              />
            )}
          />
        )}
        {kind !== 'songs' && (
          <Shelf
            title="Albums"
            count={counted(projects.length, 'Album')}
            empty={query ? `No album called “${query}”` : 'No unreleased albums yet'}
            items={projects}
            card={(album) => (
              <AlbumCard
                album={album}
                isPicked={picked?.projects.has(idOf(album))}
                onPick={() => toggle('projects', album.id)}
              />
            )}
          />
        )}
      </div>
      {picked && (
        <PickBar count={picked.songs.size + picked.projects.size} onAll={toggleAll} onDelete={askToDelete} />
      )}
    </div>
  );
}

const idOf = ({ id }: Song | Project): string => String(id);

function toggled(ids: ReadonlySet<string>, which: readonly string[]): ReadonlySet<string> {
  const next = new Set(ids);
  for (const id of which) if (!next.delete(id)) next.add(id);
  return next;
}

interface ShelfProps<Item> {
  title: string;
  count: string;
  empty: string;
  items: readonly Item[];
  card: (item: Item) => VNode;
}

/** Three lie above one another; the next ones stand beside them. */
function Shelf<Item extends Song | Project>({ title, count, empty, items, card }: ShelfProps<Item>) {
  const { shown, onScroll } = useShelf(items.length, 18);
  return (
    <section>
      <SectionTitle title={title} aside={count} />
      {items.length === 0 ? (
        <EmptyList>{empty}</EmptyList>
      ) : (
        <ul
          class="side-scroll grid grid-flow-col justify-start gap-2.5"
          style={{ gridTemplateRows: `repeat(${Math.min(3, items.length)}, auto)`, gridAutoColumns: '132px' }}
          aria-label={title}
          onScroll={onScroll}
        >
          {items.slice(0, shown).map((item) => (
            <li key={item.id}>{card(item)}</li>
          ))}
        </ul>
      )}
    </section>
  );
}

interface CardProps {
  /** Undefined while nothing is being picked. */
  isPicked: boolean | undefined;
  onPick: () => void;
}

function SongCard({ song, isPicked, onPick }: CardProps & { song: Song }) {
  const { id, title, coverArt, genre, quality } = song;
  return (
    <MusicCard
      title={title}
      line={`${genre || 'Song'} · ${quality}%`}
      cover={coverArt}
      instead="music"
      badge="Vault"
      dot={qualityColour(quality)}
      isPicked={isPicked}
      onClick={isPicked === undefined ? () => open('showSongDetails', { id }) : onPick}
    />
  );
}

function AlbumCard({ album, isPicked, onPick }: CardProps & { album: Project }) {
  const { id, title, coverArt, type } = album;
  return (
    <MusicCard
      title={title}
      line={type || 'Album'}
      cover={coverArt}
      instead="compact-disc"
      badge="Unreleased"
      isPicked={isPicked}
      onClick={isPicked === undefined ? () => open('showProjectDetails', { id }) : onPick}
    />
  );
}

function qualityColour(quality: number): string {
  if (quality >= 85) return '#a855f7';
  if (quality >= 70) return '#3b82f6';
  return quality >= 55 ? '#f59e0b' : '#ef4444';
}

interface PickBarProps {
  count: number;
  onAll: () => void;
  onDelete: () => void;
}

const PickBar = ({ count, onAll, onDelete }: PickBarProps) => (
  <div class="absolute inset-x-3 bottom-[max(env(safe-area-inset-bottom),12px)] flex items-center gap-3 rounded-card border border-line bg-riser p-2.5 shadow-[0_24px_60px_-12px_#000]">
    <button
      type="button"
      aria-label="Select all"
      class="grid size-11 shrink-0 place-items-center rounded-full bg-track active:opacity-60"
      onClick={onAll}
    >
      <Icon name="check-double" />
    </button>
    <p class="min-w-0 flex-1" role="status">
      <b class="block font-[700]">{count} selected</b>
      <span class="small line-clamp-2 leading-tight">Songs and albums can be selected</span>
    </p>
    <button
      type="button"
      disabled={count === 0}
      class="flex h-11 shrink-0 items-center gap-2 rounded-full bg-[#dc2626] px-4 font-[700] text-[14px] active:opacity-70 disabled:bg-track disabled:text-ink-3"
      onClick={onDelete}
    >
      <Icon name="trash" />
      Delete
    </button>
  </div>
);
