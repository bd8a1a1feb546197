import type { NoProps } from '../../core/page';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { switchView } from '../../shell/router/switch-view';
import './training';

declare module '../../core/page' {
  interface Views {
    skills: NoProps;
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
  },
  // Practice and livestreams are in the Skill Lab, too.
  screens: { openActions: () => switchView('skills') },
};
