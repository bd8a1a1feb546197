import { isBlank } from '../../core/blank';
import { saveGame } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { ProjectDraft } from '../../core/record/project-draft';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { careerMemory } from '../../core/this-career';
import type { Stepped } from '../../shell/making/in-steps';

export type { ProjectDraft };

/** The album that is being created, or null. */
export const draft = careerMemory<(ProjectDraft & Stepped) | null>(() => null);
/** Counts how often the creator was opened, so that a cover which loads slowly isn't added to the next album. */
export const creatorVisit = careerMemory(() => 0);

export function changeDraft(change: Partial<ProjectDraft>): void {
  if (!draft.value) return;
  draft.set({ ...draft.value, ...change });
  saveGame();
}

/** Whether the player would miss this album if it were lost. */
export const isWorthKeeping = ({ title, cover, songs, collabs }: ProjectDraft): boolean =>
  !isBlank(title) || cover !== null || songs.length + collabs.length > 0;

/** The phone may close the game at any time, so an unfinished album is stored, including what was paid for it. */
export function keepOpenAlbum(): void {
  const album = draft.value;
  if (!album) return;
  state.projectCreationDraft = isWorthKeeping(album) ? { ...album } : undefined;
}

export const newDraft = (): ProjectDraft => ({
  title: '',
  cover: null,
  albumType: 'Studio Album',
  songs: [],
  leadSingleId: null,
  collabs: [],
  genre: state.genre || 'Pop',
  subGenre: '',
  mood: '',
  description: '',
  era: '',
  concept: '',
  explicit: false,
  distributor: 'distrokid',
  distribution: 'digital',
  releaseStrategy: 'standard',
  recordingBudget: 0,
  marketing: 0,
});

/** Runs when the creator is opened for a new album or left without one, to clear the last draft. */
export const onDraftDropped = steps('an album is given up');
/** Runs after the album and its songs have been added to the career. */
export const onAlbumCompiled = steps<[project: Project]>('an album is compiled');
