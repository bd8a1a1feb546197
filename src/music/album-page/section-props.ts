import type { Project } from '../../core/record/project';
import type { TrackRow } from '../catalog/tracks';

/** Props of all sections on an album's page. */
export interface SectionProps {
  album: Project;
  /** All tracks, including those by other artists. */
  tracks: readonly TrackRow[];
}
