/*
 * Sets and removes the picture behind the current career's dashboard and reports each stage to the
 * player. Both actions change the state and redraw first, then ask keepPicture to store the
 * result. Only a true answer counts as success; false and an exception each have their own
 * message.
 */
import { pickImage, showToast, updateUI } from '../../core/page';
import { keepPicture } from '../../core/saving/picture-intake';
import { state } from '../../core/state';
import { adviceOn } from '../../platform/hidden-drawings';
import { operationNotice } from '../overlays/operation-notice';

/** Lets the player choose a picture for the background of this career's dashboard. */
export async function changeHomeBackground(): Promise<void> {
  const picture = await pickImage({
    longestEdge: 1280,
    onUnreadable: (error) =>
      operationNotice('Background Failed', adviceOn(error, 'That image could not be read.'), 'error'),
  });
  // Without a picture nothing has changed yet, so the function ends here. An unreadable file has
  // its notice from onUnreadable.
  if (!picture) return;
  operationNotice('Setting Background', 'Preparing your image…', 'working');
  try {
    showBackground(picture);
    operationNotice('Saving Background', 'Protecting it inside this career slot…', 'working');
    // A false answer does not undo showBackground: the picture stays on the dashboard, which is
    // why the message calls it visible but not yet saved.
    if (await keepPicture('homeBackground', picture)) {
      operationNotice('Background Set', 'Saved only to this career.', 'success');
      showToast('Background Set', 'This background is saved only to the current career.', 'success');
    } else {
      operationNotice('Save Needed', 'The image is visible, but its checkpoint needs another try.', 'error');
      showToast(
        'Save Needed',
        'The background is visible, but its storage checkpoint needs another try.',
        'error',
      );
    }
  } catch {
    operationNotice('Background Failed', 'That image could not be prepared or saved.', 'error');
  }
}

export async function removeHomeBackground(): Promise<void> {
  operationNotice('Removing Background', 'Resetting this career to its default artwork…', 'working');
  try {
    showBackground(null);
    // Null stands for no picture, both here and in the settings. By now the screen is already
    // cleared, so the messages for a failed save speak only of storage.
    const isRemoved = await keepPicture('homeBackground', null);
    if (isRemoved) {
      operationNotice('Background Removed', 'The default background is restored.', 'success');
      showToast('Background Removed', 'Home screen reset to default for this career.', 'success');
    } else {
      operationNotice(
        'Save Needed',
        'The background is cleared, but its checkpoint needs another try.',
        'error',
      );
      showToast(
        'Save Needed',
        'The background is removed here, but the storage checkpoint needs another try.',
        'error',
      );
    }
  } catch {
    operationNotice('Remove Failed', 'The screen reset, but storage cleanup needs another try.', 'error');
  }
}

/** The current state, for the settings. */
export function homeBackgroundStatus(): string {
  return state.settings.homeBgImage ? 'Custom image set' : 'Using default background';
}

/**
 * Puts a new settings object in place with the other settings copied over, then redraws. Both
 * callers rely on this happening before they wait for storage.
 */
function showBackground(picture: string | null): void {
  state.settings = { ...state.settings, homeBgImage: picture };
  updateUI();
}
