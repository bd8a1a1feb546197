import { saveGame } from '../../core/page';
import type { ProjectDraft } from '../../core/record/project-draft';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';

export type { ProjectDraft };

/** The album that is being put together, and the page of the creator. Null while there is none. */
export const draft = careerMemory<ProjectDraft | null>(() => null);
export const creatorStep = careerMemory(() => 1);
/** Counts the visits: a cover that arrives late belongs to the draft it was chosen for. */
export const creatorVisit = careerMemory(() => 0);

export function changeDraft(change: Partial<ProjectDraft>): void {
  if (!draft.value) return;
  draft.set({ ...draft.value, ...change });
  saveGame();
}

/** What the player would miss. */
export const isWorthKeeping = ({ title, cover, songs, collabs }: ProjectDraft): boolean =>
  title.trim() !== '' || cover !== null || songs.length + collabs.length > 0;

/** A phone may end the game in the middle of an album: what was put together, and paid for, waits for the player. */
export function keepOpenAlbum(): void {
  const album = draft.value;
  if (!album) return;
  state.projectCreationDraft = isWorthKeeping(album) ? { ...album, step: creatorStep.value } : undefined;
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
