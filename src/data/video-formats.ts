/** A format in the video creator. */
export interface VideoFormat {
  name: string;
  icon: string;
  /** The price in dollars at medium quality. */
  cost: number;
  /** The number of viewers compared with a vlog. */
  multi: number;
  /** The usual length in seconds. */
  runtime: number;
  /** The default length is half a minute. */
  short?: true;
  /** Can be made for an unreleased song. */
  isAhead?: true;
}

/** In the order of the video creator. Careers store the keys. */
export const VIDEO_FORMATS = {
  music_video: { name: 'Official Music Video', icon: 'video', cost: 5_000, multi: 2, runtime: 222 },
  lyric: { name: 'Lyric Video', icon: 'font', cost: 1_000, multi: 1.2, runtime: 210 },
  visualizer: { name: 'Visualizer', icon: 'wave-square', cost: 500, multi: 1.1, runtime: 210, isAhead: true },
  live_perf: { name: 'Live Studio Session', icon: 'microphone-lines', cost: 3_000, multi: 1.6, runtime: 240 },
  dance: { name: 'Dance Practice', icon: 'shoe-prints', cost: 500, multi: 1.3, runtime: 180 },
  animation: { name: 'Animated Video', icon: 'paintbrush', cost: 10_000, multi: 2.5, runtime: 210 },
  bts: { name: 'Behind the Scenes', icon: 'camera-retro', cost: 0, multi: 0.9, runtime: 300, isAhead: true },
  vlog: { name: 'Studio Vlog', icon: 'mobile-screen', cost: 0, multi: 1, runtime: 480, isAhead: true },
  docu: { name: 'Short Documentary', icon: 'film', cost: 15_000, multi: 3, runtime: 600 },
  teaser: { name: 'Teaser Clip', icon: 'bolt', cost: 0, multi: 1.5, runtime: 20, short: true, isAhead: true },
} as const satisfies Record<string, VideoFormat>;

export type VideoFormatKey = keyof typeof VIDEO_FORMATS;

/** The data of a format. Undefined for videos from elsewhere, and for damaged ones. */
export const videoFormat = (type: string | undefined): VideoFormat | undefined =>
  Object.hasOwn(VIDEO_FORMATS, type ?? '') ? VIDEO_FORMATS[type as VideoFormatKey] : undefined;

/** Seconds as "3:42". At least five seconds. */
export function formatVideoDuration(seconds: number): string {
  const whole = Math.max(5, Math.floor(Number(seconds) || 0));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
