/*
 * Reads and changes the playlists in the shared state. The functions that act on one playlist take
 * its id, look it up and stop if it is gone. Those that change something call `updateUI` after the
 * change and then tell the player with a toast. A playlist stores video ids rather than videos, so
 * its contents are matched against the channel whenever they are needed, and ids of videos that
 * have gone are skipped.
 */
import { addPostToFeed } from '../../../common/posts';
import { typedOr } from '../../../core/blank';
import { nextId, sameId } from '../../../core/ids';
import { count, sumOf } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import type { VidTubePlaylist } from '../channel-record';

export const LONGEST_TITLE = 60;

export const findPlaylist = (id: string): VidTubePlaylist | undefined =>
  state.ytPlaylists.find((playlist) => playlist.id === id);

/**
 * Keys are strings, and lookups turn their id into a string too, so 7 and '7' find the same video.
 */
export const uploadsById = (): Map<string, MusicVideo> =>
  new Map(state.videos.map((video) => [String(video.id), video]));

/** The videos of a playlist that still exist. For many playlists, pass `uploads` so that it is built only once. */
export const videosOn = ({ videoIds }: VidTubePlaylist, uploads = uploadsById()): MusicVideo[] =>
  videoIds.flatMap((id) => uploads.get(String(id)) ?? []);

export const viewsOf = (videos: readonly MusicVideo[]): number => sumOf(videos, ({ views }) => count(views));

/**
 * Returns them in the order of the channel. Ids are compared as strings, as in `videosOn`.
 */
export function videosMissingOn({ videoIds }: VidTubePlaylist): MusicVideo[] {
  const listed = new Set(videoIds.map(String));
  return state.videos.filter(({ id }) => !listed.has(String(id)));
}

/** In the order of the channel, not the order in which they were ticked. */
const inOrder = (picked: readonly number[]): MusicVideo[] =>
  state.videos.filter(({ id }) => picked.some((each) => sameId(each, id)));

/** Returns false, and tells the player why, if something is missing. */
export function createPlaylist(name: string, picked: readonly number[]): boolean {
  // Checked before the picks, so a player who has filled in neither gets one toast, about the
  // name.
  const title = titleFrom(name);
  if (!title) return false;
  const videos = inOrder(picked);
  // Tests the videos found rather than `picked`, because a ticked id that is no longer on the
  // channel finds nothing.
  if (videos.length === 0) return nothingPicked();
  // Goes in front, so the newest playlist is listed first. The cover is stored now, from the first
  // video in channel order, and later changes to the videos leave it alone. With no project and
  // `auto` off, deleting this playlist opts no album out.
  state.ytPlaylists.unshift({
    id: `pl_u${nextId()}`,
    title,
    cover: videos[0]!.cover ?? '',
    desc: '',
    projectId: null,
    videoIds: videos.map(({ id }) => id),
    createdWeek: state.week,
    auto: false,
    saved: false,
    plays: 0,
  });
  updateUI();
  showToast('Created', sentence`${title} is live on your channel.`, 'info');
  return true;
}

/**
 * Returns false both for a blank name and for a playlist that is gone, but just the blank name
 * brings a toast.
 */
export function renamePlaylist(id: string, name: string): boolean {
  const title = titleFrom(name);
  const playlist = findPlaylist(id);
  if (!title || !playlist) return false;
  playlist.title = title;
  updateUI();
  return true;
}

export function addVideos(id: string, picked: readonly number[]): boolean {
  const playlist = findPlaylist(id);
  if (!playlist) return false;
  const missing = new Set(videosMissingOn(playlist));
  // Drops videos that are already listed, so a playlist gets no duplicates. Both lists are
  // filtered from `state.videos`, which lets the Set match the video objects themselves.
  const added = inOrder(picked).filter((video) => missing.has(video));
  if (added.length === 0) return nothingPicked();
  playlist.videoIds.push(...added.map((video) => video.id));
  // A video put back by hand must no longer count as removed, or the album sync would go on
  // keeping it out. With [1, 4] removed, adding 1 leaves [4]. A playlist without such a list stays
  // without one.
  playlist.removedIds = playlist.removedIds?.filter((gone) => !added.some((video) => sameId(video.id, gone)));
  updateUI();
  showToast(
    'Added',
    added.length === 1 ? '1 video added.' : sentence`${added.length} videos added.`,
    'success',
  );
  return true;
}

/** An album playlist also remembers the video, because otherwise the app would add it again. */
export function removeFromPlaylist(id: string, videoId: number): void {
  const playlist = findPlaylist(id);
  if (!playlist) return;
  playlist.videoIds = playlist.videoIds.filter((each) => !sameId(each, videoId));
  if (playlist.auto) playlist.removedIds = [...(playlist.removedIds ?? []), videoId];
  updateUI();
  showToast('Removed', 'Video removed from playlist.', 'info');
}

/** The app never makes another playlist for that album. */
export function deletePlaylist(id: string): void {
  const playlist = findPlaylist(id);
  if (!playlist) return;
  state.ytPlaylists = state.ytPlaylists.filter((each) => each !== playlist);
  // Records the album, not the playlist, since the playlist itself is gone. The player's own
  // playlists have no project and leave nothing here.
  if (playlist.auto && playlist.projectId !== null) state.ytPlaylistOptOut.push(playlist.projectId);
  updateUI();
  showToast('Deleted', 'Playlist removed.', 'info');
}

export function toggleSaved(id: string): void {
  const playlist = findPlaylist(id);
  if (!playlist) return;
  playlist.saved = !playlist.saved;
  updateUI();
  // Reads the value after the switch, so the toast describes the new state.
  if (playlist.saved) showToast('Saved', 'Added to your library.', 'info');
  else showToast('Removed', 'Removed from your library.', 'info');
}

/** Counts the play and returns the first video. Returns nothing if the playlist is empty. */
export function playAll(id: string): MusicVideo | undefined {
  const playlist = findPlaylist(id);
  const first = playlist && videosOn(playlist)[0];
  // A playlist that is gone and one with no remaining videos end here alike, and no play is
  // counted.
  if (!first) {
    showToast('Empty', 'Add videos to this playlist first.', 'info');
    return;
  }
  playlist.plays += 1;
  updateUI();
  return first;
}

/** Posts about the playlist on Chirp. */
export function sharePlaylist(id: string): void {
  const playlist = findPlaylist(id);
  if (!playlist) return;
  // Counts the videos that still exist, so the post gives the same number as the playlist page.
  const { length } = videosOn(playlist);
  const text =
    length === 1
      ? sentence`The full "${playlist.title}" playlist is up on VidTube — 1 video, all in one place. 📺`
      : sentence`The full "${playlist.title}" playlist is up on VidTube — ${length} videos, all in one place. 📺`;
  addPostToFeed(state.name, text, { byHand: 'shared' });
  // One buzz for every two videos, rounded down, but at least 1: 0 or 1 video gives 1, 5 give 2
  // and 10 give 5.
  state.buzz += Math.max(1, Math.floor(length / 2));
  updateUI();
  showToast('Shared', 'Playlist posted to your feed.', 'info');
}

/**
 * An empty result means the name was refused and the player has already been told, so callers just
 * stop.
 */
function titleFrom(name: string): string {
  const title = typedOr(name).slice(0, LONGEST_TITLE);
  if (!title) showToast('Needs a name', 'Give the playlist a title.', 'info');
  return title;
}

/**
 * The return type is the literal false, so a caller can refuse and explain in a single `return`.
 */
function nothingPicked(): false {
  showToast('Nothing picked', 'Select at least one video.', 'info');
  return false;
}
