/*
 * Opens a sheet in which the player picks a playlist for a song, or goes on to create a new one.
 * The song's id is handed through the sheet to the choice, and tapping a playlist passes both ids
 * to addSong, which ignores a song that is already listed.
 */
import { state } from '../../../core/state';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { RowText } from '../../../ui/row-text';
import { addSong, playlistCover, songsOn } from '../playlists/playlists';
import look from '../soundify.module.css';
import { visit } from '../way';

export const openAddToPlaylist = (songId: number): void =>
  openSheet('Add to Playlist', PlaylistChoice, { songId });

function PlaylistChoice({ songId }: { songId: number }) {
  // Returns a click handler rather than acting at once. The sheet is closed before the action, so
  // a new page or toast comes after it.
  const choose = (act: () => void) => () => {
    closeBottomSheet();
    act();
  };
  return (
    <div class={look.look}>
      {state.soundifyUserPlaylists.map((playlist) => {
        // Counts the songs that are still in the career, not the stored ids: two ids with one song
        // gone read "1 song".
        const { length } = songsOn(playlist);
        return (
          <div key={playlist.id} class="relative flex min-h-16 items-center gap-3">
            <Cover src={playlistCover(playlist)} size={48} radius={4} />
            <RowText onClick={choose(() => addSong(playlist.id, songId))}>
              <span dir="auto" class="block truncate font-[620] text-[16px]">
                {playlist.name}
              </span>
              <span class="block text-ink-2 text-small">{length === 1 ? '1 song' : `${length} songs`}</span>
            </RowText>
          </div>
        );
      })}
      <div class="relative flex min-h-16 items-center gap-3">
        <span class="grid size-12 place-items-center rounded bg-riser">
          <Icon name="plus" />
        </span>
        <RowText onClick={choose(() => visit('newPlaylist'))}>
          <span class="font-[620] text-[16px]">New playlist</span>
        </RowText>
      </div>
    </div>
  );
}
