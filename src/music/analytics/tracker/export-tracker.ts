import { Refusal } from '../../../core/refusal';
import { drawTracker } from '../../../imaging/cards/album-tracker';
import { drawTrackTable } from '../../../imaging/cards/track-table';
import { exportPicture } from '../../../imaging/export-picture';
import { projectWith } from '../../catalog/find';
import { albumTracker, trackTable } from './album-tracker';
import type { TrackerDesign } from './design';

/** Saves the tracker as it is on the screen. */
export async function exportTracker(id: number, design: TrackerDesign, hasWatermark: boolean): Promise<void> {
  const album = albumToExport(id);
  const title = album.title || 'album';
  const name = hasWatermark
    ? `${title}-stream-tracker.png`
    : `${title.replace(/[^A-Za-z0-9]+/g, '-')}-album-snapshot.png`;
  await exportPicture(drawTracker(albumTracker(album, design), design, hasWatermark), name);
}

/** Saves the daily streams as a wide table, for players who don't want to design anything. */
export async function shareTrackTable({ id }: { id: number }): Promise<void> {
  const album = albumToExport(id);
  await exportPicture(drawTrackTable(trackTable(album)), `${album.title || 'album'}-stream-tracker.png`);
}

function albumToExport(id: number) {
  const album = projectWith(id);
  if (!album) throw new Refusal('Export Failed', 'Album data could not be found.');
  return album;
}
