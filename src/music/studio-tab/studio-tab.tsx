import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { open } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { LongList } from '../../ui/long-list';
import { MainButton } from '../../ui/main-button';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { SongRow } from '../../ui/song-row';
import { ownSongs } from '../catalog/ownership';
import { cvtScheduledReleaseLabel } from '../release/release-date';
import { STUDIO_TIME } from '../studio/receipt';
import { AlbumShelf } from './album-shelf';
import { StudioActions } from './studio-actions';

/** Where songs are made, and where they wait for their day. */
export function StudioTab() {
  const songs = ownSongs();
  const vault = songs.filter(({ status }) => status === 'unreleased' || status === 'scheduled');
  const released = songs.filter(({ status }) => status === 'released');
  const isEmpty = vault.length + released.length === 0;
  return (
    <div class="flex h-full flex-col">
      <header class="relative z-10 flex items-center justify-between px-edge pt-1 pb-2">
        <h1 class="figure text-[28px]">Studio</h1>
        <StudioActions />
      </header>
      <div class="custom-scroll flex-1 scroll-pb-44 px-edge pb-44">
        <Unfinished />
        {isEmpty && (
          <EmptyState icon="microphone-lines" title="Your first song starts here">
            {state.cash < STUDIO_TIME && !state.job ? (
              <>
                A session costs {formatMoney(STUDIO_TIME)}. A job pays for it.
                <Pill icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
                  Find a job
                </Pill>
              </>
            ) : (
              'Pick a title, choose who makes it with you, and step into the booth.'
            )}
          </EmptyState>
        )}
        {(!isEmpty || state.projects.length > 0) && <AlbumShelf />}
        {vault.length > 0 && (
          <>
            <SectionTitle title="Vault" aside={songCount(vault.length)} />
            <LongList
              items={vault}
              rowHeight={60}
              keyOf={idOf}
              label="Vault"
              row={(song) => <Waiting song={song} />}
            />
          </>
        )}
        {released.length > 0 && (
          <>
            <SectionTitle title="Released" aside={songCount(released.length)} />
            <LongList
              items={released}
              rowHeight={60}
              keyOf={idOf}
              label="Released"
              row={(song) => <Out song={song} />}
            />
          </>
        )}
      </div>
      <div class="thumb-dock">
        <MainButton icon="microphone-lines" onClick={() => open('openSongCreator', {})}>
          Record a Song
        </MainButton>
      </div>
    </div>
  );
}

const idOf = ({ id }: Song) => id;
const songCount = (count: number) => `${count} ${count === 1 ? 'song' : 'songs'}`;

/** The song that was left half-made. */
function Unfinished() {
  const draft = state.songCreationDraft;
  if (!draft) return null;
  const title = draft.title?.trim() || 'Your next track';
  return (
    <section class="card mt-1 flex items-center gap-3 p-3">
      <Cover src={draft.cover} size={52} />
      <div class="min-w-0 flex-1">
        <p class="label">Unfinished</p>
        <p dir="auto" class="truncate font-[640]">
          {title}
        </p>
      </div>
      <RowButton title={title} onClick={() => open('openSongCreator', { resume: true })}>
        Resume
      </RowButton>
    </section>
  );
}

interface RowButtonProps {
  children: string;
  /** The song that it acts on. */
  title: string;
  onClick: () => void;
}

function RowButton({ children, title, onClick }: RowButtonProps) {
  return (
    <button
      type="button"
      aria-label={`${children} ${title}`}
      class="finger h-8 rounded-full bg-violet-soft px-3.5 text-[13px] font-[680] text-violet-pale active:opacity-60"
      onClick={onClick}
    >
      {children}
    </button>
  );
}

function Waiting({ song }: { song: Song }) {
  const { id, title, coverArt, status, genre, quality } = song;
  const isPlanned = status === 'scheduled';
  return (
    <SongRow
      title={title}
      cover={coverArt}
      line={isPlanned ? cvtScheduledReleaseLabel(song) : `${genre} · Quality ${quality}`}
      onClick={() => open('showSongDetails', { id })}
      trailing={
        isPlanned ? (
          <RowButton title={title} onClick={() => open('cancelScheduledSongRelease', { id })}>
            Cancel
          </RowButton>
        ) : (
          <RowButton title={title} onClick={() => open('openReleaseStrategy', { id })}>
            Release
          </RowButton>
        )
      }
    />
  );
}

function Out({ song: { id, title, coverArt, streams, weeklyStreams, releaseDate } }: { song: Song }) {
  return (
    <SongRow
      title={title}
      cover={coverArt}
      line={`${formatNumber(streams)} streams${releaseDate ? ` · ${releaseDate}` : ''}`}
      trailing={
        <>
          <span class="block text-[13px]">{formatCompact(weeklyStreams)}</span>
          <span class="small block font-normal">this week</span>
        </>
      }
      onClick={() => open('showSongDetails', { id })}
    />
  );
}
