import { sameId } from '../../core/ids';
import { readNumber } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { ReleaseFields } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Whether the first week was recorded at the time. If not, it is an estimate. */
export function isExactDebutRecord(item: ReleaseFields | null | undefined): boolean {
  return (item?.officialDebutStreams ?? null) !== null;
}

/** The streams of a song's first week, or null if unknown. 0 is a valid result. */
export const getOfficialSongDebut = (song: Song | null | undefined): number | null =>
  song ? debutOf(song.officialDebutStreams, song.debutStreams) : null;

/** The same for an album. Without its own figure, those of its songs are added up. */
export function getOfficialProjectDebut(project: Project | null | undefined): number | null {
  if (!project) return null;
  const { officialDebutStreams, firstWeekStreams } = project;
  const own = debutOf(
    officialDebutStreams,
    firstWeekStreams,
    (project as { debutStreams?: number }).debutStreams,
  );
  if (own !== null) return own;
  const debuts = state.songs
    .filter((song) => song.project !== null && sameId(song.project, project.id))
    .map(getOfficialSongDebut)
    .filter((debut) => debut !== null);
  return debuts.length > 0 ? debuts.reduce((sum, debut) => sum + debut, 0) : null;
}

/** The recorded figure or, if there is none, the first older field that isn't 0. */
function debutOf(official: unknown, ...older: unknown[]): number | null {
  const figure = readNumber(official) ?? older.map(readNumber).find(Boolean) ?? null;
  return figure === null ? null : Math.max(0, figure);
}
