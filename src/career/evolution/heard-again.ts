import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songsFiledUnder } from '../../sim/model/album-songs';

/** Dollars for each stream. */
const ROYALTY = 0.0035;

/** Adds streams to a song after the week has been counted. Returns the income. */
export function playMore(song: Song, streams: number): number {
  song.weeklyStreams += streams;
  song.streams += streams;
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
  song.recentWeeks = [...song.recentWeeks.slice(0, -1), song.weeklyStreams];
  addToDebut(song, streams);
  return streams * ROYALTY;
}

/** Adds these streams to the recorded first week of the song, and of an album released at the same time. */
function addToDebut(song: Song, streams: number): void {
  const isDebut = (work: Song | Project) => work.officialDebutWeek === state.week - 1;
  if (isDebut(song)) song.officialDebutStreams = (song.officialDebutStreams ?? 0) + streams;
  for (const album of state.projects.filter(isDebut)) {
    if (!songsFiledUnder(album.id).includes(song)) continue;
    album.officialDebutStreams = album.firstWeekStreams += streams;
  }
}
