import { sameId } from '../../../core/ids';
import type { UserPlaylist } from '../../../core/record/soundify';
import { state } from '../../../core/state';

/** The player's photo, or the cover of the first song they picked. */
export const playlistCover = ({ customCover, coverSongId }: UserPlaylist): string | null | undefined =>
  customCover || (coverSongId && state.songs.find(({ id }) => sameId(id, coverSongId))?.coverArt) || null;
