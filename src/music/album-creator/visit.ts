import { cvtCareerActionAllowed } from '../../common/career-guard';
import { open, updateUI } from '../../core/page';
import type { Career } from '../../core/record/career';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import { confirmSheet } from '../../shell/overlays/question';
import {
  changeDraft,
  creatorStep,
  creatorVisit,
  draft,
  isWorthKeeping,
  newDraft,
  type ProjectDraft,
} from './draft';
import { kindOf } from './format-kinds';
import { paidForCollabs } from './joint-artists';
import { onDraftDropped } from './moments';
import { selectFormat } from './picks';

type KeptAlbum = NonNullable<Career['projectCreationDraft']>;

/** Opens the creator for the album that was on its way when the game ended, or for a new one that begins as `known`. */
export function openProjectCreator(known: Partial<ProjectDraft> = {}): void {
  const kept = state.projectCreationDraft;
  if (!kept) onDraftDropped.run();
  if (!cvtCareerActionAllowed('studio')) return;
  const { step, staged = [], ...album }: KeptAlbum = kept ?? { step: 1, ...newDraft(), ...known };
  state.songs.unshift(...staged.map((song) => ({ ...song, coverArt: song.coverArt ?? album.cover })));
  delete kept?.staged;
  draft.set(album);
  creatorStep.set(step);
  creatorVisit.set(creatorVisit.value + 1);
  // Its songs may have found another album since.
  if (kept) selectFormat(album.albumType);
  open('project-creator');
}

/** The album that was on its way is given up. Its joint artists were paid for nothing. */
export function dropKeptAlbum(): void {
  delete state.projectCreationDraft;
}

/** A picture may take its time. It belongs to the album it was chosen for. */
export function chooseCover(): void {
  const asked = creatorVisit.value;
  const use = (cover: string) => {
    if (creatorVisit.value === asked) changeDraft({ cover });
  };
  open('coverArtMenu', { title: draft.value?.title, use });
}

/** What the next step waits for. */
export function missingFor(album: ProjectDraft, at: number): string | null {
  const { steps, checks, checkWhole } = kindOf(album.albumType);
  return whyNot(() => (at < steps.length ? checks[steps[at - 1]!]?.(album) : checkWhole(album)));
}

/** To the next step; after the last one the album is compiled, and shown. */
export function goOn(): void {
  if (!draft.value) return;
  const { steps, checks, compile } = kindOf(draft.value.albumType);
  const at = creatorStep.value;
  if (at < steps.length) {
    changeDraft({ title: draft.value.title.trim() });
    checks[steps[at - 1]!]?.(draft.value);
    creatorStep.set(at + 1);
    return;
  }
  const { id } = compile(draft.value);
  endVisit();
  // The way back from the album leads to the studio, not into a creator that is done.
  open('songs');
  open('showProjectDetails', { id });
}

/** The way back through the steps, and out of the creator from the first one. */
export function stepBack(): boolean {
  if (creatorStep.value === 1) attemptClose();
  else creatorStep.set(creatorStep.value - 1);
  return true;
}

/** Whoever leaves gives the album up: nobody loses it by one tap. */
export function attemptClose(): void {
  if (!draft.value || !isWorthKeeping(draft.value)) {
    closeCreator();
    return;
  }
  const paid = paidForCollabs();
  confirmSheet(
    paid ? `Your choices are lost, and the ${paid} for joint artists with them.` : 'Your choices are lost.',
    closeCreator,
    { title: 'Leave this project?', yesLabel: 'Leave', noLabel: 'Stay' },
  );
}

function closeCreator(): void {
  onDraftDropped.run();
  endVisit();
  open('songs');
  updateUI();
}

function endVisit(): void {
  dropKeptAlbum();
  draft.set(null);
  creatorStep.set(1);
}
