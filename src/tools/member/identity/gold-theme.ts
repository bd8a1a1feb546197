/*
 * Replaces the setting before applyCareerMarks runs, because that call gets no argument, and then
 * tells the player which look is on.
 */
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { applyCareerMarks } from '../../../shell/look/career-look';

export function toggleVIPTheme(isOn: boolean): void {
  state.settings = { ...state.settings, vipTheme: isOn };
  applyCareerMarks();
  if (isOn) showToast('VIP Theme', 'Luxury mode enabled', 'success');
  else showToast('Theme Disabled', 'Standard visuals restored');
}
