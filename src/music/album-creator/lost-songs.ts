import type { GoneSongs } from '../../common/gone-songs';
import { state } from '../../core/state';
import { takeOffAlbum } from '../catalog/track-order';
import { changeDraft, draft } from './draft';

/** Removes songs that were deleted from all albums. The albums stay, even if they are empty. */
export function takeOffAlbums({ ids }: GoneSongs): void {
  for (const album of state.projects) takeOffAlbum(album, ids);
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
