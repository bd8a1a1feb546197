/*
 * Offers the changes a player can make to one of their playlists: adding songs, removing songs or
 * deleting it. A sheet lists the three actions and passes the playlist's id to the chosen one.
 * Adding and removing share `offerSongs`, which shows a modal with songs and applies the change to
 * the one tapped. Only the id travels between the steps, so the playlist is looked up again when
 * it is needed.
 */
import { showToast } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import type { UserPlaylist } from '../../../core/record/soundify';
import { state } from '../../../core/state';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { SheetRow } from '../../../ui/sheet-row';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import look from '../soundify.module.css';
import { goToTab } from '../way';
import { addSong, deletePlaylist, findPlaylist, removeSong, songsMissingFrom, songsOn } from './playlists';

export function openUserPlaylistOptionsMenu(playlistId: string): void {
  // An id without a playlist opens nothing.
  const playlist = findPlaylist(playlistId);
  if (playlist) openSheet('Your playlist options', Options, { playlistId, name: playlist.name });
}

function Options({ playlistId, name }: { playlistId: string; name: string }) {
  const row = (icon: string, label: string, act: (id: string) => void, tone?: 'danger') => (
    <SheetRow
      icon={icon}
      value={label}
      tone={tone}
      onClick={() => {
        // The sheet has to go before the action runs, because the action may open a modal or leave
        // for another tab.
        closeBottomSheet();
        act(playlistId);
      }}
    />
  );
  return (
    <div class={look.look}>
      <b dir="auto" class="mb-2 block truncate text-[18px]">
        {name}
      </b>
      {row('plus', 'Add Songs', openAddSongsToPlaylist)}
      {row('minus', 'Remove Songs', openRemoveSongsFromPlaylist)}
      {row('trash', 'Delete Playlist', confirmDeleteSoundifyPlaylist, 'danger')}
    </div>
  );
}

/** Deletes a playlist without asking, because it is quickly made again and its songs are kept. */
function confirmDeleteSoundifyPlaylist(playlistId: string): void {
  deletePlaylist(playlistId);
  closeModal();
  // Leaves for the home tab, since the playlist whose options were open no longer exists.
  goToTab('home');
}

function openAddSongsToPlaylist(playlistId: string): void {
  offerSongs(playlistId, {
    title: 'Add Songs',
    from: songsMissingFrom,
    act: addSong,
    icon: 'plus',
    none: ['No Songs', 'All your songs are already in this playlist.'],
  });
}

function openRemoveSongsFromPlaylist(playlistId: string): void {
  offerSongs(playlistId, {
    title: 'Remove Songs',
    from: songsOn,
    act: removeSong,
    icon: 'minus',
    none: ['Empty', 'No songs to remove.'],
  });
}

/**
 * What differs between adding and removing. `from` and `act` belong together: `songsMissingFrom`
 * goes with `addSong`, and `songsOn` with `removeSong`. Swapping one alone would offer songs to
 * which the change doesn't apply.
 */
interface Change {
  title: string;
  /** The songs that the player can choose from. */
  from: (playlist: UserPlaylist) => Song[];
  act: (playlistId: string, songId: number) => void;
  /**
   * Title and message of the toast shown when there is nothing to choose.
   */
  none: readonly [title: string, message: string];
  icon: string;
}

/** One tap changes one song. */
function offerSongs(playlistId: string, { title, from, act, none, icon }: Change): void {
  const playlist = findPlaylist(playlistId);
  if (!playlist) return;
  // Read once, when the modal opens. That is enough because the first tap closes the modal, so the
  // list isn't used again after a change.
  const songs = from(playlist);
  const choose = (id: number) => {
    closeModal();
    act(playlistId, id);
  };
  // An empty list never opens a modal; the player gets a toast with the reason instead.
  if (songs.length > 0) showModal(title, Songs, { songs, icon, onChosen: choose });
  else showToast(...none, 'info');
}

interface SongsProps {
  songs: readonly Song[];
  icon: string;
  /**
   * Gets the song's id alone; the playlist's id is already bound in `choose`.
   */
  onChosen: (id: number) => void;
}

const Songs = ({ songs, icon, onChosen }: SongsProps) => (
  <div class={`text-ink [--spacing-edge:0px] ${look.look}`}>
    <LongList
      items={songs}
      rowHeight={TRACK_HEIGHT}
      row={({ id, title, coverArt }) => (
        <TrackRow
          title={title}
          line={state.name}
          cover={coverArt}
          trailing={<Icon name={icon} />}
          onClick={() => onChosen(id)}
        />
      )}
    />
  </div>
);
