import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { steps } from '../../core/steps';

/** Runs after a new song has been added to the career. */
export const onSongRecorded = steps<[song: Song]>('a song is recorded');

/**
 * Runs before the result of a release is worked out, so that its hype can still be raised. `project` is null for a
 * single. The label in the credits is set after this.
 */
export const beforeRelease = steps<[songs: readonly Song[], project: Project | null]>('before a release');
export const onWorkReleased = steps<[work: Song | Project]>('a work is released');
/** Runs when a song goes viral thanks to its sample. */
export const onViralSample = steps<[song: Song]>('a viral sample');
