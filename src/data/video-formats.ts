/** A kind of video, as the creator offers it. */
export interface VideoFormat {
  name: string;
  icon: string;
  /** In dollars, at a middling quality. */
  cost: number;
  /** How many more people it draws than a vlog. */
  multi: number;
  /** How long one of its kind is, in seconds. */
  runtime: number;
  /** Lasts half a minute unless somebody says otherwise. */
  short?: true;
  /** Can be made of a song that is not out yet. */
  isAhead?: true;
}

/** In the order in which they are offered. Stored careers call them by these keys. */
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

/** Videos that were made elsewhere, and damaged ones, may be of another kind. */
export const videoFormat = (type: string | undefined): VideoFormat | undefined =>
  Object.hasOwn(VIDEO_FORMATS, type ?? '') ? VIDEO_FORMATS[type as VideoFormatKey] : undefined;

/** "3:42", from five seconds up. */
export function formatVideoDuration(seconds: number): string {
  const whole = Math.max(5, Math.floor(Number(seconds) || 0));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
