import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { open, showToast, updateUI } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { way } from '../way';

export const findVideo = (id: number): MusicVideo | undefined =>
  state.videos.find((video) => sameId(video.id, id));

const MOST_LISTED = 8;

/** The most watched of the others. */
export const moreVideos = (shown: MusicVideo): MusicVideo[] =>
  state.videos
    .filter((video) => video !== shown)
    .sort((one, other) => count(other.views) - count(one.views))
    .slice(0, MOST_LISTED);

/** One in eighteen who watch likes it, where nobody has counted. */
export const likesOf = ({ likes, views }: MusicVideo): number =>
  count(likes) || Math.floor(count(views) * 0.055);

/** It takes the place of the one before: from there it leads back to where the player chose the first. */
export function watchNext(id: number): void {
  if (way.stepBack()) way.visit('watch', { id });
  else way.beginAt('watch', { id });
}

export function openVidTubeCoverMenu(id: number): void {
  const video = findVideo(id);
  if (video) open('coverArtMenu', { title: video.songTitle, use: (cover) => changeCover(id, cover) });
}

/** The picture may come when the video has gone. */
export function changeCover(id: number, cover: string): void {
  const video = findVideo(id);
  if (!video) return;
  video.cover = cover;
  video.thumbnail = cover;
  updateUI();
  showToast('Cover updated', 'The VidTube thumbnail has been changed.', 'success');
}
