/*
 * A sheet that switches between the dark and the light look or deletes all clips. Each row closes
 * the sheet before it acts. Deleting takes a second step, a question that has to be answered with
 * yes.
 */
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { confirmSheet } from '../../../shell/overlays/question';
import { closeBottomSheet, openPaperSheet } from '../../../shell/overlays/sheet';
import { PlainButton } from '../../../ui/plain-button';
import { SheetRow } from '../../../ui/sheet-row';
import { deleteAllClips, toggleCliptokLight } from '../account';
import { InCard } from '../pieces/app-page';

/**
 * The colour is given as a function, so it can be read from the career after this call too. Only
 * the light look asks for white.
 */
export const openCliptokMenu = (): void =>
  openPaperSheet(() => state.cliptokLight && 'white', 'ClipTok', Menu);

/**
 * Makes a handler and runs nothing yet. The sheet is closed first, so that the closing is meant
 * for the menu and not for what `act` opens.
 */
const thenClose = (act: () => void) => () => {
  closeBottomSheet();
  act();
};

/**
 * The first row names the look that a tap leads to, not the present one: in the light look it
 * offers "Dark mode" with a moon.
 */
const Menu = () => (
  <InCard>
    <div class="card py-1">
      <SheetRow
        icon={state.cliptokLight ? 'moon' : 'sun'}
        value={state.cliptokLight ? 'Dark mode' : 'Light mode'}
        onClick={thenClose(toggleCliptokLight)}
      />
      <SheetRow icon="trash" tone="danger" value="Delete all posts" onClick={thenClose(askToDelete)} />
    </div>
    <PlainButton onClick={closeBottomSheet}>Cancel</PlainButton>
  </InCard>
);

function askToDelete(): void {
  const { length } = state.tiktokVideos;
  // Without clips there is nothing to confirm, so a short message takes the place of the question.
  if (length === 0) {
    showToast('ClipTok', 'No posts to delete', 'info');
    return;
  }
  // `deleteAllClips` is handed over and not called here. The clips stay until the player has said
  // yes.
  confirmSheet(
    sentence`This will permanently remove all ${length} of your ClipTok posts. This can’t be undone.`,
    deleteAllClips,
    { title: 'Delete all posts?', yesLabel: 'Delete', isLight: state.cliptokLight },
  );
}
