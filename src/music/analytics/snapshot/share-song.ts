import { Refusal } from '../../../core/refusal';
import { drawSongCard } from '../../../imaging/cards/song-card';
import { exportPicture } from '../../../imaging/export-picture';
import { songWith } from '../../catalog/find';
import { songSnapshot } from './song-snapshot';

/** Takes the share card of a song out of the game, with its figures on one service or on all. */
export async function shareSong({ id, platform }: { id: number | string; platform?: string }): Promise<void> {
  const song = songWith(id);
  if (!song) throw new Refusal('Export Failed', 'Song data could not be found.');
  const card = songSnapshot(song, platform);
  await exportPicture(drawSongCard(card), `${card.title || 'song'}-snapshot.png`);
}
