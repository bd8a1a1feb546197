import type { Project } from '../../core/record/project';
import type { TrackRow } from '../catalog/tracks';

/** What every section of an album's page is told. */
export interface SectionProps {
  album: Project;
  /** All of them, also those that are not the player's. */
  tracks: readonly TrackRow[];
}
