import { inWork } from '../../../core/in-work';
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import type { TunixNameStyle } from '../record';
import { visit } from '../way';

/** The lettering that the player is trying out. Their page shows it once it is saved. */
export const nameDraft = inWork<TunixNameStyle>();

/** Starts from the saved lettering. A softness of 0 draws the usual shadow, so the slider stands there. */
export function openNameEditor(): void {
  const { shadowBlur, ...style } = state.tunixNameStyle ?? {};
  nameDraft.set({ ...style, ...(Number(shadowBlur) && { shadowBlur }) });
  visit('nameStyle');
}

export function saveNameStyle(): void {
  if (!nameDraft.value) return;
  const { id: _, ...style } = nameDraft.value;
  state.tunixNameStyle = style;
  nameDraft.set(null);
  updateUI();
}

/** The game once had 12 fonts instead of 16, and the player's own came right after them. */
const OLDER_LIST = 12;
const ADDED = 4;
const NEWEST_LIST = 2;

/** Keeps the chosen font of older careers, which count the list in another way. */
export function followFontList(): void {
  if (state.tunixFontRegistryVersion === NEWEST_LIST) return;
  const { tunixNameStyle: style, tunixCustomFonts: own } = state;
  const font = Number(style?.font);
  if (style && font >= OLDER_LIST && font < OLDER_LIST + own.length) style.font = font + ADDED;
  state.tunixFontRegistryVersion = NEWEST_LIST;
}
