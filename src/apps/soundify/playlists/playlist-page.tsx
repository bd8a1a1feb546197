/*
 * Shows one playlist of the player, looked up by id on each render. The id picks the playlist out
 * of the shared state, songsOn turns its song ids into songs, and those feed the header's count,
 * the play button and the list. The playlist id also goes along with each song as `on`, both when
 * a row is tapped and when the whole list is played.
 */
import { useLayoutEffect } from 'preact/hooks';
import { state } from '../../../core/state';
import { asNamed } from '../../../i18n/in-language';
import { LongList } from '../../../ui/long-list';
import { BarButton } from '../../../ui/picture-bar';
import { ActionButton, PlayList } from '../pieces/buttons';
import { PageHeader } from '../pieces/page-header';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import { lengthOf } from '../tracks';
import { goToTab, visit } from '../way';
import { openUserPlaylistOptionsMenu } from './playlist-options';
import { findPlaylist, playlistCover, songsOn } from './playlists';

export function PlaylistPage({ id: on }: { id: string }) {
  const playlist = findPlaylist(on);
  // The hook comes before the early return, so that it runs on every render in the same order. A
  // deleted playlist is no longer found, and the effect then goes to the home tab, which mustn't
  // happen while rendering.
  useLayoutEffect(() => {
    if (!playlist) goToTab('home');
  }, [playlist]);
  if (!playlist) return null;

  const songs = songsOn(playlist);
  // A playlist created empty has no cover song, so it borrows the cover of whichever song is first
  // now. If a cover song was set but has left the career, the picture stays null.
  const cover = playlistCover(playlist) ?? (playlist.coverSongId === null ? songs[0]?.coverArt : null);
  const openOptions = () => openUserPlaylistOptionsMenu(on);
  return (
    <>
      <PageHeader
        title={playlist.name}
        look="cover"
        picture={cover}
        kicker="Your Playlist"
        trailing={<BarButton label="Playlist options" icon="ellipsis" onClick={openOptions} />}
      >
        <bdi>{state.name}</bdi> · {songs.length} {songs.length === 1 ? 'song' : 'songs'}
      </PageHeader>
      <div class="flex items-center px-edge pb-2">
        <ActionButton label="Like" icon="far fa-heart" />
        <PlayList songs={songs.map(({ id }) => ['song', { id, on }])}>
          <ActionButton label="Add or remove songs" icon="ellipsis" onClick={openOptions} />
          <span class="ml-auto" />
        </PlayList>
      </div>
      {songs.length === 0 && <p class="py-8 text-center text-ink-2">No songs in this playlist.</p>}
      <LongList
        items={songs}
        rowHeight={TRACK_HEIGHT}
        label={asNamed(playlist.name)}
        row={(song, place) => (
          <TrackRow
            place={place + 1}
            title={song.title}
            line={state.name}
            cover={song.coverArt}
            trailing={lengthOf(song)}
            onClick={() => visit('song', { id: song.id, on })}
          />
        )}
      />
    </>
  );
}
