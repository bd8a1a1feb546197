import type { Views } from '../../core/page';

export type ViewName = keyof Views;

/** The five main views, which the bottom bar leads to. */
export const HUBS = ['dashboard', 'songs', 'world', 'social', 'options'] as const satisfies ViewName[];

export type HubName = (typeof HUBS)[number];

export function isHub(view: string): view is HubName {
  return (HUBS as readonly string[]).includes(view);
}
