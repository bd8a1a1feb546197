import { Refusal } from '../../../core/refusal';
import { drawSongCard } from '../../../imaging/cards/song-card';
import { exportPicture } from '../../../imaging/export-picture';
import { songWith } from '../../catalog/find';
import { songSnapshot } from './song-snapshot';

/** Shares a picture with the figures of a song, from one service or from all. */
export async function shareSong({ id, platform }: { id: number | string; platform?: string }): Promise<void> {
  const song = songWith(id);
  if (!song) throw new Refusal('Export Failed', 'Song data could not be found.');
  const card = songSnapshot(song, platform);
  await exportPicture(drawSongCard(card), `${card.title || 'song'}-snapshot.png`);
}
