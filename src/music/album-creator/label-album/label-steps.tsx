/*
 * Splits the tracklist step of a label album into three tabs and puts together its details step.
 * Only the open tab is mounted, and all three get the same draft, so switching tabs loses nothing
 * that is stored in it.
 */
import { useState } from 'preact/hooks';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SoundChoice } from '../details-step';
import type { ProjectDraft } from '../draft';
import { SongChoice } from '../song-choice';
import { TrackOrder } from '../track-order-page';
import { RosterStep } from './roster-step';
import { RunningTracklist } from './running-tracklist';
import { laTracklist } from './tracklist';

const PAGES = [
  ['songs', 'Your songs'],
  ['order', 'Track order'],
  ['roster', 'The roster'],
] as const;

/** Shows the player's songs on the label album, and those of the others. */
export function LabelTracks({ album }: { album: ProjectDraft }) {
  // The songs count for the first render only. Adding a first song later doesn't move the player
  // to the roster, but reopening the step with songs does.
  const [page, setPage] = useState<(typeof PAGES)[number][0]>(album.songs.length > 0 ? 'roster' : 'songs');
  return (
    <div class="flex min-h-full flex-col">
      <div class="list-top">
        <SegmentedTabs label="Tracklist" tabs={PAGES} current={page} onChange={setPage} />
      </div>
      {page === 'songs' && <SongChoice album={album} />}
      {page === 'order' && <TrackOrder album={album} />}
      {page === 'roster' && <RosterStep album={album} />}
    </div>
  );
}

/** The label takes care of distribution and promotion. */
export const LabelDetails = ({ album }: { album: ProjectDraft }) => (
  <>
    <SoundChoice album={album} />
    <RunningTracklist tracks={laTracklist(album)} />
  </>
);
