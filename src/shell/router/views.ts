/** The main views, of which one is shown at a time. Each is the element `view-<name>`. */
export const VIEW_NAMES = [
  'start',
  'create',
  'activities',
  'dashboard',
  'songs',
  'social',
  'world',
  'touring',
  'achievements',
  'certification',
  'merch',
  'alerts',
  'billboard',
  'chart-detail',
  'settings',
  'loading',
  'summary',
  'news',
  'studio-session',
  'soundify-wrapped',
  'track-detail',
  'project-detail',
  'fan-breakdown',
  'catalog',
  'discography-chart',
  'netwatch',
  'label',
  'full-list',
  'label-empire',
  'album-analytics',
  'finance',
  'award-detail',
  'events',
  'skills',
  'options',
  'npc-editor',
  'analysis-hub',
  'analysis-detail',
  'cinema-hub',
  'cinema-studio',
  'investments',
  'business-detail',
  'radio',
  'jobs',
  'online-hub',
  'online-x',
  'online-comments',
  'project-creator',
  'lifestyle',
  'player-history',
  'discography',
  'concert',
  'interviews',
  'active-interview',
  'track-vault',
  'feature-history',
  'song-summary-full',
  'save-slots',
  'artist-packs',
] as const;

export type ViewName = (typeof VIEW_NAMES)[number];

/** The five views of the bottom bar. */
export const HUBS = ['dashboard', 'songs', 'world', 'social', 'options'] as const satisfies ViewName[];

export type HubName = (typeof HUBS)[number];

export function isHub(view: string): view is HubName {
  return (HUBS as readonly string[]).includes(view);
}
