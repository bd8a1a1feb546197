import type { JsonRecord } from '../../platform/store/json';
import { idText } from './unique-ids';

/**
 * Videos and reviews whose song id leads nowhere find their song by its title; of several songs with that title,
 * the latest. Every song must have its own id by now.
 */
export function relinkSongs(career: JsonRecord, issues: string[]): void {
  const songs = career.songs as JsonRecord[];
  const ids = new Set(songs.map(idText));
  const byTitle = new Map(songs.filter(({ title }) => title).map((song) => [song.title, song]));
  for (const name of ['videos', 'fanReviews', 'reviews']) {
    for (const entry of career[name] as JsonRecord[]) {
      if (entry.songId === undefined || entry.songId === null || ids.has(idText({ id: entry.songId })))
        continue;
      const song = byTitle.get(entry.songTitle);
      if (!song) continue;
      entry.songId = song.id;
      issues.push(`relinked:${name}`);
    }
  }
}
