/*
 * Two dialogs from which the player picks a song or an unreleased album to turn into a hit. Each
 * draws its list anew from songsToForce or albumsToForce, and a tap hands over just the id, so the
 * forcing code has to find the record by itself. Nothing is asked again after the tap: the dialog
 * closes and the hit is made at once.
 */
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { albumTypeOf } from '../../../music/catalog/album-facts';
import { projectTrackTotal } from '../../../music/catalog/tracks';
import { closeModal } from '../../../shell/overlays/modal';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SONG_ROWS, SongRow } from '../../../ui/song-row';
import { albumsToForce, executeForceHitAlbum } from './force-album';
import { executeForceHit, songsToForce } from './force-song';

export function SongPicker() {
  // The modal closes before the hit is made. The other way round, closeModal would also shut a
  // modal that executeForceHit had opened.
  const force = ({ id }: Song) => {
    closeModal();
    executeForceHit(id);
  };
  return (
    <div>
      <p class="font-bold text-gold">🔥 Warning: Algorithmic Manipulation</p>
      <p class="small mt-1">
        Select a song to inject with massive artificial hype. It will drop immediately and is guaranteed to go
        insanely viral.
      </p>
      <LongList
        items={songsToForce()}
        {...SONG_ROWS}
        keyOf={({ id }) => id}
        label="Songs"
        row={(song) => (
          <SongRow
            title={song.title}
            cover={song.coverArt}
            line={`Current Q: ${Math.round(song.quality)}%`}
            trailing={<Icon name="rocket" class="text-violet-light" />}
            onClick={() => force(song)}
          />
        )}
      />
    </div>
  );
}

export function AlbumPicker() {
  // Same order as for songs: close first, so that the call is free to put its own modal in this
  // one's place.
  const force = ({ id }: Project) => {
    closeModal();
    executeForceHitAlbum(id);
  };
  return (
    <div>
      <p class="text-center text-[44px] leading-none">💿</p>
      <p class="small mt-3">
        Forces an entire unreleased album to drop instantly as a platinum-certified blockbuster. All tracks go
        viral.
      </p>
      {albumsToForce().map((album) => {
        // Kept in a variable because the line needs it twice: 1 gives "1 track", 12 gives "12
        // tracks".
        const tracks = projectTrackTotal(album);
        return (
          <SongRow
            key={album.id}
            title={album.title}
            cover={album.coverArt}
            line={`${albumTypeOf(album)} · ${tracks === 1 ? '1 track' : `${tracks} tracks`}`}
            trailing={<Icon name="compact-disc" class="text-violet-light" />}
            onClick={() => force(album)}
          />
        );
      })}
    </div>
  );
}
