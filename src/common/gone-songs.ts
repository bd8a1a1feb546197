/** Songs that were removed for good. Posts, videos and reviews about them are removed, too. */
export interface GoneSongs {
  ids: ReadonlySet<string>;
  /** Titles that no other song has. If there is another "Intro", what was written about it must stay. */
  titles: ReadonlySet<string>;
}

/** All fields that have ever named a record's song. */
interface AboutSong {
  songId?: unknown;
  trackId?: unknown;
  sourceSongId?: unknown;
  originalSongId?: unknown;
  songTitle?: string;
  /** If this is set, the record may be about an album, and `songTitle` be the title of that. */
  projectId?: unknown;
}

/** Whether a post, a video or a review is about one of these songs. The title only counts if there is no id. */
export function isAboutGone(record: object, { ids, titles }: GoneSongs): boolean {
  const { songId, trackId, sourceSongId, originalSongId, songTitle, projectId } = record as AboutSong;
  const song = songId ?? trackId ?? sourceSongId ?? originalSongId ?? null;
  if (song !== null) return ids.has(String(song));
  return !projectId && songTitle !== undefined && titles.has(songTitle);
}
