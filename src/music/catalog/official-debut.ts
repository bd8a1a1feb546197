import { sameId } from '../../core/ids';
import { readNumber } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { ReleaseFields } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Whether the streams of the first week were recorded then, rather than estimated later. */
export function isExactDebutRecord(item: ReleaseFields | null | undefined): boolean {
  return (item?.officialDebutStreams ?? null) !== null;
}

/** The streams of a song's first week; null when nobody wrote them down. A recorded 0 is a figure. */
export const getOfficialSongDebut = (song: Song | null | undefined): number | null =>
  song ? debutOf(song.officialDebutStreams, song.debutStreams) : null;

/** The same of an album. Where it has no figure of its own, those of its songs are added up. */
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

/** The record where there is one. The older fields hold 0 when nobody has set them. */
function debutOf(official: unknown, ...older: unknown[]): number | null {
  const figure = readNumber(official) ?? older.map(readNumber).find(Boolean) ?? null;
  return figure === null ? null : Math.max(0, figure);
}
