import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { isSecret } from '../catalog/leak-incidents';

/** An unreleased song that could leak, or an album with its finished songs. */
export interface LeakCandidate {
  album: Project | null;
  tracks: readonly [Song, ...Song[]];
}

const FEWEST_TRACKS = 3;

/** What can leak this week. Each song and album leaks only once, but an album's tracks can leak separately later. */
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
