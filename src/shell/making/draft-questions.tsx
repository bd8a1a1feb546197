/*
 * Draws the two question cards about unfinished work and opens them with `showModal`. The caller
 * hands over the text and the callbacks; a button that carries a callback runs it through
 * `answer`, which closes the card first. Cancel closes the card and calls nothing, so the work
 * stays as it is.
 */
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { closeModal, showModal } from '../overlays/modal';

export interface FoundDraftProps {
  /** Names the unfinished work: "You have an unfinished track in progress." */
  text: string;
  resume: () => unknown;
  /** Throws the unfinished work away. */
  startFresh: () => unknown;
}

export interface UnsavedChangesProps {
  /** "Do you want to save this session as a draft?" */
  text: string;
  save: () => unknown;
  discard: () => unknown;
}

export const askAboutDraft = (props: FoundDraftProps): void => showModal('Found Draft', FoundDraft, props);
export const askBeforeLeaving = (props: UnsavedChangesProps): void =>
  showModal('Unsaved Changes', UnsavedChanges, props);

/**
 * Closes before it acts, because `act` may open a card of its own, and a `closeModal` after it
 * would close that one instead. It returns a handler, so nothing runs while the buttons are drawn.
 */
const answer = (act: () => unknown) => () => {
  closeModal();
  return act();
};

function FoundDraft({ text, resume, startFresh }: FoundDraftProps) {
  return (
    <>
      <p>{text}</p>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answer(resume)}>Resume</MainButton>
        <PlainButton onClick={answer(startFresh)}>Start Fresh</PlainButton>
      </div>
    </>
  );
}

function UnsavedChanges({ text, save, discard }: UnsavedChangesProps) {
  return (
    <>
      <p>{text}</p>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answer(save)}>Save Draft & Exit</MainButton>
        <PlainButton danger onClick={answer(discard)}>
          Discard & Exit
        </PlainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
