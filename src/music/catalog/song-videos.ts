import { sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Older videos know their song by the title alone. */
const isOf = ({ songId, songTitle }: MusicVideo, { id, title }: Song): boolean =>
  (songId != null && sameId(songId, id)) || (Boolean(songTitle) && songTitle === title);

export const videosOf = (song: Song): MusicVideo[] => state.videos.filter((video) => isOf(video, song));

/** People can watch a video of this kind with the song. */
export const hasVideo = (song: Song, format: string): boolean =>
  videosOf(song).some(({ videoType, type }) => (videoType || type) === format);

/**
 * Whether a song has its video of this kind already, or one that is paid for and waits for its week. A deleted music
 * video was made all the same.
 */
export function isFilmed(song: Song, format: string): 'made' | 'on its way' | null {
  if (hasVideo(song, format) || (format === 'music_video' && count(song.musicVideoCount) > 0)) return 'made';
  const isPlanned = state.scheduledVideos.some(
    ({ songId, type }) => type === format && sameId(songId, song.id),
  );
  return isPlanned ? 'on its way' : null;
}
