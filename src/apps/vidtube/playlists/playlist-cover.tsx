/*
 * Chooses the picture that stands for a playlist and draws it small, with the video count on top.
 */
import type { MusicVideo } from '../../../core/record/catalogue';
import { Icon } from '../../../ui/icon';
import type { VidTubePlaylist } from '../channel-record';
import css from './playlists.module.css';

/**
 * Uses `||` rather than `??` because a stored cover can be an empty string, which must also fall
 * through to the first video. An empty result means no picture, so callers test it before drawing
 * an image.
 */
export const coverOf = ({ cover }: VidTubePlaylist, videos: readonly MusicVideo[]): string =>
  cover || videos[0]?.cover || '';

interface PlaylistCoverProps {
  playlist: VidTubePlaylist;
  videos: readonly MusicVideo[];
}

/** Drawn as a stack, with the number of videos on it. */
export function PlaylistCover({ playlist, videos }: PlaylistCoverProps) {
  const cover = coverOf(playlist, videos);
  return (
    <span class={css.stack}>
      <span class={css.cover}>
        {cover && <img src={cover} alt="" loading="lazy" decoding="async" draggable={false} />}
        <span class={css.count}>
          {videos.length}
          <Icon name="list-ul" />
        </span>
      </span>
    </span>
  );
}
