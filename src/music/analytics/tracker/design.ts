import { readNumber, within } from '../../../core/numbers';
import { THEMES, type TrackerStyle } from '../../../imaging/cards/album-tracker';
import { deviceMemory } from '../../../platform/tab-memory';
import { SNAPSHOT_PLATFORMS, type SnapshotPlatform } from '../snapshot/snapshot';

/** How the player likes the stream tracker of an album. It is kept on the device for all careers. */
export interface TrackerDesign extends TrackerStyle {
  period: 'weekly' | 'daily';
  platform: SnapshotPlatform;
  /** The width of the picture on the screen. 1 fills it. */
  zoom: number;
}

const KEY = 'cvt_album_report_prefs_v2';

export const ACCENTS = [
  ['#f9c8cd', 'Pink'],
  ['#4ade80', 'Green'],
  ['#a855f7', 'Violet'],
  ['#60a5fa', 'Blue'],
  ['#fbbf24', 'Gold'],
  ['#fb7185', 'Rose'],
  ['#00f2ea', 'Cyan'],
  ['#ffffff', 'White'],
] as const;

export const ZOOMS = { least: 0.5, most: 2 };

const isColour = (text: unknown): text is string => typeof text === 'string' && /^#[\da-f]{6}$/i.test(text);

/** Whatever is stored, the design is complete and can be drawn. */
export function trackerDesign(): TrackerDesign {
  const { theme, accent, period, platform, cover, zoom } = readStored();
  return {
    theme: Object.hasOwn(THEMES, String(theme)) ? (theme as TrackerDesign['theme']) : 'black',
    accent: isColour(accent) ? accent : ACCENTS[0][0],
    period: period === 'daily' ? 'daily' : 'weekly',
    platform: SNAPSHOT_PLATFORMS.find(({ key }) => key === platform)?.key ?? 'total',
    cover: cover !== false,
    zoom: within(ZOOMS.least, readNumber(zoom) || 1, ZOOMS.most),
  };
}

export function changeDesign(change: Partial<TrackerDesign>): TrackerDesign {
  const next = { ...trackerDesign(), ...change };
  deviceMemory.set(KEY, JSON.stringify({ ...readStored(), ...next }));
  return next;
}

function readStored(): Partial<Record<keyof TrackerDesign, unknown>> {
  try {
    const stored: unknown = JSON.parse(deviceMemory.get(KEY) ?? '{}');
    return stored && typeof stored === 'object' ? stored : {};
  } catch {
    return {};
  }
}
