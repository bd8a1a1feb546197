/*
 * Puts a question with the artist's name between the player and the deletion of the open career.
 * The name is handed over as a prop when the dialog opens. Cancel only closes the dialog, while
 * the red button starts confirmDeleteArtist, which ends by reloading the page.
 */
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { askModal, closeModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { confirmDeleteArtist } from './delete-career';

/** Asks before the open career is deleted. */
export function requestDeleteArtist(): void {
  askModal('Delete Career?', DeleteQuestion, { name: state.name });
}

/**
 * The deletion isn't awaited: confirmDeleteArtist catches its own failures, and a second tap
 * returns at once because session.isDeleting is set.
 */
function DeleteQuestion({ name }: { name: string }) {
  return (
    <div class="flex flex-col items-center text-center">
      <span class="mt-1 grid size-16 place-items-center rounded-full border-2 border-down text-[24px] text-down">
        <Icon name="triangle-exclamation" />
      </span>
      <p class="title mt-4 text-ink">Are you sure?</p>
      <p class="mt-2 mb-5 w-full break-words">
        {sentence`This will permanently delete ${(
          <b dir="auto" class="text-ink">
            {name}
          </b>
        )} and all progress. This cannot be undone.`}
      </p>
      <div class="flex w-full flex-col gap-2 text-ink [--button-glow:none] [--button:#dc2626]">
        <MainButton deletesCareer onClick={() => void confirmDeleteArtist()}>
          Yes, Delete Everything
        </MainButton>
        <PlainButton onClick={closeModal}>Cancel</PlainButton>
      </div>
    </div>
  );
}
