/*
 * Adds the timeline view to the shell, together with a tool entry that opens it. The view's code
 * is imported on demand, while the entry's line is worked out from the weeks that are kept.
 */
import { type NoProps, open } from '../../core/page';
import { earlierWeeks, timelineOf } from '../../core/saving/timeline';
import { currentSlot } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';

declare module '../../core/page' {
  interface Views {
    timeline: NoProps;
  }
}

function whatIsKept(): string {
  // Later weeks decide first: with week 9 kept and the career in week 5, the line is the same
  // however many earlier weeks there are.
  const weeks = earlierWeeks();
  // After an older backup was restored, later weeks are there, too.
  const hasLater = timelineOf(currentSlot()).some(({ week }) => week > state.week);
  if (hasLater) return 'Your latest weeks are kept here.';
  if (weeks === 0) return 'No earlier weeks yet';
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
