/*
 * Registers the Skill Lab and the activities page, each behind a dynamic import of its own.
 */
import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import './training';

/**
 * Adds the names to the interfaces in `core/page`, so that they are known there as taking no
 * props.
 */
declare module '../../core/page' {
  interface Views {
    skills: NoProps;
    activities: NoProps;
  }
  interface Screens {
    openActions: NoProps;
  }
}

export const training: Feature = {
  views: {
    skills: {
      draw: onDemand(async () => (await import('./skill-lab')).SkillLab),
      full: true,
    },
    activities: {
      draw: onDemand(async () => (await import('./activities')).Activities),
      full: true,
    },
  },
  screens: { openActions: () => switchView('activities') },
};
