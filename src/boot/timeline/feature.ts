import { type NoProps, open } from '../../core/page';
import { timelineOf, weeksOnTheWay } from '../../core/saving/timeline';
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
  const stored = timelineOf(currentSlot()).map(({ week }) => week);
  const { size } = new Set([...stored, ...weeksOnTheWay.value].filter((week) => week < state.week));
  if (size === 0) return 'Each week you play is kept here.';
  return size === 1
    ? 'You can go back to 1 earlier week.'
    : sentence`You can go back to ${size} earlier weeks.`;
}

/** The way back to a past week of the career. */
export const timeline: Feature = {
  views: {
    timeline: { draw: onDemand(async () => (await import('./vault-view')).VaultView), full: true },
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
