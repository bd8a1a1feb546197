import { saveGame } from '../../../core/page';
import { state } from '../../../core/state';
import { stationWith } from '../../../data/radio-stations';
import { livingSong } from '../../catalog/find';
import { processRadioSubmission } from '../radio/pitch';

/** Pitches one track of an album, and remembers which station has heard it. A refused pitch was none. */
export function cvtPitchSpecificAlbumTrack(stationId: string, songId: number): void {
  const station = stationWith(stationId);
  const song = livingSong(songId);
  if (!station || !song || !processRadioSubmission(station.id, song.id)) return;
  const pitch = { station: station.name, stationId: station.id, week: state.week, projectId: song.project };
  song.radioPitchHistory = [pitch, ...(song.radioPitchHistory ?? [])];
  saveGame();
}
