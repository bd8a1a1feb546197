/*
 * Lists the songs picked for an album draft and lets the player reorder or remove them. The
 * component keeps no order of its own: moves and removals go to the handlers from `picks`, and the
 * rows are built from the draft that is passed in.
 */
import { qualityText } from '../../common/quality-text';
import { sameId } from '../../core/ids';
import { EmptyState } from '../../ui/empty-state';
import { OrderList } from '../../ui/order-list';
import { OwnSong } from '../catalog/own-song';
import type { ProjectDraft } from './draft';
import { LeadStar } from './lead-star';
import { moveAlbumTrack, pickedSongs, toggleAlbumCreatorSong } from './picks';

export function TrackOrder({ album }: { album: ProjectDraft }) {
  const songs = pickedSongs(album);
  if (songs.length === 0) {
    return (
      <EmptyState icon="list-ol" title="No tracks yet">
        The songs you choose will show up here.
      </EmptyState>
    );
  }
  // Ranks start at 1 while `index` starts at 0. A toggle can serve as the remove handler because a
  // song in this list is picked already.
  return (
    <>
      <p class="small pt-1 pb-1">
        Press and hold a track to drag it, or tap it to move it. The star marks the lead single.
      </p>
      <OrderList
        items={songs}
        label="Track order"
        row={(song, index, held) => (
          <OwnSong
            song={song}
            rank={index + 1}
            line={`${qualityText(song.quality)} · ${song.genre}`}
            isDim={false}
            trailing={<LeadStar song={song} isLead={sameId(song.id, album.leadSingleId)} />}
            {...held}
          />
        )}
        onMove={moveAlbumTrack}
        remove="Remove from album"
        onRemove={toggleAlbumCreatorSong}
      />
    </>
  );
}
