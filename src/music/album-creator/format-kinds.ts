import type { Project } from '../../core/record/project';
import { Refusal } from '../../core/refusal';
import { sentence } from '../../i18n/sentence';
import { getProjectConstraints } from '../catalog/track-range';
import { finalizeFullProject } from './compile';
import type { ProjectDraft } from './draft';
import { checkGreenlight, checkLabelTracks } from './label-album/checks';
import { laFinalize } from './label-album/compile';

export type StepName = 'info' | 'tracks' | 'details' | 'launch';

/** The steps and rules for one kind of album. `panels.tsx` has the matching components. */
export interface FormatKind {
  steps: readonly StepName[];
  /** Refuse to leave a step if something is missing. */
  checks: { [Name in StepName]?: (album: ProjectDraft) => void };
  /** Pays for the album, creates it and tells the player. */
  compile: (album: ProjectDraft) => Project;
}

function checkInfo({ title, cover }: ProjectDraft): void {
  if (!title.trim()) throw new Refusal('Missing title', 'Enter an album title.');
  if (!cover) throw new Refusal('Missing cover', 'Add album cover art.');
}

function checkTracks({ albumType, songs, leadSingleId }: ProjectDraft): void {
  const { min } = getProjectConstraints(albumType);
  if (songs.length < min) throw new Refusal('More tracks needed', sentence`Select at least ${min} tracks.`);
  if (leadSingleId === null) throw new Refusal('Lead single', 'Choose a lead single.');
}

const OWN_SONGS: FormatKind = {
  steps: ['info', 'tracks', 'details', 'launch'],
  checks: { info: checkInfo, tracks: checkTracks },
  compile: finalizeFullProject,
};

const OF_LABEL: FormatKind = {
  steps: ['info', 'tracks', 'details'],
  checks: {
    info(album) {
      checkInfo(album);
      checkGreenlight();
    },
    tracks: checkLabelTracks,
  },
  compile: laFinalize,
};

/** Formats with steps and rules of their own. */
const OTHERS: ReadonlyMap<string, FormatKind> = new Map([['Label Album', OF_LABEL]]);

export const kindOf = (albumType: string): FormatKind => OTHERS.get(albumType) ?? OWN_SONGS;
