/*
 * Lists the layouts of the Social Hub and reads the chosen one from the settings, with the classic
 * list as the fallback.
 */
import { state } from '../../core/state';

/** How the Social Hub shows its apps. Careers store the keys. */
export const SOCIAL_LAYOUTS = {
  default: { icon: 'list', title: 'Classic List', line: 'The standard row-by-row layout.' },
  bento: {
    icon: 'table-cells-large',
    title: 'Bento Dashboard',
    line: 'A modern, widget-style grid interface.',
  },
  grid: { icon: 'table-cells', title: 'App Drawer', line: 'Minimalist phone-style app icons.' },
} as const;
export type SocialLayout = keyof typeof SOCIAL_LAYOUTS;

export function socialLayout(): SocialLayout {
  const { socialLayout: stored } = state.settings;
  // `Object.hasOwn` rather than `in`, which would also accept inherited names such as `toString`.
  return typeof stored === 'string' && Object.hasOwn(SOCIAL_LAYOUTS, stored)
    ? (stored as SocialLayout)
    : 'default';
}
