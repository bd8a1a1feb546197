import type { MusicVideo } from '../../../core/record/catalogue';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { syncAlbumPlaylists } from '../playlists/album-playlists';
import { channelTab } from '../way';

/** The ids of the selected uploads. Null while the player isn't selecting any. */
export const managed = careerMemory<ReadonlySet<string> | null>(() => null);

/** Called each time the app is opened, so that nobody returns to a selection they have forgotten. */
export function enterChannel(): void {
  managed.set(null);
  syncAlbumPlaylists();
}

/** Only uploads can be selected, so this leaves the Playlists tab. */
export function toggleManageMode(): void {
  managed.set(managed.value ? null : new Set());
  if (channelTab.value === 'playlists') channelTab.set('latest');
}

export function toggleUpload({ id }: Pick<MusicVideo, 'id'>): void {
  const chosen = new Set(managed.value);
  if (!chosen.delete(String(id))) chosen.add(String(id));
  managed.set(chosen);
}

/** Skips uploads that were removed after they had been selected, for example with their song. */
export const chosenUploads = (): MusicVideo[] =>
  state.videos.filter(({ id }) => managed.value?.has(String(id)));
