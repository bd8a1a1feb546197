import type { NoProps, Views } from '../../core/page';

/**
 * The main views that nobody has built yet. Whoever builds one takes its line away and declares it in the own folder.
 */
declare module '../../core/page' {
  interface Views {
    activities: NoProps;
    touring: NoProps;
    achievements: NoProps;
    certification: NoProps;
    merch: NoProps;
    settings: NoProps;
    'soundify-wrapped': NoProps;
    netwatch: NoProps;
    label: NoProps;
    'label-empire': NoProps;
    'award-detail': NoProps;
    events: NoProps;
    skills: NoProps;
    'cinema-hub': NoProps;
    'cinema-studio': NoProps;
    investments: NoProps;
    'business-detail': NoProps;
    'online-hub': NoProps;
    'online-x': NoProps;
    'online-comments': NoProps;
    'project-creator': NoProps;
    lifestyle: NoProps;
    concert: NoProps;
  }
}

export type ViewName = keyof Views;

/** The five views of the bottom bar. */
export const HUBS = ['dashboard', 'songs', 'world', 'social', 'options'] as const satisfies ViewName[];

export type HubName = (typeof HUBS)[number];

export function isHub(view: string): view is HubName {
  return (HUBS as readonly string[]).includes(view);
}
