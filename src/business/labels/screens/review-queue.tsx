/*
 * Shows the music that is held up, either by the label or by label mates. ReviewQueue filters
 * state.songs and state.projects on each render into pending singles, pending albums and refused
 * songs, then adds the rows from waitingForMates. The two kinds of approval are separate fields,
 * so one record can appear in both groups. The message for an empty list counts only the label's
 * own three groups and can therefore stand above records that wait for a mate.
 */
import { open } from '../../../core/page';
import { canComeOut, isGone } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { About } from '../../../ui/about';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';

/** Music that the label is reviewing or has refused. */
export function ReviewQueue() {
  // The status alone isn't enough: work that canComeOut rules out is left off the list even if it
  // is still marked as pending.
  const isPending = (work: Song | Project) => canComeOut(work) && work.approvalStatus === 'pending';
  const [songs, albums] = [state.songs.filter(isPending), state.projects.filter(isPending)];
  // Covers songs only. Each row gets an "Options" button that passes on the song's id, and About
  // adds the title to tell the buttons apart.
  const rejected = state.songs.filter((song) => song.approvalStatus === 'rejected');
  // The badge is the same for every pending row, so one element is shared by songs and albums.
  const underReview = <Pill dot="var(--color-gold)">Under Review</Pill>;
  return (
    <>
      <SectionTitle title="A&R Department" />
      <section class="card py-2.5">
        {songs.length + albums.length + rejected.length === 0 && (
          <p class="small py-2">No tracks under A&R review.</p>
        )}
        {songs.map((song) => (
          <OwnSong key={song.id} song={song} line="Single" trailing={underReview} />
        ))}
        {albums.map(({ id, title, coverArt }) => (
          <SongRow key={id} title={title} cover={coverArt} line="Album" trailing={underReview} />
        ))}
        {rejected.map((song) => (
          <OwnSong
            key={song.id}
            song={song}
            tone="text-down"
            line="Single — REJECTED"
            trailing={
              <Pill onClick={() => open('openAnrRejectionOptions', { id: song.id })}>
                Options
                <About>
                  <bdi>{song.title}</bdi>
                </About>
              </Pill>
            }
          />
        ))}
        {waitingForMates().map(({ id, title, cover, who, page }) => (
          <SongRow
            key={id}
            title={title}
            cover={cover}
            line={who}
            trailing={<Pill dot="var(--color-gold)">Sign-off</Pill>}
            onClick={() => open(page, { id })}
          />
        ))}
        <div class="my-2">
          <PlainButton onClick={() => open('pitchSongToAR')}>Pitch a Track for Approval</PlainButton>
        </div>
      </section>
    </>
  );
}

/** Records that label mates still have to approve. */
const waitingForMates = () => [
  ...state.projects
    .filter((album) => !isGone(album) && ['pending', 'rejected'].includes(album.mateApprovalStatus ?? ''))
    .map((album) => ({
      id: album.id,
      title: album.title,
      cover: album.coverArt,
      who: namesOf(album),
      page: 'showProjectDetails' as const,
    })),
  ...state.songs
    .filter(
      (song) =>
        song.mateApprovalStatus === 'pending' && song._mateApprovalWeek !== undefined && canComeOut(song),
    )
    .map((song) => ({
      id: song.id,
      title: song.title,
      cover: song.coverArt,
      who: `Waiting for ${song.mateApprovalName}`,
      page: 'showSongDetails' as const,
    })),
];

/**
 * Says who is holding up an album. With two mates, A pending and B approved, the result is
 * "Waiting for A".
 */
function namesOf({ mateApprovals, mateApprovalName }: Project): string {
  // An album without a table of approvals falls back on its single mate's name.
  if (!mateApprovals) return `Waiting for ${mateApprovalName}`;
  const names = Object.keys(mateApprovals).filter((name) => mateApprovals[name]!.status === 'pending');
  // An album gets here while its overall status is pending or rejected. If no single mate is
  // pending any more, there is nobody left to wait for, so the text says that it is blocked.
  return names.length > 0 ? `Waiting for ${names.join(', ')}` : 'Blocked: too few cleared tracks';
}
