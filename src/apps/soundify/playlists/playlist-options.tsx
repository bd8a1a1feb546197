import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { UserPlaylist } from '../../../core/record/soundify';
import { state } from '../../../core/state';
import { closeModal, showChoices } from '../../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { LongList } from '../../../ui/long-list';
import { SheetRow } from '../../../ui/sheet-row';
import { Tick } from '../../../ui/tick';
import { useTyped } from '../../../ui/use-typed';
import { GreenButton } from '../pieces/green-button';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import look from '../soundify.module.css';
import { goToTab } from '../way';
import { addSong, deletePlaylist, findPlaylist, removeSong, songsMissingFrom, songsOn } from './playlists';

export function openUserPlaylistOptionsMenu(playlistId: string): void {
  const playlist = findPlaylist(playlistId);
  if (playlist) openSheet(playlist.name, Options, { playlistId });
}

function Options({ playlistId }: { playlistId: string }) {
  const row = (icon: string, label: string, act: (id: string) => void, tone?: 'danger') => (
    <SheetRow
      icon={icon}
      value={label}
      tone={tone}
      onClick={() => {
        closeBottomSheet();
        act(playlistId);
      }}
    />
  );
  return (
    <div class={look.look}>
      {row('plus', 'Add Songs', openAddSongsToPlaylist)}
      {row('minus', 'Remove Songs', openRemoveSongsFromPlaylist)}
      {row('trash', 'Delete Playlist', confirmDeleteSoundifyPlaylist, 'danger')}
    </div>
  );
}

/** Deletes a playlist without asking, because it is quickly made again and its songs are kept. */
export function confirmDeleteSoundifyPlaylist(playlistId: string): void {
  deletePlaylist(playlistId);
  closeModal();
  goToTab('home');
}

function openAddSongsToPlaylist(playlistId: string): void {
  offerSongs(playlistId, {
    title: 'Add Songs',
    from: songsMissingFrom,
    act: addSong,
    none: ['No Songs', 'All your songs are already in this playlist.'],
  });
}

function openRemoveSongsFromPlaylist(playlistId: string): void {
  offerSongs(playlistId, {
    title: 'Remove Songs',
    from: songsOn,
    act: removeSong,
    none: ['Empty', 'No songs to remove.'],
  });
}

interface Change {
  title: string;
  /** The songs that the player can choose from. */
  from: (playlist: UserPlaylist) => Song[];
  act: (playlistId: string, songId: number) => void;
  none: readonly [title: string, message: string];
}

function offerSongs(playlistId: string, { title, from, act, none }: Change): void {
  const playlist = findPlaylist(playlistId);
  if (!playlist) return;
  const songs = from(playlist);
  const change = (ids: readonly number[]) => {
    closeModal();
    for (const id of ids) act(playlistId, id);
  };
  if (songs.length > 0) showChoices(title, Songs, { songs, title, onChosen: change });
  else showToast(...none, 'info');
}

interface SongsProps {
  songs: readonly Song[];
  title: string;
  onChosen: (ids: readonly number[]) => void;
}

function Songs({ songs, title, onChosen }: SongsProps) {
  const { picked, change } = useTyped();
  const chosen = picked.filter((each) => songs.some(({ id }) => id === each));
  const toggle = (id: number) =>
    change({ picked: chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id] });
  return (
    <div class={`text-ink ${look.look}`}>
      <div class="-mx-edge">
        <LongList
          items={songs}
          rowHeight={TRACK_HEIGHT}
          row={({ id, title: name, coverArt }) => (
            <TrackRow
              title={name}
              line={state.name}
              cover={coverArt}
              trailing={<Tick isOn={chosen.includes(id)} />}
              onClick={() => toggle(id)}
            />
          )}
        />
      </div>
      {chosen.length > 0 && (
        <div class="sheet-dock">
          <GreenButton onClick={() => onChosen(chosen)}>{title}</GreenButton>
        </div>
      )}
    </div>
  );
}
