import { type NoProps, open } from '../../core/page';
import { earlierWeeks } from '../../core/saving/timeline';
import { sentence } from '../../i18n/sentence';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

declare module '../../core/page' {
  interface Views {
    timeline: NoProps;
  }
}

function whatIsKept(): string {
  const weeks = earlierWeeks();
  if (weeks === 0) return 'Your latest weeks are kept here.';
  return weeks === 1
    ? 'You can go back to 1 earlier week.'
    : sentence`You can go back to ${weeks} earlier weeks.`;
}

/** The way back to a past week of the career. */
export const timeline: Feature = {
  views: {
    timeline: {
      draw: onDemand(async () => (await import('./vault-view')).VaultView),
      full: true,
      opensInCell: true,
    },
  },
  tools: [
    {
      section: 'Your career',
      place: 10,
      icon: 'clock-rotate-left',
      name: 'Timeline',
      line: whatIsKept,
      opens: () => open('timeline'),
    },
  ],
};
