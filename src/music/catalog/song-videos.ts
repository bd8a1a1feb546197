import { sameId } from '../../core/ids';
import type { MusicVideo } from '../../core/record/catalogue';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Older videos have no song id, only the title. */
const isOf = ({ songId, songTitle }: MusicVideo, { id, title }: Song): boolean =>
  (songId != null && sameId(songId, id)) || (Boolean(songTitle) && songTitle === title);

/** All videos that could be about the song, even if only their titles say so. */
export const videosOf = (song: Song): MusicVideo[] => state.videos.filter((video) => isOf(video, song));

/** Whether a video of this format has been released for the song. */
export const hasVideo = (song: Song, format: string): boolean =>
  videosOf(song).some(({ videoType, type }) => (videoType || type) === format);

/** Whether the channel has a video of this format that was made for this song. Another song may have the same title. */
export const isFilmed = ({ id }: Song, format: string): boolean =>
  state.videos.some(({ songId, videoType }) => videoType === format && songId != null && sameId(songId, id));
