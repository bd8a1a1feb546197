import { deviceMemory } from '../../../platform/tab-memory';
import { LISTENING, type ListeningService } from '../../../sim/model/listening';

export const ACCENTS = {
  violet: '#8b5cf6',
  green: '#22c55e',
  blue: '#3b82f6',
  pink: '#ec4899',
  gold: '#d4a843',
} as const;

/** The cards of the overview, with their names for the player. */
export const METRICS = {
  streams: 'Total streams',
  weekly: 'Weekly movement',
  earnings: 'Revenue',
  listeners: 'Listeners',
  growth: 'Growth signal',
  charts: 'Chart performance',
} as const;

export type Accent = keyof typeof ACCENTS;
export type Metric = keyof typeof METRICS;
export type DeepDiveTab = 'overview' | 'tracks' | 'platforms';

/** The player's settings for deep dives. They are stored on the device and apply to all careers. */
export interface AnalyticsPreferences {
  accent: Accent;
  density: 'comfortable' | 'compact';
  /** The tab that opens first for an album. */
  defaultTab: DeepDiveTab;
  metrics: Record<Metric, boolean>;
  platforms: Record<ListeningService, boolean>;
}

const KEY = 'cvt_analytics_preferences_v2';

const allOn = <Key extends string>(keys: readonly Key[]) =>
  Object.fromEntries(keys.map((key) => [key, true])) as Record<Key, boolean>;

/** The stored settings, completed with defaults. Unknown fields from newer versions are kept. */
export function analyticsPreferences(): AnalyticsPreferences {
  const stored = readStored();
  return {
    accent: 'violet',
    density: 'comfortable',
    defaultTab: 'overview',
    ...stored,
    metrics: { ...allOn(Object.keys(METRICS) as Metric[]), ...stored.metrics },
    platforms: { ...allOn(LISTENING), ...stored.platforms },
  };
}

function readStored(): Partial<AnalyticsPreferences> {
  try {
    const stored: unknown = JSON.parse(deviceMemory.get(KEY) ?? '{}');
    return stored && typeof stored === 'object' && !Array.isArray(stored) ? stored : {};
  } catch {
    return {};
  }
}

/** False if the device couldn't store them. */
export function saveAnalyticsPreferences(preferences: AnalyticsPreferences): boolean {
  const text = JSON.stringify(preferences);
  deviceMemory.set(KEY, text);
  return deviceMemory.get(KEY) === text;
}

export const accentColour = ({ accent }: Pick<AnalyticsPreferences, 'accent'>): string =>
  Object.hasOwn(ACCENTS, accent) ? ACCENTS[accent] : ACCENTS.violet;
