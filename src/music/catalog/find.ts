import { sameId } from '../../core/ids';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

export const songWith = (id: number | string): Song | undefined =>
  state.songs.find((song) => sameId(song.id, id));

export const projectWith = (id: number | string): Project | undefined =>
  state.projects.find((project) => sameId(project.id, id));
