/*
 * Shows a sheet from which the player starts a new playlist or opens one of their own. The
 * playlists come from `state` when the sheet is drawn, and each becomes a `Row` with its cover and
 * song count. Tapping a row closes the sheet and then follows the row's destination.
 */
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { PlainButton } from '../../../ui/plain-button';
import { RowText } from '../../../ui/row-text';
import look from '../soundify.module.css';
import { type Destination, follow } from '../way';
import { playlistCover, songsOn } from './playlists';
import css from './playlists.module.css';

export const openSoundifyCreateOverlay = (): void => openSheet('Create', CreateSheet);

function CreateSheet() {
  const playlists = state.soundifyUserPlaylists;
  return (
    <div class={look.look}>
      <Row
        title={inLanguage('Playlist')}
        line="Build a playlist with songs you love"
        isNew
        to={['newPlaylist', {}]}
      />
      {playlists.length > 0 && <h3 class="mt-4 mb-1 font-[740] text-[16px]">My Playlists</h3>}
      {playlists.map((playlist) => {
        // Counted with `songsOn`, which also supplies the list for removing songs, so both places
        // agree on what is on the playlist.
        const { length } = songsOn(playlist);
        return (
          <Row
            key={playlist.id}
            title={playlist.name}
            line={length === 1 ? 'Playlist · 1 song' : `Playlist · ${length} songs`}
            cover={playlistCover(playlist)}
            to={['playlist', { id: playlist.id }]}
          />
        );
      })}
      <div class="mt-4">
        <PlainButton onClick={closeBottomSheet}>Cancel</PlainButton>
      </div>
    </div>
  );
}

interface RowProps {
  title: string;
  line: string;
  /**
   * Not read when `isNew` is set, because that row shows a music icon instead of a cover.
   */
  cover?: string | null;
  isNew?: boolean;
  /**
   * A page name with its parameters, such as `['playlist', { id }]`.
   */
  to: Destination;
}

function Row({ title, line, cover, isNew, to }: RowProps) {
  // Closes the sheet first, so that it doesn't lie over the page that opens.
  const go = () => {
    closeBottomSheet();
    follow(to);
  };
  return (
    <div class={css.row}>
      {isNew ? (
        <span class={css.new}>
          <Icon name="music" />
        </span>
      ) : (
        <Cover src={cover} size={52} radius={4} />
      )}
      <RowText onClick={go}>
        <span dir="auto" class="block truncate font-[620] text-[16px]">
          {title}
        </span>
        <span class="block truncate text-ink-2 text-small">{line}</span>
      </RowText>
    </div>
  );
}
