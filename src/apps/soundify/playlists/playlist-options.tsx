import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { UserPlaylist } from '../../../core/record/soundify';
import { state } from '../../../core/state';
import { closeModal, showChoices } from '../../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SheetRow } from '../../../ui/sheet-row';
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
    sign: 'plus',
    from: songsMissingFrom,
    act: addSong,
    none: ['No Songs', 'All your songs are already in this playlist.'],
  });
}

function openRemoveSongsFromPlaylist(playlistId: string): void {
  offerSongs(playlistId, {
    title: 'Remove Songs',
    sign: 'minus',
    from: songsOn,
    act: removeSong,
    none: ['Empty', 'No songs to remove.'],
  });
}

interface Change {
  title: string;
  sign: string;
  /** The songs that the player can choose from. */
  from: (playlist: UserPlaylist) => Song[];
  act: (playlistId: string, songId: number) => void;
  none: readonly [title: string, message: string];
}

function offerSongs(playlistId: string, { title, sign, from, act, none }: Change): void {
  const playlist = findPlaylist(playlistId);
  if (!playlist) return;
  const songs = from(playlist);
  const choose = ({ id }: Song) => {
    closeModal();
    act(playlistId, id);
  };
  if (songs.length > 0) showChoices(title, Songs, { songs, sign, onChoose: choose });
  else showToast(...none, 'info');
}

interface SongsProps {
  songs: readonly Song[];
  sign: string;
  onChoose: (song: Song) => void;
}

const Songs = ({ songs, sign, onChoose }: SongsProps) => (
  <div class={`-mx-4 text-ink ${look.look}`}>
    <LongList
      items={songs}
      rowHeight={TRACK_HEIGHT}
      row={(song) => (
        <TrackRow
          title={song.title}
          line={state.name}
          cover={song.coverArt}
          trailing={<Icon name={sign} class="text-(--app) text-[16px]" />}
          onClick={() => onChoose(song)}
        />
      )}
    />
  </div>
);
