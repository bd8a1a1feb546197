import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { channelTab } from '../channel';
import { syncAlbumPlaylists } from '../playlists/album-playlists';

/** The ids of the uploads that the player has chosen, while they choose some. */
export const managed = careerMemory<ReadonlySet<string> | null>(() => null);

/** The player comes to the channel from elsewhere in the game. */
export function enterChannel(): void {
  managed.set(null);
  syncAlbumPlaylists();
}

/** Playlists have nothing to choose: the uploads come back for it. */
export function toggleManageMode(): void {
  managed.set(managed.value ? null : new Set());
  if (channelTab.value === 'playlists') channelTab.set('latest');
}

export function toggleUpload({ id }: Pick<MusicVideo, 'id'>): void {
  const chosen = new Set(managed.value);
  if (!chosen.delete(String(id))) chosen.add(String(id));
  managed.set(chosen);
}

/** Some may have left the channel since. */
export const chosenUploads = (): MusicVideo[] =>
  state.videos.filter(({ id }) => managed.value?.has(String(id)));
