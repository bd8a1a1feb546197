/*
 * Draws a song's waveform and its reflection, split at a fixed point into a played and an unplayed
 * part. The bars and the reflection are cut from one array of heights, so they stay aligned.
 * Pressing the wave only shows a message.
 */
import { say } from './buttons';
import css from './playing.module.css';
import { BARS, HEIGHT, mirrorOf, shapeOf, waveOf } from './wave';

/** The part of the song that has been played. */
const PLAYED = 0.37;
/**
 * 0.37 * 80 is 29.6, rounded up to 30. The last played bar spans 29.15 to 29.85, so the white line
 * at 37% runs through it.
 */
const BARS_PLAYED = Math.ceil(PLAYED * BARS);

/** The song as a wave, played up to the white line. Nothing moves it. */
export function WaveForm({ id }: { id: number }) {
  const heights = waveOf(id);
  return (
    <>
      <button type="button" aria-label="Seek" class={css.wave} onClick={() => say('Seeking...')}>
        <svg viewBox={`0 0 ${BARS} 76`} preserveAspectRatio="none" aria-hidden="true">
          <linearGradient id="played-wave" x2="0" y2="1">
            <stop stop-color="#ff8a1f" />
            <stop offset="1" stop-color="#ff2a00" />
          </linearGradient>
          <linearGradient id="played-echo" x2="0" y2="1">
            <stop stop-color="#ff5a00" stop-opacity="0.6" />
            <stop offset="1" stop-color="#ff5a00" stop-opacity="0" />
          </linearGradient>
          <linearGradient id="echo" x2="0" y2="1">
            <stop stop-color="#fff" />
            <stop offset="1" stop-color="#fff" stop-opacity="0" />
          </linearGradient>
          <path d={shapeOf(heights, 0, BARS_PLAYED)} fill="url(#played-wave)" />
          {heights.slice(BARS_PLAYED).map((_, place) => {
            // After slice, place counts from 0 again. Adding 30 restores the bar's own position,
            // which sets both its x and its light.
            const bar = BARS_PLAYED + place;
            // Each unplayed bar is a path of its own because its opacity differs from its
            // neighbours', between 0.1 and 0.17.
            return <path key={bar} d={shapeOf(heights, bar, bar + 1)} fill="#fff" opacity={lightOf(bar)} />;
          })}
          <path d={reflection(heights, 0, BARS_PLAYED)} fill="url(#played-echo)" />
          <path d={reflection(heights, BARS_PLAYED, BARS)} fill="url(#echo)" opacity="0.04" />
        </svg>
        <i class={css.head} style={{ left: `${100 * PLAYED}%` }} />
      </button>
      <p class="mt-1 flex justify-between text-[13px]">
        <b class="text-[#ff7a2e]">1:24</b>
        <span>-2:21</span>
      </p>
    </>
  );
}

/** What is still to come only glimmers. */
const lightOf = (bar: number): number => 0.1 + 0.07 * (0.5 * Math.sin(2.1 * bar) + 0.5);

/**
 * Starts 2 units below the foot of the bars, at 58. The cap of 18 ends it at 76, the height of the
 * viewBox: a bar of 56 would mirror to 19 and be cut.
 */
const reflection = (heights: readonly number[], from: number, to: number): string =>
  heights
    .slice(from, to)
    .map((height, place) => `M${from + place + 0.15} ${HEIGHT + 2}h.7v${Math.min(18, mirrorOf(height))}h-.7z`)
    .join('');
