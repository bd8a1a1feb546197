import { open } from '../../core/page';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { clearDraftAndOpen } from './enter';
import { discardDraft, saveDraft } from './leave';

export const askAboutDraft = (): void => showModal('Found Draft', FoundDraft);
export const askBeforeLeaving = (): void => showModal('Unsaved Changes', UnsavedChanges);

const answer = (act: () => unknown) => () => {
  closeModal();
  act();
};

function FoundDraft() {
  return (
    <>
      <p>You have an unfinished track in progress.</p>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answer(() => open('openSongCreator', { resume: true }))}>Resume</MainButton>
        <PlainButton onClick={answer(clearDraftAndOpen)}>Start Fresh</PlainButton>
      </div>
    </>
  );
}

function UnsavedChanges() {
  return (
    <>
      <p>Do you want to save this session as a draft?</p>
      <div class="mt-5 grid gap-2 text-ink">
        <MainButton onClick={answer(saveDraft)}>Save Draft & Exit</MainButton>
        <PlainButton danger onClick={answer(discardDraft)}>
          Discard & Exit
        </PlainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </>
  );
}
