import type { NoProps } from '../core/page';
import type { Feature } from '../shell/features';
import { onDemand } from '../shell/on-demand';
import { previousCreateStep } from './new-career/draft';

declare module '../core/page' {
  interface Views {
    create: NoProps;
    'save-slots': NoProps;
  }
}

export const CreateView = onDemand(async () => (await import('./new-career/create-view')).CreateView);

export const careers: Feature = {
  views: {
    create: { draw: CreateView, full: true, passes: true, back: previousCreateStep },
    'save-slots': {
      draw: onDemand(async () => (await import('./slots/save-slots-view')).SaveSlotsView),
      full: true,
      passes: true,
    },
  },
};
