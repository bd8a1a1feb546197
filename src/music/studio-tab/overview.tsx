import { open } from '../../core/page';
import { canComeOut, isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inLanguage, inSense } from '../../i18n/in-language';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Below } from '../../ui/growing';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { OwnSong } from '../catalog/own-song';
import { isLedByPlayer } from '../catalog/ownership';
import { whatItWaitsFor } from '../release/held';
import { cvtScheduledReleaseLabel } from '../release/release-date';
import { missingSessionMoney } from '../studio/session-money';
import { AlbumShelf } from './album-shelf';
import { CareerSoFar } from './career-so-far';
import { NewestSong, newestSong } from './newest-song';

/** The number of unreleased songs shown here. The others are on another screen. */
const NEXT = 4;

/** The first page of the Studio tab: first what to do next, then the results so far. */
export function Overview() {
  // Few songs of a long career are unreleased, so whose they are is asked last.
  const vault = state.songs.filter((song) => canComeOut(song) && isLedByPlayer(song));
  const isEmpty = state.songs.length + state.projects.length === 0;
  const fillsPhone = vault.length >= NEXT && state.projects.length > 0 && newestSong();
  return (
    <>
      <NewestSong />
      <Unfinished />
      {isEmpty ? <FirstSong /> : <AlbumShelf />}
      {vault.length > 0 && (
        <>
          <SectionTitle
            title="Vault"
            aside={
              vault.length > NEXT && (
                <Pill trailingIcon="chevron-right" onClick={() => open('showUnreleasedScreen')}>
                  All {vault.length}
                </Pill>
              )
            }
          />
          <ul aria-label="Vault">
            {vault.slice(0, NEXT).map((song) => (
              <li key={song.id}>
                <Waiting song={song} />
              </li>
            ))}
          </ul>
        </>
      )}
      <Below isNear={!fillsPhone}>
        <CareerSoFar />
      </Below>
    </>
  );
}

function FirstSong() {
  const missing = missingSessionMoney();
  return (
    <EmptyState icon="microphone-lines" title="Your first song starts here">
      {missing?.line ?? 'Pick a title, choose your team and step into the booth.'}
      {missing?.needsJob && (
        <Pill icon="briefcase" onClick={() => open('renderJobCenter', { tab: 'avail' })}>
          Find a job
        </Pill>
      )}
    </EmptyState>
  );
}

/** The unfinished song. */
function Unfinished() {
  const draft = state.songCreationDraft;
  if (!draft) return null;
  const title = draft.title?.trim() || 'Your next track';
  return (
    <section class="card mt-1 flex items-center gap-3 p-3">
      <Cover src={draft.cover} size={52} />
      <div class="min-w-0 flex-1">
        <p class="label">Unfinished</p>
        <p dir="auto" class="line-clamp-2 break-words font-[640] leading-tight">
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
  /** The title of the song that the button belongs to. */
  title: string;
  onClick: () => void;
}

function RowButton({ children, title, onClick }: RowButtonProps) {
  return (
    <button
      type="button"
      aria-label={`${inLanguage(children)} ${title}`}
      class="finger bar-text h-8 shrink-0 rounded-full bg-violet-soft px-3.5 text-[13px] font-[680] text-violet-pale active:opacity-60"
      onClick={onClick}
    >
      {children}
    </button>
  );
}

function Waiting({ song }: { song: Song }) {
  const { id, genre, quality } = song;
  const facts = `${genre} · ${quality}% Quality`;
  const row = (line: string, action?: string, onClick = () => {}) => (
    <OwnSong
      song={song}
      isDim={false}
      line={line}
      trailing={
        action && (
          <RowButton title={song.title || 'Untitled'} onClick={onClick}>
            {action}
          </RowButton>
        )
      }
    />
  );
  // The label must approve the song first, even if it has a date.
  if (state.label.signed && song.approvalStatus === 'pending') return row('Under A&R review');
  if (state.label.signed && song.approvalStatus !== 'approved')
    return row(facts, 'Pitch', () => open('pitchItemToLabel', { kind: 'song', id }));
  if (isScheduled(song))
    return row(cvtScheduledReleaseLabel(song), 'Cancel', () => open('cancelScheduledSongRelease', { id }));
  if (song.mateApprovalStatus === 'pending') return row(whatItWaitsFor(song));
  return row(facts, inSense('Release', 'make available'), () => open('openReleaseStrategy', { id }));
}
