import { sameId } from '../../core/ids';
import { EmptyState } from '../../ui/empty-state';
import { OrderList } from '../../ui/order-list';
import type { ProjectDraft } from './draft';
import { PickRow } from './pick-row';
import { moveAlbumTrack, pickedSongs, toggleAlbumCreatorSong } from './picks';

export function TrackOrder({ album }: { album: ProjectDraft }) {
  const songs = pickedSongs(album);
  if (songs.length === 0) {
    return (
      <EmptyState icon="list-ol" title="No tracks yet">
        Songs that you choose stand here in their order.
      </EmptyState>
    );
  }
  return (
    <>
      <p class="small pt-1 pb-1">
        Hold a track and drag it, or tap it to move it. The star marks the lead single.
      </p>
      <OrderList
        items={songs}
        label="Track order"
        row={(song, index, held) => (
          <PickRow
            song={song}
            line={`${song.quality}% Q · ${song.genre}`}
            place={index + 1}
            isLead={sameId(song.id, album.leadSingleId)}
            {...held}
          />
        )}
        onMove={moveAlbumTrack}
        remove="Take off the album"
        onRemove={toggleAlbumCreatorSong}
      />
    </>
  );
}
