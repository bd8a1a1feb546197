import { saveGame } from '../../../core/page';
import { state } from '../../../core/state';
import { stationWith } from '../../../data/radio-stations';
import { livingSong } from '../../catalog/find';
import { processRadioSubmission } from '../radio/pitch';

/**
 * Pitches a track of an album to a radio station, and remembers that the station has heard it. A refused attempt
 * doesn't count.
 */
export function cvtPitchSpecificAlbumTrack(stationId: string, songId: number): void {
  const station = stationWith(stationId);
  const song = livingSong(songId);
  if (!station || !song || !processRadioSubmission(station.id, song.id)) return;
  const pitch = { station: station.name, stationId: station.id, week: state.week, projectId: song.project };
  song.radioPitchHistory = [pitch, ...(song.radioPitchHistory ?? [])];
  saveGame();
}
