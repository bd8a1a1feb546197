import type { Project } from '../../core/record/project';
import type { CountedTrack } from '../catalog/counted-tracks';

/** Props of all sections on an album's page. */
export interface SectionProps {
  album: Project;
  /** All tracks, including those by other artists. Once the album is out, these are the ones that its totals add up. */
  tracks: readonly CountedTrack[];
}
