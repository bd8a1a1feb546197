import { state } from '../../core/state';
import { markPage } from '../../platform/page-life';
import { deviceMemory } from '../../platform/tab-memory';

let socialMark = '';

/** The marks of the career before go, whether or not this one has its own. */
export function applyCareerMarks(): void {
  const { vipTheme, socialTheme } = state.settings;
  markPage('theme-vip-gold', vipTheme === true);

  if (socialMark) markPage(socialMark, false);
  // It may come from a restored backup, and not every text can be a mark.
  const isNamed =
    typeof socialTheme === 'string' && /^[\w-]+$/.test(socialTheme) && socialTheme !== 'default';
  socialMark = isNamed ? `social-theme-${socialTheme}` : '';
  if (socialMark) markPage(socialMark, true);
}

/** Light screens, glass and a text size of the device: older versions kept them, this one has nothing of the kind. */
export function forgetRetiredLooks(): void {
  const { lightScreens: _light, whiteMode: _white, ...settings } = state.settings;
  state.settings = { ...settings, glass: false, iosBubbleNav: false, liquidGlass: false };
  deviceMemory.remove('cvtLauncherLight');
  deviceMemory.remove('cvt_fontSize');
}
