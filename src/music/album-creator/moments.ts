import type { Project } from '../../core/record/project';
import { steps } from '../../core/steps';

/** A visit to the creator begins, or ends without an album: nothing is left of the draft before. */
export const onDraftDropped = steps('an album is given up');
/** It has joined the career, with its songs. */
export const onAlbumCompiled = steps<[project: Project]>('an album is compiled');
