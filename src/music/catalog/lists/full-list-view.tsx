import type { FullListType } from './full-list';
import { ProjectsPage } from './projects-page';
import { SinglesPage } from './singles-page';

/** A complete list of songs, albums or the like. */
export const FullListView = ({ type }: { type: FullListType }) =>
  type === 'projects' ? <ProjectsPage /> : <SinglesPage />;
