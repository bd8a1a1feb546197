/** Songs that have left the career for good. What speaks of them goes with them. */
export interface GoneSongs {
  ids: ReadonlySet<string>;
  /** Only those that no other song bears: another "Intro" keeps what is written about it. */
  titles: ReadonlySet<string>;
}

/** The ways in which a record has named its song over the years. */
interface AboutSong {
  songId?: unknown;
  trackId?: unknown;
  sourceSongId?: unknown;
  originalSongId?: unknown;
  songTitle?: string;
  /** A record about an album may carry its title where others have that of a song. */
  projectId?: unknown;
}

/** Whether a post, a video or a review is about one of them. The title counts only where nothing better is known. */
export function isAboutGone(record: object, { ids, titles }: GoneSongs): boolean {
  const { songId, trackId, sourceSongId, originalSongId, songTitle, projectId } = record as AboutSong;
  const song = songId ?? trackId ?? sourceSongId ?? originalSongId ?? null;
  if (song !== null) return ids.has(String(song));
  return !projectId && songTitle !== undefined && titles.has(songTitle);
}
