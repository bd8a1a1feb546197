import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { markPage } from '../../platform/page-life';

/** The colours that a career may give the whole game. The style sheet knows them by `theme-<name>`. */
export const THEMES = { default: 'Default', gold: 'Gold', cyber: 'Cyber', cotton: 'Cotton' } as const;
export type ThemeName = keyof typeof THEMES;

/** A restored backup may contain any name. */
export function currentTheme(): ThemeName {
  const { theme } = state.settings;
  return typeof theme === 'string' && Object.hasOwn(THEMES, theme) ? (theme as ThemeName) : 'default';
}

export function applyTheme(name: ThemeName): void {
  state.settings = { ...state.settings, theme: name };
  markTheme();
  saveGame();
  showToast('Theme Applied', sentence`${THEMES[name]} Mode Active`);
}

/**
 * Gives the game the colours of the career that was just opened. A theme introduces itself each time, as when it was
 * chosen.
 */
export function applyCareerTheme(): void {
  if (state.settings.theme === undefined) markTheme();
  else applyTheme(currentTheme());
}

function markTheme(): void {
  const current = currentTheme();
  for (const name in THEMES) if (name !== 'default') markPage(`theme-${name}`, name === current);
}
