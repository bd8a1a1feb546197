/*
 * Asks the player what to do with an unfinished song, either on finding one or before leaving the
 * studio. The caller supplies the actions, and the modals only decide which of them runs.
 */
import { closeModal, showModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';

export interface FoundDraftProps {
  resume: () => unknown;
  /** Throws the unfinished song away. */
  startFresh: () => unknown;
}

/**
 * Cancel runs neither action, so the caller must not count on one of them being called.
 */
export interface UnsavedChangesProps {
  save: () => unknown;
  discard: () => unknown;
}

export const askAboutDraft = (props: FoundDraftProps): void => showModal('Found Draft', FoundDraft, props);
export const askBeforeLeaving = (props: UnsavedChangesProps): void =>
  showModal('Unsaved Changes', UnsavedChanges, props);

/**
 * Closes the question before acting, so that a modal opened by the action isn't closed in its
 * place. If the action throws, the question is already gone.
 */
const answer = (act: () => unknown) => () => {
  closeModal();
  return act();
};

function FoundDraft({ resume, startFresh }: FoundDraftProps) {
  return (
    <>
      <p>You have an unfinished track in progress.</p>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answer(resume)}>Resume</MainButton>
        <PlainButton onClick={answer(startFresh)}>Start Fresh</PlainButton>
      </div>
    </>
  );
}

function UnsavedChanges({ save, discard }: UnsavedChangesProps) {
  return (
    <>
      <p>Do you want to save this session as a draft?</p>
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
