/*
 * Supplies the lists of all singles and all projects, newest first, and the limits on how many
 * entries are shown. The pages read fullListLimit and cut their lists to it, and loadMoreCatalog
 * raises it for one list at a time. Albums are cut first and put into groups by groupsOf
 * afterwards.
 */
import { live } from '../../../core/live';
import { canComeOut, isGone, isReleased, isScheduled } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

export type FullListType = 'singles' | 'projects';

const MORE: Readonly<Record<FullListType, number>> = { singles: 60, projects: 36 };

/** How many entries of each list are shown. Kept until the game is closed. */
export const fullListLimit = live<Readonly<Record<FullListType, number>>>({ singles: 72, projects: 48 });

/**
 * Adds one step to the limit of this list and carries the other over: the first call for singles
 * goes from 72 to 132 and leaves projects at 48.
 */
export function loadMoreCatalog(type: FullListType): void {
  const limits = fullListLimit.value;
  fullListLimit.set({ ...limits, [type]: limits[type] + MORE[type] });
}

/** Songs that are on no album, including albums by others. */
export const allSingles = (): Song[] =>
  state.songs.filter(({ project, jointAlbum }) => project === null && !jointAlbum).sort(newestFirst);

/**
 * Sorts a copy, since sort works in place and would otherwise reorder the albums in the career.
 */
export const allProjects = (): Project[] => [...state.projects].sort(newestFirst);

/**
 * Takes a higher id as newer: for ids 12 and 30 the result is 18, which puts 30 first.
 */
export const newestFirst = (one: { id: number }, other: { id: number }): number =>
  Number(other.id) - Number(one.id);

/**
 * Without the second check, a scheduled album that can still come out would be listed in two
 * groups.
 */
const isInProgress = (album: Project): boolean => canComeOut(album) && !isScheduled(album);

interface ProjectGroup {
  name: 'In Progress' | 'Scheduled' | 'Released' | 'Taken down';
  projects: Project[];
}

/** Groups albums by how close they are to their release. */
export function groupsOf(projects: readonly Project[]): ProjectGroup[] {
  const groups: ProjectGroup[] = [
    { name: 'In Progress', projects: projects.filter(isInProgress) },
    { name: 'Scheduled', projects: projects.filter(isScheduled) },
    { name: 'Released', projects: projects.filter(isReleased) },
    { name: 'Taken down', projects: projects.filter(isGone) },
  ];
  // Drops empty groups, so that no heading stands above nothing. The rest keep the order above.
  return groups.filter((group) => group.projects.length > 0);
}
