import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';

export const findVideo = (id: number): MusicVideo | undefined =>
  state.videos.find((video) => sameId(video.id, id));

const MOST_LISTED = 8;

/** Other videos of the channel, most viewed first. */
export const moreVideos = (shown: MusicVideo): MusicVideo[] =>
  state.videos
    .filter((video) => video !== shown)
    .sort((one, other) => count(other.views) - count(one.views))
    .slice(0, MOST_LISTED);

/** Older videos have no count of likes, so theirs is estimated from the views. */
export const likesOf = ({ likes, views }: MusicVideo): number =>
  count(likes) || Math.floor(count(views) * 0.055);

export function openVidTubeCoverMenu(id: number): void {
  const video = findVideo(id);
  if (video) open('coverArtMenu', { title: video.songTitle, use: (cover) => changeCover(id, cover) });
}

/** Choosing a picture takes a while, and the video may be deleted by then. */
export function changeCover(id: number, cover: string): void {
  const video = findVideo(id);
  if (!video) return;
  video.cover = cover;
  video.thumbnail = cover;
  updateUI();
  showToast('Cover updated', 'The VidTube thumbnail has been changed.', 'success');
}
