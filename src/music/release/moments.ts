import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { steps } from '../../core/steps';

/** It has joined the vault. */
export const onSongRecorded = steps<[song: Song]>('a song is recorded');

/**
 * Before a release is judged: whoever markets it can still raise its hype. `project` is null for a single. After it the
 * credit line of the label is fixed.
 */
export const beforeRelease = steps<[songs: readonly Song[], project: Project | null]>('before a release');
export const onWorkReleased = steps<[work: Song | Project]>('a work is released');
/** The flip of a sample made its song go viral. */
export const onViralSample = steps<[song: Song]>('a viral sample');
