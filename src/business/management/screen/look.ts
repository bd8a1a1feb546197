import type { ManagerCategory } from '../../../core/record/manager';

/** The icon and colour for each kind of work, or the logo of the app. */
export const LOOK: Record<ManagerCategory, { icon: string; colour: string; app?: string }> = {
  promotion: { icon: 'bullhorn', colour: 'var(--color-violet-light)' },
  chirp: { icon: 'comment', colour: 'var(--color-app-chirp)', app: 'chirp' },
  awards: { icon: 'trophy', colour: 'var(--color-gold)' },
  instapic: { icon: 'image', colour: 'var(--color-app-instapic)', app: 'instapic' },
  events: { icon: 'music', colour: 'var(--color-verdict-hit)' },
  cliptok: { icon: 'video', colour: 'var(--color-app-cliptok)', app: 'cliptok' },
};

export const MODE_NAMES = { off: 'Off', ask: 'Ask me', auto: 'Automatic' } as const;
