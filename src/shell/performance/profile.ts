import { state } from '../../core/state';

interface Described {
  name: string;
  /** A description for the settings. */
  line: string;
  /** The message after the player has chosen it. */
  answer: string;
}

export const PROFILES = {
  auto: {
    name: 'Auto',
    line: 'Adapts effects to your device and career size',
    answer: 'The game will keep itself smooth automatically.',
  },
  quality: {
    name: 'Quality',
    line: 'Full visual effects on every screen',
    answer: 'Full graphics are enabled.',
  },
  speed: {
    name: 'Speed',
    line: 'Maximum smoothness with lightweight effects',
    answer: 'Heavy effects are reduced for faster play.',
  },
} as const satisfies Record<string, Described>;

export type PerformanceProfile = keyof typeof PROFILES;

export const isProfile = (text: unknown): text is PerformanceProfile =>
  typeof text === 'string' && Object.hasOwn(PROFILES, text);

/** The profile that the career asks for. Older careers only stored fast or not. */
export function performanceProfile(): PerformanceProfile {
  const { settings } = state;
  if (isProfile(settings.performanceProfile)) return settings.performanceProfile;
  if (!settings._perfUserSet) return 'auto';
  return settings.perfMode ? 'speed' : 'quality';
}
