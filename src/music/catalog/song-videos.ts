import { sameId } from '../../core/ids';
import { count } from '../../core/numbers';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Older videos have no song id, only the title. */
const isOf = ({ songId, songTitle }: MusicVideo, { id, title }: Song): boolean =>
  (songId != null && sameId(songId, id)) || (Boolean(songTitle) && songTitle === title);

const isOfFormat = ({ videoType, type }: MusicVideo, format: string): boolean =>
  (videoType || type) === format;

/** All videos that could be about the song, even if only their titles say so. */
export const videosOf = (song: Song): MusicVideo[] => state.videos.filter((video) => isOf(video, song));

/** Whether a video of this format has been released for the song. */
export const hasVideo = (song: Song, format: string): boolean =>
  videosOf(song).some((video) => isOfFormat(video, format));

/** Only the videos that were made for this song. Another song may have the same title. */
export const videosMadeFor = ({ id }: Song): MusicVideo[] =>
  state.videos.filter(({ songId }) => songId != null && sameId(songId, id));

/** Deleted videos count, too. Otherwise the player could make and delete the same video again and again for its buzz. */
export const wasFilmed = ({ filmedAs, musicVideoCount }: Song, format: string): boolean =>
  Boolean(filmedAs?.includes(format)) || (format === 'music_video' && count(musicVideoCount) > 0);

/** A song can have one video of each format. Says whether it was made already, or is paid for and scheduled. */
export function isFilmed(song: Song, format: string): 'made' | 'on its way' | null {
  if (wasFilmed(song, format) || videosMadeFor(song).some((video) => isOfFormat(video, format)))
    return 'made';
  const isPlanned = state.scheduledVideos.some(
    ({ songId, type }) => type === format && sameId(songId, song.id),
  );
  return isPlanned ? 'on its way' : null;
}
