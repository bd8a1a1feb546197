/** What a video can be. Shorts last half a minute unless somebody says otherwise. */
export const VIDEO_FORMATS: Partial<Record<string, { short?: boolean }>> = {
  music_video: {},
  lyric: {},
  visualizer: {},
  live_perf: {},
  dance: {},
  animation: {},
  bts: {},
  vlog: {},
  docu: {},
  teaser: { short: true },
};

/** "3:42", from five seconds up. */
export function formatVideoDuration(seconds: number): string {
  const whole = Math.max(5, Math.round(seconds));
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
}
