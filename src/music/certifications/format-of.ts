/*
 * Names a work's format; a project without a type is an "Album".
 */
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';

export const formatOf = (work: Song | Project, type: 'song' | 'project'): string =>
  type === 'song' ? 'Single' : work.type || 'Album';
