import { sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Older videos have no song id, only the title. */
const isOf = ({ songId, songTitle }: MusicVideo, { id, title }: Song): boolean =>
  (songId != null && sameId(songId, id)) || (Boolean(songTitle) && songTitle === title);

export const videosOf = (song: Song): MusicVideo[] => state.videos.filter((video) => isOf(video, song));

/** Whether a video of this format has been released for the song. */
export const hasVideo = (song: Song, format: string): boolean =>
  videosOf(song).some(({ videoType, type }) => (videoType || type) === format);

/** A deleted video was made all the same: a second one would be talked about like the first. */
export const wasFilmed = ({ filmedAs, musicVideoCount }: Song, format: string): boolean =>
  Boolean(filmedAs?.includes(format)) || (format === 'music_video' && count(musicVideoCount) > 0);

/** Whether a song has had its video of this kind, or has one that is paid for and waits for its week. */
export function isFilmed(song: Song, format: string): 'made' | 'on its way' | null {
  if (wasFilmed(song, format) || hasVideo(song, format)) return 'made';
  const isPlanned = state.scheduledVideos.some(
    ({ songId, type }) => type === format && sameId(songId, song.id),
  );
  return isPlanned ? 'on its way' : null;
}
