/*
 * Puts the channel's videos in the order the player chose, and deletes the selected ones after a
 * question. Sorting works on a copy and leaves the career alone. Deletion reads the selection from
 * the manage module, replaces the list in the career, then tidies the playlists and ends the
 * selection.
 */
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { dropLostVideos } from '../playlists/album-playlists';
import { chosenUploads, managed } from './manage';

export type Order = 'latest' | 'popular' | 'oldest';

/** Newer videos have higher ids. Videos with equal views keep their order in the career, newest first. */
const ORDERS: Record<Order, (one: MusicVideo, other: MusicVideo) => number> = {
  latest: (one, other) => other.id - one.id,
  // With 500 and 900 views this gives 400, so the 900 comes first. Equal views give 0, and the
  // stable sort keeps their order from the career.
  popular: (one, other) => count(other.views) - count(one.views),
  oldest: (one, other) => one.id - other.id,
};

/**
 * Sort works in place, so without the copy, looking at another order would rearrange the career's
 * own list, which ties in 'popular' rely on.
 */
export const uploadsIn = (order: Order): MusicVideo[] => [...state.videos].sort(ORDERS[order]);

export function vtDeleteSelectedVideos(): void {
  const videos = chosenUploads();
  if (videos.length === 0) throw new Refusal('Nothing selected', 'Choose one or more videos first.');
  const message =
    videos.length === 1
      ? '1 video will be permanently removed.'
      : sentence`${videos.length} videos will be permanently removed.`;
  const options = { title: 'Delete selected videos?', yesLabel: 'Delete' };
  confirmSheet(message, () => deleteVideos(videos), options);
}

/** Can't be undone. Subscribers, streams and buzz that the videos have brought stay. */
export function deleteVideos(videos: readonly MusicVideo[]): void {
  const gone = new Set(videos.map(({ id }) => String(id)));
  state.videos = state.videos.filter(({ id }) => !gone.has(String(id)));
  // Must follow the filter above, since the playlists are checked against the videos that remain.
  dropLostVideos();
  managed.set(null);
  updateUI();
  showToast('Videos deleted', 'The selected uploads were removed.', 'success');
}
