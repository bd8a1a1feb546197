/*
 * Shows one playlist: its cover, title and totals, the buttons that act on it, and its videos. The
 * page is given just an id and reads the playlist from the shared state on each draw. The buttons
 * pass that id to the functions of `playlists`, which change the state and ask for the screen to
 * be updated. Playing a video, whether from its row or with the main button, leads to the watch
 * page.
 */
import { timeAgo } from '../../../common/time-ago';
import { formatCompact, formatNumber } from '../../../core/format';
import { showToast } from '../../../core/page';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { asNamed } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { PictureBar } from '../../../ui/picture-bar';
import { PlainButton } from '../../../ui/plain-button';
import { SignButton } from '../../../ui/sign-button';
import { Marks } from '../pieces/marks';
import { UPLOAD_HEIGHT, UploadRow } from '../pieces/upload-row';
import { way } from '../way';
import { coverOf } from './playlist-cover';
import { vtAddToPlaylist, vtPlaylistMenu } from './playlist-menu';
import {
  findPlaylist,
  playAll,
  removeFromPlaylist,
  sharePlaylist,
  toggleSaved,
  videosOn,
  viewsOf,
} from './playlists';
import css from './playlists.module.css';

export function PlaylistPage({ id }: { id: string }) {
  const playlist = findPlaylist(id);
  // Has to stay above the early return. It is a hook, so it must be called on each draw, including
  // the one in which the playlist no longer exists.
  useLeaveIfGone(playlist);
  // Covers the draw after a deletion, when the id finds nothing but the page has not been left
  // yet.
  if (!playlist) return null;
  const { title, saved } = playlist;
  // Holds the videos that still exist, in playlist order. The heading, the totals, the empty
  // notice and the list below all use this one array, so they can't disagree.
  const videos = videosOn(playlist);
  // May be an empty string, in which case the glow is left out and the square shows an icon
  // instead.
  const cover = coverOf(playlist, videos);
  const play = () => {
    // `playAll` counts the play and returns the first video. For an empty playlist it shows a
    // toast and returns nothing, so the player stays on this page.
    const first = playAll(id);
    if (first) way.visit('watch', { id: first.id });
  };
  // Leave `isOn` out for a plain action, and the button gets no `aria-pressed` at all. Pass true
  // or false for a button that switches something, as saving does, so that screen readers announce
  // its state.
  const action = (icon: string, name: string, act: () => unknown, isOn?: boolean) => (
    <button type="button" aria-label={name} aria-pressed={isOn} class={css.round} onClick={act}>
      <Icon name={icon} />
    </button>
  );
  // The heading gives the views in full and the rows shorten them. The button at the end of a row
  // takes the video out at once, without asking. That touches the playlist but not the channel, so
  // the video can be put back with the button at the bottom.
  return (
    <>
      <PictureBar title={asNamed(title)}>
        <Marks icons={['magnifying-glass']} />
        <SignButton
          icon="ellipsis-vertical"
          label="Playlist options"
          class={`${css.more} ${css.inBar}`}
          onClick={() => vtPlaylistMenu(id)}
        />
      </PictureBar>
      <header class={css.hero}>
        {cover && <img src={cover} alt="" draggable={false} class={`picture-glow ${css.glow}`} />}
        <span class={css.square}>
          {cover ? <img src={cover} alt="" draggable={false} /> : <Icon name="list-ul" />}
        </span>
        <h1 dir="auto" class={css.name}>
          {title}
        </h1>
        <p class="relative text-[13px] text-ink-2">
          Playlist · {videos.length} {videos.length === 1 ? 'video' : 'videos'} ·{' '}
          {formatNumber(viewsOf(videos))} views
        </p>
        <div class={css.actions}>
          <button type="button" class={css.play} onClick={play}>
            <Icon name="play" />
            Play all
          </button>
          {action(
            saved ? 'bookmark' : 'far fa-bookmark',
            'Save to your library',
            () => toggleSaved(id),
            saved,
          )}
          {action('share', 'Share to feed', () => sharePlaylist(id))}
          {action('download', 'Download', () =>
            showToast('Downloaded', 'Playlist saved for offline playback.', 'info'),
          )}
        </div>
      </header>
      {videos.length === 0 && <EmptyState icon="video" title="This playlist is empty." />}
      <LongList
        items={videos}
        rowHeight={UPLOAD_HEIGHT}
        grows={0.95}
        above={250}
        label={asNamed(title)}
        keyOf={(video) => video.id}
        row={(video) => (
          <UploadRow
            video={video}
            line={
              <span class="line-clamp-2">
                <bdi>{getPlayerPlatformName()}</bdi> • {formatCompact(video.views)} views •{' '}
                {timeAgo(video.releasedWeek)}
              </span>
            }
            onClick={() => way.visit('watch', { id: video.id })}
            trailing={
              <SignButton
                icon="ellipsis-vertical"
                label={`Remove ${video.title} from the playlist`}
                class={css.more}
                onClick={() => removeFromPlaylist(id, video.id)}
              />
            }
          />
        )}
      />
      <div class="px-edge pt-3">
        <PlainButton onClick={() => vtAddToPlaylist(id)}>Add videos</PlainButton>
      </div>
    </>
  );
}
