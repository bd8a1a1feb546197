import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { LongList } from '../../../ui/long-list';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { MarkedCover } from '../marked-cover';
import { RecordSong } from '../way-on';
import { collaborations, partnersOf } from './collaborations';
import { Tag } from './shown';

/** Everybody the player has made music with. */
export function FeatureHistory() {
  const songs = collaborations();
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Collaborations" />
      <div class="custom-scroll min-h-0 flex-1 px-edge" id="feature-history-content">
        <div class="card mt-1 grid grid-cols-2 gap-4">
          <p>
            <Figure size={34}>{songs.length}</Figure>
            <span class="small mt-1.5 block">Total Features</span>
          </p>
          <p>
            <Figure size={34}>{formatCompact(songs.reduce((sum, { streams }) => sum + streams, 0))}</Figure>
            <span class="small mt-1.5 block">Collab Streams</span>
          </p>
        </div>
        <SectionTitle title="Track Record" />
        {songs.length === 0 ? (
          <EmptyState icon="user-group" title="You haven't collaborated yet.">
            Hire features in the studio or accept requests!
            <RecordSong />
          </EmptyState>
        ) : (
          <LongList
            items={songs}
            rowHeight={68}
            keyOf={({ id }) => id}
            label="Track Record"
            row={(song) => <Together song={song} />}
          />
        )}
      </div>
    </div>
  );
}

const MICROPHONE = { icon: 'microphone', colour: 'var(--color-violet-light)' };

function Together({ song }: { song: Song }) {
  const { id, title, coverArt, streams, isFeature } = song;
  return (
    <div class="song-row min-h-17">
      <MarkedCover src={coverArt} size={48} mark={MICROPHONE} />
      <RowText onClick={() => open('showSongDetails', { id })}>
        <span class="flex items-center gap-2">
          <span dir="auto" class="truncate font-[640] leading-tight">
            {title}
          </span>
          <Tag colour={isFeature ? '#60a5fa' : 'var(--color-violet-light)'}>
            {isFeature ? 'Guest' : 'Host'}
          </Tag>
        </span>
        <span dir="auto" class="small mt-0.5 block truncate">
          {isFeature ? 'Main Artist: ' : 'ft. '}
          {partnersOf(song)}
        </span>
      </RowText>
      <span class="row-end text-[13px]">
        {formatCompact(streams)}
        <span class="small block font-normal">Plays</span>
      </span>
    </div>
  );
}
