/*
 * Decides which steps an album goes through, what each step demands and how the album is finally
 * made. `kindOf` selects one of two sets of rules by the album type. A check returns nothing when
 * the step is complete and throws a `Refusal` otherwise.
 */
import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { getProjectConstraints } from '../catalog/track-range';
import { checkInfo, finalizeFullProject } from './compile';
import type { ProjectDraft } from './draft';
import { isGreenlit } from './label-album/choices';
import { laFinalize } from './label-album/compile';
import { laTotalTracks } from './label-album/tracklist';

export type StepName = 'info' | 'tracks' | 'details' | 'launch';

/** The steps and rules for one kind of album. `panels.tsx` has the matching components. */
interface FormatKind {
  steps: readonly StepName[];
  /** Refuse to leave a step if something is missing. */
  checks: { [Name in StepName]?: (album: ProjectDraft) => void };
  /** Pays for the album, creates it and tells the player. */
  compile: (album: ProjectDraft) => Project;
}

/**
 * The checks are function declarations, which exist before this line runs. As constants further
 * down they would break loading.
 */
const OWN_SONGS: FormatKind = {
  steps: ['info', 'tracks', 'details', 'launch'],
  checks: { info: checkInfo, tracks: checkTracks },
  compile: finalizeFullProject,
};

/**
 * Without a launch step, Details is the last one and leads straight to `laFinalize`.
 */
const OF_LABEL: FormatKind = {
  steps: ['info', 'tracks', 'details'],
  checks: { info: checkGreenlight, tracks: checkLabelTracks },
  compile: laFinalize,
};

export const kindOf = (albumType: string): FormatKind => (albumType === 'Label Album' ? OF_LABEL : OWN_SONGS);

/**
 * Tests only the lower limit, and the count before the lead single. `finalizeFullProject` tests
 * the whole range again.
 */
function checkTracks({ albumType, songs, leadSingleId }: ProjectDraft): void {
  const { min } = getProjectConstraints(albumType);
  if (songs.length < min) throw new Refusal('More tracks needed', sentence`Select at least ${min} tracks.`);
  if (leadSingleId === null) throw new Refusal('Lead single', 'Choose a lead single.');
}

function checkGreenlight(album: ProjectDraft): void {
  checkInfo(album);
  if (!isGreenlit()) throw new Refusal('Not greenlit', 'Pick a label and get the go-ahead first.');
}

function checkLabelTracks(album: ProjectDraft): void {
  const { min } = getProjectConstraints(album.albumType);
  // Comes before the total, so a roster with enough tracks can't make up for a player with none.
  if (album.songs.length === 0) throw new Refusal('Your tracks', 'You have to be on it too.');
  if (laTotalTracks(album) < min) {
    throw new Refusal('More tracks needed', sentence`Need at least ${min} tracks across the roster.`);
  }
}
