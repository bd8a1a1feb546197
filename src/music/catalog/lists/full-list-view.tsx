import type { FullListType } from './full-list';
import { ProjectsPage } from './projects-page';
import { SinglesPage } from './singles-page';

/** The whole catalogue of one kind. */
export const FullListView = ({ type }: { type: FullListType }) =>
  type === 'projects' ? <ProjectsPage /> : <SinglesPage />;
