import { state } from '../../core/state';
import { markPage } from '../../platform/page-life';
import { deviceMemory } from '../../platform/tab-memory';

let socialMark = '';

/** The game shines unless the player has switched that off. */
export const isLookPlatinum = (): boolean => state.settings.mogulTheme !== false;

export function toggleMogulTheme(isOn: boolean): void {
  state.settings = { ...state.settings, mogulTheme: isOn };
  applyCareerMarks();
}

/** Sets the classes for the look of this career, and removes those of the last one. */
export function applyCareerMarks(): void {
  const { vipTheme, socialTheme } = state.settings;
  markPage('theme-vip-gold', vipTheme === true);
  markPage('mogul-platinum', isLookPlatinum());

  if (socialMark) markPage(socialMark, false);
  // The name may come from a restored backup, and not every text is a valid class.
  const isNamed =
    typeof socialTheme === 'string' && /^[\w-]+$/.test(socialTheme) && socialTheme !== 'default';
  socialMark = isNamed ? `social-theme-${socialTheme}` : '';
  if (socialMark) markPage(socialMark, true);
}

/**
 * Switches off what older versions looked like. Light screens and a text size for the device leave no trace; the three
 * settings of the glass effect stay in each career as `false`, although nothing here reads them.
 */
export function forgetRetiredLooks(): void {
  const { lightScreens: _light, whiteMode: _white, ...settings } = state.settings;
  state.settings = { ...settings, glass: false, iosBubbleNav: false, liquidGlass: false };
  deviceMemory.remove('cvtLauncherLight');
  deviceMemory.remove('cvt_fontSize');
}
