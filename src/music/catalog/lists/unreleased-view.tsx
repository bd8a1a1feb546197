/*
 * Shows unreleased songs and albums on two shelves that can be searched, filtered by kind and
 * selected from. The component holds the kind, the query and the selection, and works out the
 * shown lists from them on each render. While a selection exists, taps on cards change it and a
 * bar offers to select all or delete. Deleting goes through a confirmation, after which the
 * selection, kind and query are reset.
 */
import { useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import { worksBy } from '../../../common/search';
import { showToast } from '../../../core/page';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { Pill } from '../../../ui/pill';
import { SignButton } from '../../../ui/sign-button';
import { ListSearch } from '../list-search';
import { askToRemove } from '../removal-card';
import {
  deletePicked,
  type Kind,
  type Picked,
  pickedMusic,
  unreleasedProjects,
  unreleasedSongs,
  withAllToggled,
  withToggled,
} from './unreleased';
import { AlbumCard, SongCard, UnreleasedShelf } from './unreleased-shelf';

const KINDS: readonly [kind: Kind | 'all', name: string][] = [
  ['all', 'All'],
  ['songs', 'Songs'],
  ['projects', 'Albums'],
];

/**
 * Can be shared as the start of each selection because toggling builds new sets and leaves these
 * untouched.
 */
const NOTHING: Picked = { songs: new Set(), projects: new Set() };

/** Unreleased music. The player can open it, or select and delete it. */
export function UnreleasedView() {
  const [kind, show] = useState<Kind | 'all'>('all');
  const [query, search] = useState('');
  // Null means that the player isn't selecting; a selection with empty sets means that selecting
  // has begun. Null also makes `picked?.songs.has(…)` undefined, which tells the cards to open on
  // a tap.
  const [picked, pick] = useState<Picked | null>(null);
  const isFound = worksBy(query);
  // Kept apart from the filtered lists because the search box counts all unreleased music.
  const all = { songs: unreleasedSongs(), projects: unreleasedProjects() };
  // A kind that is filtered out becomes an empty list, not just a hidden shelf. "Select all" works
  // on these lists, so with the filter on songs it can't pick albums that the player doesn't see.
  const songs = kind === 'projects' ? [] : all.songs.filter(isFound);
  const projects = kind === 'songs' ? [] : all.projects.filter(isFound);

  const toggle = (of: Kind, id: number) => picked && pick(withToggled(picked, of, id));
  // Starting or cancelling a selection brings both kinds back into view, but keeps the query.
  const pickAnew = (chosen: Picked | null) => {
    pick(chosen);
    show('all');
  };
  // Runs after a deletion. It clears the query as well, so the player returns to the full shelves.
  const beginAnew = () => {
    pickAnew(null);
    search('');
  };

  // The count and the deletion cover the whole selection, including picks that the query or filter
  // now hides. The bar lies over the page, so the empty block at the end lets the last cards
  // scroll clear of it.
  return (
    <div class="relative h-full">
      <Page
        title="Unreleased"
        line="Songs & Albums not released yet"
        isLeft
        trailing={
          <>
            <Pill class={picked ? 'text-down!' : ''} onClick={() => pickAnew(picked ? null : NOTHING)}>
              {picked ? 'Cancel' : 'Select'}
            </Pill>
            <KindFilter kind={kind} onChange={show} />
          </>
        }
        top={
          <ListSearch
            label="Search unreleased music"
            among={all.songs.length + all.projects.length}
            query={query}
            onSearch={search}
          />
        }
      >
        {kind !== 'projects' && (
          <UnreleasedShelf
            title="Songs"
            count={counted(songs.length, 'Song')}
            empty={query ? sentence`No songs match “${query}”` : 'No unreleased songs yet'}
            items={songs}
            card={(song) => (
              <SongCard
                song={song}
                isPicked={picked?.songs.has(String(song.id))}
                onPick={() => toggle('songs', song.id)}
              />
            )}
          />
        )}
        {kind !== 'songs' && (
          <UnreleasedShelf
            title="Albums"
            count={counted(projects.length, 'Album')}
            empty={query ? sentence`No albums match “${query}”` : 'No unreleased albums yet'}
            items={projects}
            card={(album) => (
              <AlbumCard
                album={album}
                isPicked={picked?.projects.has(String(album.id))}
                onPick={() => toggle('projects', album.id)}
              />
            )}
          />
        )}
        {picked && <div class="h-24" />}
      </Page>
      {picked && (
        <PickBar
          count={picked.songs.size + picked.projects.size}
          onAll={() => pick(withAllToggled(picked, { songs, projects }))}
          onDelete={() => askToDelete(picked, beginAnew)}
        />
      )}
    </div>
  );
}

interface KindFilterProps {
  kind: Kind | 'all';
  onChange: (kind: Kind | 'all') => void;
}

/**
 * The cast holds because the options are made from `KINDS`, whose ids have that type.
 */
const KindFilter = ({ kind, onChange }: KindFilterProps) => (
  <label class="finger relative flex items-center gap-1.5 rounded-full bg-riser px-3 py-2 font-[640] text-[12px]">
    <select
      id="unreleased-filter-sel"
      aria-label="Show"
      class="appearance-none bg-transparent text-ink outline-none"
      value={kind}
      onChange={({ currentTarget }) => onChange(currentTarget.value as Kind | 'all')}
    >
      {KINDS.map(([id, name]) => (
        <option key={id} value={id}>
          {inLanguage(name)}
        </option>
      ))}
    </select>
    <Icon name="filter" class="text-[11px] text-ink-3" />
  </label>
);

/**
 * Looks the ids up again before asking, because picked music may have been released in the
 * meantime. The question therefore counts what can still be deleted: with three songs picked and
 * one of them out by now, it says two.
 */
function askToDelete(picked: Picked, onDeleted: () => void): void {
  const { songs, projects } = pickedMusic(picked);
  // The delete button is disabled at a count of 0, but that count is of ids. If none of them can
  // be deleted any more, this is still reached.
  if (songs.length + projects.length === 0) {
    showToast('Select music', 'Choose at least one unreleased song or album.', 'error');
    return;
  }
  askToRemove('Delete selected music?', {
    heading: `Delete ${counted(songs.length, 'song')} and ${counted(projects.length, 'album')}?`,
    children:
      'Selected songs are removed permanently. Tracks on a selected album stay in the vault as singles unless you select those songs too. This cannot be undone.',
    yes: 'Delete selected',
    // Passes on the ids, not the music found above, so `deletePicked` checks once more what is
    // still unreleased at the moment of the answer. The selection is cleared afterwards, since its
    // ids would otherwise outlive the music.
    onYes() {
      deletePicked(picked);
      onDeleted();
    },
  });
}

interface PickBarProps {
  count: number;
  onAll: () => void;
  onDelete: () => void;
}

/**
 * The status role lets screen readers announce the new count after each pick.
 */
const PickBar = ({ count, onAll, onDelete }: PickBarProps) => (
  <div class="absolute inset-x-3 bottom-[max(env(safe-area-inset-bottom),12px)] flex items-center gap-3 rounded-card border border-line bg-riser p-2.5 shadow-[0_24px_60px_-12px_#000]">
    <SignButton
      icon="check-double"
      label="Select all"
      class="rounded-full bg-track active:opacity-60"
      onClick={onAll}
    />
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
