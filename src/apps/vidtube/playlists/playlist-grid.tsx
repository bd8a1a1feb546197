/*
 * Draws the list of all the player's playlists, under a row that starts a new one. The playlists
 * come straight from the shared state, and each row works out its own videos and views from them.
 * A tap on a row opens the playlist page by id, while the button at its end opens the options
 * card, so neither holds on to the playlist object itself.
 */
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { RowText } from '../../../ui/row-text';
import { SignButton } from '../../../ui/sign-button';
import type { VidTubePlaylist } from '../channel-record';
import look from '../pieces/upload-row.module.css';
import { way } from '../way';
import { PlaylistCover } from './playlist-cover';
import { newPlaylist, vtPlaylistMenu } from './playlist-menu';
import { uploadsById, videosOn, viewsOf } from './playlists';
import css from './playlists.module.css';

/** The Playlists tab. */
export function PlaylistGrid() {
  const playlists = state.ytPlaylists;
  // Built once per draw and passed to the rows. Without it, `videosOn` would build the same map
  // again for each playlist.
  const uploads = uploadsById();
  return (
    <div class="py-2">
      <div class={`px-edge pt-3.5 pb-1.5 ${look.row}`}>
        <span class={css.new}>
          <Icon name="plus" />
        </span>
        <RowText onClick={newPlaylist}>
          <span class={`line-clamp-2 ${look.title}`}>New playlist</span>
          <span class="small mt-1 block">Group any videos together</span>
        </RowText>
      </div>
      {playlists.length === 0 && (
        <EmptyState icon="list-ul" title="No playlists yet.">
          Release videos from an album and one is built for you.
        </EmptyState>
      )}
      <LongList
        items={playlists}
        rowHeight={108}
        above={380}
        label="Playlists"
        keyOf={({ id }) => id}
        row={(playlist) => <PlaylistRow playlist={playlist} uploads={uploads} />}
      />
    </div>
  );
}

interface PlaylistRowProps {
  playlist: VidTubePlaylist;
  uploads: ReturnType<typeof uploadsById>;
}

/**
 * The count on the cover and the views below it both come from `videos`, so they agree with each
 * other. An id whose video has left the channel is skipped: a playlist that lists 5 ids, one of
 * them gone, shows 4.
 */
function PlaylistRow({ playlist, uploads }: PlaylistRowProps) {
  const { id, title, auto } = playlist;
  const videos = videosOn(playlist, uploads);
  return (
    <div class={`px-edge pt-3.5 pb-1.5 ${look.row}`}>
      <PlaylistCover playlist={playlist} videos={videos} />
      <RowText onClick={() => way.visit('playlist', { id })}>
        <span dir="auto" class={`line-clamp-2 ${look.title}`}>
          {title}
        </span>
        <span class="small mt-1 block">
          {auto ? 'Album playlist' : 'Playlist'} • {formatCompact(viewsOf(videos))} views
        </span>
      </RowText>
      <SignButton
        icon="ellipsis-vertical"
        label="Playlist options"
        class={css.more}
        onClick={() => vtPlaylistMenu(id)}
      />
    </div>
  );
}
