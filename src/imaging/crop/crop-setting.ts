/*
 * Reads and changes the setting for the crop screen, which counts as on unless it is stored as
 * false.
 */
import { showToast } from '../../core/page';
import { state } from '../../core/state';

export const isCropOn = (): boolean => state.settings?.imageCropEnabled !== false;

export function switchCrop(isOn: boolean): void {
  // The copy keeps the other settings, and works even if there are none yet.
  state.settings = { ...state.settings, imageCropEnabled: isOn };
  if (isOn) showToast('Crop Screen On', 'Images will open in the crop screen before use.', 'success');
  else {
    showToast('Crop Screen Off', 'Original images will be used without opening the crop screen.', 'success');
  }
}
