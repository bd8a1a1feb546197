import type { Project } from '../../core/record/project';
import { steps } from '../../core/steps';

/** Runs when the creator is opened for a new album or left without one, to clear the last draft. */
export const onDraftDropped = steps('an album is given up');
/** Runs after the album and its songs have been added to the career. */
export const onAlbumCompiled = steps<[project: Project]>('an album is compiled');
