import type { GoneSongs } from '../../common/gone-songs';
import { state } from '../../core/state';
import { changeDraft, draft } from './draft';

/** Removes songs that were deleted from all albums. The albums stay, even if they are empty. */
export function takeOffAlbums({ ids }: GoneSongs): void {
  const isLeft = (id: number) => !ids.has(String(id));
  for (const album of state.projects) {
    album.songs = album.songs.filter(isLeft);
    if (ids.has(String(album.leadSingleId))) album.leadSingleId = null;
    if (ids.has(String(album.focusTrackId))) album.focusTrackId = null;
  }
}

/** The same for the album that is being created. */
export function takeOffDraft({ ids }: GoneSongs): void {
  if (!draft.value) return;
  const { songs, leadSingleId } = draft.value;
  changeDraft({
    songs: songs.filter((id) => !ids.has(String(id))),
    leadSingleId: ids.has(String(leadSingleId)) ? null : leadSingleId,
  });
}
