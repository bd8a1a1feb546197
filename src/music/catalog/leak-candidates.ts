import { wasReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Something in the vault that others would like to hear: a song by itself, or an album with what is recorded of it. */
export interface LeakCandidate {
  album: Project | null;
  tracks: readonly [Song, ...Song[]];
}

const FEWEST_TRACKS = 3;

/** Nobody is meant to have it. The recording of what was scrapped still lies around; what was taken down has been heard. */
export const isSecret = (work: Pick<Song, 'status'>): boolean => !wasReleased(work);

/** What can leak this week. Each song and each album does so once; the tracks of an album may follow by themselves. */
export function eligible(): LeakCandidate[] {
  const leaked = new Set(
    state.leakIncidents.map(
      ({ kind, songId, projectId }) => `${kind}:${kind === 'album' ? projectId : songId}`,
    ),
  );
  const vault = state.songs.filter(
    (song) => isSecret(song) && !song.physicalOnly && !leaked.has(`song:${song.id}`),
  );
  const tracksOf = new Map<string, Song[]>();
  for (const song of vault) {
    if (song.project === null) continue;
    const album = String(song.project);
    tracksOf.set(album, [...(tracksOf.get(album) ?? []), song]);
  }
  const albums = state.projects.flatMap((album): LeakCandidate[] => {
    const [first, ...others] = tracksOf.get(String(album.id)) ?? [];
    if (!first || 1 + others.length < FEWEST_TRACKS) return [];
    return isSecret(album) && !leaked.has(`album:${album.id}`) ? [{ album, tracks: [first, ...others] }] : [];
  });
  return [...vault.map((song): LeakCandidate => ({ album: null, tracks: [song] })), ...albums];
}

export const collaboratorsOf = ({ tracks }: LeakCandidate): number =>
  tracks.reduce((sum, { collabs }) => sum + collabs.length, 0);
